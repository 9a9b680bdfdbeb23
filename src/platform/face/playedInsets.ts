import { type Insets, NO_INSETS } from '../safeArea/types';
import type { Size } from '../window/types';

interface PlayedDevice {
  device: 'phone' | 'tablet';
  os: 'android' | 'ios';
  isStatusBarHidden: boolean;
  isNavigationBarHidden: boolean;
}

const STATUS_BAR = 24;
const BUTTONS = 48;
const HOME_LINE = 21;
/** The status bar is as high as the camera that lies in it. */
const CAMERA = 50;
/** A turned phone has its camera at one side, and as much room at the other. */
const CAMERA_AT_SIDE = 59;

/** What a usual device covers with its bars and its camera: the larger of both systems' sizes. */
export function getPlayedInsets(
  { device, os, isStatusBarHidden, isNavigationBarHidden }: PlayedDevice,
  { width, height }: Size,
): Insets {
  const top = isStatusBarHidden ? 0 : STATUS_BAR;
  const bottom = isNavigationBarHidden ? 0 : BUTTONS;
  if (device === 'tablet') return { ...NO_INSETS, top, bottom };
  if (height > width) return { ...NO_INSETS, top: CAMERA, bottom };
  const sides = { left: CAMERA_AT_SIDE, right: CAMERA_AT_SIDE };
  // A turned iPhone has no status bar.
  return { ...sides, top: os === 'ios' ? 0 : top, bottom: Math.min(bottom, HOME_LINE) };
}
