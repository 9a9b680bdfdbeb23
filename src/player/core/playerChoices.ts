/*
 * Keeps the caller's settings and passes them on to the engine when there is one. Volume, muting,
 * bitrate limit, buffer and inset outlive the engine: `applyChoices` hands them to a new one.
 * Track choices last no longer than their stream: made too early, they wait in `earlyTracks` until
 * `applyEarlyTracks` runs after loading, and `clearTracks` forgets them when the session ends.
 */
import { TrackType } from './constants';
import type { EngineDriver, EngineTracks } from './engineDriver';
import { EventHub } from './eventHub';
import { PlayerState } from './playerState';
import { isSubtitlesOff } from './trackLists';
import type { PlayerTrack } from './types';

/** What callers set and the engine follows; kept here, so that an engine made later gets it too. */
export abstract class PlayerChoices extends PlayerState {
  readonly events = new EventHub();
  protected currentVolume = 1;
  private isMuted = false;
  private chosenVideo: PlayerTrack | null = null;
  protected tweaks: { restartBuffer?: number } = {};
  private maxBitrate: number | undefined;
  private coveredHeight = 0;
  /** Choices made while the stream loads: engines already name its tracks, but change none yet. */
  private readonly earlyTracks = new Map<TrackType, (driver: EngineDriver) => void>();

  get textTrack() {
    return this.tracks.selectedText;
  }

  set textTrack(track: PlayerTrack | null) {
    // The list entry that stands for no subtitles reaches the engine as null.
    const chosen = isSubtitlesOff(track) ? null : track;
    this.chooseTrack(TrackType.Text, (driver) => driver.selectText(chosen));
  }

  get audioTrack() {
    return this.tracks.selectedAudio;
  }

  set audioTrack(track: PlayerTrack | null) {
    // Null is ignored: unlike subtitles, sound has no entry for off here.
    if (track) this.chooseTrack(TrackType.Audio, (driver) => driver.selectAudio(track));
  }

  get videoTrack() {
    // The viewer's choice, not the quality on screen; `selectedVideoTrack` tells that.
    return this.chosenVideo;
  }

  set videoTrack(track: PlayerTrack | null) {
    this.chosenVideo = track;
    this.chooseTrack(TrackType.Video, (driver) => driver.selectVideo(track));
    // The engine tells nothing when it shows this quality already.
    this.events.triggerEvent('videotrackchanged');
  }

  get volume() {
    return this.currentVolume;
  }

  set volume(volume: number) {
    // Values outside the range are cut: 1.4 becomes 1 and -0.2 becomes 0.
    this.currentVolume = Math.max(0, Math.min(1, volume));
    if (this.driver) this.driver.volume = this.currentVolume;
  }

  get muted() {
    return this.driver?.muted ?? this.isMuted;
  }

  set muted(muted: boolean) {
    this.isMuted = muted;
    if (this.driver) this.driver.muted = muted;
  }

  get trackRestrictions() {
    // Without a limit the key is left out; giving the empty object back to the setter lifts the
    // limit.
    return this.maxBitrate === undefined ? {} : { maxBitrate: this.maxBitrate };
  }

  set trackRestrictions({ maxBitrate }: { maxBitrate?: number }) {
    this.maxBitrate = maxBitrate;
    this.driver?.setMaxBitrate(maxBitrate);
  }

  get textInset() {
    return this.coveredHeight;
  }

  set textInset(height: number) {
    this.coveredHeight = height;
    this.driver?.setTextInset?.(height);
  }

  get performanceTweaks() {
    return this.tweaks;
  }

  set performanceTweaks(tweaks: { restartBuffer?: number }) {
    this.tweaks = tweaks;
    // Leaving `restartBuffer` out doesn't reset the engine; it keeps the value it has.
    if (tweaks.restartBuffer !== undefined) this.driver?.setRestartBuffer(tweaks.restartBuffer);
  }

  protected applyEarlyTracks() {
    const { driver } = this;
    if (driver) for (const select of this.earlyTracks.values()) select(driver);
    this.earlyTracks.clear();
  }

  protected replaceTracks(tracks: EngineTracks) {
    // The lists are replaced before the events go out, so the bitrate below is that of the newly
    // selected quality.
    for (const name of this.tracks.replace(tracks)) {
      this.events.triggerEvent(name);
      if (name === 'videotrackchanged') {
        this.events.triggerEvent('bitratechange', { bitrate: this.selectedVideoTrack?.bitrate });
      }
    }
  }

  protected clearTracks() {
    this.earlyTracks.clear();
    this.chosenVideo = null;
    this.tracks.clear();
  }

  /**
   * The older choice of the same type is dropped first. Choosing subtitles A and then B during
   * loading selects just B, and a choice applied directly can't be undone by an early one still
   * waiting.
   */
  private chooseTrack(type: TrackType, select: (driver: EngineDriver) => void) {
    this.earlyTracks.delete(type);
    if (this.isMetadataLoaded && this.driver) select(this.driver);
    else this.earlyTracks.set(type, select);
  }

  protected applyChoices() {
    if (this.driver) {
      this.driver.volume = this.currentVolume;
      this.driver.muted = this.isMuted;
    }
    // Not a no-op: assigning a value to itself runs the setter, which passes it to the new engine.
    this.trackRestrictions = this.trackRestrictions;
    this.performanceTweaks = this.tweaks;
    this.textInset = this.coveredHeight;
  }
}
