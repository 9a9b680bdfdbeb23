/*
 * Collects the device details that the session's start and its token refresh both send, with
 * describeDevice as the common source.
 */
import {
  getAppVersion,
  getDeviceId,
  getDeviceName,
  getDeviceSystemVersion,
  getTolvaDeviceType,
} from '@/base/device';
import type { RefreshBody } from '@/models/records/session';
import type { DeviceInitParams } from './types';

const DEFAULT_NAME = 'iPhone 8';
const DEFAULT_TYPE = 'OTT_IPHONE';

/**
 * An empty name or type falls back to the default as well, not just a missing one.
 */
const describeDevice = async () => ({
  deviceName: (await getDeviceName()) || DEFAULT_NAME,
  deviceType: getTolvaDeviceType() || DEFAULT_TYPE,
  osVersion: getDeviceSystemVersion(),
  appVersion: getAppVersion(),
});

export const makeInitParams = async (language: string): Promise<DeviceInitParams> => ({
  dsid: getDeviceId(),
  ...(await describeDevice()),
  language: language.toUpperCase(),
});

export async function makeRefreshBody(
  refreshToken: string,
  params?: DeviceInitParams,
): Promise<RefreshBody> {
  // Given params spare a new device query; picking the four fields keeps dsid and language out of
  // the body.
  const { deviceName, deviceType, osVersion, appVersion } = params ?? (await describeDevice());
  return { refreshToken, deviceName, deviceType, osVersion, appVersion };
}
