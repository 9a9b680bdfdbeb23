import { act, renderHook } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import {
  getDeviceAspectRatio,
  getDeviceBrightness,
  isOffline,
  setAppBrightness,
  useNetInfo,
  useScreenOrientation,
} from '.';

test.each([
  [1024, 768, '4:3'],
  [390, 844, '4:3'],
  [1600, 900, '16:9'],
  [28, 18, '16:9'], // halfway between the two
])('a window of %d × %d has the shape %s', (width, height, shape) => {
  fakes.window.size = { width, height };
  expect(getDeviceAspectRatio()).toBe(shape);
});

test.each([
  [0.4, 0.4],
  [1, 1],
  [8, 0.498046875],
  [17, 1],
])('a system brightness of %d counts as %d', async (system, expected) => {
  fakes.brightness.setSystemLevel(system);
  expect(await getDeviceBrightness()).toBe(expected);
});

test('refuses a brightness that is not a number', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  await setAppBrightness(0.3);
  await setAppBrightness(Number.NaN);
  await setAppBrightness('0.9' as unknown as number);
  expect(fakes.brightness.getShownLevel()).toBe(0.3);
  expect(error).toHaveBeenCalledWith('Incorrect brightness value specified', '0.9');
  error.mockRestore();
});

test('screens follow turns and the network', async () => {
  fakes.orientation.turn('LANDSCAPE-LEFT');
  const turned = await renderHook(() => useScreenOrientation());
  const connected = await renderHook(() => useNetInfo());
  expect(turned.result.current.isLandscape).toBe(false);

  await act(() => fakes.orientation.turn('LANDSCAPE-RIGHT'));
  expect(turned.result.current.isLandscape).toBe(true);
  await act(() => fakes.orientation.turn('PORTRAIT-UPSIDEDOWN'));
  expect(turned.result.current.isLandscape).toBe(false);

  await act(() => fakes.network.setConnection('cellular'));
  expect(connected.result.current).toMatchObject({
    type: 'cellular',
    isInternetReachable: true,
  });
});

test.each([
  ['a phone without a connection', { isConnected: false, isInternetReachable: null }, true],
  ['a phone behind a firewall', { isConnected: true, isInternetReachable: false }, false],
  ['a browser without a network', { isInternetReachable: false }, true],
  ['a browser with one', { isInternetReachable: true }, false],
  ['nothing known yet', { isConnected: null, isInternetReachable: null }, false],
])('%s: offline or not', async (_case, state, expected) => {
  const getState = jest.spyOn(fakes.network, 'getState').mockResolvedValue(state);
  expect(await isOffline()).toBe(expected);
  getState.mockRestore();
});
