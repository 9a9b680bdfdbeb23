/*
 * Checks the arrow keys' search on a fixed page, one move per row of the table.
 */
import { findNextPlace } from './findNextPlace';

const box = (left: number, top: number, width = 100, height = 50) => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
});

// A menu over two rows of tiles; the second row is scrolled by half a tile.
const PLACES = {
  home: box(0, 0, 60),
  settings: box(900, 0, 60),
  one: box(0, 100),
  two: box(110, 100),
  three: box(220, 100),
  cut: box(-50, 200),
  below: box(60, 200),
};

// From "three" up, "home" costs 50 + 0.1 × 160 = 66 and "settings" 50 + 0.1 × 580 = 108. From
// "below" up, "one" and "two" tie at 50, and the earlier in `PLACES` wins.
test.each([
  ['two', 'right', 'three'],
  ['two', 'left', 'one'],
  ['two', 'down', 'below'],
  ['below', 'up', 'one'],
  ['three', 'up', 'home'],
  ['settings', 'left', 'home'],
  ['settings', 'right', undefined],
  ['below', 'down', undefined],
] as const)('from "%s" to the %s', (from, arrow, expected) => {
  const others = Object.entries(PLACES)
    .filter(([name]) => name !== from)
    .map(([name, place]) => ({ name, box: place }));
  expect(findNextPlace(PLACES[from], others, arrow)?.name).toBe(expected);
});
