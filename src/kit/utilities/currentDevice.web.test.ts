/*
 * Checks that a browser's device id is shared by simultaneous first calls and stays the same for
 * as long as it is stored.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { getCurrentDevice, getDeviceId, getPlatformName } from './currentDevice';

test('a browser keeps one id, however many ask for it at first', async () => {
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(second).toBe(first);
  expect((await getCurrentDevice()).deviceId).toBe(first);
  // With the stored id gone, the next call has to make another.
  await keyValueStore.removeMany(['web-uuid']);
  expect(await getDeviceId()).not.toBe(first);
  expect(getPlatformName()).toBe('laptop');
});
