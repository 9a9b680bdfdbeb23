import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { HOUR } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import { END, makeDetail, START } from '@/models/testing/records';
import { appManager } from '@/state/manager';
import { useLivePrograms } from './useLivePrograms';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a pull asks past the kept answer and leaves what was on in its place', async () => {
  const ask = jest.spyOn(appManager.getApi(), 'fetchChannels');
  const answerWith = (...ids: number[]) =>
    ask.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 500));
      const items = ids.map((id) => new ProgramModel(makeDetail({ id, end: END + HOUR })));
      return { items } as never;
    });
  answerWith(1);
  const { result } = renderHook(useLivePrograms);
  expect(result.current).toMatchObject({ isLoading: true, isRefreshing: false });
  await wait(1000);
  expect(ask.mock.calls.at(-1)?.[3]).toBe(true);

  answerWith(1, 2);
  act(() => void result.current.refresh());
  expect(result.current).toMatchObject({ isRefreshing: true, programs: { length: 1 } });
  await wait(1000);
  expect(ask.mock.calls.at(-1)?.[3]).toBe(false);
  expect(result.current).toMatchObject({ isRefreshing: false, programs: { length: 2 } });
});

test('another try takes the place of the failure', async () => {
  const ask = jest.spyOn(appManager.getApi(), 'fetchChannels').mockRejectedValue(new Error('No'));
  const { result } = renderHook(useLivePrograms);
  await wait(0);
  expect(result.current).toMatchObject({ isLoading: false, failure: expect.stringMatching(/./) });
  ask.mockReturnValue(new Promise(() => {}));
  act(() => void result.current.refresh());
  expect(result.current).toMatchObject({ isLoading: true, failure: '' });
});
