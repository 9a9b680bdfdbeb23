/*
 * Checks that getTimeLeft cuts a span into whole days, hours and minutes, and gives zeros for a
 * past or missing end.
 */
import { DAY, HOUR, MINUTE } from '@/base/time/units';
import { getTimeLeft } from './packageTexts';

const NOW = Date.parse('2026-03-01T12:00:00Z');

// The half minute is dropped, not rounded.
test.each([
  [DAY + 5 * HOUR + 30.5 * MINUTE, [1, 5, 30]],
  [59 * MINUTE, [0, 0, 59]],
  [-DAY, [0, 0, 0]],
])('time left of %d ms', (left, expected) => {
  const end = new Date(NOW + left).toISOString();
  expect(Object.values(getTimeLeft(end, NOW))).toEqual(expected);
});

test('without a date no time is left', () => {
  expect(Object.values(getTimeLeft(null, NOW))).toEqual([0, 0, 0]);
});
