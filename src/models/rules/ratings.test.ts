import { compareRatings } from './ratings';

test.each([
  [12, 'P12', true],
  [12, 'P7', false],
  [12, undefined, undefined],
  [0, 'P18', false],
  [undefined, undefined, undefined],
])('a limit of %s blocks %s: %s', (limit, rating, blocked) => {
  expect(compareRatings(limit, rating)).toBe(blocked);
});
