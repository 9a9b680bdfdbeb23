import { useEffect, useRef, useState } from 'react';
import {
  getDeviceBrightness,
  restoreBrightness,
  saveBrightness,
  setAppBrightness,
} from '@/base/device';

/** Brightness of the screen while the player is open; afterwards it is as it was. */
export function useBrightness() {
  const [brightness, setShown] = useState<number>();
  const isChanged = useRef(false);

  useEffect(() => {
    let isOpen = true;
    void getDeviceBrightness().then((level) => {
      if (!isOpen || level === undefined) return;
      saveBrightness(level);
      setShown(level);
    });
    return () => {
      isOpen = false;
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
