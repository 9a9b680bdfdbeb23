/*
 * Checks the functions behind the guide's entries with small numbers as moments, so each expected
 * window or order of ids can be worked out by hand.
 */
import type { ProgramDetail } from '@/models/records/catalogue';
import { dropBefore, getProgramSlice, isRangeCached, mergePrograms, mergeRanges } from './epgEntry';

const program = (id: number, start: number, end: number, name = `p${id}`) =>
  ({ id, start, end, name }) as ProgramDetail;
const ids = (programs: readonly ProgramDetail[]) => programs.map(({ id }) => id);

test('joins windows that overlap or touch and keeps gaps', () => {
  const range = [
    { from: 10, to: 20 },
    { from: 40, to: 50 },
  ];
  expect(mergeRanges(range, { from: 20, to: 30 })).toEqual([
    { from: 10, to: 30 },
    { from: 40, to: 50 },
  ]);
  expect(mergeRanges(range, { from: 15, to: 45 })).toEqual([{ from: 10, to: 50 }]);
  expect(mergeRanges(range, { from: 0, to: 5 })).toHaveLength(3);
  // Joining widens the end of a window, so this guards that it happens on a copy and the given
  // range stays as it was.
  expect(range).toEqual([
    { from: 10, to: 20 },
    { from: 40, to: 50 },
  ]);
  expect(isRangeCached(mergeRanges(range, { from: 20, to: 40 }), { from: 12, to: 48 })).toBe(true);
  expect(isRangeCached(range, { from: 12, to: 48 })).toBe(false);
});

test('a window fetched again replaces what was known of it, changed programmes included', () => {
  const stored = [program(1, 0, 10), program(2, 10, 20), program(3, 20, 30), program(4, 40, 50)];
  const received = [program(5, 12, 22), program(2, 22, 30, 'moved')];
  // Programmes 2 and 3 touch 11 to 30 and go; 3 was not received again, so it does not return,
  // while 1 ends at 10 and 4 starts at 40, outside the window.
  const merged = mergePrograms(stored, received, { from: 11, to: 30 });
  expect(ids(merged)).toEqual([1, 5, 2, 4]);
  expect(merged[2]?.name).toBe('moved');
});

test('programmes at the very edges belong to the window', () => {
  const programs = [program(1, 0, 10), program(2, 10, 20), program(3, 20, 30), program(4, 31, 40)];
  expect(ids(getProgramSlice(programs, { from: 10, to: 20 }))).toEqual([1, 2, 3]);
});

test('forgets what lies before a moment, windows and programmes alike', () => {
  const channel = { channelId: 1, name: 'First', hasArchive: true };
  const entry = {
    channel,
    range: [
      { from: 0, to: 20 },
      { from: 30, to: 40 },
    ],
    programs: [program(1, 0, 10), program(2, 10, 40)],
  };
  // The first window is cut to 15 to 20, and programme 1 ends at 10 and falls out; programme 2
  // runs past 15 and stays whole.
  expect(dropBefore(entry, 15)).toMatchObject({
    range: [
      { from: 15, to: 20 },
      { from: 30, to: 40 },
    ],
    programs: [{ id: 2 }],
  });
  expect(dropBefore(entry, 50)).toBeUndefined();
});
