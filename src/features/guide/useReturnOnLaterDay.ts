import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '@/platform/appState';

const getToday = () => new Date().toDateString();

/** For a page that stays open: calls when the viewer comes back to it on another day. */
export function useReturnOnLaterDay(onReturn: () => void): void {
  const isFocused = useIsFocused();
  const day = useRef(getToday());

  const check = useEffectEvent(() => {
    const today = getToday();
    if (today === day.current) return;
    day.current = today;
    onReturn();
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    check();
    return appState.subscribe((state) => {
      if (state === 'active') check();
    });
  }, [isFocused]);
}
