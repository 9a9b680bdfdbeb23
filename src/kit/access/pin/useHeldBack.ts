import { useEffect, useEffectEvent, useRef } from 'react';
import { pageHistory } from '@/platform/pageHistory';

/**
 * While `isHeld`, the browser's back button calls `onBack` and leaves the page as it is; without
 * `onBack` it does nothing. Returns a function that calls `onBack` for a button on the page.
 */
export function useHeldBack(isHeld: boolean, onBack: (() => void) | undefined) {
  const release = useRef(() => {});
  const answer = useEffectEvent(() => {
    onBack?.();
    return Boolean(onBack);
  });
  useEffect(() => {
    if (!isHeld) return;
    const hold = () => {
      release.current = pageHistory.holdBack(() => {
        if (!answer()) hold();
      });
    };
    hold();
    return () => release.current();
  }, [isHeld]);

  return async () => {
    // `onBack` may lead back by a page, and would only take back the step that is held.
    release.current();
    await pageHistory.whenFree();
    onBack?.();
  };
}
