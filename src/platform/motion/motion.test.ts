import { AccessibilityInfo, Animated } from 'react-native';
import { fade } from '.';

// Registered while the module loads.
const report = jest
  .mocked(AccessibilityInfo.addEventListener)
  .mock.calls.find(([event]) => String(event) === 'reduceMotionChanged')?.[1] as (
  isWanted: boolean,
) => void;

afterEach(() => jest.useRealTimers());

test('things move, and stand at their goal at once as soon as the system asks for less motion', () => {
  jest.useFakeTimers();
  const value = new Animated.Value(0);
  const place = () => (value as unknown as { __getValue(): number }).__getValue();
  fade(value, 1, { isLayout: true }).start();
  expect(place()).toBeLessThan(1);
  jest.advanceTimersByTime(1000);
  expect(place()).toBe(1);

  report(true);
  const onEnd = jest.fn();
  fade(value, 0, { duration: 1000, isLayout: true }).start(onEnd);
  expect(place()).toBe(0);
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining({ finished: true }));
});
