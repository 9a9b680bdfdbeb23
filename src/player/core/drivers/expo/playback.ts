import type { TimeUpdateEventPayload, VideoPlayerStatus } from 'expo-video';
import { MINUTE, SECOND } from '@/base/time/units';
import { deviceInfo } from '@/platform/deviceInfo';
import type { EngineReport, LoadRequest } from '../../engineDriver';
import { engineFailure, explainFailure } from './engineFailure';
import type { EngineSettings } from './engineSettings';
import { type EngineListener, ExpoEngine } from './expoEngine';
import { ExpoStream } from './expoStream';
import type { ExpoSurface } from './expoSurface';
import { readTracks } from './expoTracks';
import { SeekWatch } from './seekWatch';

const SEEK_TOLERANCE = 2 * SECOND;
/** iPhones stand still for a moment with each start and seek, and don't tell it from a pause. */
const PAUSE_PROOF = 300;
/** So long without data, an engine may have stopped asking for it. */
const STALL_LIMIT = 10 * SECOND;

interface PlaybackParts {
  surface: ExpoSurface;
  settings: EngineSettings;
  report: EngineReport;
}

/** Plays one stream, with one engine after the other where that is needed. */
export class Playback {
  readonly stream: ExpoStream;
  private readonly request: LoadRequest;
  private readonly parts: PlaybackParts;
  private readonly seekWatch = new SeekWatch();
  private engine: ExpoEngine;
  /** Takes over from an engine in trouble, whose last picture stays until then. */
  private successor: ExpoEngine | null = null;
  /** "broken": the engine has given up, and nothing that it says counts. "stalled": it gets no data. */
  private trouble: 'broken' | 'stalled' | null = null;
  private wantsPlay = false;
  /** The viewer was paused, and has only sought to the end: the next play tells of it. */
  private hasEndToTell = false;
  /** When an engine failed although the server answers. */
  private failedAt = Number.NEGATIVE_INFINITY;
  private pauseTimer: ReturnType<typeof setTimeout> | undefined;
  private stallTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(request: LoadRequest, parts: PlaybackParts) {
    this.request = request;
    this.parts = parts;
    this.stream = new ExpoStream(request);
    this.engine = this.createEngine();
    parts.surface.show(this.engine.player);
  }

  get tracks() {
    return readTracks(this.engine.player, this.parts.settings.tracks.text);
  }

  private get isOver() {
    return this.stream.life.signal.aborted;
  }

  async load(): Promise<void> {
    const { stream, engine, request } = this;
    const list = await stream.readList();
    if (this.isOver) return;
    const { live = false, zeroInstant } = list ?? {};
    const start = request.chooseStart({ live, zeroInstant });
    if (start !== undefined && list && !live) stream.move(engine.player, start);
    try {
      await engine.ready;
    } catch {
      throw (await explainFailure(request.url, stream.life.signal)) ?? engineFailure();
    }
    if (this.isOver) return;
    stream.begin(engine.player);
    this.renewTracks();
  }

  end(): void {
    this.stream.life.abort();
    this.seekWatch.stop();
    clearTimeout(this.pauseTimer);
    clearTimeout(this.stallTimer);
    this.engine.release();
    if (this.successor !== this.engine) this.successor?.release();
  }

  apply(what: 'Sound' | 'Tracks' | 'Buffer'): void {
    this.parts.settings[`apply${what}`](this.engine);
  }

  play(): void {
    this.wantsPlay = true;
    clearTimeout(this.pauseTimer);
    if (this.hasEndToTell) {
      this.handleEnd();
      return;
    }
    // From the end on, the engine would only stand there.
    if (this.engine.hasEnded) this.seek(0);
    this.engine.player.play();
  }

  pause(): void {
    this.wantsPlay = false;
    this.engine.player.pause();
  }

  seek(position: number): void {
    const { stream } = this;
    this.engine.hasEnded = false;
    this.hasEndToTell = false;
    stream.position = position;
    // While the engine is out of order, its successor begins there.
    if (this.trouble !== 'broken') {
      this.parts.settings.forgetBuffer(this.engine);
      stream.move(this.engine.player, position);
    }
    const look = () => {
      if (this.trouble === 'broken') return { isThere: true };
      if (this.engine.status === 'loading') return undefined;
      stream.read(this.engine.player);
      return { isThere: Math.abs(stream.position - position) < SEEK_TOLERANCE };
    };
    this.seekWatch.start(look, () => {
      this.parts.report({ type: 'seeked' });
      this.expectPause();
    });
  }

  /** An engine that has failed plays nothing more, and one without data may have given up. */
  retry(): void {
    if (this.trouble && !this.successor) void this.replaceEngine();
  }

  private createEngine(): ExpoEngine {
    const engine = new ExpoEngine(this.stream.source, (one) => this.createListener(one));
    const { settings } = this.parts;
    settings.applySound(engine);
    engine.player.staysActiveInBackground = this.request.continueInBackground;
    return engine;
  }

  private switchTo(engine: ExpoEngine): void {
    const old = this.engine;
    if (engine === old) return;
    this.engine = engine;
    this.parts.surface.show(engine.player);
    old.release();
  }

  private async replaceEngine(): Promise<void> {
    const { stream, parts } = this;
    const successor = this.createEngine();
    this.successor = successor;
    // Android phones may have one decoder for protected streams.
    if (deviceInfo.os === 'android' && stream.source.drm) {
      this.trouble = 'broken';
      this.switchTo(successor);
    }
    const { live } = stream.state;
    const { position } = stream;
    // A live stream begins at its edge again.
    if (!live) stream.move(successor.player, position);
    const isReady = await Promise.all([successor.ready, stream.readList()]).then(
      () => true,
      () => false,
    );
    // The old one may have found data again.
    if (this.successor !== successor || this.isOver) return;
    this.successor = null;
    if (!isReady) {
      if (successor !== this.engine) successor.release();
      await this.handleFailure();
      return;
    }
    this.switchTo(successor);
    this.trouble = null;
    if (live) stream.read(successor.player);
    else if (stream.position !== position) stream.move(successor.player, stream.position);
    this.apply('Buffer');
    if (this.wantsPlay) successor.player.play();
    // It was not listened to when it became ready.
    if (successor.status === 'readyToPlay') parts.report({ type: 'canplay' });
    parts.report({ type: 'resumed' });
    this.renewTracks();
  }

  private async handleFailure(): Promise<void> {
    const { stream, parts } = this;
    this.trouble = 'broken';
    parts.report({ type: 'waiting' });
    const cause = await explainFailure(stream.source.uri, stream.life.signal);
    if (this.isOver) return;
    const now = performance.now();
    const mayPass = cause ? cause.isPassing : now - this.failedAt > MINUTE;
    if (!cause) this.failedAt = now;
    const { record: error } = cause ?? engineFailure();
    parts.report(mayPass ? { type: 'interrupted', error } : { type: 'error', error, fatal: true });
  }

  private renewTracks(): void {
    this.apply('Tracks');
    this.parts.report({ type: 'tracks' });
  }

  /** Reports a pause that nobody here asked for: a call, headphones pulled out. */
  private expectPause(): void {
    clearTimeout(this.pauseTimer);
    if (!this.wantsPlay) return;
    this.pauseTimer = setTimeout(() => {
      const { isPlaying, status, hasEnded } = this.engine;
      if (isPlaying || status !== 'readyToPlay' || hasEnded || this.seekWatch.isOn) return;
      this.wantsPlay = false;
      this.parts.report({ type: 'paused' });
    }, PAUSE_PROOF);
  }

  private expectStall(): void {
    clearTimeout(this.stallTimer);
    this.stallTimer = setTimeout(async () => {
      const { stream, engine, wantsPlay } = this;
      const cause = wantsPlay
        ? await explainFailure(stream.source.uri, stream.life.signal)
        : undefined;
      if (this.isOver || engine !== this.engine || engine.status !== 'loading') return;
      if (!cause?.isPassing) {
        this.expectStall();
        return;
      }
      this.trouble ??= 'stalled';
      this.parts.report({ type: 'interrupted', error: cause.record });
    }, STALL_LIMIT);
  }

  private handleStatus(status: VideoPlayerStatus): void {
    const { report } = this.parts;
    clearTimeout(this.stallTimer);
    if (status === 'loading') {
      report({ type: 'waiting' });
      if (this.stream.isReady) this.expectStall();
    }
    if (status === 'readyToPlay') {
      report({ type: 'canplay' });
      this.apply('Buffer');
      this.expectPause();
      if (this.trouble !== 'stalled') return;
      this.trouble = null;
      this.successor?.release();
      this.successor = null;
      report({ type: 'resumed' });
    }
    // While a stream loads, the load itself tells.
    if (status === 'error' && this.stream.isReady) void this.handleFailure();
  }

  private handleTime(update: TimeUpdateEventPayload): void {
    const { stream, engine, parts } = this;
    if (!stream.isReady || this.seekWatch.isOn) return;
    const before = stream.position;
    stream.follow(engine.player, update);
    // Android goes on telling the time of a picture that stands.
    if (stream.position !== before) parts.report({ type: 'timeupdate' });
    if (stream.needsList) {
      void stream.readList().then(() => this.isOver || parts.report({ type: 'durationchange' }));
    }
  }

  private handlePlaying(isPlaying: boolean): void {
    if (!isPlaying) {
      this.expectPause();
      return;
    }
    // Also from outside, such as a button of the headphones.
    this.wantsPlay = true;
    this.parts.report({ type: 'playing' });
  }

  private handleEnd(): void {
    // Android ends a picture that stands, too.
    this.hasEndToTell = deviceInfo.os === 'android' && !this.wantsPlay;
    if (this.hasEndToTell) return;
    this.wantsPlay = false;
    // Android would play on by itself after a seek back.
    this.engine.player.pause();
    this.parts.report({ type: 'ended' });
  }

  private createListener(engine: ExpoEngine): EngineListener {
    /** Only the engine that is seen has a say, and only until it fails. */
    const hear =
      <Args extends unknown[]>(handle: (...args: Args) => void) =>
      (...args: Args) => {
        if (engine === this.engine && this.trouble !== 'broken') handle(...args);
      };
    const { report } = this.parts;
    return {
      onStatus: hear((status) => this.handleStatus(status)),
      onPlaying: hear((isPlaying) => this.handlePlaying(isPlaying)),
      onTime: hear((update) => this.handleTime(update)),
      onEnd: hear(() => this.handleEnd()),
      onTracks: hear(() => report({ type: 'tracks' })),
      onNewTracks: hear(() => this.renewTracks()),
      onCasting: hear((active) => {
        // Leaving the app would stop the television, too.
        engine.player.staysActiveInBackground = active || this.request.continueInBackground;
        report({ type: 'casting', active });
      }),
    };
  }
}
