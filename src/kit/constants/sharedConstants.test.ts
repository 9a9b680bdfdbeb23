/*
 * Holds the two lists of half hours against each other where the notation turns: at empty
 * midnight, around noon and at the last place of the day.
 */
import { TIME_12H_30_MIN_INTERVALS, TIME_24H_30_MIN_INTERVALS } from './sharedConstants';

test('both lists of half hours name the same times', () => {
  const places = [0, 1, 2, 23, 24, 25, 26, 47];
  const pairs = places.map((place) => [
    TIME_24H_30_MIN_INTERVALS[place],
    TIME_12H_30_MIN_INTERVALS[place],
  ]);
  expect(pairs).toEqual([
    ['', ''],
    ['00:30', '12:30 AM'],
    ['01:00', '1:00 AM'],
    ['11:30', '11:30 AM'],
    ['12:00', '12:00 PM'],
    ['12:30', '12:30 PM'],
    ['13:00', '1:00 PM'],
    ['23:30', '11:30 PM'],
  ]);
  expect(TIME_24H_30_MIN_INTERVALS).toHaveLength(48);
});
