import { DEVICE_SIZES } from '../face/deviceSizes';
import type { AppWindow, Size } from './types';

// A fraction, so that no browser window is exactly as tall as the screen: that would mean a tablet.
const STATUS_BAR_HEIGHT = 24.5;

export function createFakeWindow(device: 'phone' | 'tablet') {
  const size: Size = { ...DEVICE_SIZES[device] };
  const fake: AppWindow & { size: Size; screenSize: Size; pixelRatio: number } = {
    size,
    screenSize: {
      width: size.width,
      height: size.height + STATUS_BAR_HEIGHT,
    },
    pixelRatio: device === 'phone' ? 3 : 2,
    getSize: () => fake.size,
    getScreenSize: () => fake.screenSize,
    getPixelRatio: () => fake.pixelRatio,
  };
  return fake;
}
