import { getDeviceAspectRatio } from '@/base/device';
import {
  DEFAULT_DEVICE_CONFIG,
  type DeviceSettings,
  type DeviceStorage,
  readDeviceSettings,
  STORAGE_KEYS,
} from '@/base/storage';

/** Whether no setting is missing and the screen has the shape that the defaults were built for. */
export function isDeviceConfigComplete(defaults: object, stored: object | undefined): boolean {
  if (!stored) return false;
  const { aspectRatio } = defaults as Partial<DeviceSettings>;
  return (
    Object.keys(defaults).every((name) => Object.hasOwn(stored, name)) &&
    aspectRatio === getDeviceAspectRatio()
  );
}

/** Adds what the stored settings lack. Tells whether they were complete. */
export async function completeDeviceConfig(storage: DeviceStorage): Promise<boolean> {
  const { valid, data } = await storage.getItem(STORAGE_KEYS.DEVICE_CONFIG);
  if (valid && isDeviceConfigComplete(DEFAULT_DEVICE_CONFIG, readDeviceSettings(data))) return true;
  await storage.updateItem(STORAGE_KEYS.DEVICE_CONFIG, (stored) => ({
    ...DEFAULT_DEVICE_CONFIG,
    ...readDeviceSettings(stored),
    aspectRatio: getDeviceAspectRatio(),
  }));
  return false;
}

export async function readDeviceConfig(storage: DeviceStorage): Promise<DeviceSettings> {
  try {
    const { valid, data } = await storage.getItem(STORAGE_KEYS.DEVICE_CONFIG);
    return { ...DEFAULT_DEVICE_CONFIG, ...(valid ? readDeviceSettings(data) : {}) };
  } catch {
    return { ...DEFAULT_DEVICE_CONFIG };
  }
}

/** The start-up and the app store both write here, so one change waits for the other. */
export async function mergeDeviceConfig(
  storage: DeviceStorage,
  part: Partial<DeviceSettings>,
): Promise<void> {
  try {
    await storage.updateItem(STORAGE_KEYS.DEVICE_CONFIG, (stored) => ({
      ...readDeviceSettings(stored),
      ...part,
    }));
  } catch (error) {
    console.warn('The device settings could not be stored', error);
  }
}
