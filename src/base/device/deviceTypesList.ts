import { DEVICE_TYPES_SOURCE } from './deviceTypesSource';

/** Start-up waits for the list. */
const LIST_TIMEOUT = 2000;

export interface DeviceFacts {
  brand: string;
  device: string;
  width: number;
  height: number;
  biggerSide: number;
  isTabletFormat: boolean;
}

async function requestList(facts: DeviceFacts, signal: AbortSignal): Promise<unknown> {
  const response = await fetch(DEVICE_TYPES_SOURCE.url, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify(facts),
    signal,
  });
  return response.json();
}

/** Brand → device → type: the operator's list, or the built-in one when there is no answer. */
export async function getDeviceTypesList(facts: DeviceFacts): Promise<unknown> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LIST_TIMEOUT);
  try {
    return await requestList(facts, request.signal);
  } catch {
    // Large, and needed only now.
    return (await import('./deviceTypeTable')).DEVICE_TYPE_TABLE;
  } finally {
    clearTimeout(timer);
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
