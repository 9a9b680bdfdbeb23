import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import { millisecondsToSeconds, toWholeMilliseconds } from '@/base/time/units';
import type { CastingType } from '../../constants';
import {
  type EngineDriver,
  type EngineReport,
  type LoadRequest,
  NO_STREAM,
  type StreamState,
} from '../../engineDriver';
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';
import { describeHls } from '../hls/description';
import { engineFailure, explainFailure, isAtEnd, waitUntilReady } from './engineState';
import { ExpoStream } from './expoStream';
import type { ExpoSurface } from './expoSurface';
import { capVideo, readTracks, selectAudio, selectText } from './expoTracks';

/** Seconds between two reports of the position. */
const POSITION_INTERVAL = 0.25;
/** The engine doesn't report the end of a seek, so its state is looked at. */
const SEEK_CHECK_INTERVAL = 100;

interface ChosenTracks {
  text?: PlayerTrack | null;
  audio?: PlayerTrack;
  video?: PlayerTrack | null;
}

/** Plays on phones and tablets. */
class ExpoVideoDriver implements EngineDriver {
  private readonly player: VideoPlayer;
  private readonly surface: ExpoSurface;
  private readonly report: EngineReport;
  private readonly subscriptions: { remove(): void }[];
  private loaded: ExpoStream | null = null;
  private wantsPlay = false;
  private maxBitrate: number | undefined;
  /** The engine forgets these with its stream, also when it is given the same one again. */
  private chosen: ChosenTracks = {};
  private seekTimer: ReturnType<typeof setInterval> | undefined;

  constructor(surface: ExpoSurface, report: EngineReport) {
    this.surface = surface;
    this.report = report;
    this.player = createVideoPlayer(null);
    this.player.timeUpdateEventInterval = POSITION_INTERVAL;
    this.subscriptions = this.listen();
    surface.show(this.player);
  }

  get position() {
    return this.loaded?.position ?? 0;
  }

  get stream(): StreamState {
    return this.loaded?.state ?? NO_STREAM;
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
    const loaded = new ExpoStream(this.player, request);
    this.loaded = loaded;
    const { signal } = loaded.life;
    this.player.staysActiveInBackground = request.continueInBackground;
    const ready = waitUntilReady(this.player, signal);
    // An end before the engine has begun is handled below.
    ready.catch(() => {});
    const [description] = await Promise.all([
      // The engine reports an address that can't be read; without a description it still plays.
      loaded.source.contentType === 'hls'
        ? describeHls(request.url, signal).catch(() => undefined)
        : undefined,
      this.player.replaceAsync(loaded.source),
    ]);
    if (loaded !== this.loaded) return;
    loaded.description = description;
    const live = description?.live ?? false;
    const start = request.chooseStart({ live, zeroInstant: description?.zeroInstant });
    if (start && description && !live) this.player.currentTime = millisecondsToSeconds(start);
    try {
      await ready;
    } catch {
      throw (await explainFailure(request.url, signal)) ?? engineFailure();
    }
    if (loaded !== this.loaded) return;
    loaded.isReady = true;
    capVideo(this.player, this.maxBitrate, null);
    this.report({ type: 'tracks' });
  }

  /** After a failure the engine plays only what it is given anew. */
  retry() {
    const { loaded } = this;
    // A second failure on the way is reported like the first.
    if (loaded && this.player.status === 'error') this.reopen(loaded).catch(() => {});
  }

  async unload() {
    this.endStream();
    this.wantsPlay = false;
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
    this.wantsPlay = true;
    // From the end on, the engine would only stand there.
    if (isAtEnd(this.player)) this.player.replay();
    this.player.play();
  }

  pause() {
    this.wantsPlay = false;
    this.player.pause();
  }

  seek(position: number) {
    // While the engine is out of order, its next attempt begins there.
    if (!this.loaded?.moveHeld(position)) this.moveEngine(position);
    clearInterval(this.seekTimer);
    this.seekTimer = setInterval(() => {
      if (this.player.status === 'loading') return;
      clearInterval(this.seekTimer);
      this.report({ type: 'seeked' });
    }, SEEK_CHECK_INTERVAL);
  }

  selectText(track: PlayerTrack | null) {
    this.chosen.text = track;
    selectText(this.player, track);
  }

  selectAudio(track: PlayerTrack) {
    this.chosen.audio = track;
    selectAudio(this.player, track);
  }

  selectVideo(track: PlayerTrack | null) {
    this.chosen.video = track;
    capVideo(this.player, this.maxBitrate, track);
  }

  setMaxBitrate(bitrate: number | undefined) {
    this.maxBitrate = bitrate;
    capVideo(this.player, bitrate, this.chosen.video ?? null);
  }

  setRestartBuffer(duration: number) {
    this.player.bufferOptions = {
      ...this.player.bufferOptions,
      minBufferForPlayback: millisecondsToSeconds(duration),
    };
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    return this.loaded?.getThumbnail(position) ?? null;
  }

  /** The system opens its list from a button of its own only. */
  castToDevice(_type: CastingType) {
    return false;
  }

  private moveEngine(position: number) {
    if (this.stream.live) this.player.seekBy(millisecondsToSeconds(position - this.position));
    else this.player.currentTime = millisecondsToSeconds(position);
  }

  private endStream() {
    clearInterval(this.seekTimer);
    this.loaded?.life.abort();
    this.loaded = null;
    this.chosen = {};
  }

  private async reopen(loaded: ExpoStream) {
    const { player, chosen } = this;
    const { position, state } = loaded;
    const ready = waitUntilReady(player, loaded.life.signal);
    await Promise.all([player.replaceAsync(loaded.source), ready]);
    if (loaded !== this.loaded) return;
    // A live stream begins at its edge again.
    if (!state.live) player.currentTime = millisecondsToSeconds(position);
    loaded.release();
    if (chosen.text) selectText(player, chosen.text);
    if (chosen.audio) selectAudio(player, chosen.audio);
    capVideo(player, this.maxBitrate, chosen.video ?? null);
    if (this.wantsPlay) player.play();
    this.report({ type: 'resumed' });
    this.report({ type: 'tracks' });
  }

  private async handleFailure(loaded: ExpoStream) {
    loaded.hold();
    this.report({ type: 'waiting' });
    const cause = await explainFailure(loaded.source.uri, loaded.life.signal);
    if (loaded !== this.loaded) return;
    const mayPass = cause ? cause.isPassing : !loaded.hasFailedByItself;
    loaded.hasFailedByItself ||= !cause;
    const { record: error } = cause ?? engineFailure();
    this.report(mayPass ? { type: 'interrupted', error } : { type: 'error', error, fatal: true });
  }

  private listen() {
    const { player, report } = this;
    const tracksChanged = () => report({ type: 'tracks' });
    return [
      player.addListener('timeUpdate', () => {
        this.loaded?.remember();
        report({ type: 'timeupdate' });
      }),
      player.addListener('playToEnd', () => {
        // Android reports the end of an engine that has nothing to play, too.
        if (this.loaded?.isReady) report({ type: 'ended' });
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        // Stalls, failures and the end of the stream are no pause, and are reported by themselves.
        const isHeld = ['loading', 'error'].includes(player.status) || isAtEnd(player);
        if (isPlaying) report({ type: 'playing' });
        else if (!isHeld) {
          this.wantsPlay = false;
          report({ type: 'paused' });
        }
      }),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'loading') report({ type: 'waiting' });
        if (status === 'readyToPlay') report({ type: 'canplay' });
        // While a stream loads, the load itself tells.
        if (status === 'error' && this.loaded?.isReady) void this.handleFailure(this.loaded);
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

export const createExpoVideoDriver = (surface: ExpoSurface, report: EngineReport): EngineDriver =>
  new ExpoVideoDriver(surface, report);
