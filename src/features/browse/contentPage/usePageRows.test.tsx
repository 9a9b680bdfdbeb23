import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { sleep } from '@/data/connector/request/retry';
import type { Page } from '@/models/cms/page';
import { VODModel } from '@/models/items';
import { makeMovie } from '@/models/testing/records';
import { appManager } from '@/state/manager';
import { usePageRows } from './usePageRows';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('a page without anything to show begins again from its placeholders', async () => {
  jest.useFakeTimers();
  const row = { id: 'films', type: 'single_row', playlistId: 'vod/movies?limit=20&offset=0' };
  jest.spyOn(appManager, 'fetchPageData').mockResolvedValue({ items: [row] } as unknown as Page);
  const ask = jest.spyOn(appManager, 'getPlaylistItems');
  ask.mockResolvedValue({ items: undefined, total: 0 });
  const { result } = renderHook(() => usePageRows('home'));
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await wait(1000);
  expect(result.current).toMatchObject({ rows: [{ isWaiting: false }] });
  expect(result.current.failure).not.toBe('');

  const answer = { items: [new VODModel(makeMovie())], total: 1 };
  ask.mockImplementation(() => sleep(500).then(() => answer));
  await act(async () => void result.current.retry());
  // Neither the old failure nor an empty page.
  expect(result.current.failure).toBe('');
  expect(result.current.rows?.every(({ isWaiting }) => isWaiting) ?? true).toBe(true);
  await wait(1000);
  expect(result.current).toMatchObject({ failure: '', rows: [{ data: { items: { length: 1 } } }] });
});
