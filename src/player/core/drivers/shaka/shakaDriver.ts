import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import type { CastingType } from '../../constants';
import {
  type EngineDriver,
  type EngineEvent,
  type EngineReport,
  type LoadRequest,
  NO_STREAM,
  NO_TRACKS,
  type StreamOutline,
  type StreamState,
} from '../../engineDriver';
import { makeError, PASSING_FAILURE } from '../../playerErrors';
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';
import { loadShaka } from './loadShaka';
import { toDrmConfiguration } from './shakaDrm';
import { isFatal, toEngineError } from './shakaErrors';
import type { ShakaSurface } from './shakaSurface';
import { readTracks, selectAudio, selectText, selectVideo } from './shakaTracks';

const toMs = (seconds: number) => Math.round(seconds * 1000);
const toRange = ({ start, end }: TimeRange): TimeRange => ({ start: toMs(start), end: toMs(end) });

const TRACK_EVENTS = [
  'trackschanged',
  'textchanged',
  'audiotrackchanged',
  'variantchanged',
  'adaptation',
];

/** Plays HLS, DASH and MP4 in a browser's video element. */
class ShakaDriver implements EngineDriver {
  private readonly video: HTMLVideoElement;
  private readonly report: EngineReport;
  /** Takes all listeners on the element away at once. */
  private readonly life = new AbortController();
  private player: shaka.Player | null = null;
  private request: LoadRequest | null = null;
  /** The element also reports pauses of its own while a stream is exchanged. */
  private isEngaged = false;
  private isWaiting = false;
  private isBuffering = false;
  /** Where the stream begins. The element only gets there with its first picture. */
  private beginning: number | null = null;
  private chosenStart: number | undefined;
  private laterSeek: number | undefined;
  private maxBitrate = Number.POSITIVE_INFINITY;
  private restartBuffer: number | undefined;

  constructor(surface: ShakaSurface, report: EngineReport) {
    this.video = surface.video;
    this.report = report;
    this.listen();
  }

  get position() {
    return this.beginning ?? toMs(this.video.currentTime);
  }

  get stream(): StreamState {
    const { player } = this;
    if (!player) return NO_STREAM;
    return {
      ...this.outline(player),
      growing: player.isInProgress(),
      duration: toMs(this.video.duration || 0),
      seekable: toRange(player.seekRange()),
    };
  }

  get buffered(): TimeRange[] {
    return this.player?.getBufferedInfo().total.map(toRange) ?? [];
  }

  get tracks() {
    return this.player ? readTracks(this.player) : NO_TRACKS;
  }

  get muted() {
    return this.video.muted;
  }

  get volume() {
    return this.video.volume;
  }

  set volume(volume: number) {
    this.video.volume = volume;
  }

  async load(request: LoadRequest) {
    this.request = request;
    this.isEngaged = false;
    this.isWaiting = true;
    this.beginning = null;
    this.chosenStart = undefined;
    this.laterSeek = undefined;
    try {
      const player = await this.getPlayer();
      if (request !== this.request) return;
      player.configure({ drm: toDrmConfiguration(request.drm) });
      player.configure('abr.enabled', true);
      player.configure('streaming.rebufferingGoal', 0);
      await player.load(request.url, null, request.mimeType);
      if (request === this.request) this.holdBeginning(player);
    } catch (error) {
      // Another load or an unload took its place.
      if (request === this.request) throw toEngineError(error);
    }
  }

  async unload() {
    this.request = null;
    this.isEngaged = false;
    this.isWaiting = false;
    this.isBuffering = false;
    this.beginning = null;
    await this.player?.unload();
  }

  async destroy() {
    this.request = null;
    this.life.abort();
    const player = this.player;
    this.player = null;
    await player?.destroy();
  }

  play() {
    this.isEngaged = true;
    this.video.play().catch((error) => {
      // The browser wants a touch first. The viewer sees the play button and gives it one.
      if (error.name === 'NotAllowedError') this.report({ type: 'paused' });
    });
  }

  pause() {
    this.video.pause();
  }

  seek(position: number) {
    // Before the first picture the engine would go to its own beginning again.
    if (this.beginning !== null) this.laterSeek = position;
    else this.video.currentTime = position / 1000;
  }

  selectText(track: PlayerTrack | null) {
    if (this.player) selectText(this.player, track);
  }

  selectAudio(track: PlayerTrack) {
    if (this.player) selectAudio(this.player, track);
  }

  selectVideo(track: PlayerTrack | null) {
    if (this.player) selectVideo(this.player, track);
  }

  setMaxBitrate(bitrate = Number.POSITIVE_INFINITY) {
    this.maxBitrate = bitrate;
    // Unlike `restrictions`, this still plays a stream that has nothing below the cap.
    this.player?.configure('abr.restrictions.maxBandwidth', bitrate);
  }

  setRestartBuffer(duration: number) {
    this.restartBuffer = duration;
    if (this.isEngaged) this.applyRestartBuffer();
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    const picture = await this.player?.getThumbnails(null, position / 1000);
    if (!picture) return null;
    const start = toMs(picture.startTime);
    return {
      url: picture.uris[0],
      start,
      end: start + toMs(picture.duration),
      width: picture.width,
      height: picture.height,
      imageWidth: picture.imageWidth,
      imageHeight: picture.imageHeight,
      x: picture.positionX,
      y: picture.positionY,
    };
  }

  castToDevice(_type: CastingType) {
    if (!this.video.remote) return false;
    // Rejected when the viewer closes the list or no device is near: nothing to do then.
    this.video.remote.prompt().catch(() => {});
    return true;
  }

  private holdBeginning(player: shaka.Player) {
    if (this.video.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) return;
    const { start, end } = toRange(player.seekRange());
    const usual = player.isDynamic() ? end : start;
    this.beginning = Math.max(start, Math.min(end, this.chosenStart ?? usual));
  }

  private outline(player: shaka.Player): StreamOutline {
    const zero = player.getPresentationStartTimeAsDate();
    return { live: player.isLive(), zeroInstant: zero?.getTime() };
  }

  private async getPlayer(): Promise<shaka.Player> {
    const engine = await loadShaka();
    if (this.player || this.life.signal.aborted) return this.player ?? Promise.reject(new Error());
    const player = new engine.Player();
    this.player = player;
    player.addEventListener('streaming', () => {
      this.chosenStart = this.request?.chooseStart(this.outline(player));
      if (this.chosenStart !== undefined) player.updateStartTime(this.chosenStart / 1000);
    });
    player.addEventListener('buffering', (event) => {
      this.isBuffering = (event as Event & { buffering: boolean }).buffering;
      this.reportWaiting();
    });
    player.addEventListener('error', (event) => {
      const cause = (event as Event & { detail: unknown }).detail;
      const { record } = toEngineError(cause);
      const fatal = isFatal(cause);
      const error = fatal ? record : makeError(record.errorCode, PASSING_FAILURE);
      this.report({ type: 'error', error, fatal });
    });
    for (const name of TRACK_EVENTS) {
      player.addEventListener(name, () => {
        this.report({ type: 'tracks' });
        if (name === 'adaptation' || name === 'variantchanged') this.report({ type: 'bitrate' });
      });
    }
    // Looking for captions hidden in the picture would fetch three more segments before the first.
    player.configure('manifest.hls.disableClosedCaptionsDetection', true);
    this.setMaxBitrate(this.maxBitrate);
    await player.attach(this.video);
    return player;
  }

  private listen() {
    const on = (name: keyof HTMLMediaElementEventMap, handle: () => void) =>
      this.video.addEventListener(name, handle, { signal: this.life.signal });
    const pass = (name: keyof HTMLMediaElementEventMap, event: EngineEvent) =>
      on(name, () => this.report(event));
    pass('timeupdate', { type: 'timeupdate' });
    on('seeked', () => {
      if (this.beginning === null) this.report({ type: 'seeked' });
    });
    on('loadeddata', () => {
      this.beginning = null;
      const { laterSeek } = this;
      this.laterSeek = undefined;
      if (laterSeek !== undefined) this.seek(laterSeek);
    });
    pass('ended', { type: 'ended' });
    pass('durationchange', { type: 'durationchange' });
    let wasMuted = this.video.muted;
    on('volumechange', () => {
      this.report({ type: 'volume' });
      if (this.video.muted !== wasMuted) this.report({ type: 'muted' });
      wasMuted = this.video.muted;
    });
    on('playing', () => {
      if (this.video.paused) return;
      this.applyRestartBuffer();
      this.report({ type: 'playing' });
    });
    on('pause', () => {
      // These events come late: the viewer may have pressed play again since.
      if (this.isEngaged && this.video.paused && !this.video.ended) this.report({ type: 'paused' });
    });
    on('waiting', () => this.reportWaiting());
    on('canplay', () => this.reportWaiting());
    this.video.remote?.addEventListener(
      'connect',
      () => this.report({ type: 'casting', active: true }),
      { signal: this.life.signal },
    );
    this.video.remote?.addEventListener(
      'disconnect',
      () => this.report({ type: 'casting', active: false }),
      { signal: this.life.signal },
    );
  }

  /** Only stalls wait for the reserve; the first picture comes as soon as it is there. */
  private applyRestartBuffer() {
    if (this.restartBuffer !== undefined) {
      this.player?.configure('streaming.rebufferingGoal', this.restartBuffer / 1000);
    }
  }

  private reportWaiting() {
    const isWaiting = this.isBuffering || this.video.readyState < HTMLMediaElement.HAVE_FUTURE_DATA;
    if (isWaiting === this.isWaiting) return;
    this.isWaiting = isWaiting;
    this.report({ type: isWaiting ? 'waiting' : 'canplay' });
  }
}

export const createShakaDriver = (surface: ShakaSurface, report: EngineReport): EngineDriver =>
  new ShakaDriver(surface, report);
