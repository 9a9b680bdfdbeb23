import type { Backend } from '../backend.ts';
import { type Answer, badRequest, notFound } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import type { ApiRequest } from '../server/request.ts';

/** By brand and device, all in lower case. What is not here is judged by the size of its screen. */
const DEVICE_TYPES = {
  '10or': { '10or_d': 'phone', e: 'phone', g: 'phone', g2: 'phone' },
  'adt-3': { adt3: 'tv' },
  ceibal: { acrux: 'tablet', betelgeuse: 'tablet' },
  google: {
    fievel_cheets: 'chromebook',
    tiger_cheets: 'chromebook',
    generic_x86: 'phone',
    vsoc_kiwi_x86_64: 'google play games on pc',
  },
};

export function answerDeviceTypes(_backend: Backend, { method, path, body }: ApiRequest): Answer {
  if (method !== 'POST' || path !== '/deviceTypes.json') throw notFound(`${method} ${path}`);
  const fields = new Fields(body);
  for (const name of ['brand', 'device']) {
    const text = fields.requiredText(name);
    if (text !== text.toLowerCase()) throw badRequest(`"${name}" must be in lower case`);
  }
  for (const name of ['width', 'height', 'biggerSide']) {
    if (typeof fields.value(name) !== 'number') throw badRequest(`"${name}" must be a number`);
  }
  fields.flag('isTabletFormat');
  return { status: 200, body: DEVICE_TYPES };
}
