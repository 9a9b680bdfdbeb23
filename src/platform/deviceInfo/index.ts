/*
 * Answers questions about the device from Expo's modules. All but the id and the name is read
 * once, when the module loads; the id has to be fetched by `load` first.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';
import { keyValueStore } from '../keyValueStore';
import { createId } from './createId';
import type { DeviceInfo } from './types';

const STORED_ID = 'deviceId';

/**
 * Stays empty until `load` has finished, and also if it fails.
 */
let uniqueId = '';

async function readUniqueId(): Promise<string> {
  // iOS gives none between a restart of the device and its first unlocking, nor do some Androids.
  const given: string | null =
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : await Application.getIosIdForVendorAsync();
  // The platform's id wins even where an earlier start had stored one of its own.
  if (given) return given;
  const [stored] = await keyValueStore.getMany([STORED_ID]);
  if (stored) return stored;
  const created = createId(Platform.OS);
  // Stored before it is returned, so the next start without a platform id finds the same one.
  await keyValueStore.setMany([[STORED_ID, created]]);
  return created;
}

export const deviceInfo: DeviceInfo = {
  async load() {
    uniqueId = await readUniqueId();
  },
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  apiLevel: ExpoDevice.platformApiLevel ?? 0,
  brand: ExpoDevice.brand ?? '',
  boardCode: ExpoDevice.designName ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  appBuildNumber: Application.nativeBuildVersion ?? '',
  getUniqueId: () => uniqueId,
  getName: async () => ExpoDevice.deviceName ?? ExpoDevice.modelName ?? '',
};
