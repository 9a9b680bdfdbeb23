import { MINUTE } from '@/base/time/units';
import { getChannelProgress, getChannelSchedule } from './channelTimes';

const start = new Date(2024, 4, 6, 9, 5).getTime();
const slot = { start, end: start + 85 * MINUTE };

afterEach(() => jest.useRealTimers());

test.each([
  [-17, -0.2],
  [0, 0],
  [34, 0.4],
  [102, 1.2],
])('after %i minutes %f of a slot is past', (minutes, part) => {
  jest.useFakeTimers({ now: start + minutes * MINUTE });
  expect(getChannelProgress(slot)).toBeCloseTo(part);
});

test('a slot is written with local times', () => {
  expect(getChannelSchedule(slot)).toBe('9:05 - 10:30');
});
