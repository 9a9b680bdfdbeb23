import { getProgressPercentage } from './values';

test.each([
  { position: 50, duration: 0, percent: 0 },
  { position: 150, duration: 100, percent: 100 },
  { position: -5, duration: 100, percent: 0 },
  { position: 1, duration: 3, percent: 33 },
  { position: 1, duration: 200, percent: 1 },
])('$position of $duration is $percent whole percent', ({ position, duration, percent }) => {
  expect(getProgressPercentage(position, duration)).toBe(percent);
});
