/*
 * Turns what screens ask for and what the engine reports into one playback state and a series of
 * named events. `load`, or `play` without a session, opens a session for the present source, after
 * ending the one before it. Engine reports come in through `handleEngine`, which hands them to the
 * session or updates `wantsPlay` (what was asked for) and `isPlaying` (what the engine does). A
 * fatal error ends the session as well, but `left` keeps the viewer's place for the next `play`.
 * State changes before the event that tells of it, because listeners read the player and may call
 * it back at once.
 */
import { type CastingType, SeekType } from './constants';
import type { EngineDriver, EngineEvent } from './engineDriver';
import { LoadedStream } from './loadedStream';
import { PlayerChoices } from './playerChoices';
import { toErrorRecord } from './playerErrors';
import type { PlayerInstance, PlayerOptions } from './playerInstance';
import type { LeftStream } from './playerState';
import type { CreateAdsManager } from './streamAds';
import type {
  PlayerErrorRecord,
  PlayerEventHandler,
  PlayerEventName,
  PlayerSource,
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
    // Compared before `currentSource` is overwritten: afterwards both sides would be the same
    // object, and a new source with the same url would never reach the session.
    const isNew = source !== this.currentSource;
    // The place kept after a failure belongs to its url: a new object with the same url keeps it,
    // another url drops it.
    if (source?.url !== this.currentSource?.url) this.left = null;
    this.currentSource = source;
    // A source with another url leaves the running session alone until `load` replaces it.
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
    // Reports of an engine that was destroyed or replaced are dropped, since `driver` is then no
    // longer the current one.
    const driver = this.parts.createDriver((event) => {
      if (driver === this.driver) this.handleEngine(event);
    });
    if (!driver) return;
    // Set before `applyChoices`, which reaches the engine through this field.
    this.driver = driver;
    this.applyChoices();
  }

  async load() {
    await this.start(this.autoPlay);
  }

  /**
   * `left` comes in as an argument because `endSession` clears the field. Put back, it lets
   * `currentTime` and `duration` show the old place until the new metadata is there.
   */
  private async start(autoPlay: boolean, left: LeftStream | null = null) {
    this.endSession();
    this.left = left;
    const { driver, events, currentSource } = this;
    if (!driver || !currentSource) return;
    const { adsManagers } = this.parts;
    const fail = (error: PlayerErrorRecord) => this.fail(error);
    const context = { player: this, driver, events, adsManagers, fail };
    const session = new LoadedStream(context, currentSource, left?.start);
    this.session = session;
    // The wish to play is recorded before loading, so a `pause` meanwhile takes it back and the
    // check after `load` leaves the engine still.
    if (autoPlay) this.startPlaying();
    events.triggerEvent('waiting');
    try {
      const isReady = await session.load();
      if (!isReady) return;
      this.applyEarlyTracks();
      if (this.wantsPlay) driver.play();
    } catch (error) {
      // A session that was replaced while it loaded may still throw; its error must not end the
      // newer stream.
      if (session === this.session) this.fail(toErrorRecord(error));
    }
  }

  async unload() {
    // After a failure the session is gone already, but the error and the kept place still have to
    // be cleared.
    if (!this.session && !this.failure) return;
    this.endSession();
    // What shows the times has nothing to show any more.
    this.events.triggerEvent('durationchange');
    await this.driver?.unload();
  }

  async destroy() {
    this.endSession();
    // Taken out of the field before the wait, so that `initializePlayer` can build a new engine
    // while the old one is still being destroyed.
    const driver = this.driver;
    this.driver = null;
    await driver?.destroy();
  }

  play() {
    if (!this.session) {
      // Plays even if `autoPlay` is off. `left` is null unless a failure set it, and then the
      // start position counts.
      void this.start(true, this.left);
      return;
    }
    // During loading this records the wish and no more; `start` calls the engine once the stream
    // is ready.
    this.startPlaying();
    // A listener may have thought better of it.
    if (this.wantsPlay && this.session?.hasMetadata) this.driver?.play();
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

  castToDevice(type: CastingType) {
    if (!this.driver?.castToDevice(type)) this.logger.warn('This device offers no casting here');
  }

  /**
   * Ends the session without a "pause" event. The failure is reset last, so that listeners of
   * "troublechange" find everything else cleared.
   */
  private endSession() {
    this.session?.end();
    this.session = null;
    this.wantsPlay = false;
    this.isPlaying = false;
    this.left = null;
    this.clearTracks();
    this.setFailure(null);
  }

  private setFailure(error: PlayerErrorRecord | null) {
    if (error === this.lastFailure) return;
    this.lastFailure = error;
    this.events.triggerEvent('troublechange');
  }

  private startPlaying() {
    if (this.wantsPlay) return;
    this.wantsPlay = true;
    this.events.triggerEvent('play');
  }

  /**
   * `pause` and the engine's own "paused" report both end up here; the check of `wantsPlay` keeps
   * the second from sending the events again.
   */
  private stopPlaying() {
    this.isPlaying = false;
    if (!this.wantsPlay) return;
    this.wantsPlay = false;
    this.session?.reconnection.leavePresent();
    this.events.triggerEvent('pause');
    this.events.triggerEvent('paused');
  }

  private fail(error: PlayerErrorRecord) {
    // Read before `endSession`, which drops the session these values come from. A film that fails
    // at 61000 goes on answering 61000 as `currentTime`.
    const { currentTime: time, stream } = this;
    const left = { time, stream, start: this.session?.resumption };
    this.endSession();
    this.left = left;
    void this.driver?.unload();
    this.setFailure(error);
    this.events.triggerEvent('durationchange');
    this.events.triggerEvent('error', { ...error, error });
  }

  private handleEngine(event: EngineEvent) {
    const { events, session, driver } = this;
    if (!session || !driver) return;
    switch (event.type) {
      case 'timeupdate':
        session.handleProgress();
        break;
      case 'seeked':
        session.finishSeek();
        break;
      case 'playing':
        this.startPlaying();
        // A listener to "play" may have paused in the meantime; then "playing" must not follow.
        if (!this.wantsPlay) break;
        this.isPlaying = true;
        events.triggerEvent('playing');
        break;
      case 'paused':
        // `pause` clears `wantsPlay` before it calls the engine, so a wish that still stands here
        // means the caller did not ask for this pause. `stopPlaying` clears it, hence the order.
        if (this.wantsPlay) this.pausedByDeviceAt = Date.now();
        this.stopPlaying();
        break;
      case 'ended':
        this.wantsPlay = false;
        this.isPlaying = false;
        session.reconnection.setStandingStill(false);
        events.triggerEvent('ended');
        break;
      case 'interrupted':
        void session.handleInterruption(event.error);
        break;
      case 'resumed':
        session.reconnection.resume();
        break;
      case 'waiting':
      case 'canplay':
        session.reconnection.setStandingStill(event.type === 'waiting');
        events.triggerEvent(event.type);
        events.triggerEvent('buffering', { buffering: event.type === 'waiting' });
        break;
      case 'tracks':
        this.replaceTracks(driver.tracks);
        break;
      case 'casting':
        events.triggerEvent(event.active ? 'castingstarted' : 'castingended');
        break;
      case 'durationchange':
        // Held back until there is metadata, as `duration` doesn't read the engine before that.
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
