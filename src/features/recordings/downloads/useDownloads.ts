/*
 * Mirrors a download store in React state by reading it again: when shown, on timers while shown,
 * and right after a pause or a delete, since the store has no way to announce changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type DownloadStore, isFinished } from './downloadStore';

const RELOAD_INTERVAL = 2000;
/** A running download is followed more closely. */
const RUNNING_RELOAD_DELAY = 600;

export function useDownloads(store: DownloadStore, isShown: boolean) {
  const [entries, setEntries] = useState(() => store.load());
  const reload = () => setEntries(store.load());

  const reloadShown = useEffectEvent(reload);
  useEffect(() => {
    if (!isShown) return;
    reloadShown();
    const timer = setInterval(() => reloadShown(), RELOAD_INTERVAL);
    return () => clearInterval(timer);
  }, [isShown]);

  // A reload that yields a new array runs this effect again, so the timeout renews itself. If the
  // store returns the same array, state doesn't change, the chain ends and the slower interval
  // carries on alone.
  useEffect(() => {
    const isRunning = entries.some((entry) => !entry.paused && !isFinished(entry));
    if (!isShown || !isRunning) return;
    const timer = setTimeout(() => reloadShown(), RUNNING_RELOAD_DELAY);
    return () => clearTimeout(timer);
  }, [isShown, entries]);

  return {
    entries,
    togglePause(id: string) {
      store.togglePause(id);
      reload();
    },
    deleteAll(ids: readonly string[]) {
      for (const id of ids) store.deleteById(id);
      reload();
    },
  };
}
