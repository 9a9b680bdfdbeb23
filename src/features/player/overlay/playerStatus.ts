import { useState } from 'react';
import type { PlayerEventName, PlayerInstance } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';

const EVENTS: PlayerEventName[] = [
  'play',
  'pause',
  'playing',
  'ended',
  'error',
  'troublechange',
  'loadedmetadata',
  'adbreaksrescheduled',
];

const read = (player: PlayerInstance | null | undefined) => ({
  isPaused: player?.paused ?? false,
  isPlaying: player?.playing ?? false,
  hasFailed: Boolean(player?.failure),
  isWaitingForNetwork: player?.isWaitingForNetwork ?? false,
  hasAdBreaks: Boolean(player?.adBreaks.length),
});

/** What the controls show of the player, apart from its position. */
export function usePlayerStatus(player: PlayerInstance | null) {
  const { isPaused, isPlaying, ...status } = usePlayerSnapshot(player, EVENTS, read);
  const [stalled, setStalled] = useState<PlayerInstance | null>(null);
  useEventListener('buffering', ({ buffering }) => setStalled(buffering ? player : null), player);
  // A browser that wants a touch first has paused the player: then it waits for the viewer.
  const isWaiting = !isPaused && (!player || !isPlaying || stalled === player);
  return { ...status, isPaused: isPaused || status.hasFailed, isPlaying, isWaiting };
}
