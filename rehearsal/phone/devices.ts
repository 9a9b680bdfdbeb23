/**
 * Describes the devices that can be played, with their size, insets and names. Width, height and
 * insets belong together, as the device is held first; Device swaps them when it is turned. The
 * tablet is wider than high, 1480 to 924, so it starts out sideways. The satisfies clause checks
 * each entry but keeps the exact keys.
 */
export type System = 'android' | 'ios';

export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface DeviceModel {
  system: System;
  isTablet: boolean;
  /** In points, as the device is held first. */
  width: number;
  height: number;
  scale: number;
  insets: Insets;
  brand: string;
  modelName: string;
  designName?: string;
}

export const DEVICES = {
  'Android phone': {
    system: 'android',
    isTablet: false,
    width: 412,
    height: 915,
    scale: 2.625,
    insets: { top: 50, right: 0, bottom: 48, left: 0 },
    brand: 'google',
    modelName: 'Pixel 8',
    designName: 'shiba',
  },
  'Android tablet': {
    system: 'android',
    isTablet: true,
    width: 1480,
    height: 924,
    scale: 2,
    insets: { top: 32, right: 0, bottom: 48, left: 0 },
    brand: 'samsung',
    modelName: 'SM-X910',
    designName: 'gts9u',
  },
  iPhone: {
    system: 'ios',
    isTablet: false,
    width: 402,
    height: 874,
    scale: 3,
    insets: { top: 62, right: 0, bottom: 34, left: 0 },
    brand: 'Apple',
    modelName: 'iPhone 16 Pro',
  },
} satisfies Record<string, DeviceModel>;
