/*
 * Lists the viewer's devices and channel maps and changes both through the functions of the device
 * state. Deleting a device and saving a map are GET requests too, although they alter the viewer.
 * The session's own device is described by toUsedDevice, both for the listing and for changeOrder.
 */
import { badRequest } from '../server/answer.ts';
import { changeOrder, deleteDevice, isRegistered } from '../state/devices.ts';
import type { ChannelMap } from '../state/viewer.ts';
import type { Call, Endpoints } from './call.ts';
import type { ChannelMapRecord } from './records/types.ts';
import { toUsedDevice } from './session/signIn.ts';

/** Devices and their channel maps. */
export const DEVICE_ENDPOINTS: Endpoints = {
  'GET /v2/home/my-devices': listDevices,
  'GET /home/deleteDevice': ({ viewer, request }) => {
    deleteDevice(viewer, request.query.id('id'));
    return undefined;
  },
  'GET /v2/television/my-channel-maps': ({ viewer, request }) => {
    const asked = request.query.optionalId('deviceId');
    const maps = viewer.channelMaps.filter(
      ({ deviceId }) => asked === undefined || deviceId === asked,
    );
    return { data: maps.map(toChannelMapRecord) };
  },
  'GET /television/saveCustomChMap': saveChannelMap,
};

function listDevices({ viewer, session }: Call): object {
  const { name, category } = toUsedDevice(session);
  // The session's device is reported as thisDevice, so it is kept out of both groups below.
  const others = viewer.devices.filter(({ id }) => id !== session.deviceId);
  const list = (smallScreen: boolean) =>
    Object.fromEntries(
      others
        .filter((device) => device.smallScreen === smallScreen)
        .map((device) => [
          device.id,
          { id: device.id, name: device.name, category: device.category },
        ]),
    );
  return {
    thisDevice: { registered: isRegistered(viewer, session.deviceId), name, category },
    smallScreenDevices: list(true),
    stbAndBigScreenDevices: list(false),
    remainingSmallScreenDevicesCount: viewer.freeSlots,
  };
}

function toChannelMapRecord({
  id,
  name,
  order,
  deviceId,
  category,
  dsid,
  withOttDevice,
  withoutDeviceGoId,
}: ChannelMap): ChannelMapRecord {
  // A map without a dsid gets one from its device: deviceId 12 gives "device-12".
  const ottDevice = { dsid: dsid ?? `device-${deviceId}`, category };
  // An STB map names its device in iptvDevice and adds ottDevice only when withOttDevice is set.
  // Other categories have ottDevice in any case and deviceGoId unless withoutDeviceGoId is set.
  if (category === 'STB') {
    const box = { id, name, order, iptvDevice: { id: deviceId } };
    return withOttDevice ? { ...box, ottDevice } : box;
  }
  const app = { id, name, order, ottDevice };
  return withoutDeviceGoId ? app : { ...app, deviceGoId: deviceId };
}

function saveChannelMap({ viewer, request, session }: Call): undefined {
  const { query } = request;
  const deviceId = query.optionalId('deviceGoId');
  const mapId = query.optionalId('id');
  if (deviceId === undefined && mapId === undefined)
    throw badRequest('"deviceGoId" or "id" is missing');
  const toDefault = query.flag('toDefault') ?? false;
  // The order may be left out only together with toDefault, and is then empty. An order that is
  // given is read even when toDefault is set.
  const order = toDefault && query.text('order') === undefined ? [] : query.ids('order');
  changeOrder(viewer, { deviceId, mapId, order, toDefault }, toUsedDevice(session));
}
