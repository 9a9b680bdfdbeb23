/*
 * Describes a device by four required strings; `createDevice` hands back the very record it was
 * given, or throws ModelTypeGuardError.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate } from './guardKit';

/** A device that the account knows. */
export const DevicesManagementGuard = createGuard('DeviceManagemnent', {
  deviceId: t.string,
  name: t.string,
  registrationDate: t.string,
  platform: t.string,
});
export type Device = t.TypeOf<typeof DevicesManagementGuard>;

export const createDevice = makeCreate(DevicesManagementGuard, 'Device');
