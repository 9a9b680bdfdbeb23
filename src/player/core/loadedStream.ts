import type { AdsManager } from './adsManager';
import { SeekType } from './constants';
import type { EngineDriver, LoadRequest, StreamOutline } from './engineDriver';
import type { EventHub } from './eventHub';
import { EngineError } from './playerErrors';
import type { PlayerInstance } from './playerInstance';
import { Reconnection } from './reconnection';
import { restrictSeek } from './seekRestrictions';
import { type CreateAdsManager, metadataOf, StreamAds } from './streamAds';
import {
  chooseEarlyStart,
  clampTime,
  isNearEdge,
  type TimeScale,
  toStreamTime,
} from './streamTime';
import type {
  PlayerErrorRecord,
  PlayerSource,
  SeekedEvent,
  SeekOptions,
  SourceTimelineEvent,
} from './types';

/** Engines begin at the nearest picture. */
const START_TOLERANCE = 500;
/** How often an ad manager is asked again whether the start position may be taken. */
const POSTPONED_START_CHECK = 100;

export interface SessionContext {
  player: PlayerInstance;
  driver: EngineDriver;
  events: EventHub;
  adsManagers: CreateAdsManager[];
  /** The stream can't be played any further. */
  fail: (error: PlayerErrorRecord) => void;
}

export interface StartPosition {
  time: number;
  type: SeekType;
}

/** All that belongs to one load. It is dropped as a whole, so nothing of a stream outlives it. */
export class LoadedStream {
  readonly url: string;
  readonly reconnection: Reconnection;
  hasMetadata = false;
  /** The start position has been reached. */
  isStarted = false;
  private isOver = false;
  private pendingSeek: SeekedEvent | null = null;
  private readonly context: SessionContext;
  private readonly ads: StreamAds;
  private source: PlayerSource;
  /** Takes the place of the player's start position. */
  private ownStart: StartPosition | undefined;

  constructor(context: SessionContext, source: PlayerSource, start?: StartPosition) {
    this.context = context;
    this.source = source;
    this.url = source.url;
    this.ownStart = start;
    this.ads = new StreamAds(context.player, context.adsManagers);
    this.reconnection = new Reconnection(context);
  }

  get manager(): AdsManager | null {
    return this.ads.manager;
  }

  get isSeeking(): boolean {
    return this.pendingSeek !== null || !this.isStarted;
  }

  get currentTime(): number {
    return this.pendingSeek?.currentTime ?? (this.hasMetadata ? this.context.driver.position : 0);
  }

  /** Where to go on after a failure. */
  get resumption(): StartPosition | undefined {
    if (!this.hasMetadata) return this.ownStart;
    return this.context.player.live
      ? { time: 0, type: SeekType.TIMESHIFT }
      : { time: this.currentTime, type: SeekType.CURRENT_TIME };
  }

  /** True once the engine may play; false when the session ended on the way. */
  async load(): Promise<boolean> {
    const source = await this.persist(() => this.ads.prepare(this.source));
    if (!source) return false;
    const request: LoadRequest = {
      url: source.url,
      mimeType: source.mimeType,
      drm: source.drm && [source.drm].flat(),
      continueInBackground: this.context.player.continueInBackground,
      chooseStart: (outline) => this.chooseStart(outline),
    };
    await this.persist(() => this.context.driver.load(request));
    if (this.isOver) return false;
    this.hasMetadata = true;
    this.context.events.triggerEvent('loadedmetadata');
    this.context.events.triggerEvent('durationchange');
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
    this.ads.end();
    this.reconnection.end();
  }

  /** The same stream with other details, such as another plan of ads. */
  replaceSource(source: PlayerSource): void {
    this.source = source;
    this.ads.replace(source);
  }

  /** The engine lacks data. It plays what it has, and is told when to ask again. */
  async handleInterruption(error: PlayerErrorRecord): Promise<void> {
    await this.reconnection.interrupt(error);
    if (!this.isOver) this.context.driver.retry();
  }

  handleProgress(): void {
    if (this.isSeeking) return;
    const { player, events } = this.context;
    events.triggerEvent('timeupdate', { currentTime: this.currentTime });
    if (!this.isOver && this.reconnection.hasLostPresent()) {
      this.move({ from: this.currentTime, currentTime: player.seekableRange.end });
    }
  }

  seek(time: number, type: SeekType, options?: SeekOptions): void {
    if (!Number.isFinite(time)) return;
    if (!this.hasMetadata) {
      this.ownStart = { time, type };
      return;
    }
    this.reconnection.leavePresent();
    const { player, events } = this.context;
    const from = this.currentTime;
    const wanted = this.toStreamTime(time, type);
    const window = player.seekableRange;
    if (wanted < window.start || wanted > window.end) {
      events.triggerEvent('seekingoutofdvr', { time: wanted, seekableRange: window });
      if (this.isOver) return;
    }
    const place = { inAd: player.currentAd !== null, canSkipAd: player.canSkipAd };
    const flags = restrictSeek(from, wanted, place, player.seekingRestrictions);
    const target = flags.seekingRestricted ? from : clampTime(wanted, window);
    const request = { time, type, from, currentTime: target, options, ...flags };
    const adjustment = this.manager?.seek(request) ?? {};
    this.move({ from, currentTime: target, ...flags, ...adjustment });
  }

  finishSeek(): void {
    const seek = this.pendingSeek;
    if (!seek) return;
    this.pendingSeek = null;
    this.isStarted = true;
    const { events, driver } = this.context;
    events.triggerEvent('seeked', seek);
    if (!this.isOver && !this.pendingSeek) {
      events.triggerEvent('timeupdate', { currentTime: driver.position });
    }
  }

  toStreamTime(time: number, type: SeekType): number {
    const { driver, player } = this.context;
    return toStreamTime(time, type, player.seekableRange, this.scaleOf(driver.stream));
  }

  getTimeline(): SourceTimelineEvent[] | undefined {
    const events = metadataOf(this.source).timeline ?? this.source.timeline;
    if (!events && !this.manager) return undefined;
    const manager = this.manager;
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

  /** Tries again for as long as the network is why it fails; nothing once the session is over. */
  private async persist<Result>(attempt: () => Promise<Result>): Promise<Result | undefined> {
    while (!this.isOver) {
      try {
        return await attempt();
      } catch (error) {
        if (!(error instanceof EngineError && error.isPassing)) throw error;
        if (!this.isOver) await this.reconnection.interrupt(error.record);
      }
    }
    return undefined;
  }

  private goToStart(): void {
    const { driver, player } = this.context;
    const { time, type } = this.start;
    const window = player.seekableRange;
    const beginning = player.live ? window.end : window.start;
    const wanted = this.toStreamTime(time, type);
    const target = Number.isFinite(wanted) ? clampTime(wanted, window) : beginning;
    // Nothing would lead from an ad back to the place where the viewer goes on.
    const suppressAdvertisements = player.seekingRestrictions?.advertisementSnapback === false;
    const options = { startupPosition: true, suppressAdvertisements };
    const request = { time, type, from: beginning, currentTime: target, options };
    const adjustment = this.manager?.seek(request) ?? {};
    const start = { from: beginning, currentTime: target, ...adjustment };
    const isOnEdge =
      player.live && isNearEdge(start.currentTime, window) && isNearEdge(driver.position, window);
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
    this.pendingSeek = seek;
    events.triggerEvent('seeking', { time: seek.currentTime });
    // A listener may have asked for another place or another stream.
    if (this.pendingSeek === seek) driver.seek(seek.currentTime);
  }
}
