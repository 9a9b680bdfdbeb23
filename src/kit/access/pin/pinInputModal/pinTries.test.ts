/*
 * Plays restarts of the application over one fake store. Each call of start loads a new copy of
 * pinTries and subscribes to it, which sets off the restoring; a later copy can know of earlier
 * tries only through the record.
 */
import { fakes } from '@/platform/testing';

const BLOCK = 120_000;

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 20) });
  fakes.keyValueStore.records.clear();
});
afterEach(() => jest.useRealTimers());

/** The application as it starts, with a dialog that is open. */
async function start() {
  let tries = {} as typeof import('./pinTries')['pinTries'];
  jest.isolateModules(() => {
    tries = require('./pinTries').pinTries;
  });
  tries.subscribe(() => {});
  // Lets the restoring finish, which waits for the store.
  await jest.advanceTimersByTimeAsync(0);
  return tries;
}

test('a start of the application gives no new tries and ends no block', async () => {
  const first = await start();
  first.countWrong();
  first.countWrong();
  const second = await start();
  // The third wrong PIN in all, but the first for this copy.
  second.countWrong();
  expect(second.isBlocked()).toBe(true);

  await jest.advanceTimersByTimeAsync(BLOCK / 2);
  const third = await start();
  expect(third.isBlocked()).toBe(true);
  await jest.advanceTimersByTimeAsync(BLOCK / 2);
  expect(third.isBlocked()).toBe(false);
  expect((await start()).isBlocked()).toBe(false);
});

test('a clock that was set back makes a block no longer, and an unreadable record none', async () => {
  const first = await start();
  for (const _try of [1, 2, 3]) first.countWrong();
  // The stored end now lies 11 blocks ahead, and the restored block must still last just one.
  jest.setSystemTime(Date.now() - 10 * BLOCK);
  const second = await start();
  await jest.advanceTimersByTimeAsync(BLOCK);
  expect(second.isBlocked()).toBe(false);
  fakes.keyValueStore.records.set('kit-pin-tries', 'broken');
  expect((await start()).isBlocked()).toBe(false);
});
