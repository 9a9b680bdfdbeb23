import { Device } from '@/base/device';
import { deviceInfo } from '@/platform/deviceInfo';
import { keyValueStore } from '@/platform/keyValueStore';
import { ASYNC_STORAGE_KEYS } from '../constants/storageKeys';
import { createDevice, type Device as KnownDevice } from '../guards/device';
import {
  isPlatformAndroid,
  isPlatformAndroidtv,
  isPlatformIos,
  isPlatformTvos,
  isPlatformWeb,
} from '../runtime/flags';
import { getBrowserName } from './browserName';
import { createUuid } from './createUuid';

/** As the account's list of devices names it. */
export function getPlatformName(): string {
  if (isPlatformWeb) return 'laptop';
  if (isPlatformAndroidtv) return 'android';
  if (isPlatformTvos) return 'iphone';
  if (isPlatformIos) return Device.isTablet ? 'ipad' : 'iphone';
  if (isPlatformAndroid) return Device.isTablet ? 'tabletAndroid' : 'android';
  return 'undefined';
}

async function readOrCreateId(key: string): Promise<string> {
  const [stored] = await keyValueStore.getMany([key]);
  if (stored) return stored;
  const created = createUuid();
  await keyValueStore.setMany([[key, created]]);
  return created;
}

const pendingIds = new Map<string, Promise<string>>();

/** A browser keeps its id under `key`; other devices have one of their own. */
export async function getDeviceId(key: string = ASYNC_STORAGE_KEYS.WEB_UUID): Promise<string> {
  if (!isPlatformWeb) return deviceInfo.getUniqueId();
  // Two first calls must not create two devices.
  const pending =
    pendingIds.get(key) ?? readOrCreateId(key).finally(() => void pendingIds.delete(key));
  pendingIds.set(key, pending);
  return pending;
}

/** This device, as the account registers it. */
export async function getCurrentDevice(): Promise<KnownDevice> {
  return createDevice({
    deviceId: await getDeviceId(),
    name: isPlatformWeb ? getBrowserName().name : await deviceInfo.getName(),
    registrationDate: new Date().toISOString(),
    platform: getPlatformName(),
  });
}
