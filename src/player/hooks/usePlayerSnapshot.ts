import { useEffect, useEffectEvent, useState } from 'react';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEventName } from '../core/types';

type Player = PlayerInstance | null | undefined;

export function areSameFields<Value extends object>(one: Value, other: Value): boolean {
  return (Object.keys(one) as (keyof Value)[]).every((key) => Object.is(one[key], other[key]));
}

/**
 * What `read` makes of the player, read again on each of the events. React doesn't see the player
 * change; this redraws the caller, and only when the outcome differs.
 */
export function usePlayerSnapshot<Value extends object>(
  player: Player,
  events: PlayerEventName[],
  read: (player: Player) => Value,
  areSame: (one: Value, other: Value) => boolean = areSameFields,
): Value {
  const [value, setValue] = useState(() => read(player));
  const refresh = useEffectEvent(() => {
    const next = read(player);
    setValue((known) => (areSame(known, next) ? known : next));
  });

  useEffect(() => {
    const listener = () => refresh();
    listener();
    for (const name of events) player?.addEventListener(name, listener);
    return () => {
      for (const name of events) player?.removeEventListener(name, listener);
    };
  }, [player, events]);

  return value;
}
