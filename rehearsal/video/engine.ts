import { SharedObject } from '../expo/objects.ts';
import type { Device } from '../phone/device.ts';
import type { Journal } from '../phone/journal.ts';
import { readStream, type Stream, type Track } from './stream.ts';

export type Status = 'idle' | 'loading' | 'readyToPlay' | 'error';

export interface Source {
  uri: string;
}

export interface EngineTools {
  device: Device;
  journal: Journal;
  /** All that the app has made. */
  made: Engine[];
}

const SECOND = 1000;
/** Both engines begin a live stream this many segments before its end. */
const LIVE_DISTANCE = 3;
const BUFFER = 20 * SECOND;
const SEEK = 30;

/**
 * What the two engines of expo-video have in common. Native code works on the main thread, so each
 * call takes effect a little later.
 */
export abstract class Engine extends SharedObject {
  source: Source | null = null;
  status: Status = 'idle';
  playing = false;
  isReleased = false;
  volume = 1;
  muted = false;
  loop = false;
  staysActiveInBackground = false;
  bufferOptions: object = {};
  maxResolution: object | null = null;
  availableVideoTracks: object[] = [];
  availableAudioTracks: Track[] = [];
  availableSubtitleTracks: Track[] = [];
  videoTrack: object | null = null;
  protected stream: Stream | undefined;
  protected wantsPlay = false;
  protected readonly device: Device;
  protected readonly journal: Journal;
  private text: Track | null = null;
  private audio: Track | null = null;
  private place = 0;
  private since = 0;
  private loadCount = 0;
  private interval = 0;
  private clock: NodeJS.Timeout | undefined;
  private end: NodeJS.Timeout | undefined;

  constructor({ device, journal, made }: EngineTools) {
    super();
    this.device = device;
    this.journal = journal;
    made.push(this);
  }

  abstract get currentTime(): number;
  abstract set currentTime(seconds: number);
  abstract get bufferedPosition(): number;
  /** In seconds. */
  abstract get duration(): number;
  protected abstract clear(): void;
  protected abstract reachEnd(): void;
  /** The engine has read the stream, and could play. */
  protected abstract begin(stream: Stream): void;

  /** Milliseconds since the start of the stream as it was read first. */
  protected get position(): number {
    const at = this.place + (this.playing ? performance.now() - this.since : 0);
    return this.stream && !this.stream.isOpen ? Math.min(at, this.stream.length) : at;
  }

  /** End of what can be played now. */
  protected get edge(): number {
    const { length = 0, isOpen = false, readAt = 0 } = this.stream ?? {};
    return length + (isOpen ? performance.now() - readAt : 0);
  }

  protected get buffered(): number {
    return Math.min(this.position + BUFFER, this.edge);
  }

  get currentLiveTimestamp(): number | null {
    const first = this.stream?.firstInstant;
    return first === undefined ? null : first + this.position;
  }

  /** Distance to the clock of the device, not to the stream's end. */
  get currentOffsetFromLive(): number | null {
    const instant = this.currentLiveTimestamp;
    return instant === null ? null : (this.device.now - instant) / SECOND;
  }

  get subtitleTrack() {
    return this.text;
  }

  set subtitleTrack(track) {
    this.text = track;
    this.later(() => this.emit('subtitleTrackChange', { subtitleTrack: track }));
  }

  get audioTrack() {
    return this.audio;
  }

  set audioTrack(track) {
    this.audio = track;
    this.later(() => this.emit('audioTrackChange', { audioTrack: track }));
  }

  get timeUpdateEventInterval(): number {
    return this.interval;
  }

  set timeUpdateEventInterval(seconds: number) {
    this.interval = seconds;
    clearInterval(this.clock);
    if (seconds > 0) this.clock = setInterval(() => this.tellTime(), seconds * SECOND);
  }

  protected tellTime(): void {
    const { currentTime, currentLiveTimestamp, currentOffsetFromLive, bufferedPosition } = this;
    this.emit('timeUpdate', {
      currentTime,
      currentLiveTimestamp,
      currentOffsetFromLive,
      bufferedPosition,
    });
  }

  play(): void {
    this.later(() => this.setWish(true));
  }

  pause(): void {
    this.later(() => this.setWish(false));
  }

  seekBy(seconds: number): void {
    this.later(() => this.move(this.position + seconds * SECOND));
  }

  replay(): void {
    this.later(() => {
      this.move(0);
      this.setWish(true);
    });
  }

  replaceAsync(source: Source | null): Promise<void> {
    return new Promise((resolve) =>
      this.later(() => {
        void this.open(source);
        resolve();
      }),
    );
  }

  override release(): void {
    clearInterval(this.clock);
    clearTimeout(this.end);
    this.loadCount += 1;
    this.playing = false;
    this.isReleased = true;
    this.journal.note('video released');
  }

  /** The stream breaks off, as after a while without a network. */
  fail(): void {
    this.settle();
    this.setStatus('error');
    this.setPlaying(false);
  }

  /** VideoManager of both systems; neither goes on by itself afterwards. */
  enterBackground(): void {
    if (!this.staysActiveInBackground) this.setWish(false);
  }

  protected later(act: () => void): void {
    setTimeout(() => {
      if (!this.isReleased) act();
    }, 1);
  }

  protected async open(source: Source | null): Promise<void> {
    this.loadCount += 1;
    const load = this.loadCount;
    this.settle(0);
    this.source = source;
    this.stream = undefined;
    if (!source) {
      this.clear();
      return;
    }
    this.setStatus('loading');
    this.setPlaying(false);
    try {
      if (this.device.connection === 'none') throw new Error('no network');
      const stream = await readStream(source.uri);
      if (load !== this.loadCount) return;
      this.stream = stream;
      this.availableAudioTracks = stream.audio;
      this.availableSubtitleTracks = stream.text;
      if (stream.isLive) this.settle(Math.max(0, stream.length - LIVE_DISTANCE * stream.segment));
      this.begin(stream);
    } catch (error) {
      if (load !== this.loadCount) return;
      this.journal.note(`video can't be loaded: ${error}`);
      this.setStatus('error');
    }
  }

  protected tellTracks(): void {
    const { source, availableVideoTracks, availableAudioTracks, availableSubtitleTracks } = this;
    const tracks = { availableVideoTracks, availableAudioTracks, availableSubtitleTracks };
    this.emit('sourceLoad', { videoSource: source, ...tracks });
    this.emit('availableSubtitleTracksChange', { availableSubtitleTracks });
    this.emit('availableAudioTracksChange', { availableAudioTracks });
  }

  protected move(position: number): void {
    const target = Math.max(0, position);
    this.journal.note(`video seeks to ${(target / SECOND).toFixed(1)}`);
    if (!this.stream) return;
    this.settle(target);
    this.setStatus('loading');
    this.setPlaying(false);
    const load = this.loadCount;
    // What isn't there yet has to come first.
    const delay = Math.max(SEEK, this.stream.isOpen ? target - this.edge : 0);
    setTimeout(() => {
      if (load !== this.loadCount) return;
      this.setStatus('readyToPlay');
      this.update();
    }, delay);
  }

  protected setWish(wantsPlay: boolean): void {
    this.wantsPlay = wantsPlay;
    this.update();
  }

  protected update(): void {
    this.setPlaying(this.wantsPlay && this.status === 'readyToPlay');
  }

  protected setStatus(status: Status): void {
    const oldStatus = this.status;
    if (status === oldStatus) return;
    this.status = status;
    this.journal.note(`video ${status}`);
    this.emit('statusChange', { status, oldStatus });
  }

  protected setPlaying(isPlaying: boolean): void {
    if (isPlaying === this.playing) return;
    this.settle();
    this.playing = isPlaying;
    clearTimeout(this.end);
    if (isPlaying && this.stream && !this.stream.isOpen)
      this.end = setTimeout(() => this.reachEnd(), this.stream.length - this.place);
    this.journal.note(`video ${isPlaying ? 'plays' : 'stands'} at ${this.currentTime.toFixed(1)}`);
    this.emit('playingChange', { isPlaying, oldIsPlaying: !isPlaying });
  }

  /** From here on the position counts from this place. */
  protected settle(place = this.position): void {
    this.place = place;
    this.since = performance.now();
  }
}
