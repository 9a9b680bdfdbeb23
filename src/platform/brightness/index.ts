import * as ExpoBrightness from 'expo-brightness';
import { Platform } from 'react-native';
import type { Brightness } from './types';

let saved: number | undefined;

export const brightness: Brightness = {
  getSystemLevel: () => ExpoBrightness.getSystemBrightnessAsync(),
  setAppLevel: (level) => ExpoBrightness.setBrightnessAsync(Math.min(Math.max(level, 0), 1)),
  save(level) {
    saved = level;
  },
  async restore() {
    // iOS has one brightness for the whole device, so there the old value must be written back.
    if (Platform.OS === 'android') await ExpoBrightness.restoreSystemBrightnessAsync();
    else if (saved !== undefined) await ExpoBrightness.setBrightnessAsync(saved);
  },
};
