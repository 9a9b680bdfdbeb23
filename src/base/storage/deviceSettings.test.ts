import { fakes } from '@/platform/testing';
import {
  DEVICE_STORAGE_ACTIONS,
  type DeviceStorageAction,
  deviceStorageReducer,
  readDeviceSettings,
} from '.';

test.each([
  ['sk-SK', 'sk'],
  ['en_GB', 'en'],
  ['de-AT', 'en'],
  ['cs-CZ', 'en'],
  [undefined, 'en'],
])('a device set to %s starts in "%s"', (preferred, language) => {
  fakes.locale.preferred = preferred as string;
  jest.isolateModules(() => {
    const { DEFAULT_DEVICE_CONFIG } =
      require('./deviceSettings') as typeof import('./deviceSettings');
    expect({ ...DEFAULT_DEVICE_CONFIG }).toMatchObject({
      language,
      rememberPassword: true,
    });
  });
});

test('stored values that can not be used count as missing', () => {
  const stored = {
    language: 5,
    playerVolume: '1',
    rememberPassword: false,
    toString: 'x',
  };
  expect(readDeviceSettings(stored)).toEqual({ rememberPassword: false });
  expect(readDeviceSettings('en')).toEqual({});
  expect(readDeviceSettings({ language: 'xx' })).toEqual({});
});

test('every action changes its own field and leaves the old state as it was', () => {
  const state = Object.freeze({ language: 'sk' });
  const types = Object.values(DEVICE_STORAGE_ACTIONS).filter((type) => type !== 'initState');
  const fields = types.map((type) => {
    const next = deviceStorageReducer(state, {
      type,
      payload: 7,
    } as unknown as DeviceStorageAction);
    const changed = Object.entries(next).filter(
      ([name]) => name !== 'language' || next.language !== 'sk',
    );
    expect(changed).toHaveLength(1);
    return changed[0]?.[0];
  });
  expect(new Set(fields).size).toBe(17);
});

test.each<[DeviceStorageAction | { type: string }, object]>([
  [{ type: 'initState', payload: { playerVolume: 1 } }, { playerVolume: 1 }],
  [
    { type: 'setCookieConsent', payload: 1 },
    { language: 'sk', cookieConsentGiven: true },
  ],
  [{ type: 'setCookieConsent' }, { language: 'sk', cookieConsentGiven: false }],
  [{ type: 'setLanguage' }, { language: undefined }],
  [{ type: 'toString' }, { language: 'sk' }],
])('%j', (action, expected) => {
  const state = { language: 'sk' };
  const next = deviceStorageReducer(state, action as DeviceStorageAction);
  expect(next).toStrictEqual(expected);
  if (action.type === 'toString') expect(next).toBe(state);
});
