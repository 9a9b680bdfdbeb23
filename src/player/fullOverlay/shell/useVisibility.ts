import { useEffect, useEffectEvent, useRef } from 'react';
import { hideUI, PlayerUIState, showUI, usePlayerUIContext } from '../../overlayState/overlayState';

export interface VisibilityInputs {
  /** From a show until the controls go by themselves. */
  showTime?: number;
  /** True or false stands over the overlay's own state. */
  displayed?: boolean | null;
  onShow?: () => void;
  onHide?: () => void;
  onDisplayedChange?: (isShown: boolean) => void;
}

const SHOW_TIME = 5000;

/** When the controls are to be seen. */
export function useVisibility({
  showTime = SHOW_TIME,
  displayed,
  onShow,
  onHide,
  onDisplayedChange,
}: VisibilityInputs) {
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const { isSeeking, isDragSeeking, uiDisplayed } = state;
  const isShown = displayed ?? uiDisplayed;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = () => {
    if (isSeeking || isDragSeeking || !uiDisplayed) return;
    clearTimeout(timer.current);
    dispatch?.(hideUI());
    onHide?.();
  };
  const hideInTime = useEffectEvent(hide);
  const startTimer = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => hideInTime(), showTime);
  };
  const startFirstTimer = useEffectEvent(startTimer);
  useEffect(() => {
    startFirstTimer();
    return () => clearTimeout(timer.current);
  }, []);

  const report = useEffectEvent(() => onDisplayedChange?.(isShown));
  useEffect(() => {
    void isShown;
    report();
  }, [isShown]);

  return {
    isShown,
    /** The viewer is moving something: taps mean nothing else. */
    isBusy: isSeeking || isDragSeeking,
    hide,
    show() {
      if (isShown) return;
      dispatch?.(showUI());
      onShow?.();
      startTimer();
    },
    /** Who goes through the controls by keyboard must not lose them on the way. */
    keep() {
      if (isShown) startTimer();
    },
  };
}
