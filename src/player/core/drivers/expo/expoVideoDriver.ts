import type { CastingType } from '../../constants';
import {
  type EngineDriver,
  type EngineReport,
  type LoadRequest,
  NO_STREAM,
  NO_TRACKS,
  type StreamState,
} from '../../engineDriver';
import type { PlayerThumbnail, PlayerTrack, TimeRange } from '../../types';
import { EngineSettings } from './engineSettings';
import type { ExpoSurface } from './expoSurface';
import { Playback } from './playback';

/** Plays on phones and tablets. */
class ExpoVideoDriver implements EngineDriver {
  private readonly surface: ExpoSurface;
  private readonly report: EngineReport;
  private readonly settings = new EngineSettings();
  private playback: Playback | null = null;

  constructor(surface: ExpoSurface, report: EngineReport) {
    this.surface = surface;
    this.report = report;
  }

  get position() {
    return this.playback?.stream.position ?? 0;
  }

  get stream(): StreamState {
    return this.playback?.stream.state ?? NO_STREAM;
  }

  get buffered(): TimeRange[] {
    const { position = 0, ahead = 0 } = this.playback?.stream ?? {};
    return ahead > 0 ? [{ start: position, end: position + ahead }] : [];
  }

  get tracks() {
    return this.playback?.tracks ?? NO_TRACKS;
  }

  get muted() {
    return this.settings.muted;
  }

  set muted(muted) {
    this.settings.muted = muted;
    this.playback?.apply('Sound');
    this.report({ type: 'muted' });
  }

  get volume() {
    return this.settings.volume;
  }

  set volume(volume: number) {
    this.settings.volume = volume;
    this.playback?.apply('Sound');
    this.report({ type: 'volume' });
  }

  async load(request: LoadRequest) {
    this.endStream();
    const { surface, settings, report } = this;
    this.playback = new Playback(request, { surface, settings, report });
    await this.playback.load();
  }

  retry() {
    this.playback?.retry();
  }

  async unload() {
    this.endStream();
    this.surface.show(null);
  }

  async destroy() {
    await this.unload();
  }

  play() {
    this.playback?.play();
  }

  pause() {
    this.playback?.pause();
  }

  seek(position: number) {
    this.playback?.seek(position);
  }

  selectText(track: PlayerTrack | null) {
    this.settings.tracks.text = track;
    this.playback?.apply('Tracks');
  }

  selectAudio(track: PlayerTrack) {
    this.settings.tracks.audio = track;
    this.playback?.apply('Tracks');
  }

  selectVideo(track: PlayerTrack | null) {
    this.settings.tracks.video = track;
    this.playback?.apply('Tracks');
  }

  setMaxBitrate(bitrate: number | undefined) {
    this.settings.maxBitrate = bitrate;
    this.playback?.apply('Tracks');
  }

  setRestartBuffer(duration: number) {
    // Taken up once the stream can play: its beginning doesn't wait for so much.
    this.settings.restartBuffer = duration;
  }

  async getThumbnail(position: number): Promise<PlayerThumbnail | null> {
    return this.playback?.stream.getThumbnail(position) ?? null;
  }

  /** The system opens its list from a button of its own only. */
  castToDevice(_type: CastingType) {
    return false;
  }

  private endStream() {
    this.playback?.end();
    this.playback = null;
    this.settings.tracks = {};
  }
}

export const createExpoVideoDriver = (surface: ExpoSurface, report: EngineReport): EngineDriver =>
  new ExpoVideoDriver(surface, report);
