/*
 * Subscribes to a player event without subscribing again when only the handler changes between
 * drawings. The effect looks at whether a handler exists, not at which one, so undefined leaves
 * the target without a listener.
 */
import { useEffect, useEffectEvent } from 'react';
import type { PlayerEventTarget } from '../core/playerInstance';
import type { PlayerEventName, PlayerEvents } from '../core/types';

/** Calls the handler of the latest drawing for an event of the player, while mounted. */
export function useEventListener<Name extends PlayerEventName>(
  name: Name,
  handler: ((event: PlayerEvents[Name]) => void) | undefined,
  target: PlayerEventTarget | null | undefined,
): void {
  const handle = useEffectEvent((event: PlayerEvents[Name]) => handler?.(event));
  const isUsed = handler !== undefined;

  useEffect(() => {
    if (!target || !isUsed) return;
    // Adding and removing must get the same function, hence one listener per run of the effect.
    const listener = (event: PlayerEvents[Name]) => handle(event);
    target.addEventListener(name, listener);
    return () => target.removeEventListener(name, listener);
  }, [name, target, isUsed]);
}
