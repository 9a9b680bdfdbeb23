/*
 * Covers three rules of playback: which items keep a position, how a stored position is found and
 * judged, and what an advertisement schedule lets the viewer skip. The schedule tests run fetchAds
 * with a stubbed API and mostly pass its plan on to restrictByPlan. The clock is faked throughout,
 * because being on air and the limits on waiting both depend on it.
 */
import { getStreamTypeByItemType } from '@/models/rules/assetHelpers';
import '@/platform/testing';
import { HOUR, MINUTE } from '@/base/time/units';
import type { AdSkippingResponse } from '@/models/records/television';
import { makeArchived, makeFilm, makeProgramme, makeRecording } from '../testing';
import { fetchAds, restrictByPlan } from './adSkipping';
import {
  checkContinueWatching,
  isWorthResuming,
  shouldHaveContinueWatching,
} from './continueWatching';

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-05T20:00:00Z') }));
afterEach(() => jest.useRealTimers());

// Items come from functions because the table is read before beforeEach sets the clock. The
// reminder row shows that the two rules are independent: the stream is live, yet the position is
// kept since the programme has ended.
test.each([
  ['running programme', () => makeProgramme(), 'LIVE', false],
  ['ended programme', () => makeArchived(), 'ARCHIVE', true],
  [
    'programme from a reminder',
    () => Object.assign(makeArchived(), { forceUsingChannelId: true }),
    'LIVE',
    true,
  ],
  ['film', () => makeFilm(), 'VOD', true],
  ['recording', () => makeRecording(), 'VOD', true],
  ['running recording', () => makeRecording(Date.now() - MINUTE), 'VOD', false],
])('a %s: stream type and stored position', (_, make, type, keepsPosition) => {
  expect(getStreamTypeByItemType(make())).toBe(type);
  expect(shouldHaveContinueWatching(make())).toBe(keepsPosition);
  expect(shouldHaveContinueWatching(make(), true)).toBe(false);
  expect(shouldHaveContinueWatching(make(), false, true)).toBe(false);
});

test('the stored position is found by the id of its kind, and worth asking from 30 s on', async () => {
  const entry = (record: object) => ({ getRawData: () => record });
  // Recordings are matched by scheduleId, so this record must not be taken for the film although
  // its id is 1001 too.
  const items = [
    entry({ type: 'PVR', id: 1001, scheduleId: 80, stopTimeInMillis: 30_001 }),
    entry({ type: 'VOD', id: 1001, stopTimeInMillis: 30_000 }),
  ];
  const api = { fetchContinueWatching: async () => ({ items }) } as never;
  const film = await checkContinueWatching(makeFilm(), api);
  expect(film).toMatchObject({ type: 'VOD' });
  // Exactly 30,000 ms is not enough; the limit itself is excluded.
  expect(isWorthResuming(film)).toBe(false);
  const recording = await checkContinueWatching(makeRecording(), api);
  expect(recording).toMatchObject({ type: 'PVR' });
  expect(isWorthResuming(recording)).toBe(true);
  const broken = { fetchContinueWatching: () => Promise.reject(new Error()) } as never;
  expect(await checkContinueWatching(makeFilm(), broken)).toBeNull();
  const silent = { fetchContinueWatching: () => new Promise(() => {}) } as never;
  const late = checkContinueWatching(makeFilm(), silent);
  // These 15 s exceed the 12 s that the check waits. The clock has to move before the await, or
  // the promise would never settle.
  await jest.advanceTimersByTimeAsync(MINUTE / 4);
  expect(await late).toBeNull();
});

describe('advertisement schedule', () => {
  // Without a skip time of its own, a block gets its end as skipOffset.
  const block = {
    adStartTimeUTC: '2026-03-05T17:40:00.900Z',
    adEndTimeUTC: '2026-03-05T17:43:00Z',
  };
  const ask = (answer: object | undefined, item = makeArchived(), seekingForbidden = true) =>
    fetchAds(
      item,
      { seekingForbidden },
      {
        fetchAdSkipping: async () => answer as AdSkippingResponse,
      },
    );

  test('blocks count from the start of an archived programme, and by the clock on air', async () => {
    const answer = { success: true, adSkipPolicy: 'NOT_SKIPPABLE', adBlocks: [block] };
    const archived = makeArchived({ start: Date.parse('2026-03-05T17:00:00.500Z') });
    // Both moments are cut to whole seconds before subtraction: 17:40:00 less 17:00:00 gives 40
    // minutes, where the raw times would give 400 ms more.
    expect((await ask(answer, archived)).events).toEqual([
      expect.objectContaining({ start: 40 * MINUTE, end: 43 * MINUTE, skipOffset: 43 * MINUTE }),
    ]);
    const onAir = makeProgramme({ start: Date.now() - 3 * HOUR, end: Date.now() + HOUR });
    const [event] = (await ask(answer, onAir)).events;
    // On air the moment stays as it came, with its 900 ms.
    expect(event?.start).toBe(Date.parse(block.adStartTimeUTC));
  });

  test('a silent service holds no picture up', async () => {
    const plan = fetchAds(
      makeArchived(),
      { seekingForbidden: true },
      { fetchAdSkipping: () => new Promise(() => {}) },
    );
    await jest.advanceTimersByTimeAsync(6000);
    expect(await plan).toEqual({ events: [], disableForwardSeeking: true });
  });

  // An empty list of blocks means that there are no ads, so content may be sought freely; a
  // missing list means that their places are unknown, which blocks seeking forward.
  test.each([
    ['no ads', { success: true, adBlocks: [], adSkipPolicy: 'NOT_SKIPPABLE' }, true, 'all'],
    ['an unknown schedule', { success: true, adSkipPolicy: 'FULLY_SKIPPABLE' }, false, 'last'],
    ['a refusal', { success: false }, false, 'last'],
    ['no answer', undefined, false, 'last'],
  ])('%s: seeking forward', async (_, answer, isFree, selection) => {
    const restrictions = restrictByPlan(await ask(answer));
    expect(restrictions.contentSeek).toBe(isFree ? 'unrestricted' : 'noForward');
    expect(restrictions.advertisementSelection).toBe(selection);
    // Two reasons lead to the same value: the policy in the first row, the unknown schedule in the
    // others.
    expect(restrictions.skippableSeek).toBe('noForward');
  });

  test('a stream that may be sought in is never asked for', async () => {
    // The stub would answer with a refusal, which blocks seeking forward, so a free result shows
    // that the answer played no part.
    const plan = await ask({ success: false }, makeArchived(), false);
    expect(restrictByPlan(plan).contentSeek).toBe('unrestricted');
  });
});
