import { type CastingType, SeekType } from './constants';
import type { EngineDriver, EngineEvent } from './engineDriver';
import { PlayerChoices } from './playerChoices';
import { toErrorRecord } from './playerErrors';
import type { PlayerInstance, PlayerOptions } from './playerInstance';
import { type CreateAdsManager, type StartPosition, StreamSession } from './streamSession';
import type {
  PlayerErrorRecord,
  PlayerEventHandler,
  PlayerEventName,
  PlayerSource,
  PlayerThumbnail,
  SeekingRestrictions,
  SeekOptions,
} from './types';

export interface PlayerParts {
  /** Undefined while the view that the engine draws into isn't mounted. */
  createDriver: (report: (event: EngineEvent) => void) => EngineDriver | undefined;
  adsManagers: CreateAdsManager[];
}

/**
 * The player: one object for as long as its view is mounted. Making it costs nothing; the engine
 * exists from `initializePlayer` to `destroy`, and everything about one stream in its session.
 */
export class Player extends PlayerChoices implements PlayerInstance {
  readonly listeners = { events: this };
  readonly logger = {
    warn: (message: string, ...details: unknown[]) => console.warn(message, ...details),
  };
  startPosition: number;
  startPositionType: SeekType;
  continueInBackground: boolean;
  seekingRestrictions: SeekingRestrictions | undefined;

  private readonly parts: PlayerParts;
  private readonly autoPlay: boolean;
  /** Where a film was when its stream failed. */
  private brokenOffAt: StartPosition | undefined;

  constructor(parts: PlayerParts, options: PlayerOptions = {}) {
    super();
    this.parts = parts;
    this.autoPlay = options.autoPlay ?? true;
    this.startPosition = options.startPosition ?? 0;
    this.startPositionType = options.startPositionType ?? SeekType.TIMESHIFT;
    this.currentSource = options.source ?? null;
    this.continueInBackground = options.continueInBackground ?? false;
    this.tweaks = options.performanceTweaks ?? {};
  }

  get source() {
    return this.currentSource;
  }

  /** A stream that is already loaded goes on; only its details, such as the ads, are taken over. */
  set source(source: PlayerSource | null) {
    const isNew = source !== this.currentSource;
    this.currentSource = source;
    if (!source) void this.unload();
    else if (isNew && this.session?.url === source.url) this.session.replaceSource(source);
  }

  addEventListener<Name extends PlayerEventName>(name: Name, handler: PlayerEventHandler<Name>) {
    this.events.add(name, handler);
  }

  removeEventListener<Name extends PlayerEventName>(name: Name, handler: PlayerEventHandler<Name>) {
    this.events.remove(name, handler);
  }

  initializePlayer() {
    if (this.driver) return;
    const driver = this.parts.createDriver((event) => {
      if (driver === this.driver) this.handleEngine(event);
    });
    if (!driver) return;
    this.driver = driver;
    this.applyChoices();
  }

  async load() {
    await this.start(this.autoPlay);
  }

  private async start(autoPlay: boolean, position?: StartPosition) {
    this.endSession();
    const { driver, events, currentSource } = this;
    if (!driver || !currentSource) return;
    const { adsManagers } = this.parts;
    const context = { player: this, driver, events, adsManagers };
    const session = new StreamSession(context, currentSource, position);
    this.session = session;
    if (autoPlay) this.startPlaying();
    events.triggerEvent('waiting');
    try {
      const isReady = await session.load();
      if (!isReady) return;
      this.applyEarlyTracks();
      if (this.wantsPlay) driver.play();
    } catch (error) {
      if (session === this.session) this.fail(toErrorRecord(error));
    }
  }

  async unload() {
    if (!this.session) return;
    this.endSession();
    // What shows the times has nothing to show any more.
    this.events.triggerEvent('durationchange');
    await this.driver?.unload();
  }

  async destroy() {
    this.endSession();
    const driver = this.driver;
    this.driver = null;
    await driver?.destroy();
  }

  play() {
    if (!this.session) {
      // After a failure the viewer tries again where the stream broke off.
      void this.start(true, this.brokenOffAt);
      return;
    }
    this.startPlaying();
    if (this.session.hasMetadata) this.driver?.play();
  }

  pause() {
    this.stopPlaying();
    this.driver?.pause();
  }

  seek(time: number, type: SeekType = SeekType.CURRENT_TIME, options?: SeekOptions) {
    this.session?.seek(time, type, options);
  }

  forward(time: number) {
    // While a stream loads there is no position yet to go on from.
    if (this.isMetadataLoaded) this.seek(this.currentTime + time);
  }

  backward(time: number) {
    this.forward(-time);
  }

  skipAd() {
    this.session?.manager?.skipAd();
  }

  getStreamTime(time: number, type: SeekType) {
    return this.session?.toStreamTime(time, type) ?? time;
  }

  async getThumbnails(positions: number[]): Promise<(PlayerThumbnail | null)[]> {
    const driver = this.isMetadataLoaded ? this.driver : null;
    return Promise.all(positions.map((position) => driver?.getThumbnail(position) ?? null));
  }

  castToDevice(type: CastingType) {
    if (!this.driver?.castToDevice(type)) this.logger.warn('This device offers no casting here');
  }

  private endSession() {
    this.session?.end();
    this.session = null;
    this.wantsPlay = false;
    this.isPlaying = false;
    this.brokenOffAt = undefined;
    this.clearTracks();
  }

  private startPlaying() {
    if (this.wantsPlay) return;
    this.wantsPlay = true;
    this.events.triggerEvent('play');
  }

  private stopPlaying() {
    if (!this.wantsPlay) return;
    this.wantsPlay = false;
    this.isPlaying = false;
    this.events.triggerEvent('pause');
    this.events.triggerEvent('paused');
  }

  private fail(error: PlayerErrorRecord) {
    const position = { time: this.currentTime, type: SeekType.CURRENT_TIME };
    const canGoOn = this.isMetadataLoaded && !this.live;
    void this.unload();
    if (canGoOn) this.brokenOffAt = position;
    this.events.triggerEvent('error', { ...error, error });
  }

  private handleEngine(event: EngineEvent) {
    const { events, session, driver } = this;
    if (!session || !driver) return;
    switch (event.type) {
      case 'timeupdate':
        if (session.isStarted && !session.isSeeking) {
          events.triggerEvent('timeupdate', { currentTime: this.currentTime });
        }
        break;
      case 'seeked':
        session.finishSeek();
        break;
      case 'playing':
        this.startPlaying();
        this.isPlaying = true;
        events.triggerEvent('playing');
        break;
      case 'paused':
        this.stopPlaying();
        break;
      case 'ended':
        this.wantsPlay = false;
        this.isPlaying = false;
        events.triggerEvent('ended');
        break;
      case 'waiting':
      case 'canplay':
        events.triggerEvent(event.type);
        events.triggerEvent('buffering', { buffering: event.type === 'waiting' });
        break;
      case 'tracks':
        for (const name of this.tracks.replace(driver.tracks)) {
          events.triggerEvent(name);
          if (name === 'videotrackchanged') {
            events.triggerEvent('bitratechange', { bitrate: this.selectedVideoTrack?.bitrate });
          }
        }
        break;
      case 'casting':
        events.triggerEvent(event.active ? 'castingstarted' : 'castingended');
        break;
      case 'durationchange':
        if (session.hasMetadata) events.triggerEvent('durationchange');
        break;
      case 'volume':
        this.currentVolume = driver.volume;
        events.triggerEvent('volumechange');
        break;
      case 'muted':
        events.triggerEvent('mutedchanged');
        break;
      case 'error':
        if (event.fatal) this.fail(event.error);
        else events.triggerEvent('error', { ...event.error, error: event.error });
        break;
    }
  }
}
