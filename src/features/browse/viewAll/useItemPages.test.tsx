/*
 * Checks the paging hook on a fake clock: which addresses it asks for, when, and which items it
 * keeps. Answers are queued on a spied request in the order they will be used. The helper reports
 * the end as near from the start, so the hook loads on by itself, resting 500 ms between pages,
 * until its end rule or a failure stops it.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { MINUTE, SECOND } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import type { ViewAllParams } from '@/models/routes';
import { makeDetail } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { appManager } from '@/state/manager';
import { useItemPages } from './useItemPages';

// There is no navigator around the hook here. A page that counts as focused keeps the updates of
// running programmes switched on.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

/**
 * Ids start at 0 on each page and so repeat across pages; the tests using this compare counts, not
 * ids.
 */
const makePage = (length: number) =>
  Array.from({ length }, (_, id) => new ProgramModel(makeDetail({ id })));

type Answer = Awaited<ReturnType<typeof appManager.getPlaylistItems>>;

/** The viewer stands at the end all the time. */
async function open(params: ViewAllParams, ...answers: Answer[]) {
  const ask = jest.spyOn(appManager, 'getPlaylistItems');
  // Queued before the hook is rendered, so the first request already finds its answer.
  for (const answer of answers) ask.mockResolvedValueOnce(answer);
  const { result } = renderHook(() => useItemPages(params));
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await act(async () => result.current.setEndNear(true));
  // The first page has no rest, but still goes through a timer of 0 ms that the fake clock must
  // fire.
  await wait(0);
  return { result, wait, getAsked: () => ask.mock.calls.map(([{ playlistId }]) => playlistId) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Each row holds a name, the address, the answers and the addresses expected. The offset grows by
// 20 a page, however many items came: with a total of 41 it goes 0, 20, 40 and ends as 60 >= 41. A
// total of 0 says nothing, so there an empty page ends the list. Without a limit one answer is the
// end, even with 30 items of 90.
test.each<[string, string, Answer[], string[]]>([
  [
    'until the total, which may count channels of more programmes',
    'television/epg?limit=20&offset=0&filter=',
    [
      { items: makePage(90), total: 41 },
      { items: makePage(70), total: 41 },
      { items: makePage(3), total: 41 },
    ],
    ['0', '20', '40'].map((offset) => `television/epg?limit=20&offset=${offset}&filter=`),
  ],
  [
    'until an empty page, from where the address begins',
    'vod/movies?limit=20&offset=40',
    [
      { items: makePage(20), total: 0 },
      { items: [], total: 0 },
    ],
    ['vod/movies?limit=20&offset=40', 'vod/movies?limit=20&offset=60'],
  ],
  [
    'without an offset in the address',
    'vod/movies?limit=20',
    [
      { items: makePage(20), total: 21 },
      { items: makePage(1), total: 21 },
    ],
    ['vod/movies?limit=20&offset=0', 'vod/movies?limit=20&offset=20'],
  ],
  [
    'once without a limit',
    '/recordings?planned=true',
    [{ items: makePage(30), total: 90 }],
    ['/recordings?planned=true'],
  ],
])('pages are asked for %s', async (_, playlistUrl, answers, asked) => {
  const { result, wait, getAsked } = await open({ playlistUrl }, ...answers);
  // The first answer is in already, so this waits one rest longer than needed; a request too many
  // would show up in the list.
  for (const _answer of answers) await wait(500);
  expect(getAsked()).toEqual(asked);
  const count = answers.reduce((sum, { items }) => sum + (items?.length ?? 0), 0);
  expect(result.current).toMatchObject({ isEnd: true, items: { length: count } });
});

// Without an address the hook is at its end from the start and returns the items it was given.
test('items that came along are asked for no more', async () => {
  const { result, getAsked } = await open({ items: makePage(3) });
  expect(result.current).toMatchObject({ isEnd: true, items: { length: 3 } });
  expect(getAsked()).toEqual([]);
});

test('pages come one after the other, and a failed one when the viewer asks again', async () => {
  const { result, wait, getAsked } = await open(
    { playlistUrl: 'vod/movies?limit=20&offset=0' },
    { items: makePage(20), total: 40 },
    { items: undefined, total: 0 },
    { items: makePage(20), total: 40 },
  );
  // One millisecond before the rest is over, the second page must not have been asked for.
  await wait(499);
  expect(getAsked()).toHaveLength(1);
  // Cut before the second request, whose answer has no items, so that the failure is explained by
  // the missing connection.
  fakes.network.setConnection('none');
  await wait(1);
  expect(result.current.failure).toBe('COMMON.NETWORK_DISCONNECTED_MSG');
  // A failure holds the paging back although the end is still near; time alone brings no new
  // request.
  await wait(5000);
  expect(getAsked()).toHaveLength(2);

  // Clearing the failure makes the page wanted again. The offset did not move, so the same address
  // is asked for after the usual rest.
  await act(async () => result.current.retry());
  await wait(500);
  expect(getAsked().slice(1)).toEqual([
    'vod/movies?limit=20&offset=20',
    'vod/movies?limit=20&offset=20',
  ]);
  expect(result.current).toMatchObject({ failure: '', isEnd: true, items: { length: 40 } });
});

// The first page's programme ends after 30 minutes, the second's after 10. The answers after these
// two serve the updates: one that fails, then one with programme 3.
test('of what is on, only the pages with a programme that ended are asked for again', async () => {
  const now = Date.now();
  const makeLive = (id: number, end: number) => ({
    items: [new ProgramModel(makeDetail({ id, start: now - MINUTE, end: now + end }))],
    total: 40,
  });
  const { result, wait, getAsked } = await open(
    { playlistUrl: 'television/channels?limit=20&offset=0' },
    makeLive(1, 30 * MINUTE),
    makeLive(2, 10 * MINUTE),
    { items: undefined, total: 0 },
    makeLive(3, 60 * MINUTE),
  );
  await wait(500);
  const getShown = () => result.current.items.map((item) => item.getId());
  await wait(10 * MINUTE + 5 * SECOND);
  // The second page's programme is over, but its update failed, so the old item stays in place.
  expect(getShown()).toEqual([1, 2]);
  await wait(MINUTE);
  // A failed update is tried again after a minute, and the new page takes the place of the old
  // one.
  expect(getShown()).toEqual([1, 3]);
  // About 26 minutes have passed, short of the first page's 30, so both updates went to the second
  // page's address.
  await wait(15 * MINUTE);
  expect(getAsked().slice(2)).toEqual(Array(2).fill('television/channels?limit=20&offset=20'));
});
