import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { STORAGE_KEYS } from '@/base/storage';
import { useStore } from '@/state/store';

const { PIN_BLOCKED_TIME } = APP_CONSTANTS;

/** How long a stored block still lasts. A clock that was set back must not make it any longer. */
function restOf(blockEnd: unknown): number {
  return typeof blockEnd === 'number' ? Math.min(blockEnd - Date.now(), PIN_BLOCKED_TIME) : 0;
}

/** The block after too many wrong PINs. Its end is stored, so every PIN entry shows it. */
export function useBlockedHandler() {
  const appManager = useStore((store) => store.appManager);
  const storage = appManager.getStorage();
  const [isPinBlocked, setIsPinBlocked] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function setPinBlocked(duration = PIN_BLOCKED_TIME) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsPinBlocked(false), duration);
    setIsPinBlocked(true);
    void storage.setItem(STORAGE_KEYS.PIN_BLOCKED, { data: Date.now() + duration });
  }

  const restoreBlock = useEffectEvent((blockEnd: unknown) => {
    const rest = restOf(blockEnd);
    if (rest > 0) setPinBlocked(rest);
  });
  useEffect(() => {
    let isMounted = true;
    void storage.getItem(STORAGE_KEYS.PIN_BLOCKED).then(({ data }) => {
      if (isMounted) restoreBlock(data);
    });
    return () => {
      isMounted = false;
      clearTimeout(timer.current);
    };
  }, [storage]);

  return { isPinBlocked, setPinBlocked };
}
