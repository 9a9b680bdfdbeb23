/*
 * Answers a POST for the device type table: the body's fields are checked first, but the whole
 * table is sent whatever device they describe.
 */
import { DEVICE_TYPE_TABLE } from '../../src/base/device/knownDevices/deviceTypeTable.ts';
import type { Backend } from '../backend.ts';
import { type Answer, badRequest, notFound } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import type { ApiRequest } from '../server/request.ts';

export function answerDeviceTypes(_backend: Backend, { method, path, body }: ApiRequest): Answer {
  if (method !== 'POST' || path !== '/deviceTypes.json') throw notFound(`${method} ${path}`);
  const fields = new Fields(body);
  for (const name of ['brand', 'device']) {
    const text = fields.requiredText(name);
    // Capitals are refused, not converted: "Abc" fails where "abc" passes.
    if (text !== text.toLowerCase()) throw badRequest(`"${name}" must be in lower case`);
  }
  for (const name of ['width', 'height', 'biggerSide']) {
    // No conversion here either: the string "1080" is refused, as is a missing field.
    if (typeof fields.value(name) !== 'number') throw badRequest(`"${name}" must be a number`);
  }
  fields.flag('isTabletFormat');
  return { status: 200, body: DEVICE_TYPE_TABLE };
}
