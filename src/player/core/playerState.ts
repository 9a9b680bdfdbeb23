import { type EngineDriver, NO_STREAM } from './engineDriver';
import type { StreamSession } from './streamSession';
import { metadataOf } from './streamSession';
import { getDuration, isNearEdge } from './streamTime';
import { TrackLists } from './trackLists';
import type { PlayerSource } from './types';

/** What the player can be asked, read from its engine and the session of the present stream. */
export abstract class PlayerState {
  protected readonly tracks = new TrackLists();
  protected driver: EngineDriver | null = null;
  protected session: StreamSession | null = null;
  protected currentSource: PlayerSource | null = null;
  protected wantsPlay = false;
  protected isPlaying = false;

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

  get seeking() {
    return this.session?.isSeeking ?? false;
  }

  get currentTime() {
    return this.session?.currentTime ?? 0;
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
    const instant = zeroInstant === undefined ? Number.NaN : zeroInstant + streamTime;
    return Number.isFinite(instant) ? new Date(instant) : undefined;
  }

  getMetadata() {
    return metadataOf(this.currentSource);
  }

  isOnLiveEdge(streamTime = this.currentTime) {
    return this.live && isNearEdge(streamTime, this.seekableRange);
  }

  private get stream() {
    return this.isMetadataLoaded && this.driver ? this.driver.stream : NO_STREAM;
  }
}
