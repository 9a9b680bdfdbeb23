import { setAlarm } from './alarm';
import { DAY, HOUR, MINUTE } from './units';

const ring = jest.fn();
beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  ring.mockClear();
});
afterEach(() => jest.useRealTimers());

test('an alarm rings once at its time, however far that is', () => {
  setAlarm(40 * DAY, ring);
  jest.advanceTimersByTime(40 * DAY - 1);
  expect(ring).not.toHaveBeenCalled();
  jest.advanceTimersByTime(HOUR);
  expect(ring).toHaveBeenCalledTimes(1);
});

test('after a sleep of the device it rings within a minute, unless it was cancelled', () => {
  setAlarm(HOUR, ring);
  const cancelled = jest.fn();
  const cancel = setAlarm(HOUR, cancelled);
  jest.advanceTimersByTime(10 * MINUTE);
  cancel();
  // The clock goes on while timers stand still.
  jest.setSystemTime(3 * HOUR);
  jest.advanceTimersByTime(MINUTE);
  expect(ring).toHaveBeenCalledTimes(1);
  expect(cancelled).not.toHaveBeenCalled();
});
