import { useEffect, useState } from 'react';
import { orientation } from '@/platform/orientation';
import type { OrientationName } from '@/platform/orientation/types';
import { DEVICE_ORIENTATION, Device } from './device';

export function isLandscape(name: OrientationName): boolean {
  return name === 'LANDSCAPE-LEFT' || name === 'LANDSCAPE-RIGHT';
}

/** The orientation service itself. */
export const Orientation = orientation;

export const {
  lockToPortrait,
  lockToLandscape,
  unlockAllOrientations,
  addOrientationListener,
  removeOrientationListener,
} = orientation;

/** The present orientation, such as "PORTRAIT" or "LANDSCAPE-LEFT". */
export async function getOrientation(): Promise<string> {
  return Device.isWeb ? DEVICE_ORIENTATION.LANDSCAPE : orientation.getOrientation();
}

/** Knows of turns only: false until the device is turned for the first time. */
export function useScreenOrientation(): { isLandscape: boolean } {
  const [isTurned, setIsTurned] = useState(false);
  useEffect(() => addOrientationListener((name) => setIsTurned(isLandscape(name))), []);
  return { isLandscape: isTurned };
}

addOrientationListener((name) => {
  Device.orientation = isLandscape(name)
    ? DEVICE_ORIENTATION.LANDSCAPE
    : DEVICE_ORIENTATION.PORTRAIT;
});
