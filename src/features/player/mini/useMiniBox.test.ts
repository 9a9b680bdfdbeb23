import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { ProgramModel } from '@/models/items';
import { makeDetail } from '@/models/testing/records';
import { judgeRelease, useMiniBox } from './useMiniBox';

test.each([
  [200, 'close'],
  [-200, 'close'],
  [199, 'return'],
  [6, 'return'],
  [-5, 'open'],
  [0, 'open'],
])('a finger that lifts %i px from where it began, of 400', (dx, meaning) => {
  expect(judgeRelease(dx, 400)).toBe(meaning);
});

test('what is opened while the box goes keeps it; a programme asked for again does not', () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  const item = new ProgramModel(makeDetail());
  const { result, rerender } = renderHook(
    ({ request }: { request: Parameters<typeof useMiniBox>[0] }) =>
      useMiniBox(request, () => {}, onClose),
    { initialProps: { request: { item } } },
  );
  act(() => result.current.collapse());
  rerender({ request: { item } });
  act(() => jest.runAllTimers());
  expect(result.current.isCollapsed).toBe(false);
  expect(onClose).not.toHaveBeenCalled();

  act(() => result.current.collapse());
  rerender({ request: { item, isLiveRecording: true } });
  act(() => jest.runAllTimers());
  expect(onClose).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
