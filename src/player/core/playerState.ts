/*
 * Answers questions about playback by reading the session, the engine and the place left after a
 * failure, and copies none of their values. The getter `stream` decides whose figures count: the
 * engine's once metadata is loaded, else those kept in `left`, else `NO_STREAM`. `live`,
 * `duration` and the ranges build on it, so they change together. The fields are written by the
 * subclasses.
 */
import type { SeekType } from './constants';
import { type EngineDriver, NO_STREAM, type StreamState } from './engineDriver';
import type { LoadedStream, StartPosition } from './loadedStream';
import { metadataOf } from './streamAds';
import { getDuration, isNearEdge } from './streamTime';
import { TrackLists } from './trackLists';
import type { PlayerErrorRecord, PlayerSource, PlayerThumbnail } from './types';

/** After a failure, until the stream is there again: the viewer still sees where they were. */
export interface LeftStream {
  time: number;
  /**
   * The figures as they were at the failure, so that duration and seekable range stay on screen.
   */
  stream: StreamState;
  /** Where to go on; nothing is the player's start position. */
  start: StartPosition | undefined;
}

/** What the player can be asked, read from its engine and the session of the present stream. */
export abstract class PlayerState {
  protected readonly tracks = new TrackLists();
  protected driver: EngineDriver | null = null;
  protected session: LoadedStream | null = null;
  protected currentSource: PlayerSource | null = null;
  /**
   * What was asked for, while `isPlaying` is what the engine reported. During loading the first
   * can be true and the second false: the player is then neither paused nor playing.
   */
  protected wantsPlay = false;
  protected isPlaying = false;
  pausedByDeviceAt: number | null = null;
  protected lastFailure: PlayerErrorRecord | null = null;
  protected left: LeftStream | null = null;

  get live() {
    return this.stream.live;
  }

  get growing() {
    return this.stream.growing;
  }

  get paused() {
    return !this.wantsPlay;
  }

  get playing() {
    return this.isPlaying;
  }

  get buffering() {
    return this.session?.reconnection.isStandingStill ?? false;
  }

  get failure() {
    return this.lastFailure;
  }

  get isWaitingForNetwork() {
    return this.session?.reconnection.isWaiting ?? false;
  }

  get seeking() {
    return this.session?.isSeeking ?? false;
  }

  get currentTime() {
    // `left` stays set after a successful new start, so the metadata check is what hands over to
    // the session's own time.
    return this.left && !this.isMetadataLoaded ? this.left.time : (this.session?.currentTime ?? 0);
  }

  get duration() {
    return getDuration(this.stream, this.getMetadata());
  }

  get seekableRange() {
    return this.stream.seekable;
  }

  get timeshiftRange() {
    const { live, seekable } = this.stream;
    return live ? seekable : undefined;
  }

  get bufferedRanges() {
    return this.isMetadataLoaded && this.driver ? this.driver.buffered : [];
  }

  get isMetadataLoaded() {
    return this.session?.hasMetadata ?? false;
  }

  get hasLoadedMetadata() {
    return this.isMetadataLoaded;
  }

  get timeline() {
    return this.session?.getTimeline();
  }

  get adBreaks() {
    return this.session?.manager?.adBreaks ?? [];
  }

  get currentAd() {
    return this.session?.manager?.currentAd ?? null;
  }

  get currentAdBreak() {
    return this.session?.manager?.currentAdBreak ?? null;
  }

  get canSkipAd() {
    return this.session?.manager?.canSkipAd ?? false;
  }

  get textTracks() {
    return this.tracks.text;
  }

  get audioTracks() {
    return this.tracks.audio;
  }

  get videoTracks() {
    return this.tracks.video;
  }

  get selectedVideoTrack() {
    return this.tracks.selectedVideo;
  }

  getUTCTimestamp(streamTime: number) {
    const { zeroInstant } = this.stream;
    // `zeroInstant` is the wall clock at stream time 0: with 1700000000000, stream time 5000 gives
    // 1700000005000. Undefined turns into NaN, and the check below answers undefined for that as
    // for a sum that isn't finite.
    const instant = zeroInstant === undefined ? Number.NaN : zeroInstant + streamTime;
    return Number.isFinite(instant) ? new Date(instant) : undefined;
  }

  getMetadata() {
    return metadataOf(this.currentSource);
  }

  getStreamTime(time: number, type: SeekType) {
    // Without a session there is nothing to convert against, and the time comes back unchanged.
    return this.session?.toStreamTime(time, type) ?? time;
  }

  async getThumbnails(positions: number[]): Promise<(PlayerThumbnail | null)[]> {
    const driver = this.isMetadataLoaded ? this.driver : null;
    // The answer has one entry per position, in the same order; before metadata is loaded each is
    // null. One rejected thumbnail rejects the whole call.
    return Promise.all(positions.map((position) => driver?.getThumbnail(position) ?? null));
  }

  isOnLiveEdge(streamTime = this.currentTime) {
    // A film that is neither live nor growing is not at a live edge, even at its very end.
    return (this.live || this.growing) && isNearEdge(streamTime, this.seekableRange);
  }

  protected get stream() {
    return this.isMetadataLoaded && this.driver
      ? this.driver.stream
      : (this.left?.stream ?? NO_STREAM);
  }
}
