import type { CastingType } from '../../constants';
import {
  type EngineDriver,
  type EngineReport,
  type EngineTracks,
  type LoadRequest,
  NO_STREAM,
  NO_TRACKS,
  type StreamState,
} from '../../engineDriver';
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';

export interface FakeStream extends Partial<StreamState> {
  tracks?: EngineTracks;
  /** Where the engine begins by itself. */
  beginning?: number;
  /** The load fails with this. */
  failure?: Error;
  thumbnails?: (position: number) => PlayerThumbnail | null;
}

const TICK = 250;

const select = (tracks: PlayerTrack[], chosen: PlayerTrack | null) =>
  tracks.map((track) => ({ ...track, selected: track.id === chosen?.id }));

/**
 * An engine without video. It plays by the clock; tests drive its clock or move it by hand, and
 * read what it was told.
 */
export class FakeDriver implements EngineDriver {
  readonly seeks: number[] = [];
  position = 0;
  buffered: TimeRange[] = [];
  stream: StreamState = NO_STREAM;
  tracks: EngineTracks = NO_TRACKS;
  muted = false;
  maxBitrate: number | undefined;
  restartBuffer: number | undefined;
  isPlaying = false;
  isDestroyed = false;
  retries = 0;
  request: LoadRequest | null = null;
  private currentVolume = 1;
  private timer: ReturnType<typeof setInterval> | undefined;
  private seekTimer: ReturnType<typeof setTimeout> | undefined;
  private playing: FakeStream = {};
  private readonly findStream: (url: string) => FakeStream | Promise<FakeStream>;
  readonly report: EngineReport;

  constructor(findStream: (url: string) => FakeStream | Promise<FakeStream>, report: EngineReport) {
    this.findStream = findStream;
    this.report = report;
  }

  get volume() {
    return this.currentVolume;
  }

  set volume(volume: number) {
    this.currentVolume = volume;
    this.report({ type: 'volume' });
  }

  async load(request: LoadRequest) {
    this.request = request;
    const stream = await this.findStream(request.url);
    if (request !== this.request) return;
    if (stream.failure) throw stream.failure;
    const { tracks = NO_TRACKS, beginning, ...state } = stream;
    this.playing = stream;
    this.stream = { ...NO_STREAM, ...state };
    const { live, zeroInstant, seekable } = this.stream;
    this.position =
      request.chooseStart({ live, zeroInstant }) ?? beginning ?? (live ? seekable.end : 0);
    this.buffered = [{ start: this.position, end: this.position + 10_000 }];
    this.tracks = tracks;
    this.report({ type: 'tracks' });
    this.report({ type: 'canplay' });
  }

  retry() {
    this.retries += 1;
  }

  async unload() {
    this.stop();
    this.request = null;
    this.stream = NO_STREAM;
    this.position = 0;
  }

  async destroy() {
    await this.unload();
    this.isDestroyed = true;
  }

  play() {
    if (this.isPlaying) return;
    this.isPlaying = true;
    this.timer = setInterval(() => this.moveTo(this.position + TICK), TICK);
    this.report({ type: 'playing' });
  }

  pause() {
    if (!this.isPlaying) return;
    this.stop();
    this.report({ type: 'paused' });
  }

  /** The picture stops for want of data. */
  stall() {
    clearInterval(this.timer);
    this.isPlaying = false;
  }

  /** Answered in the next turn, as real engines do. */
  seek(position: number) {
    this.seeks.push(position);
    clearTimeout(this.seekTimer);
    this.seekTimer = setTimeout(() => {
      this.position = position;
      this.report({ type: 'seeked' });
    }, 0);
  }

  /** Playback reaches a position. */
  moveTo(position: number) {
    this.position = position;
    this.report({ type: 'timeupdate' });
    if (this.stream.live || position < this.stream.duration) return;
    this.stop();
    this.report({ type: 'ended' });
  }

  selectText(track: PlayerTrack | null) {
    this.changeTracks({ text: select(this.tracks.text, track) });
  }

  selectAudio(track: PlayerTrack) {
    this.changeTracks({ audio: select(this.tracks.audio, track) });
  }

  selectVideo(track: PlayerTrack | null) {
    this.changeTracks({ video: select(this.tracks.video, track) });
  }

  setMaxBitrate(bitrate: number | undefined) {
    this.maxBitrate = bitrate;
  }

  setRestartBuffer(duration: number) {
    this.restartBuffer = duration;
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    return this.playing.thumbnails?.(position) ?? null;
  }

  castToDevice(_type: CastingType) {
    return false;
  }

  private changeTracks(change: Partial<EngineTracks>) {
    this.tracks = { ...this.tracks, ...change };
    this.report({ type: 'tracks' });
  }

  private stop() {
    clearInterval(this.timer);
    clearTimeout(this.seekTimer);
    this.isPlaying = false;
  }
}
