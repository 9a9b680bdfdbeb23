import type { Face } from './types';

const STORED_ADDRESS = 'face';

/**
 * Reads `?device=phone` or `?device=tablet`, with `&os=ios` for the iOS variant. The app changes
 * its address as it goes, so the tab remembers the choice; any other `device` ends it.
 */
export function readFace(search: string, tab: Pick<Storage, 'getItem' | 'setItem'>): Face | null {
  const asked = new URLSearchParams(search);
  if (asked.has('device')) tab.setItem(STORED_ADDRESS, search);
  const parameters = new URLSearchParams(tab.getItem(STORED_ADDRESS) ?? '');
  const device = parameters.get('device');
  if (device !== 'phone' && device !== 'tablet') return null;
  return { device, os: parameters.get('os') === 'ios' ? 'ios' : 'android' };
}
