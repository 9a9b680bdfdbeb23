import * as ExpoBrightness from 'expo-brightness';
import { Platform } from 'react-native';
import type { Brightness } from './types';

let saved: number | undefined;

async function getSystemLevel(): Promise<number | undefined> {
  if (Platform.OS === 'android') {
    // With automatic brightness Android answers with the viewer's correction to it, if anything.
    const mode = await ExpoBrightness.getSystemBrightnessModeAsync();
    if (mode !== ExpoBrightness.BrightnessMode.MANUAL) return undefined;
  }
  return ExpoBrightness.getSystemBrightnessAsync();
}

export const brightness: Brightness = {
  getSystemLevel,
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
