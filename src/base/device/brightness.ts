import { brightness } from '@/platform/brightness';

// Some devices count their brightness to 4096, which the platform divides by 255 all the same.
const PLATFORM_STEPS = 255;
const FINE_STEPS = 4096;

/** Nothing where the system keeps it to itself. */
export async function getDeviceBrightness(): Promise<number | undefined> {
  const level = await brightness.getSystemLevel();
  if (level === undefined) return undefined;
  return level > 1 ? Math.min((level * PLATFORM_STEPS) / FINE_STEPS, 1) : level;
}

export async function setAppBrightness(level: number): Promise<void> {
  if (typeof level !== 'number' || Number.isNaN(level)) {
    console.error('Incorrect brightness value specified', level);
    return;
  }
  await brightness.setAppLevel(level);
}

/** The player saves the brightness that it found before it changes it. */
export const { save: saveBrightness, restore: restoreBrightness } = brightness;
