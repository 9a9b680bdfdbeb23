import { face, standIns, storagePrefix } from '../face';
import { createId } from './createId';
import type { DeviceInfo } from './types';

const ID_COOKIE = 'deviceId';
// The customer's account takes a limited number of devices, so a browser must keep its id.
// Browsers cut longer lifetimes to 400 days.
const ID_LIFETIME_SECONDS = 400 * 24 * 60 * 60;

function readIdCookie(): string | undefined {
  for (const cookie of document.cookie.split(';')) {
    const [name, ...value] = cookie.trim().split('=');
    if (name === ID_COOKIE) return value.join('=') || undefined;
  }
  return undefined;
}

function getBrowserId(): string {
  const id = readIdCookie() ?? createId(navigator.appName);
  // The Cookie Store API is missing in some browsers.
  document.cookie = `${ID_COOKIE}=${id}; path=/; max-age=${ID_LIFETIME_SECONDS}; samesite=lax`;
  return id;
}

function getStandInId(): string {
  const key = `${storagePrefix}deviceId`;
  const id = localStorage.getItem(key) ?? createId('standIn');
  localStorage.setItem(key, id);
  return id;
}

const browser: DeviceInfo = {
  load: async () => {},
  os: 'web',
  apiLevel: 0,
  brand: '',
  boardCode: '',
  systemVersion: '0.0.0',
  appVersion: '0.0.0',
  appBuildNumber: '0',
  getUniqueId: getBrowserId,
  getName: async () => 'Web Browser',
};

export const deviceInfo: DeviceInfo =
  face && standIns ? { ...standIns.deviceInfo, getUniqueId: getStandInId } : browser;
