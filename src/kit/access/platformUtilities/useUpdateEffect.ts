import { type DependencyList, type EffectCallback, useEffect, useEffectEvent, useRef } from 'react';

/** An effect that leaves the first drawing out. */
export function useUpdateEffect(action: EffectCallback, watched: DependencyList): void {
  const before = useRef<DependencyList | null>(null);
  const run = useEffectEvent(action);

  useEffect(() => {
    const isUpdate = before.current?.some((value, index) => !Object.is(value, watched[index]));
    // Effects also run again without a change, when development mode mounts everything twice.
    before.current = watched;
    return isUpdate ? run() : undefined;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what is watched
  }, watched);
}
