/*
 * Takes one stream from loading, through its start position and later seeks, to its end. `load`
 * lets an ads manager exchange the source, hands the result to the driver, waits until the manager
 * allows the start and then goes to the start position. Start and later seeks both end in `move`,
 * which keeps the target in `pendingSeek` until `finishSeek` clears it. Awaits and event listeners
 * can end the session midway, so `isOver` is checked again after them.
 */
import type { AdsManager } from './adsManager';
import { SeekType } from './constants';
import type { EngineDriver, StreamOutline } from './engineDriver';
import type { EventHub } from './eventHub';
import type { PlayerInstance } from './playerInstance';
import { restrictSeek } from './seekRestrictions';
import {
  chooseEarlyStart,
  clampTime,
  isNearEdge,
  type TimeScale,
  toStreamTime,
} from './streamTime';
import type {
  PlayerSource,
  SeekedEvent,
  SeekOptions,
  SourceMetadata,
  SourceTimelineEvent,
} from './types';

/** Engines begin at the nearest picture. */
const START_TOLERANCE = 500;
/** How often an ad manager is asked again whether the start position may be taken. */
const POSTPONED_START_CHECK = 100;

export type CreateAdsManager = (player: PlayerInstance) => AdsManager;

export interface SessionContext {
  player: PlayerInstance;
  driver: EngineDriver;
  events: EventHub;
  adsManagers: CreateAdsManager[];
}

const NO_METADATA: SourceMetadata = {};
export const metadataOf = (source: PlayerSource | null | undefined): SourceMetadata =>
  source?.metadata ?? NO_METADATA;

export interface StartPosition {
  time: number;
  type: SeekType;
}

/** All that belongs to one load. It is dropped as a whole, so nothing of a stream outlives it. */
export class StreamSession {
  readonly url: string;
  manager: AdsManager | null = null;
  /**
   * Until this is set, `currentTime` reads 0 and `seek` only notes a new start position.
   */
  hasMetadata = false;
  /** The start position has been reached. */
  isStarted = false;
  private isOver = false;
  /**
   * The seek still under way. A newer one overwrites it, so `finishSeek` reports only the latest.
   */
  private pendingSeek: SeekedEvent | null = null;
  private readonly context: SessionContext;
  private source: PlayerSource;
  /** Takes the place of the player's start position. */
  private ownStart: StartPosition | undefined;

  constructor(context: SessionContext, source: PlayerSource, start?: StartPosition) {
    this.context = context;
    this.source = source;
    this.url = source.url;
    this.ownStart = start;
  }

  get isSeeking(): boolean {
    return this.pendingSeek !== null || !this.isStarted;
  }

  /**
   * During a seek this is already the target. A second seek made on the way from 10,000 to 60,000
   * therefore starts from 60,000, not from where the engine still is.
   */
  get currentTime(): number {
    return this.pendingSeek?.currentTime ?? (this.hasMetadata ? this.context.driver.position : 0);
  }

  /** True once the engine may play; false when the session ended on the way. */
  async load(): Promise<boolean> {
    const source = await this.prepareAds();
    if (this.isOver) return false;
    await this.context.driver.load({
      url: source.url,
      mimeType: source.mimeType,
      drm: source.drm && [source.drm].flat(),
      continueInBackground: this.context.player.continueInBackground,
      // The manager is in place by now, so a start given in content time can be converted with the
      // ads counted in.
      chooseStart: (outline) => this.chooseStart(outline),
    });
    if (this.isOver) return false;
    this.hasMetadata = true;
    this.context.events.triggerEvent('loadedmetadata');
    this.context.events.triggerEvent('durationchange');
    // Ending the session or dropping the manager also ends this wait, since both are looked at
    // again on each round.
    while (!this.isOver && this.manager?.shouldPostponeInitialSeek()) {
      await new Promise((resolve) => setTimeout(resolve, POSTPONED_START_CHECK));
    }
    if (this.isOver) return false;
    // Unless the viewer went to another place meanwhile.
    if (!this.pendingSeek && !this.isStarted) this.goToStart();
    return true;
  }

  end(): void {
    this.isOver = true;
    this.pendingSeek = null;
    this.manager?.unload();
    this.manager = null;
  }

  /** The same stream with other details, such as another plan of ads. */
  replaceSource(source: PlayerSource): void {
    // Has to come first, because `findManager` reads the source from this field.
    this.source = source;
    if (!this.manager?.canLoad(source, metadataOf(source))) {
      this.manager?.unload();
      const manager = this.findManager();
      this.manager = manager;
      // Not awaited: the session goes on while the ads load, and a failure only drops this
      // manager.
      manager?.load(source, metadataOf(source)).catch((error) => this.dropAds(manager, error));
    }
    this.manager?.setMetadata(metadataOf(source));
  }

  seek(time: number, type: SeekType, options?: SeekOptions): void {
    if (!Number.isFinite(time)) return;
    // Without metadata there is no window to hold the time in, so the wish replaces the start
    // position. The last such call wins.
    if (!this.hasMetadata) {
      this.ownStart = { time, type };
      return;
    }
    const { player, events } = this.context;
    const from = this.currentTime;
    const wanted = this.toStreamTime(time, type);
    const window = player.seekableRange;
    if (wanted < window.start || wanted > window.end) {
      events.triggerEvent('seekingoutofdvr', { time: wanted, seekableRange: window });
      // A listener of the event just sent may have ended the session.
      if (this.isOver) return;
    }
    const place = { inAd: player.currentAd !== null, canSkipAd: player.canSkipAd };
    const flags = restrictSeek(from, wanted, place, player.seekingRestrictions);
    // With a window of 0 to 100,000 and the viewer at 30,000, a wish for 120,000 becomes 100,000.
    // If forward seeks are restricted, the target stays 30,000 and `move` answers without
    // troubling the driver, unless the manager changes it.
    const target = flags.seekingRestricted ? from : clampTime(wanted, window);
    const request = { time, type, from, currentTime: target, options, ...flags };
    // The manager has the last word: fields it returns override the target and flags worked out
    // here.
    const adjustment = this.manager?.seek(request) ?? {};
    this.move({ from, currentTime: target, ...flags, ...adjustment });
  }

  finishSeek(): void {
    const seek = this.pendingSeek;
    if (!seek) return;
    // Cleared before the event, so that a listener can start another seek from within it. That new
    // seek then suppresses the `timeupdate` below, which would report a position about to be left.
    this.pendingSeek = null;
    this.isStarted = true;
    const { events, driver } = this.context;
    events.triggerEvent('seeked', seek);
    if (!this.isOver && !this.pendingSeek) {
      events.triggerEvent('timeupdate', { currentTime: driver.position });
    }
  }

  /**
   * A `TIMESHIFT` of -30,000 in a window ending at 100,000 gives 70,000. The result may lie
   * outside the window; callers clamp it.
   */
  toStreamTime(time: number, type: SeekType): number {
    const { driver, player } = this.context;
    return toStreamTime(time, type, player.seekableRange, this.scaleOf(driver.stream));
  }

  getTimeline(): SourceTimelineEvent[] | undefined {
    const events = metadataOf(this.source).timeline ?? this.source.timeline;
    if (!events && !this.manager) return undefined;
    const manager = this.manager;
    // With a manager the source's own ad entries are left out, since the manager adds its own list
    // below. The remaining entries are converted and marked as stream time, so nobody converts
    // them twice.
    const own = (events ?? []).filter((event) => !manager || event.type !== 'advertisement');
    const convert = (time: number, type: SeekType = SeekType.CURRENT_TIME) =>
      this.toStreamTime(time, type);
    return [
      ...own.map((event) => ({
        ...event,
        start: convert(event.start, event.seekType),
        end: convert(event.end, event.seekType),
        seekType: SeekType.CURRENT_TIME,
      })),
      ...(manager?.timelineEvents ?? []),
    ];
  }

  private scaleOf(outline: StreamOutline): TimeScale {
    const manager = this.manager;
    return {
      outline,
      metadata: metadataOf(this.source),
      getMediaTime: manager ? (time) => manager.getMediaTime(time) : undefined,
    };
  }

  private get start(): StartPosition {
    const { startPosition, startPositionType } = this.context.player;
    return this.ownStart ?? { time: startPosition, type: startPositionType };
  }

  private chooseStart(outline: StreamOutline): number | undefined {
    const { time, type } = this.start;
    return chooseEarlyStart(time, type, this.scaleOf(outline));
  }

  /**
   * The order of `adsManagers` is the priority: the first that can load the source is taken and
   * later ones aren't created.
   */
  private findManager(): AdsManager | null {
    const { adsManagers, player } = this.context;
    for (const create of adsManagers) {
      const manager = create(player);
      if (manager.canLoad(this.source, metadataOf(this.source))) return manager;
    }
    return null;
  }

  private async prepareAds(): Promise<PlayerSource> {
    const manager = this.findManager();
    this.manager = manager;
    if (!manager) return this.source;
    try {
      return await manager.load(this.source, metadataOf(this.source));
    } catch (error) {
      this.dropAds(manager, error);
      // The untouched source is played, as the manager gave no other.
      return this.source;
    }
  }

  /** A stream whose ads can't be had is played without them. */
  private dropAds(manager: AdsManager, error: unknown): void {
    this.context.player.logger.warn('Failed to load advertisements', error);
    manager.unload();
    if (manager === this.manager) this.manager = null;
  }

  private goToStart(): void {
    const { driver, player } = this.context;
    const { time, type } = this.start;
    const window = player.seekableRange;
    // Stands in when the wanted start isn't a finite number: the live edge on a live stream,
    // otherwise the start of the window.
    const beginning = player.live ? window.end : window.start;
    const wanted = this.toStreamTime(time, type);
    const target = Number.isFinite(wanted) ? clampTime(wanted, window) : beginning;
    const options = { startupPosition: true };
    const request = { time, type, from: beginning, currentTime: target, options };
    const adjustment = this.manager?.seek(request) ?? {};
    const start = { from: beginning, currentTime: target, ...adjustment };
    const isOnEdge =
      player.live && isNearEdge(start.currentTime, window) && isNearEdge(driver.position, window);
    // The driver may have begun at the right place already. At 30,400 for a wanted 30,000 the gap
    // of 400 is within the tolerance, so no seek is made. On a live stream it is enough that both
    // places are near the edge, which itself keeps moving.
    if (isOnEdge || Math.abs(driver.position - start.currentTime) <= START_TOLERANCE) {
      this.isStarted = true;
    } else {
      this.move(start);
    }
  }

  private move(seek: SeekedEvent): void {
    const { driver, events } = this.context;
    if (seek.currentTime === this.currentTime) {
      // Refused seeks are answered too: the viewer is told why nothing moved.
      events.triggerEvent('seeked', seek);
      return;
    }
    // Set before the event, so listeners already read the new `currentTime`. It also lets the
    // check below notice that one of them replaced or cancelled this seek.
    this.pendingSeek = seek;
    events.triggerEvent('seeking', { time: seek.currentTime });
    // A listener may have asked for another place or another stream.
    if (this.pendingSeek === seek) driver.seek(seek.currentTime);
  }
}
