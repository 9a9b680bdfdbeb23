import { createHash } from 'node:crypto';
import type { DeviceCategory } from '../../data/types.ts';
import { badRequest } from '../../server/answer.ts';

/** What a device says about itself at init. */
export interface Device {
  dsid: string;
  name: string;
  type: string;
}

const MAX_NAME_LENGTH = 200;
/** Above the ids of the seed's devices. */
const FIRST_GUEST_ID = 1_000_000;

export function readDevice(dsid: string, name: string, type: string): Device {
  if (Math.max(dsid.length, name.length, type.length) > MAX_NAME_LENGTH) {
    throw badRequest(`The texts of a device are at most ${MAX_NAME_LENGTH} characters long`);
  }
  return { dsid, name, type };
}

export function categoryOf(type: string): DeviceCategory {
  if (/^OTT_(ANDROID|IPHONE|IPAD)$/.test(type)) return 'MOBILE_TABLET';
  return /^OTT_(WIN|MAC|LINUX)$/.test(type) ? 'WEB_BROWSER' : 'OTHER';
}

/** The same number for the same text, so that a device keeps its id without being remembered. */
export function makeId(text: string): number {
  return FIRST_GUEST_ID + (createHash('sha256').update(text).digest().readUInt32BE(0) >>> 2);
}
