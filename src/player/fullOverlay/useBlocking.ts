import { useEffect, useEffectEvent, useRef } from 'react';
import type { PlayerInstance } from '../core/playerInstance';
import { useEventListener } from '../hooks/useEventListener';

/** Keeps the player paused while something forbids to watch, and lets it go on after that. */
export function useBlocking(player: PlayerInstance, isBlocked: boolean): void {
  const wasBlocked = useRef(false);
  const follow = useEffectEvent(() => {
    if (isBlocked && !player.paused) player.pause();
    if (!isBlocked && wasBlocked.current && player.paused) player.play();
    wasBlocked.current = isBlocked;
  });
  useEffect(() => {
    void isBlocked;
    follow();
  }, [isBlocked]);
  // Other ways lead to playback as well, such as the return of the app.
  useEventListener('play', isBlocked ? () => player.pause() : undefined, player);
}
