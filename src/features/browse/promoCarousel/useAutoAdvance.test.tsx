/*
 * Runs the hook on fake timers through the order of events in a drag: touch, cancelled touch,
 * drag, release.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { SECOND } from '@/base/time/units';
import { useAutoAdvance } from './useAutoAdvance';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

afterEach(() => jest.useRealTimers());

test('nothing slides under a finger that drags the slides, until it lets go', () => {
  jest.useFakeTimers();
  const advance = jest.fn();
  const { result } = renderHook(() => useAutoAdvance(advance));
  const { touches, drags } = result.current;
  // Longer than the interval of 7 seconds, so a tick falls into each wait: at 7 seconds while
  // held, at 14 after the release.
  const wait = () => act(() => jest.advanceTimersByTime(10 * SECOND));
  touches.onTouchStart();
  touches.onTouchCancel();
  drags.onScrollBeginDrag();
  wait();
  expect(advance).not.toHaveBeenCalled();
  drags.onScrollEndDrag();
  wait();
  expect(advance).toHaveBeenCalled();
});
