import { act, renderHook } from '@testing-library/react-native';
import { useMinute } from './minuteClock';
import { HOUR, MINUTE } from './units';

test('components are redrawn on the minute, and only for another answer', () => {
  jest.useFakeTimers({ now: 12 * HOUR + 50_000 });
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  const minutes = renderHook(() => useMinute((now) => (now % HOUR) / MINUTE));
  const drawHour = jest.fn(() => useMinute((now) => Math.floor(now / HOUR)));
  const hours = renderHook(drawHour);

  wait(9_999);
  expect(minutes.result.current).toBe(0);
  wait(1);
  expect(minutes.result.current).toBe(1);
  wait(58 * MINUTE);
  expect(drawHour).toHaveBeenCalledTimes(1);
  wait(MINUTE);
  expect(hours.result.current).toBe(13);

  minutes.unmount();
  hours.unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
