/*
 * Runs an effect when a watched value changes, but not for the values of the first drawing.
 */
import {
  type DependencyList,
  type EffectCallback,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';

/** An effect that leaves the first drawing out. */
export function useUpdateEffect(action: EffectCallback, watched: DependencyList): void {
  const [first] = useState(watched);
  const [latest, setLatest] = useState(watched);
  // Equal values keep the old array, so its identity alone tells the effect of a change.
  if (latest.some((value, index) => !Object.is(value, watched[index]))) setLatest(watched);

  const run = useEffectEvent(action);
  // Comparing arrays, unlike a flag set by the first run, also holds when StrictMode runs effects
  // twice.
  useEffect(() => (latest === first ? undefined : run()), [latest, first]);
}
