import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { Device } from '@/base/device';
import { SECOND } from '@/base/time/units';
import { appState } from '@/platform/appState';
import { useLessMotion } from '@/platform/motion';
import { useStore } from '@/state/store';

const INTERVAL = 7 * SECOND;

const isActive = () => appState.getCurrent() === 'active';

/**
 * Calls `advance` again and again while somebody may be looking. Gives what tells about the viewer's
 * finger, under which nothing moves by itself: for the view around the slides and for their track.
 */
export function useAutoAdvance(advance: () => void) {
  const isPageShown = useIsFocused();
  const isPlayerOpen = useStore((store) => Boolean(store.playerData));
  const isAppActive = useSyncExternalStore(appState.subscribe, isActive);
  const isCalm = useLessMotion();
  const isHeld = useRef(false);

  const slide = useEffectEvent(() => {
    if (!isHeld.current) advance();
  });
  const isMoving = !Device.isWeb && isPageShown && isAppActive && !isPlayerOpen && !isCalm;
  useEffect(() => {
    if (!isMoving) return;
    const timer = setInterval(slide, INTERVAL);
    return () => clearInterval(timer);
  }, [isMoving]);

  const hold = () => {
    isHeld.current = true;
  };
  const release = () => {
    isHeld.current = false;
  };
  return {
    touches: { onTouchStart: hold, onTouchEnd: release, onTouchCancel: release },
    // Android cancels the touch as soon as it scrolls.
    drags: { onScrollBeginDrag: hold, onScrollEndDrag: release },
  };
}
