import type { ChannelMap, ChannelRecord, DeviceCategory, Id } from '../records/catalogue';

/** A device whose favourites, or whose channel order, can be edited. */
export interface FavoriteDevice {
  /** Of its channel map; missing for the device in use as long as it has none. */
  id?: number;
  /** A set-top box. Its list holds all its channels, not favourites. */
  isDeviceIptv: boolean;
  deviceGoId?: number;
  /** Tells the devices apart. */
  value: number;
  title: string;
  order: readonly number[];
  category?: DeviceCategory;
  isThisDevice: boolean;
}

export interface ChannelBrief {
  name: string;
  logoUrl?: string;
}

/** Names and logos by channel id. */
export type ChannelBriefMap = ReadonlyMap<number, ChannelBrief>;

interface ThisDevice {
  /** The id under which it opened its session. */
  dsid: string;
  category?: DeviceCategory | string;
}

const BROWSER: DeviceCategory = 'WEB_BROWSER';

function isOf({ ottDevice }: ChannelMap, { dsid, category }: ThisDevice): boolean {
  // Browsers get another id with each sign-in, so all of them count as one.
  const isBrowser = category === BROWSER && ottDevice?.category === BROWSER;
  return isBrowser || (ottDevice !== undefined && ottDevice.dsid === dsid);
}

/** Some answers name channels and devices by text. */
export const toNumbers = (ids: readonly Id[]): number[] => ids.map(Number);

function toFavoriteDevice(map: ChannelMap, isThisDevice: boolean): FavoriteDevice {
  const deviceGoId = map.deviceGoId ? Number(map.deviceGoId) : undefined;
  return {
    id: Number(map.id),
    isDeviceIptv: Boolean(map.iptvDevice),
    deviceGoId,
    value: deviceGoId ?? Number(map.id),
    title: map.name,
    order: toNumbers(map.order ?? []),
    category: map.ottDevice?.category,
    isThisDevice,
  };
}

/** The device in use comes first; of several that may be it, the last. */
export function listFavoriteDevices(
  maps: readonly ChannelMap[],
  thisDevice: ThisDevice,
): FavoriteDevice[] {
  const devices = maps.map((map) => toFavoriteDevice(map, isOf(map, thisDevice)));
  return [
    ...devices.filter((device) => device.isThisDevice).reverse(),
    ...devices.filter((device) => !device.isThisDevice),
  ];
}

/** How the back end is told whose list to change. */
export function getMapTarget({ id, deviceGoId, isDeviceIptv, title }: FavoriteDevice) {
  // Without either the back end would take the device in use.
  if (!deviceGoId && !id) throw new Error(`No channel map of ${title}`);
  return { deviceGoId, id: isDeviceIptv || !deviceGoId ? id : undefined };
}

export const toChannelBriefMap = (channels: readonly ChannelRecord[]): ChannelBriefMap =>
  new Map(
    channels.map(({ channelId, name, logoUrl }) => [Number(channelId), { name, logoUrl }] as const),
  );
