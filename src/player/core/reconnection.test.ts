/*
 * Checks how the player behaves when data stops coming: when it retries, what it tells the viewer,
 * when it gives up and where it goes on. `play` loads a stream into a player with a fake engine.
 * The tests then report engine events by hand, move a fake clock, and compare the player's state,
 * the events sent and the engine's counters.
 */
import { MINUTE, SECOND } from '@/base/time/units';
import { fakes } from '@/platform/testing';
import { ErrorCodes, SeekType } from './constants';
import type { FakeStream } from './drivers/fake/fakeDriver';
import { EngineError, PASSING_FAILURE } from './playerErrors';
import { SILENCE_LIMIT, STANDSTILL_LIMIT } from './reconnection';
import { settle, setUpPlayer } from './testing';

const { record: error } = new EngineError(ErrorCodes.NETWORK_FAILURE, 'No answer');
/**
 * The same trouble comes as two kinds of error event: the passing one carries a text for which
 * screens show no alert, the final one carries the reported record itself.
 */
const passing = expect.objectContaining({ errorString: PASSING_FAILURE });
const final = expect.objectContaining({ error, errorString: 'No answer' });

const FILM: FakeStream = { duration: 60 * MINUTE, seekable: { start: 0, end: 60 * MINUTE } };
const LIVE: FakeStream = { live: true, seekable: { start: 0, end: 10 * MINUTE } };

async function play(stream: FakeStream, options = {}) {
  const parts = setUpPlayer(() => stream, { source: { url: 'stream' }, ...options });
  await parts.player.load();
  await settle();
  // The async variant also lets promises run between timers, which retries and loading depend on.
  const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
  /** Without data a real engine plays to the end of its buffer; this one is told to stop. */
  const standStill = () => {
    parts.driver.stall();
    parts.driver.report({ type: 'waiting' });
  };
  return { ...parts, wait, standStill };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a gap is played over; the engine is told to ask again after growing pauses, or when the network is back', async () => {
  const { player, driver, named, wait } = await play(FILM);
  for (const [pause, retries] of [
    [SECOND, 1],
    [2 * SECOND, 2],
    [4 * SECOND, 3],
  ] as const) {
    // Each round reports a new interruption. One millisecond before the pause is over the count
    // must be unchanged, so the pauses are exactly 1, 2 and 4 seconds.
    driver.report({ type: 'interrupted', error });
    await wait(pause - 1);
    expect(driver.retries).toBe(retries - 1);
    await wait(1);
    expect(driver.retries).toBe(retries);
  }
  driver.report({ type: 'interrupted', error });
  // The clock isn't moved here: the change of network alone brings the fourth retry.
  fakes.network.setConnection('cellular');
  await settle();
  expect(driver.retries).toBe(4);
  expect(player).toMatchObject({ playing: true, failure: null, isWaitingForNetwork: false });
  driver.report({ type: 'resumed' });
  // Twice the limit passes without a failure, so "resumed" has stopped the countdown.
  await wait(2 * STANDSTILL_LIMIT);
  expect(player.playing).toBe(true);
  // Four interruptions in one gap make a single error event.
  expect(named('error')).toEqual([passing]);
});

test('a standing picture says why; after a limit it is a failure, and play goes on from there', async () => {
  const { player, driver, named, wait, standStill } = await play(FILM, { startPosition: MINUTE });
  const changes: unknown[] = [];
  player.addEventListener('troublechange', () =>
    changes.push([player.isWaitingForNetwork, player.failure?.errorCode]),
  );
  standStill();
  // A standing picture alone is not blamed on the network; that takes an interruption too.
  expect(player.isWaitingForNetwork).toBe(false);
  const { currentTime } = player;
  driver.report({ type: 'interrupted', error });
  await wait(STANDSTILL_LIMIT - 1);
  expect(player.isWaitingForNetwork).toBe(true);
  await wait(1);
  // Waiting begins, waiting ends, then the failure is set: at no point are both shown together.
  expect(changes).toEqual([
    [true, undefined],
    [false, undefined],
    [false, ErrorCodes.NETWORK_FAILURE],
  ]);
  expect(named('error')).toEqual([passing, final]);
  // The session has ended by now, so time and duration come from the place the player kept.
  expect(player).toMatchObject({ paused: true, currentTime, duration: FILM.duration });

  player.play();
  // Checked before anything has loaded: the error goes at once, and the time doesn't jump to 0
  // meanwhile.
  expect(player).toMatchObject({ paused: false, failure: null, currentTime });
  await settle();
  expect(Math.abs(player.currentTime - currentTime)).toBeLessThan(SECOND);
  expect(driver.isPlaying).toBe(true);
});

// In the second row the stream is never found, so `load` never settles and the test must not await
// it. Neither row reports an interruption: silence alone has to be noticed.
test.each`
  when                  | findStream
  ${'while it plays'}   | ${() => FILM}
  ${'before it begins'} | ${() => new Promise(() => {})}
`('a request that nobody answers is told of soon, and given up $when', async ({ findStream }) => {
  const { player, driver } = setUpPlayer(findStream, { source: { url: 'film' } });
  void player.load();
  await settle();
  driver.stall();
  driver.report({ type: 'waiting' });
  await jest.advanceTimersByTimeAsync(SILENCE_LIMIT);
  expect(player).toMatchObject({ isWaitingForNetwork: true, failure: null });
  await jest.advanceTimersByTimeAsync(STANDSTILL_LIMIT);
  expect(player).toMatchObject({
    isWaitingForNetwork: false,
    failure: { errorCode: ErrorCodes.NETWORK_FAILURE },
  });
});

test('a stream that cannot be opened for want of network is tried again, at the same place', async () => {
  // The third argument marks the error as passing, which is why opening is tried again and doesn't
  // fail at once.
  const failure = new EngineError(ErrorCodes.NETWORK_FAILURE, 'No answer', true);
  // Read anew at each attempt, so assigning `FILM` later makes the next retry succeed.
  let stream: FakeStream = { failure };
  const options = { source: { url: 'film' }, startPosition: MINUTE };
  const { player, named } = setUpPlayer(() => stream, options);
  // Not awaited yet: `load` goes on trying until the clock reaches the limit.
  const loaded = player.load();
  await jest.advanceTimersByTimeAsync(STANDSTILL_LIMIT);
  await loaded;
  expect(player.failure).toEqual(failure.record);
  player.play();
  // A seek while the stream is still being opened. It has to survive the second failure, so
  // playback begins at 5 minutes and not at the start position of 1 minute.
  player.seek(5 * MINUTE);
  await jest.advanceTimersByTimeAsync(STANDSTILL_LIMIT);
  player.play();
  await settle();
  expect(player.isWaitingForNetwork).toBe(true);
  stream = FILM;
  await jest.advanceTimersByTimeAsync(SECOND);
  expect(named('loadedmetadata')).toHaveLength(1);
  expect(Math.abs(player.currentTime - 5 * MINUTE)).toBeLessThan(SECOND);
});

describe('live', () => {
  const START = { startPosition: -5 * MINUTE, startPositionType: SeekType.TIMESHIFT };

  test.each`
    viewer                         | options  | isPaused | expected
    ${'of the present'}            | ${{}}    | ${false} | ${true}
    ${'of an earlier moment'}      | ${START} | ${false} | ${false}
    ${'who paused while it stood'} | ${{}}    | ${true}  | ${false}
  `('after a long gap a viewer $viewer gets to the edge: $expected', async (row) => {
    const { player, driver, wait, standStill } = await play(LIVE, row.options);
    driver.report({ type: 'interrupted', error });
    standStill();
    // Has to stay below `STANDSTILL_LIMIT`, or the session would end as a failure before the
    // stream resumes.
    await wait(30 * SECOND);
    if (row.isPaused) player.pause();
    driver.report({ type: 'resumed' });
    driver.report({ type: 'canplay' });
    driver.play();
    // The old list of segments lets the picture move before the new edge is known.
    await wait(SECOND);
    // Seeks made up to here, such as those of the start, don't count.
    const before = driver.seeks.length;
    // The window grows from 600000 to 631000 ms: the 30 seconds of the gap and the second waited
    // after it. A viewer of the present gets one seek, to exactly 631000.
    const end = 10 * MINUTE + 31 * SECOND;
    driver.stream = { ...driver.stream, seekable: { start: 0, end } };
    await wait(SECOND);
    expect(driver.seeks.slice(before)).toEqual(row.expected ? [end] : []);
  });

  test('after a failure, play begins at the edge wherever the viewer was', async () => {
    const { player, driver } = await play(LIVE, START);
    driver.report({ type: 'error', error, fatal: true });
    player.play();
    await settle();
    // The start position of 5 minutes back isn't used again: a live stream goes on at the present
    // after a failure.
    expect(player.isOnLiveEdge()).toBe(true);
  });
});
