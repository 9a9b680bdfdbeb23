import { createVideoPlayer, type VideoPlayer, type VideoSource } from 'expo-video';
import { millisecondsToSeconds, toWholeMilliseconds } from '@/base/time/units';
import { type CastingType, ErrorCodes, MIME_TYPE } from '../../constants';
import type { EngineDriver, EngineReport, LoadRequest, StreamState } from '../../engineDriver';
import { EngineError } from '../../playerErrors';
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';
import type { ExpoSurface } from './expoSurface';
import { capVideo, readTracks, selectAudio, selectText } from './expoTracks';
import { describeHls, type HlsDescription } from './hlsDescription';
import { fetchPreviewSheets, findPreview } from './hlsPreviews';

/** Seconds between two reports of the position. */
const POSITION_INTERVAL = 0.25;
/** The engine doesn't report the end of a seek, so its state is looked at. */
const SEEK_CHECK_INTERVAL = 100;

const isAtEnd = ({ isLive, duration, currentTime }: VideoPlayer) =>
  !isLive && duration > 0 && currentTime >= duration;

const CONTENT_TYPES: Record<string, 'hls' | 'dash' | 'progressive'> = {
  [MIME_TYPE.HLS]: 'hls',
  [MIME_TYPE.DASH]: 'dash',
  [MIME_TYPE.MP4_VIDEO]: 'progressive',
};

function findContentType({ url, mimeType }: LoadRequest) {
  if (mimeType) return CONTENT_TYPES[mimeType] ?? 'auto';
  if (url.includes('.m3u8')) return 'hls';
  return url.includes('.mpd') ? 'dash' : 'auto';
}

interface LoadedStream {
  life: AbortController;
  description?: HlsDescription;
  previews?: ReturnType<typeof fetchPreviewSheets>;
}

/** Plays on phones and tablets. */
class ExpoVideoDriver implements EngineDriver {
  private readonly player: VideoPlayer;
  private readonly surface: ExpoSurface;
  private readonly report: EngineReport;
  private readonly subscriptions: { remove(): void }[];
  private loaded: LoadedStream | null = null;
  private maxBitrate: number | undefined;
  private chosenVideo: PlayerTrack | null = null;
  private seekTimer: ReturnType<typeof setInterval> | undefined;

  constructor(surface: ExpoSurface, report: EngineReport) {
    this.surface = surface;
    this.report = report;
    this.player = createVideoPlayer(null);
    this.player.timeUpdateEventInterval = POSITION_INTERVAL;
    this.subscriptions = this.listen();
    surface.show(this.player);
  }

  /**
   * On Android the position in a live stream counts from the start of a window that moves; the
   * wall clock gives a scale that stays.
   */
  get position() {
    const { live, zeroInstant } = this.loaded?.description ?? {};
    const instant = live ? this.player.currentLiveTimestamp : null;
    return instant === null || zeroInstant === undefined
      ? toWholeMilliseconds(this.player.currentTime)
      : Math.round(instant - zeroInstant);
  }

  get stream(): StreamState {
    const { description } = this.loaded ?? {};
    const live = description?.live ?? this.player.isLive;
    const duration = toWholeMilliseconds(this.player.duration);
    if (!live) {
      const growing = description?.growing ?? false;
      const seekable = { start: 0, end: duration };
      return { live, growing, duration, seekable, zeroInstant: description?.zeroInstant };
    }
    const end = this.position + toWholeMilliseconds(this.player.currentOffsetFromLive ?? 0);
    const start = Math.max(0, end - (description?.windowLength ?? duration));
    return {
      live,
      growing: false,
      duration,
      seekable: { start, end },
      zeroInstant: description?.zeroInstant,
    };
  }

  get buffered(): TimeRange[] {
    const ahead = toWholeMilliseconds(this.player.bufferedPosition - this.player.currentTime);
    return ahead > 0 ? [{ start: this.position, end: this.position + ahead }] : [];
  }

  get tracks() {
    return readTracks(this.player);
  }

  get muted() {
    return this.player.muted;
  }

  set muted(muted) {
    this.player.muted = muted;
  }

  get volume() {
    return this.player.volume;
  }

  set volume(volume: number) {
    this.player.volume = volume;
  }

  async load(request: LoadRequest) {
    this.endStream();
    const loaded: LoadedStream = { life: new AbortController() };
    this.loaded = loaded;
    const contentType = findContentType(request);
    const source: VideoSource = { uri: request.url, contentType, drm: request.drm?.[0] };
    this.player.staysActiveInBackground = request.continueInBackground;
    const ready = this.waitUntilReady(loaded.life.signal);
    // An end before the engine has begun is handled below.
    ready.catch(() => {});
    const [description] = await Promise.all([
      // The engine reports an address that can't be read; without a description it still plays.
      contentType === 'hls'
        ? describeHls(request.url, loaded.life.signal).catch(() => undefined)
        : undefined,
      this.player.replaceAsync(source),
    ]);
    if (loaded !== this.loaded) return;
    loaded.description = description;
    const live = description?.live ?? false;
    const start = request.chooseStart({ live, zeroInstant: description?.zeroInstant });
    if (start && description && !live) this.player.currentTime = millisecondsToSeconds(start);
    await ready;
    if (loaded !== this.loaded) return;
    capVideo(this.player, this.maxBitrate, this.chosenVideo);
    this.report({ type: 'tracks' });
  }

  async unload() {
    this.endStream();
    this.player.pause();
    await this.player.replaceAsync(null);
  }

  async destroy() {
    this.endStream();
    for (const subscription of this.subscriptions) subscription.remove();
    this.surface.show(null);
    this.player.release();
  }

  play() {
    // From the end on, the engine would only stand there.
    if (isAtEnd(this.player)) this.player.replay();
    this.player.play();
  }

  pause() {
    this.player.pause();
  }

  seek(position: number) {
    if (this.stream.live) this.player.seekBy(millisecondsToSeconds(position - this.position));
    else this.player.currentTime = millisecondsToSeconds(position);
    clearInterval(this.seekTimer);
    this.seekTimer = setInterval(() => {
      if (this.player.status === 'loading') return;
      clearInterval(this.seekTimer);
      this.report({ type: 'seeked' });
    }, SEEK_CHECK_INTERVAL);
  }

  selectText(track: PlayerTrack | null) {
    selectText(this.player, track);
  }

  selectAudio(track: PlayerTrack) {
    selectAudio(this.player, track);
  }

  selectVideo(track: PlayerTrack | null) {
    this.chosenVideo = track;
    capVideo(this.player, this.maxBitrate, track);
  }

  setMaxBitrate(bitrate: number | undefined) {
    this.maxBitrate = bitrate;
    capVideo(this.player, bitrate, this.chosenVideo);
  }

  setRestartBuffer(duration: number) {
    this.player.bufferOptions = {
      ...this.player.bufferOptions,
      minBufferForPlayback: millisecondsToSeconds(duration),
    };
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    const { loaded } = this;
    const url = loaded?.description?.previewsUrl;
    if (!loaded || !url) return null;
    loaded.previews ??= fetchPreviewSheets(url, loaded.life.signal);
    return findPreview(await loaded.previews, position);
  }

  /** The system opens its list from a button of its own only. */
  castToDevice(_type: CastingType) {
    return false;
  }

  private endStream() {
    clearInterval(this.seekTimer);
    this.loaded?.life.abort();
    this.loaded = null;
    this.chosenVideo = null;
  }

  private waitUntilReady(signal: AbortSignal): Promise<void> {
    return new Promise((resolve, reject) => {
      const subscription = this.player.addListener('statusChange', ({ status }) => {
        if (status === 'readyToPlay') resolve();
        else if (status === 'error') reject(loadFailure());
        else return;
        subscription.remove();
      });
      signal.addEventListener('abort', () => {
        subscription.remove();
        resolve();
      });
    });
  }

  private listen() {
    const { player, report } = this;
    const tracksChanged = () => report({ type: 'tracks' });
    return [
      player.addListener('timeUpdate', () => report({ type: 'timeupdate' })),
      player.addListener('playToEnd', () => report({ type: 'ended' })),
      player.addListener('playingChange', ({ isPlaying }) => {
        // Stalls and the end of the stream are no pause, and are reported by themselves.
        const isHeld = player.status === 'loading' || isAtEnd(player);
        if (isPlaying) report({ type: 'playing' });
        else if (!isHeld) report({ type: 'paused' });
      }),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'loading') report({ type: 'waiting' });
        if (status === 'readyToPlay') report({ type: 'canplay' });
        if (status === 'error') report({ type: 'error', error: loadFailure().record, fatal: true });
      }),
      player.addListener('volumeChange', () => report({ type: 'volume' })),
      player.addListener('mutedChange', () => report({ type: 'muted' })),
      player.addListener('availableSubtitleTracksChange', tracksChanged),
      player.addListener('subtitleTrackChange', tracksChanged),
      player.addListener('availableAudioTracksChange', tracksChanged),
      player.addListener('audioTrackChange', tracksChanged),
      player.addListener('videoTrackChange', tracksChanged),
      player.addListener('isExternalPlaybackActiveChange', ({ isExternalPlaybackActive }) =>
        report({ type: 'casting', active: isExternalPlaybackActive }),
      ),
    ];
  }
}

/** The engine's own text may name the stream's address, so it is not passed on. */
const loadFailure = () =>
  new EngineError(ErrorCodes.MEDIA_LOAD_FAILED, 'The engine reports an error');

export const createExpoVideoDriver = (surface: ExpoSurface, report: EngineReport): EngineDriver =>
  new ExpoVideoDriver(surface, report);
