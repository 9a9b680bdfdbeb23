import { appWindow } from '@/platform/window';
import { Device } from './device';

const TABLET_SCALE = 1.8;

export const getActualWidth = (): number => appWindow.getSize().width;
export const getActualHeight = (): number => appWindow.getSize().height;
export const getDeviceSize = () => appWindow.getSize();

/** The screen shape that comes closer to the window's. */
export function getDeviceAspectRatio(): '4:3' | '16:9' {
  const { width, height } = appWindow.getSize();
  const ratio = width / height;
  return Math.abs(ratio - 4 / 3) < Math.abs(ratio - 16 / 9) ? '4:3' : '16:9';
}

export function getScaledValueByDevice(value: number): number {
  return Device.isTablet ? value * TABLET_SCALE : value;
}
