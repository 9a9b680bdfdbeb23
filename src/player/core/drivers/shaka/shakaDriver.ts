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
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';
import { isHls } from '../hls/description';
import { loadShaka, type Shaka } from './loadShaka';
import { toDrmConfiguration } from './shakaDrm';
import { toEngineError } from './shakaErrors';
import { createPreviews, type StreamPreviews } from './shakaPreviews';
import type { ShakaSurface } from './shakaSurface';
import { readTracks, selectAudio, selectVideo } from './shakaTracks';
import { StreamSupply } from './streamSupply';
import { StreamText } from './streamText';
import { VideoElement } from './videoElement';

const toRange = ({ start, end }: TimeRange): TimeRange => ({
  start: toWholeMilliseconds(start),
  end: toWholeMilliseconds(end),
});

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
  private readonly textArea: HTMLElement;
  private readonly report: EngineReport;
  /** One for each stream: what the engine hangs on the element for a load, it only takes off with itself. */
  private player: shaka.Player | null = null;
  private released: Promise<unknown> = Promise.resolve();
  private request: LoadRequest | null = null;
  /**
   * Listens to the network. A player that is ended while it loads forgets it, and all that belongs to
   * the stream would stay in memory with it.
   */
  private abrManager: shaka.extern.AbrManager | null = null;
  private supply: StreamSupply | null = null;
  private previews: StreamPreviews | null = null;
  private text: StreamText | null = null;
  private areTracksAnnounced = false;
  private bandwidth: number | undefined;
  private maxBitrate = Number.POSITIVE_INFINITY;
  private restartBuffer: number | undefined;

  constructor(surface: ShakaSurface, report: EngineReport) {
    this.report = (event) => {
      if (event.type === 'playing') this.applyRestartBuffer();
      report(event);
    };
    this.element = new VideoElement(surface.video, this.report);
    this.textArea = surface.text;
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
    const { player, text } = this;
    return player && text ? { ...readTracks(player), text: text.read() } : NO_TRACKS;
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
      // The media source opens while the playlist is on its way.
      await player.attach(this.element.video, false);
      await player.load(request.url, null, request.mimeType);
    } catch (error) {
      // Unless another load or an unload took its place.
      if (request === this.request) throw toEngineError(error);
    }
  }

  retry() {
    this.supply?.retry();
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
    this.text?.select(track);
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

  setTextInset(height: number) {
    this.textArea.style.bottom = `${height}px`;
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    return this.previews?.getPicture(position) ?? null;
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
    this.previews?.end();
    this.text = null;
    this.abrManager?.release();
    this.abrManager = null;
    if (player) {
      this.bandwidth = player.getStats().estimatedBandwidth || this.bandwidth;
      this.released = this.released.then(() => player.destroy());
    }
    return this.released;
  }

  private createPlayer(engine: Shaka, request: LoadRequest): shaka.Player {
    const player = new engine.Player();
    this.player = player;
    // Subtitles that the browser draws itself would lie below the controls.
    player.setVideoContainer(this.textArea);
    this.previews = createPreviews(player, request);
    const text = new StreamText(player);
    this.text = text;
    const supply = new StreamSupply(player, (event) => {
      if (player === this.player) this.report(event);
    });
    this.supply = supply;
    player.configure({
      abrFactory: () => {
        const manager = new engine.abr.SimpleAbrManager();
        if (player === this.player) this.abrManager = manager;
        else manager.release();
        return manager;
      },
      drm: toDrmConfiguration(request.drm),
      streaming: supply.settings.streaming,
      // Otherwise the engine waits, after each cut of the duration, for an event that browsers don't
      // send, and appends nothing any more.
      mediaSource: { durationReductionEmitsUpdateEnd: false },
      manifest: {
        ...supply.settings.manifest,
        disableThumbnails: isHls(request),
        // Looking for captions hidden in the picture would fetch three more segments before the first.
        hls: { disableClosedCaptionsDetection: true },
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
      if (isHls(request)) text.open();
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
    for (const name of TRACK_EVENTS) player.addEventListener(name, this.announceTracks);
    return player;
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
