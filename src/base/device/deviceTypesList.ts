import { DEVICE_TYPES_SOURCE } from './deviceTypesSource';

/** The first start waits for the list. */
const LIST_TIMEOUT = 2000;

export interface DeviceFacts {
  brand: string;
  device: string;
  width: number;
  height: number;
  biggerSide: number;
  isTabletFormat: boolean;
}

/** The operator's list; fails when there is no answer. */
export async function requestDeviceTypes(facts: DeviceFacts): Promise<unknown> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LIST_TIMEOUT);
  try {
    const response = await fetch(DEVICE_TYPES_SOURCE.url, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: JSON.stringify(facts),
      signal: request.signal,
    });
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}

/** Brand → device → type: the operator's list, or the built-in one when there is no answer. */
export async function getDeviceTypesList(facts: DeviceFacts): Promise<unknown> {
  try {
    return await requestDeviceTypes(facts);
  } catch {
    // Large, and needed only now.
    return (await import('./knownDevices/deviceTypeTable')).DEVICE_TYPE_TABLE;
  }
}

/** The member of a record's own, so that a device called "constructor" is not found. */
function ownMember(record: unknown, key: string): unknown {
  if (typeof record !== 'object' || record === null || !Object.hasOwn(record, key))
    return undefined;
  return (record as Record<string, unknown>)[key];
}

export function lookUpDeviceType(list: unknown, brand: string, device: string): string | undefined {
  if (!brand || !device) return undefined;
  const type = ownMember(ownMember(list, brand), device);
  return typeof type === 'string' ? type : undefined;
}
