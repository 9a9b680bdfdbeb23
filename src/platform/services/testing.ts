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

jest.mock('@/platform/services/analytics', () => ({ analytics: mockFakes.analytics }));
jest.mock('@/platform/services/appState', () => ({ appState: mockFakes.appState }));
jest.mock('@/platform/services/backKey', () => ({ backKey: mockFakes.backKey }));
jest.mock('@/platform/services/brightness', () => ({ brightness: mockFakes.brightness }));
jest.mock('@/platform/services/deviceInfo', () => ({ deviceInfo: mockFakes.deviceInfo }));
jest.mock('@/platform/services/keepAwake', () => ({ keepAwake: mockFakes.keepAwake }));
jest.mock('@/platform/services/keyValueStore', () => ({
  keyValueStore: mockFakes.keyValueStore,
}));
jest.mock('@/platform/services/links', () => ({ links: mockFakes.links }));
jest.mock('@/platform/services/locale', () => ({ locale: mockFakes.locale }));
jest.mock('@/platform/services/network', () => ({ network: mockFakes.network }));
jest.mock('@/platform/services/notifications', () => ({
  notifications: mockFakes.notifications,
}));
jest.mock('@/platform/services/orientation', () => ({ orientation: mockFakes.orientation }));
jest.mock('@/platform/services/protectedStore', () => ({
  protectedStore: mockFakes.protectedStore,
}));
jest.mock('@/platform/services/systemBars', () => ({ systemBars: mockFakes.systemBars }));
jest.mock('@/platform/services/volume', () => ({ volume: mockFakes.volume }));
jest.mock('@/platform/services/window', () => ({ appWindow: mockFakes.window }));
