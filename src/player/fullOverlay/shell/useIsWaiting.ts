import { useState } from 'react';
import type { PlayerInstance } from '../../core/playerInstance';
import { useEventListener } from '../../hooks/useEventListener';

/** Whether the picture stands for want of data. */
export function useIsWaiting(player: PlayerInstance | null | undefined): boolean {
  const [isWaiting, setWaiting] = useState(false);
  const start = () => setWaiting(true);
  const stop = () => setWaiting(false);
  useEventListener('waiting', start, player);
  // Comes at the end of the wait as well.
  useEventListener('buffering', ({ buffering }) => setWaiting(buffering), player);
  useEventListener('canplay', stop, player);
  useEventListener('play', stop, player);
  const stopOnFailure = () => {
    if (player?.failure) stop();
  };
  useEventListener('troublechange', stopOnFailure, player);
  return isWaiting;
}
