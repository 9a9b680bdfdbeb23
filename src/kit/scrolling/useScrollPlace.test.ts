/*
 * Plays a browser frame that loses its size before its last scroll is told, and checks that the
 * place is read later, and once.
 */
import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollPlace } from './useScrollPlace';

test('a scroll that ends under another page counts once the frame is back', () => {
  const frame = { place: 300, size: 500 };
  // As browsers give it: each look reads the element.
  const nativeEvent = {
    get contentOffset() {
      // Without a size the place reads as 0, which must not reach `places`.
      return { x: 0, y: frame.size && frame.place };
    },
    get layoutMeasurement() {
      return { width: frame.size, height: frame.size };
    },
  } as NativeScrollEvent;
  const event = { nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>;
  const places: number[] = [];
  const { onScroll, onReturn } = renderHook(() => useScrollPlace(({ y }) => places.push(y))).result
    .current;

  onScroll(event);
  Object.assign(frame, { place: 900, size: 0 });
  onScroll(event);
  // The frame still has no size here, so the missed scroll is kept for the next return.
  onReturn();
  expect(places).toEqual([300]);
  frame.size = 500;
  onReturn();
  onReturn();
  expect(places).toEqual([300, 900]);
});
