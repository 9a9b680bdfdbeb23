import { deviceInfo } from '@/platform/deviceInfo';
import { Device } from './device';

/** Names this device to the middleware. */
export const getDeviceId = (): string => deviceInfo.getUniqueId();
/** The name that the viewer gave the device. */
export const getDeviceName = (): Promise<string> => deviceInfo.getName();
export const getDeviceSystemVersion = (): string => deviceInfo.systemVersion;
export const getAppVersion = (): string => deviceInfo.appVersion;
export const getAppBuildNumber = (): string => deviceInfo.appBuildNumber;

function getBrowserType(): string {
  const { appVersion } = navigator;
  if (appVersion.includes('Mac')) return 'OTT_MAC';
  return appVersion.includes('Linux') ? 'OTT_LINUX' : 'OTT_WIN';
}

/** The kind of device in the words of the middleware. */
export function getTolvaDeviceType(): string {
  if (Device.isWeb) return getBrowserType();
  if (!Device.isIos) return 'OTT_ANDROID';
  return Device.isPhone ? 'OTT_IPHONE' : 'OTT_IPAD';
}
