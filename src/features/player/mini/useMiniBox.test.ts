import '@/platform/testing';
import { judgeRelease } from './useMiniBox';

test.each([
  [200, 'close'],
  [-200, 'close'],
  [199, 'return'],
  [6, 'return'],
  [-5, 'open'],
  [0, 'open'],
])('a finger that lifts %i px from where it began, of 400', (dx, meaning) => {
  expect(judgeRelease(dx, 400)).toBe(meaning);
});
