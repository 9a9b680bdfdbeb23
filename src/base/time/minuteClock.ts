import { useSyncExternalStore } from 'react';
import { MINUTE } from './units';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

const getMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

function waitForNextMinute() {
  timer = setTimeout(
    () => {
      waitForNextMinute();
      for (const listener of listeners) listener();
    },
    getMinute() + MINUTE - Date.now(),
  );
}

function subscribe(listener: () => void) {
  if (listeners.size === 0) waitForNextMinute();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) clearTimeout(timer);
  };
}

/**
 * What `read` makes of the present minute. One clock serves the whole app, and a component is redrawn
 * only when its answer changes, so ask for as little as the component shows.
 */
export function useMinute<Answer>(read: (minute: number) => Answer): Answer {
  return useSyncExternalStore(subscribe, () => read(getMinute()));
}
