/*
 * Measures with fake timers how long `fetchWithTimeout` keeps trying before it reports a lost
 * network. Three attempts have two pauses between them: 2 seconds each for an offline read make 4,
 * and 10 seconds each otherwise make 20.
 */
import { SECOND } from '@/base/time/units';
import { fakes } from '@/platform/testing';
import { fetchWithTimeout } from './fetchWithTimeout';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  fakes.network.setConnection('wifi');
});

test.each([
  ['a page on a device without a network soon knows', 'GET', 'none', 4 * SECOND],
  ['what a viewer did waits for the network', 'POST', 'none', 20 * SECOND],
  ['a server out of reach gets time', 'GET', 'wifi', 20 * SECOND],
] as const)('%s', async (_name, method, connection, duration) => {
  jest.useFakeTimers();
  fakes.network.setConnection(connection);
  // Fails at once, so all the time that passes comes from the pauses.
  const send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  const onEnd = jest.fn();
  void fetchWithTimeout('http://localhost/', { method }).then(onEnd);
  // Stopping one millisecond short pins the end exactly: not yet here, but with the next tick.
  await jest.advanceTimersByTimeAsync(duration - 1);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining({ statusText: 'NO_NETWORK' }));
  expect(send).toHaveBeenCalledTimes(3);
});
