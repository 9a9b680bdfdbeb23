import { DEVICE_SIZES } from '../face/deviceSizes';
import type { AppWindow, Size } from './types';

export function createFakeWindow(device: 'phone' | 'tablet') {
  const size: Size = { ...DEVICE_SIZES[device] };
  const fake: AppWindow & { size: Size; screenSize: Size; hasBars: boolean; pixelRatio: number } = {
    size,
    screenSize: { ...size },
    hasBars: true,
    pixelRatio: device === 'phone' ? 3 : 2,
    getSize: () => fake.size,
    getScreenSize: () => fake.screenSize,
    hasSystemBars: async () => fake.hasBars,
    getPixelRatio: () => fake.pixelRatio,
  };
  return fake;
}
