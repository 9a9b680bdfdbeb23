/*
 * Works the window sums through: offset 150 over items of 71 starts at 2, and ceil(200 / 71) + 1
 * ends it at 6.
 */
import { getItemsInWindow } from './itemsInWindow';

test.each([
  ['rows in the middle', [150, 200, 71, 250], { first: 2, last: 6 }],
  ['one more on each side', [0, 200, 71, 250, 1], { first: 0, last: 5 }],
  ['scrolled past the end', [900, 200, 71, 3], { first: 3, last: 3 }],
] as const)('%s', (_, [offset, size, itemSize, count, extra], range) => {
  expect(getItemsInWindow(offset, size, itemSize, count, extra)).toEqual(range);
});
