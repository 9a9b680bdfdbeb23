import type { DeviceCategory } from '../data/types.ts';
import { notFound } from '../server/answer.ts';
import type { ChannelMap, Viewer } from './viewer.ts';

/** The device in use, as its tokens name it. */
export interface UsedDevice {
  deviceId: number;
  dsid: string;
  name: string;
  category: DeviceCategory;
}

/** The id that a device gets when somebody signs in on it: the account's place for the device in use, if it has one. */
export function deviceIdFor(viewer: Viewer, usualId: number): number {
  return viewer.seed.devices.find(({ isThisDevice }) => isThisDevice)?.id ?? usualId;
}

export function isRegistered(viewer: Viewer, deviceId: number): boolean {
  return viewer.devices.some(({ id }) => id === deviceId);
}

/** Takes a free place if the device has none. False when the account is full. */
export function register(viewer: Viewer, used: UsedDevice): boolean {
  if (!isRegistered(viewer, used.deviceId)) {
    if (viewer.freeSlots === 0) return false;
    viewer.freeSlots -= 1;
    viewer.devices.push({ id: used.deviceId, name: used.name, smallScreen: true });
    viewer.deleted.delete(`device ${used.deviceId}`);
  }
  const hasMap = viewer.channelMaps.some(({ deviceId }) => deviceId === used.deviceId);
  if (!hasMap && viewer.seed.channelMaps.length > 0) viewer.channelMaps.push(makeMap(viewer, used));
  recognise(viewer, used);
  return true;
}

/** The place and its map carry the name of the device that uses them now. */
export function recognise(viewer: Viewer, { deviceId, dsid, name, category }: UsedDevice): void {
  viewer.deviceInUse = dsid;
  viewer.devices = viewer.devices.map((device) =>
    device.id === deviceId ? { ...device, name, category } : device,
  );
  viewer.channelMaps = viewer.channelMaps.map((map) =>
    map.deviceId === deviceId ? { ...map, name, category, dsid } : map,
  );
}

export function deleteDevice(viewer: Viewer, id: number): void {
  if (isRegistered(viewer, id)) {
    viewer.devices = viewer.devices.filter((device) => device.id !== id);
    viewer.channelMaps = viewer.channelMaps.filter(({ deviceId }) => deviceId !== id);
    viewer.freeSlots += 1;
    viewer.deleted.add(`device ${id}`);
  } else if (!viewer.deleted.has(`device ${id}`)) throw notFound(`device ${id}`);
}

function makeMap(viewer: Viewer, { deviceId, dsid, name, category }: UsedDevice): ChannelMap {
  const id = Math.max(0, ...viewer.channelMaps.map((map) => map.id)) + 1;
  return { id, name, deviceId, category, order: [], dsid };
}

/** The order of one device's favourites, app devices by `deviceGoId`, set-top boxes by the id of their map. */
interface OrderChange {
  deviceId?: number;
  mapId?: number;
  order: number[];
  toDefault: boolean;
}

export function changeOrder(viewer: Viewer, change: OrderChange, used: UsedDevice): void {
  const isChanged = (map: ChannelMap) =>
    change.deviceId === undefined ? map.id === change.mapId : map.deviceId === change.deviceId;
  if (!viewer.channelMaps.some(isChanged)) {
    if (change.deviceId !== used.deviceId) throw notFound('channel map of this device');
    viewer.channelMaps.push(makeMap(viewer, used));
  }
  viewer.channelMaps = viewer.channelMaps.map((map) => {
    if (!isChanged(map)) return map;
    const seed = viewer.seed.channelMaps.find(({ id }) => id === map.id);
    return { ...map, order: change.toDefault ? (seed?.order ?? []) : change.order };
  });
}

export function favouritesOf(viewer: Viewer, deviceId: number): readonly number[] {
  return viewer.channelMaps.find((map) => map.deviceId === deviceId)?.order ?? [];
}
