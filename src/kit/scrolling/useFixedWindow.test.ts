/*
 * Shrinks the list under a view that stays scrolled far down, and expects the drawn range to be
 * cut to the new count.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useFixedWindow } from './useFixedWindow';

test('a list that becomes shorter behind the view still shows its end', () => {
  const { result, rerender } = renderHook(
    ({ count }: { count: number }) => useFixedWindow({ count, itemSize: 100 }),
    { initialProps: { count: 300 } },
  );
  const nativeEvent = { contentOffset: { x: 0, y: 20_000 } };
  act(() =>
    result.current.props.onScroll?.({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>),
  );
  // 20,000 / 100 is 200, less the one extra item before the view.
  expect(result.current.drawn.first).toBe(199);
  rerender({ count: 3 });
  // The first index is cut to count - 1, so that one item remains; without items both ends are 0.
  expect(result.current.drawn).toEqual({ first: 2, last: 3 });
  rerender({ count: 0 });
  expect(result.current.drawn).toEqual({ first: 0, last: 0 });
});
