import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEventName } from '../core/types';
import { usePlayerSnapshot } from './usePlayerSnapshot';

export interface PlayerTimes {
  /** Stream time. */
  elapsedTime: number;
  durationTime: number;
  loadedMetadata: boolean;
}

/** "waiting" also comes when a load begins, which ends the times of the stream before. */
const EVENTS: PlayerEventName[] = [
  'timeupdate',
  'seeked',
  'loadedmetadata',
  'durationchange',
  'waiting',
];

const readTimes = (player: PlayerInstance | null | undefined): PlayerTimes => ({
  elapsedTime: player?.currentTime ?? 0,
  durationTime: player?.duration ?? 0,
  loadedMetadata: player?.isMetadataLoaded ?? false,
});

/** Redraws the caller with every position: use it in what shows the position, not above. */
export const usePlayerTimes = (player: PlayerInstance | null | undefined): PlayerTimes =>
  usePlayerSnapshot(player, EVENTS, readTimes);
