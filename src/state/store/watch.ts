import type { StoreApi } from 'zustand';

/**
 * Runs at once and after each change of what is selected. What a run gives back ends it, before the
 * next one and at the end of the watching.
 */
export function watch<Value, Selected>(
  store: StoreApi<Value>,
  select: (value: Value) => Selected,
  run: (selected: Selected, previous?: Selected) => (() => void) | undefined,
): () => void {
  let selected = select(store.getState());
  let end = run(selected);
  const unsubscribe = store.subscribe((value) => {
    const next = select(value);
    if (Object.is(next, selected)) return;
    const previous = selected;
    selected = next;
    end?.();
    end = run(next, previous);
  });
  return () => {
    unsubscribe();
    end?.();
  };
}
