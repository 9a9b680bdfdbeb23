import type { PlayerEventName, PlayerInstance } from '@/player/core';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';

const EVENTS: PlayerEventName[] = [
  'play',
  'pause',
  'playing',
  'waiting',
  'canplay',
  'ended',
  'error',
  'troublechange',
  'loadedmetadata',
  'adbreaksrescheduled',
];

const read = (player: PlayerInstance | null | undefined) => ({
  isPaused: player?.paused ?? false,
  isPlaying: player?.playing ?? false,
  isBuffering: player?.buffering ?? false,
  hasFailed: Boolean(player?.failure),
  isWaitingForNetwork: player?.isWaitingForNetwork ?? false,
  hasAdBreaks: Boolean(player?.adBreaks.length),
});

/** What the controls show of the player, apart from its position. */
export function usePlayerStatus(player: PlayerInstance | null) {
  const { isPaused, isPlaying, isBuffering, ...status } = usePlayerSnapshot(player, EVENTS, read);
  // A browser that wants a touch first has paused the player: then it waits for the viewer.
  const isWaiting = !isPaused && (!isPlaying || isBuffering);
  return { ...status, isPaused: isPaused || status.hasFailed, isPlaying, isWaiting };
}
