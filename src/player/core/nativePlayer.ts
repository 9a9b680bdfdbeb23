import type { RefObject } from 'react';
import { createDriver, prepareEngine } from './drivers/createDriver';
import type { PlayerSurface } from './drivers/surface';
import type { EngineDriver, EngineReport } from './engineDriver';
import { Player } from './player';
import type { PlayerInstance, PlayerOptions } from './playerInstance';
import type { CreateAdsManager } from './streamAds';

export interface EngineOptions {
  /** Another engine than the platform's own, such as the one without video for tests. */
  createDriver?: (surface: PlayerSurface, report: EngineReport) => EngineDriver;
  /** The first that can serve a source does. */
  adsManagers?: CreateAdsManager[];
}

/** A kind of player. Made once; each mounted host asks it for a player of its own. */
export class NativePlayer {
  readonly key: string;
  private readonly options: EngineOptions;

  constructor(key: string, options: EngineOptions = {}) {
    this.key = key;
    this.options = options;
    // In browsers it is large, and the first press on play must not wait for it. Where it can't be
    // had now, the first load asks again.
    if (!options.createDriver) prepareEngine().catch(() => {});
  }

  createPlayer(options: PlayerOptions, view: RefObject<PlayerSurface | null>): PlayerInstance {
    const { createDriver: create = createDriver, adsManagers = [] } = this.options;
    return new Player(
      {
        adsManagers,
        createDriver: (report) => (view.current ? create(view.current, report) : undefined),
      },
      options,
    );
  }
}
