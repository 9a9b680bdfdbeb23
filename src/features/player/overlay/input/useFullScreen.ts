/*
 * Pairs the platform's full-screen state with the one action that fits it, and ends full screen on
 * unmount.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { fullScreen } from '@/platform/fullScreen';
import type { FullScreenControl } from '../types';

export function useFullScreen(): FullScreenControl {
  const isFullScreen = useSyncExternalStore(fullScreen.subscribe, fullScreen.isActive);
  // The pages below are no full-screen pages.
  useEffect(
    () => () => {
      // Asked afresh at unmount; the effect runs once, so a captured value would be that of the
      // first render.
      if (fullScreen.isActive()) fullScreen.leave();
    },
    [],
  );
  return { isFullScreen, toggleFullScreen: isFullScreen ? fullScreen.leave : fullScreen.enter };
}
