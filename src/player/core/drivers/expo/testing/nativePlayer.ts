import type { AudioTrack, SubtitleTrack, VideoPlayerStatus, VideoTrack } from 'expo-video';

export interface NativeStream {
  /** Seconds; on a live stream the length of its window. */
  duration: number;
  /** Wall clock of the window's start: the stream is live. */
  windowStart?: number;
  audio?: Partial<AudioTrack>[];
  subtitles?: Partial<SubtitleTrack>[];
  /** In the language of the system's captions: Android names them as chosen and doesn't show them. */
  captions?: Partial<SubtitleTrack>;
  pictures?: Partial<VideoTrack>[];
}

/** Seconds that the engine keeps between itself and the end of a live list. */
const RESERVE = 12;
const LOADING_TIME = 50;

/**
 * The native player of expo-video: the order of its events, and what it leaves out, after
 * `VideoPlayer.kt` on Android and `VideoPlayerObserver.swift` on iOS. What is asked for happens on
 * another thread, so later. Nothing of a released player may be touched.
 */
export class NativePlayer {
  static os: 'android' | 'ios' = 'android';
  static stream: NativeStream | Error = { duration: 600 };
  static all: NativePlayer[] = [];

  volume = 1;
  muted = false;
  staysActiveInBackground = false;
  bufferOptions: object = {};
  maxResolution: object | null = null;
  duration = 0;
  isLive = false;
  availableAudioTracks: object[] = [];
  availableSubtitleTracks: object[] = [];
  availableVideoTracks: object[] = [];
  audioTrack: object | null = null;
  subtitleTrack: object | null = null;
  videoTrack: object | null = null;
  /** How often the script has waited for the other thread. */
  blockingReads = 0;
  isReleased = false;
  readonly source: { uri: string; drm?: object } | null;
  private status: VideoPlayerStatus = 'idle';
  private wantsPlay = false;
  private isPlaying = false;
  private place = 0;
  private since = 0;
  private windowStart: number | undefined;
  private clock: ReturnType<typeof setInterval> | undefined;
  private readonly listeners = new Map<string, Set<(event: object) => void>>();

  constructor(source: NativePlayer['source']) {
    this.source = source;
    NativePlayer.all.push(this);
    this.later(() => this.prepare());
  }

  get currentTime() {
    this.blockingReads += 1;
    return this.now;
  }

  set currentTime(seconds: number) {
    this.later(() => this.seek(seconds));
  }

  get currentLiveTimestamp() {
    this.blockingReads += 1;
    return this.instant;
  }

  set timeUpdateEventInterval(seconds: number) {
    this.clock = setInterval(() => {
      if (NativePlayer.os === 'ios' && !this.isPlaying) return;
      const place = { currentTime: this.now, currentLiveTimestamp: this.instant };
      const currentOffsetFromLive = this.instant && (Date.now() - this.instant) / 1000;
      const bufferedPosition = this.status === 'loading' ? 0 : this.now + 20;
      this.emit('timeUpdate', { ...place, currentOffsetFromLive, bufferedPosition });
    }, seconds * 1000);
  }

  addListener(name: string, listener: (event: object) => void) {
    const known = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, known.add(listener));
    return { remove: () => known.delete(listener) };
  }

  get listenerCount() {
    return [...this.listeners.values()].reduce((count, known) => count + known.size, 0);
  }

  play() {
    this.later(() => {
      this.wantsPlay = true;
      this.update();
    });
  }

  /** The viewer, or the system for a call. */
  pause() {
    this.later(() => {
      this.wantsPlay = false;
      this.update();
    });
  }

  release() {
    if (this.isReleased) throw new Error('Released twice');
    this.isReleased = true;
    clearInterval(this.clock);
  }

  /** The window of a live stream moves on, and with it the scale of Android's positions. */
  moveWindow(seconds: number) {
    if (this.windowStart === undefined || NativePlayer.os === 'ios') return;
    this.windowStart += seconds * 1000;
    this.place -= seconds;
  }

  stall() {
    this.setStatus('loading');
    this.update();
  }

  goOn() {
    this.setStatus('readyToPlay');
    this.update();
  }

  fail() {
    this.stand();
    if (NativePlayer.os === 'android') this.duration = 0;
    this.setStatus('error');
    this.update();
  }

  end() {
    this.stand();
    this.place = this.duration;
    const stop = () => {
      this.isPlaying = false;
      this.emit('playingChange', { isPlaying: false });
    };
    if (NativePlayer.os === 'ios') stop();
    this.emit('playToEnd');
    if (NativePlayer.os === 'ios') return;
    this.setStatus('idle');
    stop();
  }

  private get now() {
    return this.place + (this.isPlaying ? (performance.now() - this.since) / 1000 : 0);
  }

  private get instant() {
    return this.windowStart === undefined ? null : this.windowStart + this.now * 1000;
  }

  private later(act: () => void, delay = 1) {
    if (this.isReleased) throw new Error('The player was released');
    setTimeout(() => this.isReleased || act(), delay);
  }

  private emit(name: string, event: object = {}) {
    for (const listener of [...(this.listeners.get(name) ?? [])]) listener(event);
  }

  private setStatus(status: VideoPlayerStatus) {
    if (status === this.status) return;
    this.status = status;
    this.emit('statusChange', { status });
  }

  private stand() {
    this.place = this.now;
    this.since = performance.now();
  }

  private update() {
    const isPlaying = this.wantsPlay && this.status === 'readyToPlay';
    if (isPlaying === this.isPlaying) return;
    this.stand();
    this.isPlaying = isPlaying;
    this.emit('playingChange', { isPlaying });
  }

  private seek(seconds: number) {
    this.place = seconds;
    this.since = performance.now();
    if (NativePlayer.os === 'ios') {
      // A moment without play that no status explains.
      if (!this.isPlaying) return;
      this.isPlaying = false;
      this.emit('playingChange', { isPlaying: false });
    } else if (this.duration) {
      this.stall();
    } else {
      return;
    }
    this.later(() => this.goOn(), LOADING_TIME);
  }

  private prepare() {
    const { os, stream } = NativePlayer;
    if (!this.source) {
      // An empty list ends at once.
      if (os === 'android') this.emit('playToEnd');
      return;
    }
    this.setStatus('loading');
    this.later(() => {
      if (stream instanceof Error) {
        this.fail();
        return;
      }
      this.duration = stream.duration;
      this.isLive = stream.windowStart !== undefined;
      this.windowStart = stream.windowStart;
      if (this.isLive) this.place = stream.duration - RESERVE;
      const showTracks = () => {
        this.availableAudioTracks = stream.audio ?? [];
        this.availableSubtitleTracks = stream.subtitles ?? [];
        this.availableVideoTracks = stream.pictures ?? [];
        this.emit('sourceLoad');
      };
      if (os === 'android') this.subtitleTrack ??= stream.captions ?? null;
      if (os === 'android') showTracks();
      else this.later(showTracks, LOADING_TIME);
      this.goOn();
    }, LOADING_TIME);
  }
}
