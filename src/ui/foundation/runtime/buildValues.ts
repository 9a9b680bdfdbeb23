import { Platform } from 'react-native';
import { Device } from '@/app/device';

function platformOfDevice(): string {
  if (Device.isWeb) {
    return 'web';
  }
  return Device.isIos ? 'ios' : 'android';
}

// The face that the device record names, which in a browser may be a phone's or a tablet's.
export const platform: string = platformOfDevice();
export const factor: string = Device.isWeb ? 'browser' : 'mobile';

// What really draws: a phone's face in the browser is still drawn by the browser.
export const isWebBased = Platform.OS === 'web';
export const engine: string = isWebBased ? 'engine-rn-web' : 'engine-rn';

const SCALE_OF_PLATFORM: Record<string, number> = {
  tizenmobile: 3,
  tizenwatch: 2,
  tvos: 2,
  tizen: 2,
  webos: 2,
  xbox: 1.5,
};

export function getScaledValue(value: number): number {
  return value * (SCALE_OF_PLATFORM[platform] ?? 1);
}
