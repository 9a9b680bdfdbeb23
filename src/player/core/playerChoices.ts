import { PlayerState } from './playerState';
import { isSubtitlesOff } from './trackLists';
import type { PlayerTrack } from './types';

/** What callers set and the engine follows; kept here, so that an engine made later gets it too. */
export abstract class PlayerChoices extends PlayerState {
  protected currentVolume = 1;
  protected chosenVideo: PlayerTrack | null = null;
  protected tweaks: { restartBuffer?: number } = {};
  private maxBitrate: number | undefined;

  get textTrack() {
    return this.tracks.selectedText;
  }

  set textTrack(track: PlayerTrack | null) {
    if (this.isMetadataLoaded) this.driver?.selectText(isSubtitlesOff(track) ? null : track);
  }

  get audioTrack() {
    return this.tracks.selectedAudio;
  }

  set audioTrack(track: PlayerTrack | null) {
    if (this.isMetadataLoaded && track) this.driver?.selectAudio(track);
  }

  get videoTrack() {
    return this.chosenVideo;
  }

  set videoTrack(track: PlayerTrack | null) {
    this.chosenVideo = track;
    if (this.isMetadataLoaded) this.driver?.selectVideo(track);
  }

  get volume() {
    return this.currentVolume;
  }

  set volume(volume: number) {
    this.currentVolume = Math.max(0, Math.min(1, volume));
    if (this.driver) this.driver.volume = this.currentVolume;
  }

  get trackRestrictions() {
    return this.maxBitrate === undefined ? {} : { maxBitrate: this.maxBitrate };
  }

  set trackRestrictions({ maxBitrate }: { maxBitrate?: number }) {
    this.maxBitrate = maxBitrate;
    this.driver?.setMaxBitrate(maxBitrate);
  }

  get performanceTweaks() {
    return this.tweaks;
  }

  set performanceTweaks(tweaks: { restartBuffer?: number }) {
    this.tweaks = tweaks;
    if (tweaks.restartBuffer !== undefined) this.driver?.setRestartBuffer(tweaks.restartBuffer);
  }

  protected applyChoices() {
    if (this.driver) this.driver.volume = this.currentVolume;
    this.trackRestrictions = this.trackRestrictions;
    this.performanceTweaks = this.tweaks;
  }
}
