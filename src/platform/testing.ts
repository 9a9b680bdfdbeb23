import { createFakeAnalytics } from './analytics/fake';
import { createStandIns } from './face/standIns';
import { createFakeKeyValueStore } from './keyValueStore/fake';
import { createFakeLocale } from './locale/fake';
import { createFakeProtectedStore } from './protectedStore/fake';

/**
 * Puts a fake device in the place of every platform service: an Android phone that a test may
 * steer (`fakes.network.setConnection('none')`). Import it before what is tested. Each test file
 * has a device of its own.
 */
export const fakes = {
  ...createStandIns({ device: 'phone', os: 'android' }),
  analytics: createFakeAnalytics(),
  keyValueStore: createFakeKeyValueStore(),
  locale: createFakeLocale(),
  protectedStore: createFakeProtectedStore(),
};

const mockFakes = fakes;

jest.mock('./analytics', () => ({ analytics: mockFakes.analytics }));
jest.mock('./appState', () => ({ appState: mockFakes.appState }));
jest.mock('./backKey', () => ({ backKey: mockFakes.backKey }));
jest.mock('./brightness', () => ({ brightness: mockFakes.brightness }));
jest.mock('./deviceInfo', () => ({ deviceInfo: mockFakes.deviceInfo }));
jest.mock('./keepAwake', () => ({ keepAwake: mockFakes.keepAwake }));
jest.mock('./keyValueStore', () => ({
  keyValueStore: mockFakes.keyValueStore,
}));
jest.mock('./links', () => ({ links: mockFakes.links }));
jest.mock('./locale', () => ({ locale: mockFakes.locale }));
jest.mock('./network', () => ({ network: mockFakes.network }));
jest.mock('./notifications', () => ({
  notifications: mockFakes.notifications,
}));
jest.mock('./orientation', () => ({ orientation: mockFakes.orientation }));
jest.mock('./protectedStore', () => ({
  protectedStore: mockFakes.protectedStore,
}));
jest.mock('./screenKeyboard', () => ({ screenKeyboard: mockFakes.screenKeyboard }));
jest.mock('./systemBars', () => ({ systemBars: mockFakes.systemBars }));
jest.mock('./volume', () => ({ volume: mockFakes.volume }));
jest.mock('./window', () => ({ appWindow: mockFakes.window }));
