import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { millisecondsToSeconds, toWholeMilliseconds } from '@/base/time/units';
import type { CastingType } from '../../constants';
import {
  type EngineDriver,
  type EngineReport,
  type LoadRequest,
  NO_STREAM,
  NO_TRACKS,
  type StreamOutline,
  type StreamState,
} from '../../engineDriver';
import { toPassingFailure } from '../../playerErrors';
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';
import { loadShaka, type Shaka } from './loadShaka';
import { toDrmConfiguration } from './shakaDrm';
import { isFatal, isPassing, isVoid, isWorthRepeating, toEngineError } from './shakaErrors';
import type { ShakaSurface } from './shakaSurface';
import { readTracks, selectAudio, selectText, selectVideo } from './shakaTracks';
import { VideoElement } from './videoElement';

const toRange = ({ start, end }: TimeRange): TimeRange => ({
  start: toWholeMilliseconds(start),
  end: toWholeMilliseconds(end),
});

/** How often a request without an answer is repeated: longer than the player waits for a picture. */
const PATIENCE = { maxAttempts: 16, baseDelay: 1000, backoffFactor: 1.2, fuzzFactor: 0.2 };

const TRACK_EVENTS = [
  'trackschanged',
  'textchanged',
  'audiotrackchanged',
  'variantchanged',
  'adaptation',
];

/** Plays HLS, DASH and MP4 in a browser's video element. */
class ShakaDriver implements EngineDriver {
  private readonly element: VideoElement;
  private readonly report: EngineReport;
  /** One for each stream: what the engine hangs on the element for a load, it only takes off with itself. */
  private player: shaka.Player | null = null;
  private released: Promise<unknown> = Promise.resolve();
  private request: LoadRequest | null = null;
  private areTracksAnnounced = false;
  private isInterrupted = false;
  /** The engine asks for no more data until it is told to. */
  private hasGivenUp = false;
  private bandwidth: number | undefined;
  private maxBitrate = Number.POSITIVE_INFINITY;
  private restartBuffer: number | undefined;

  constructor(surface: ShakaSurface, report: EngineReport) {
    this.report = (event) => {
      if (event.type === 'playing') this.applyRestartBuffer();
      report(event);
    };
    this.element = new VideoElement(surface.video, this.report);
  }

  get position() {
    return this.element.position;
  }

  get stream(): StreamState {
    const { player } = this;
    if (!player) return NO_STREAM;
    return {
      ...this.outline(player),
      growing: player.isInProgress(),
      duration: toWholeMilliseconds(this.element.video.duration || 0),
      seekable: this.readSeekable(player),
    };
  }

  get buffered(): TimeRange[] {
    return this.player?.getBufferedInfo().total.map(toRange) ?? [];
  }

  get tracks() {
    return this.player ? readTracks(this.player) : NO_TRACKS;
  }

  get muted() {
    return this.element.video.muted;
  }

  set muted(muted) {
    this.element.video.muted = muted;
  }

  get volume() {
    return this.element.video.volume;
  }

  set volume(volume: number) {
    this.element.video.volume = volume;
  }

  async load(request: LoadRequest) {
    this.request = request;
    this.element.reset();
    try {
      const [engine] = await Promise.all([loadShaka(), this.release()]);
      if (request !== this.request) return;
      const player = this.createPlayer(engine, request);
      await player.attach(this.element.video);
      await player.load(request.url, null, request.mimeType);
    } catch (error) {
      // Unless another load or an unload took its place.
      if (request === this.request) throw toEngineError(error);
    }
  }

  retry() {
    // Only then: it would also bring qualities back that the engine has found missing.
    if (!this.hasGivenUp) return;
    this.hasGivenUp = false;
    this.player?.retryStreaming();
  }

  async unload() {
    this.request = null;
    this.element.reset();
    await this.release();
  }

  async destroy() {
    this.element.end();
    await this.unload();
  }

  play() {
    this.element.play();
  }

  pause() {
    this.element.video.pause();
  }

  seek(position: number) {
    this.element.seek(position);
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
    if (this.element.hasPlayed) this.applyRestartBuffer();
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    const picture = await this.player?.getThumbnails(null, millisecondsToSeconds(position));
    if (!picture) return null;
    const start = toWholeMilliseconds(picture.startTime);
    return {
      url: picture.uris[0],
      start,
      end: start + toWholeMilliseconds(picture.duration),
      width: picture.width,
      height: picture.height,
      imageWidth: picture.imageWidth,
      imageHeight: picture.imageHeight,
      x: picture.positionX,
      y: picture.positionY,
    };
  }

  castToDevice(_type: CastingType) {
    return this.element.showCastingDevices();
  }

  /** The browser learns of a new live edge later than the engine, and goes no further. */
  private readSeekable(player: shaka.Player): TimeRange {
    const { start, end } = toRange(player.seekRange());
    const { seekable } = this.element.video;
    if (seekable.length === 0) return { start, end };
    const reachable = toWholeMilliseconds(seekable.end(seekable.length - 1));
    return { start, end: Math.max(start, Math.min(end, reachable)) };
  }

  private outline(player: shaka.Player): StreamOutline {
    const zero = player.getPresentationStartTimeAsDate();
    return { live: player.isLive(), zeroInstant: zero?.getTime() };
  }

  /** Streams on the same element follow one another, so each end is waited for. */
  private release(): Promise<unknown> {
    const { player } = this;
    this.player = null;
    if (player) {
      this.bandwidth = player.getStats().estimatedBandwidth || this.bandwidth;
      this.released = this.released.then(() => player.destroy());
    }
    return this.released;
  }

  private createPlayer(engine: Shaka, request: LoadRequest): shaka.Player {
    const player = new engine.Player();
    this.player = player;
    this.isInterrupted = false;
    this.hasGivenUp = false;
    player.configure({
      drm: toDrmConfiguration(request.drm),
      // Looking for captions hidden in the picture would fetch three more segments before the first.
      manifest: { hls: { disableClosedCaptionsDetection: true }, retryParameters: PATIENCE },
      streaming: {
        retryParameters: PATIENCE,
        failureCallback: () => {
          if (player === this.player) this.hasGivenUp = true;
        },
      },
      abr: {
        restrictions: { maxBandwidth: this.maxBitrate },
        // What the last stream measured is better than the browser's guess.
        ...(this.bandwidth && {
          defaultBandwidthEstimate: this.bandwidth,
          useNetworkInformation: false,
        }),
      },
    });
    player.addEventListener('streaming', () => {
      // What the browser plays by itself can only be moved once it is there.
      if (player.getLoadMode() === engine.Player.LoadMode.SRC_EQUALS) return;
      const start = request.chooseStart(this.outline(player));
      if (start !== undefined) player.updateStartTime(millisecondsToSeconds(start));
      this.element.holdBeginning(() => {
        const range = this.readSeekable(player);
        const usual = player.isDynamic() ? range.end : range.start;
        return Math.max(range.start, Math.min(range.end, start ?? usual));
      });
    });
    player.addEventListener('buffering', (event) => {
      this.element.setBuffering((event as Event & { buffering: boolean }).buffering);
    });
    player.getNetworkingEngine()?.addEventListener('retry', (event) => {
      const { error } = event as Event & { error: unknown };
      if (!isWorthRepeating(error)) event.preventDefault();
      // The engine itself would tell of a void address only after some more attempts.
      if (player === this.player && (isWorthRepeating(error) || isVoid(error))) {
        this.handleError(error);
      }
    });
    player.addEventListener('error', (event) => {
      if (player === this.player) this.handleError((event as Event & { detail: unknown }).detail);
    });
    player.addEventListener('segmentappended', () => {
      if (player !== this.player || !this.isInterrupted) return;
      this.isInterrupted = false;
      this.report({ type: 'resumed' });
    });
    for (const name of TRACK_EVENTS) player.addEventListener(name, this.announceTracks);
    return player;
  }

  private handleError(cause: unknown) {
    const { record } = toEngineError(cause);
    if (isPassing(cause)) {
      this.isInterrupted = true;
      this.report({ type: 'interrupted', error: record });
      return;
    }
    const fatal = isFatal(cause);
    const error = fatal ? record : toPassingFailure(record);
    this.report({ type: 'error', error, fatal });
  }

  /** Only stalls wait for the reserve; the first picture comes as soon as it is there. */
  private applyRestartBuffer() {
    if (this.restartBuffer !== undefined) {
      this.player?.configure(
        'streaming.rebufferingGoal',
        millisecondsToSeconds(this.restartBuffer),
      );
    }
  }

  /** One change of tracks comes as several events. */
  private readonly announceTracks = () => {
    if (this.areTracksAnnounced) return;
    this.areTracksAnnounced = true;
    queueMicrotask(() => {
      this.areTracksAnnounced = false;
      this.report({ type: 'tracks' });
    });
  };
}

export const createShakaDriver = (surface: ShakaSurface, report: EngineReport): EngineDriver =>
  new ShakaDriver(surface, report);
