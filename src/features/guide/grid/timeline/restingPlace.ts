import { createContext } from 'react';

/** The grid has come to rest when nothing has moved it for so long. */
const REST = 120;

/** How far the cells are scrolled, told only once they rest: what follows it need not keep up. */
export function createRestingPlace(start: number) {
  let x = start;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listeners = new Set<() => void>();
  return {
    get: () => x,
    move(next: number) {
      clearTimeout(timer);
      if (next === x) return;
      timer = setTimeout(() => {
        x = next;
        for (const listener of listeners) listener();
      }, REST);
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const RestingPlaceContext = createContext(createRestingPlace(0));
