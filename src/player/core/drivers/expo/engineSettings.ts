import { millisecondsToSeconds } from '@/base/time/units';
import type { PlayerTrack } from '../../types';
import type { ExpoEngine } from './expoEngine';
import { capVideo, selectAudio, selectText } from './expoTracks';

interface ChosenTracks {
  text?: PlayerTrack | null;
  audio?: PlayerTrack;
  video?: PlayerTrack | null;
}

/** What each new engine has to be told again. */
export class EngineSettings {
  volume = 1;
  muted = false;
  maxBitrate: number | undefined;
  restartBuffer: number | undefined;
  tracks: ChosenTracks = {};

  applySound({ player }: ExpoEngine): void {
    player.volume = this.volume;
    player.muted = this.muted;
  }

  applyTracks({ player }: ExpoEngine): void {
    const { text, audio, video } = this.tracks;
    capVideo(player, this.maxBitrate, video ?? null);
    if (text !== undefined) selectText(player, text);
    if (audio) selectAudio(player, audio);
  }

  /** How much has to be there before playback goes on after a stall. */
  applyBuffer({ player }: ExpoEngine): void {
    const { restartBuffer } = this;
    if (restartBuffer === undefined) return;
    player.bufferOptions = { minBufferForPlayback: millisecondsToSeconds(restartBuffer) };
  }

  /** Android has one figure for all; the first picture, also after a seek, may not wait as long. */
  forgetBuffer({ player }: ExpoEngine): void {
    player.bufferOptions = {};
  }
}
