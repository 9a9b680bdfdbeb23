/*
 * Drives two hooks through drawings and redrawings, the throttle under fake timers and the update
 * effect under StrictMode. Each writes to a log, which shows what ran, how often and with the
 * values of which drawing.
 */
import { renderHook } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { useThrottleFn } from './useThrottleFn';
import { useUpdateEffect } from './useUpdateEffect';

test('a throttled function runs the latest one, at most once in its wait', () => {
  jest.useFakeTimers();
  const log: string[] = [];
  const { result, rerender, unmount } = renderHook(
    ({ name }: { name: string }) =>
      useThrottleFn((value: number) => void log.push(`${name}${value}`), { wait: 300 }),
    { initialProps: { name: 'a' } },
  );
  const { run } = result.current;
  // This call runs at once as a1. The calls with 2 and 3 fall into its wait, where the later one
  // replaces the earlier, so 2 is never logged.
  run(1);
  run(2);
  rerender({ name: 'b' });
  expect(result.current.run).toBe(run);
  run(3);
  jest.advanceTimersByTime(299);
  expect(log).toEqual(['a1']);
  jest.advanceTimersByTime(1);
  expect(log).toEqual(['a1', 'b3']);
  // The b3 at 300 ms opened a wait of its own, so this call is held back, and unmounting drops it.
  run(4);
  unmount();
  jest.runAllTimers();
  expect(log).toEqual(['a1', 'b3']);
  jest.useRealTimers();
});

test('an update effect leaves the first drawing out, also when it is mounted twice', () => {
  const log: string[] = [];
  const { rerender } = renderHook(
    ({ value, other }: { value: number; other: number }) =>
      useUpdateEffect(() => {
        log.push(`${value} ${other}`);
        return () => void log.push('cleaned');
      }, [value]),
    { initialProps: { value: 1, other: 1 }, wrapper: StrictMode },
  );
  expect(log).toEqual([]);
  rerender({ value: 1, other: 2 });
  // The redrawing before this one changed only `other`, which isn't watched, so it logs nothing.
  rerender({ value: 2, other: 3 });
  rerender({ value: 3, other: 3 });
  expect(log).toEqual(['2 3', 'cleaned', '3 3']);
});
