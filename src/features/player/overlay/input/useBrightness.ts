import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  getDeviceBrightness,
  restoreBrightness,
  saveBrightness,
  setAppBrightness,
} from '@/base/device';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';

/** Automatic brightness drifts by less while the viewer is away. */
const VIEWERS_CHANGE = 0.05;

/** Brightness of the screen while the player is in front; otherwise it is as it was. */
export function useBrightness() {
  const [brightness, setShown] = useState<number>();
  const found = useRef<number>(undefined);
  const isChanged = useRef(false);
  const isOpen = useRef(false);

  const keep = useEffectEvent((level: number) => {
    found.current = level;
    saveBrightness(level);
    setShown(level);
  });

  /** An iPhone has one brightness for all apps, and takes it only until the app is out of sight. */
  const follow = useEffectEvent(async (state: AppStateName) => {
    if (!isChanged.current || brightness === undefined) return;
    if (state !== 'active') {
      await restoreBrightness();
      return;
    }
    const level = await getDeviceBrightness();
    if (!isOpen.current) return;
    if (Math.abs((level ?? 0) - (found.current ?? 0)) < VIEWERS_CHANGE) {
      await setAppBrightness(brightness);
      return;
    }
    // Set in the system's own controls meanwhile.
    isChanged.current = false;
    if (level !== undefined) keep(level);
  });

  useEffect(() => {
    isOpen.current = true;
    void getDeviceBrightness().then((level) => {
      if (isOpen.current && level !== undefined) keep(level);
    });
    const unsubscribe = appState.subscribe((state) => void follow(state));
    return () => {
      isOpen.current = false;
      unsubscribe();
      if (isChanged.current) void restoreBrightness();
    };
  }, []);

  return {
    brightness,
    setBrightness(level: number) {
      isChanged.current = true;
      setShown(level);
      void setAppBrightness(level);
    },
  };
}
