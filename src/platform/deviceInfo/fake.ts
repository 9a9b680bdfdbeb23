/*
 * Builds a `DeviceInfo` from a small table of models, with constant values and nothing to wait
 * for. Each call returns a new object, so changes made to one don't reach the next.
 */
import type { DeviceInfo } from './types';

interface Model extends Pick<DeviceInfo, 'brand' | 'boardCode'> {
  name: string;
}

const MODELS: Record<string, Model> = {
  'android phone': { brand: 'google', boardCode: 'panther', name: 'Pixel 7' },
  'android tablet': { brand: 'google', boardCode: 'tangorpro', name: 'Pixel Tablet' },
  'ios phone': { brand: 'Apple', boardCode: '', name: 'iPhone' },
  'ios tablet': { brand: 'Apple', boardCode: '', name: 'iPad' },
};

export function createFakeDeviceInfo(device: 'phone' | 'tablet', os: 'android' | 'ios') {
  const model = MODELS[`${os} ${device}`];
  // The parameter types allow just the four keys of the table, so this catches a row that was
  // removed or a caller without types.
  if (!model) throw new Error(`No such device: ${os} ${device}`);
  // Not read-only: a test sets what its case needs.
  const fake: { -readonly [Key in keyof DeviceInfo]: DeviceInfo[Key] } = {
    load: async () => {},
    os,
    apiLevel: os === 'android' ? 34 : 0,
    brand: model.brand,
    boardCode: model.boardCode,
    systemVersion: os === 'android' ? '14' : '18.0',
    appVersion: '4.0.9',
    appBuildNumber: '1',
    getUniqueId: () => 'test-device',
    getName: async () => model.name,
  };
  return fake;
}
