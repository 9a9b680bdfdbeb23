import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { television } from '@/platform/face';
import { TIZEN } from '../constants/platformConstants';

// What the device says it is: in a browser that may be the face of a phone, a tablet or a television.
export const platform: string = television ? TIZEN : deviceInfo.os;
export const factor: string = television ? 'tv' : platform === 'web' ? 'browser' : 'mobile';

/**
 * Whether a browser draws, also where it plays a phone: for focus, keys and styles that only browsers
 * know. What the viewer gets to see depends on `Device.isWeb`.
 */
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
