/*
 * Checks with fake timers when useTimeForPicture lets a picture be asked for while a frame is
 * scrolled. Both tests share one pace and the module's memory of addresses asked for, so each
 * picture that has to be new needs an address of its own.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type ReactNode, useLayoutEffect } from 'react';
import { createScrollPace, ScrollPaceContext, useTimeForPicture } from './scrollPace';

const pace = createScrollPace();
const Frame = ({ children }: { children: ReactNode }) => (
  <ScrollPaceContext value={pace}>{children}</ScrollPaceContext>
);
const isTimeFor = (address: string) =>
  renderHook(() => useTimeForPicture(address), { wrapper: Frame }).result;

test('new pictures wait until a fast scroll slows down', () => {
  jest.useFakeTimers();
  // Drawn while nothing moves, this address is remembered as asked for and later passes even in a
  // fast scroll.
  expect(isTimeFor('seen').current).toBe(true);
  let y = 0;
  const move = (distance: number) =>
    act(() => {
      // At 20 ms a move, 5 pixels make 0.25 a millisecond, below the limit of 0.5, and 100 pixels
      // make 5, well above it.
      jest.advanceTimersByTime(20);
      y += distance;
      pace.move(y);
    });

  move(5);
  expect(isTimeFor('slow').current).toBe(true);
  move(100);
  const [unseen, seen] = [isTimeFor('new'), isTimeFor('seen')];
  expect([unseen.current, seen.current]).toEqual([false, true]);
  move(5);
  expect(unseen.current).toBe(true);

  move(100);
  const last = isTimeFor('last');
  expect(last.current).toBe(false);
  // No further move comes, so the pace's own timer of 150 ms has to end the wait.
  act(() => jest.advanceTimersByTime(200));
  expect(last.current).toBe(true);
  jest.useRealTimers();
});

function usePictureDrawnSlowly() {
  const isTime = useTimeForPicture('drawn late');
  // Other effects run only after what the browser has had waiting.
  useLayoutEffect(() => void jest.advanceTimersByTime(200), []);
  return isTime;
}

test('a scroll that slows down while the picture is being drawn is not missed', () => {
  jest.useFakeTimers();
  pace.move(10_000);
  const { result } = renderHook(usePictureDrawnSlowly, { wrapper: Frame });
  expect(result.current).toBe(true);
  jest.useRealTimers();
});
