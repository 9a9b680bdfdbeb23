import type { RefObject } from 'react';
import { SECOND } from '@/base/time/units';
import type { SeekType } from '../core/constants';
import type { PlayerSurface } from '../core/drivers/surface';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerSource } from '../core/types';

export interface HostInputs {
  player: PlayerInstance | null;
  source: PlayerSource | null;
  canWatch: boolean;
  startPosition: number;
  startPositionType: SeekType;
  continueInBackground: boolean;
  onStop?: () => void;
}

/** Phones pause the engine by themselves, and may tell so before they tell that the app was left. */
const LEAVING = SECOND;

const isJustPaused = (player: PlayerInstance | null): boolean =>
  Boolean(player?.pausedByDeviceAt && Date.now() - player.pausedByDeviceAt < LEAVING);

/** What one mounted host has done with its player so far. */
export class HostLifecycle {
  private isInitialized = false;
  private isLoaded = false;
  private isPausedByBackground = false;
  private readonly view: RefObject<PlayerSurface | null>;

  constructor(view: RefObject<PlayerSurface | null>) {
    this.view = view;
  }

  /** The stream before ends here; `update` then loads the new one. */
  leaveSource({ player, canWatch, onStop }: HostInputs): void {
    this.isLoaded = false;
    if (!player || !this.isInitialized) return;
    // The next load ends one that is still under way; without a next one it would begin to play.
    if (player.isMetadataLoaded || !canWatch) void player.unload();
    onStop?.();
  }

  update(inputs: HostInputs): void {
    const { player, source, canWatch, startPosition, startPositionType } = inputs;
    if (!player || !canWatch) return;
    if (source) {
      player.startPosition = startPosition;
      player.startPositionType = startPositionType;
    }
    player.source = source;
    if (!this.isInitialized && this.view.current) {
      // Taken away when development mode ended the first mount.
      player.continueInBackground ||= inputs.continueInBackground;
      player.initializePlayer();
      this.isInitialized = true;
    }
    if (source && !this.isLoaded) {
      this.isLoaded = true;
      void player.load();
    }
  }

  enterBackground(player: PlayerInstance | null, isCasting: boolean): void {
    // A stream that is still loading would begin to sound while the app is away.
    const isActive = player?.playing || player?.paused === false || isJustPaused(player);
    if (!player || !isActive || isCasting || player.continueInBackground) return;
    this.isPausedByBackground = true;
    player.pause();
  }

  becomeActive(resume: () => void): void {
    if (!this.isPausedByBackground) return;
    this.isPausedByBackground = false;
    resume();
  }

  /** Development mode mounts the host again after this, with the same player. */
  end({ player, onStop }: HostInputs): void {
    onStop?.();
    if (player && this.isInitialized) {
      player.continueInBackground = false;
      void player.destroy();
    }
    this.isInitialized = false;
    this.isLoaded = false;
    this.isPausedByBackground = false;
  }
}
