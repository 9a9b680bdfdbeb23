/*
 * Records the first index of each drawing, to show which ranges are skipped with and without the
 * background mode.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDrawnRange } from './useDrawnRange';

const range = (first: number) => ({ first, last: first + 3 });

test.each([
  ['goes straight to the latest range', false, [0, 3]],
  ['in the background draws a range to its end before the latest begins', true, [0, 1, 3]],
])('a list that is scrolled %s', (_name, isInBackground, expected) => {
  const drawings: number[] = [];
  const { result } = renderHook(() => {
    const [drawn, follow] = useDrawnRange(() => range(0), isInBackground);
    drawings.push(drawn.first);
    return follow;
  });
  // One `act` takes its calls together: 1, 2 and 3 end in a single drawing of 3, but in the
  // background 1 has already been asked for and only 2 is lost.
  const scrollBy = (...firsts: number[]) =>
    act(() => {
      for (const first of firsts) result.current(range(first));
    });
  scrollBy(0);
  scrollBy(1, 2, 3);
  scrollBy(3);
  expect(drawings).toEqual(expected);
});
