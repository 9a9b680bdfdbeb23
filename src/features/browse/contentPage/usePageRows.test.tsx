/*
 * Runs `usePageRows` against a page with a single row, with the manager's requests replaced and
 * the clock faked. The page itself answers at once and the items after half a second, so a test
 * can look at the hook before and after they arrive. `wait` has to move the clock inside `act`, or
 * the hook's state would not settle.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { sleep } from '@/data/connector/request/retry';
import type { Page } from '@/models/cms/page';
import { ConnectorError } from '@/models/failures/connectorError';
import { VODModel } from '@/models/items';
import { makeMovie } from '@/models/testing/records';
import { appManager } from '@/state/manager';
import { usePageRows } from './usePageRows';

// Without a navigator around the hook, the page simply counts as focused.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const row = { id: 'films', type: 'single_row', playlistId: 'vod/movies?limit=20&offset=0' };
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const answerWith = (...ids: number[]) => {
  const items = ids.map((id) => new VODModel(makeMovie({ id })));
  jest
    .spyOn(appManager, 'getPlaylistItems')
    .mockImplementation(() => sleep(500).then(() => ({ items, total: ids.length })));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(appManager, 'fetchPageData').mockResolvedValue({ items: [row] } as unknown as Page);
});
afterEach(() => jest.useRealTimers());

test('a pull replaces the items in their place', async () => {
  answerWith(1);
  const { result } = renderHook(() => usePageRows('home'));
  await wait(1000);
  answerWith(1, 2);
  // `void` keeps `act` from waiting for the load, which can't end before the clock is moved.
  act(() => void result.current.refresh());
  await wait(100);
  // Reads `result.current` afresh on each call, as every render replaces it.
  const getShown = () => result.current.rows?.map(({ data }) => data?.items.length);
  expect(result.current.isRefreshing).toBe(true);
  expect(getShown()).toEqual([1]);
  await wait(1000);
  expect(result.current.isRefreshing).toBe(false);
  expect(getShown()).toEqual([2]);
});

test('a page without anything to show begins again from its placeholders', async () => {
  const ask = jest.spyOn(appManager, 'getPlaylistItems');
  const error = new ConnectorError({ status: 200, errorCode: 'X', localizedMessage: 'It rests.' });
  ask.mockResolvedValue({ items: undefined, total: 0, error });
  const { result } = renderHook(() => usePageRows('home'));
  await wait(1000);
  expect(result.current).toMatchObject({ rows: [{ isWaiting: false }] });
  expect(result.current.failure).toBe('It rests.');

  // Spying again on the same method gives the same mock, so this answer takes the place of the
  // failure.
  answerWith(1);
  await act(async () => void result.current.retry());
  // Neither the old failure nor an empty page.
  expect(result.current.failure).toBe('');
  // Right after the retry the rows may still be unknown or already be placeholders; both are fine,
  // but a row left over from the failure is not.
  expect(result.current.rows?.every(({ isWaiting }) => isWaiting) ?? true).toBe(true);
  await wait(1000);
  expect(result.current).toMatchObject({ failure: '', rows: [{ data: { items: { length: 1 } } }] });
});
