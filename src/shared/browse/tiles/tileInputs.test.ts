/*
 * Checks how `getTitleSize` fits a title's longest word to the tile's width.
 */
import '@/platform/testing';
import { getTitleSize } from './tileInputs';

// "Grandmother" has 11 letters: 108 / 6.6 allows 16, capped at 15. The 18 letters of the second
// title allow only 10, raised to 12. An empty title divides by zero, and the cap turns infinity
// into 15.
test.each([
  ['Grandmother Drives North', 108, 15],
  ['Nejneuvěřitelnější příběhy', 108, 12],
  ['Forty Bees and a Bishop', 220, 18],
  ['', 108, 15],
] as const)('%p on a tile of %p', (title, width, size) => {
  expect(getTitleSize(title, width)).toBe(size);
});
