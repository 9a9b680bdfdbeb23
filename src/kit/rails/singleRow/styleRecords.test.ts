/*
 * Checks that the number of style records does not grow with the tiles drawn.
 */
import { countStyleRecords } from '../../testing/rail';

test('a rail scrolled to its end draws with the style records of its first tiles', () => {
  const first = countStyleRecords(4);
  // Keeps the comparison below from passing with nothing drawn.
  expect(first).toBeGreaterThan(10);
  expect(countStyleRecords(50)).toBe(first);
});
