import type { DeviceInfo } from './types';

type Described = 'brand' | 'boardCode' | 'model' | 'deviceType';

const MODELS: Record<string, Pick<DeviceInfo, Described>> = {
  'android phone': {
    brand: 'google',
    boardCode: 'panther',
    model: 'Pixel 7',
    deviceType: 'Handset',
  },
  'android tablet': {
    brand: 'google',
    boardCode: 'tangorpro',
    model: 'Pixel Tablet',
    deviceType: 'Tablet',
  },
  'ios phone': {
    brand: 'Apple',
    boardCode: '',
    model: 'iPhone',
    deviceType: 'Handset',
  },
  'ios tablet': {
    brand: 'Apple',
    boardCode: '',
    model: 'iPad',
    deviceType: 'Tablet',
  },
};

export function createFakeDeviceInfo(device: 'phone' | 'tablet', os: 'android' | 'ios') {
  const model = MODELS[`${os} ${device}`];
  if (!model) throw new Error(`No such device: ${os} ${device}`);
  // Not read-only: a test sets what its case needs.
  const fake: { -readonly [Key in keyof DeviceInfo]: DeviceInfo[Key] } = {
    load: async () => {},
    os,
    apiLevel: os === 'android' ? 34 : 0,
    ...model,
    systemVersion: os === 'android' ? '14' : '18.0',
    applicationName: 'Tavelo GO',
    appVersion: '4.0.9',
    appBuildNumber: '1',
    getUniqueId: () => 'test-device',
    getName: async () => fake.model,
  };
  return fake;
}
