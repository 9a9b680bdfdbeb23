/*
 * Checks the sums that place programmes in the grid, without drawing anything. Most cases share
 * one schedule written in hours from a UTC midnight, so the expected values can be read against
 * it. The last two tests set a time zone whose clocks change, since local days of 23 and 25 hours
 * don't occur in UTC.
 */
import '@/platform/testing';
import { HOUR } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import { makeDetail } from '@/models/testing/records';
import { inTimeZone } from '@/models/testing/timeZone';
import {
  cutSpan,
  type Direction,
  findProgramAt,
  findTime,
  getAirTime,
  getDaySpan,
  getDayTime,
  getLastChange,
  getPhase,
  getProgramsInSpan,
  movePlace,
  revealPart,
  toWidth,
} from './geometry';

const MIDNIGHT = Date.UTC(2024, 2, 5);
/**
 * The day and two hours of the next, as long as getDaySpan makes a day without a clock change.
 */
const DAY = { start: MIDNIGHT, end: MIDNIGHT + 26 * HOUR };
const at = (hours: number) => MIDNIGHT + hours * HOUR;

/** Programmes by their hours, [from, to]. */
const schedule = (...times: [number, number][]) =>
  times.map(
    ([start, end], id) => new ProgramModel(makeDetail({ id, start: at(start), end: at(end) })),
  );

// Begins the day before, has a gap from 4 to 6, and one programme runs into the next.
const PROGRAMS = schedule([-1, 1], [1, 4], [6, 8], [7.5, 9], [9, 12]);

test('a cell is as wide as its time on air', () => {
  const widths = PROGRAMS.map((_, index) => toWidth(cutSpan(getAirTime(PROGRAMS, index), DAY), 10));
  // At 10 pixels a minute an hour is 600 wide. The first programme loses its hour before midnight,
  // and the third, 6 to 8, is cut at 7.5 by its successor: 90 minutes, so 900.
  expect(widths).toEqual([600, 1800, 900, 900, 1800]);
});

// Both last and the span's end are exclusive: from 0 to 1 leaves out the programme that starts at
// 1. A span inside the gap gives an empty range, 2 to 2, which still tells where the next
// programme stands.
test.each([
  { from: 0, to: 1, first: 0, last: 1 },
  { from: 1, to: 7, first: 1, last: 3 },
  { from: 4.5, to: 5, first: 2, last: 2 },
  { from: 7.75, to: 8, first: 3, last: 4 },
  { from: 12, to: 20, first: 5, last: 5 },
])('from $from to $to run the programmes $first to $last', ({ from, to, ...range }) => {
  expect(getProgramsInSpan(PROGRAMS, { start: at(from), end: at(to) })).toEqual(range);
});

test('in a gap the nearest programme is found', () => {
  // At 4.5 the programme that ended at 4 is half an hour away and the next one an hour and a half,
  // so index 1 wins; at 5.5 it is the other way round.
  const found = [0, 1, 4.5, 5.5, 7.75, 20].map((hour) => findProgramAt(PROGRAMS, at(hour)));
  expect(found).toEqual([0, 1, 1, 2, 3, 4]);
  expect(findProgramAt(schedule([5, 6]), at(2))).toBe(0);
});

test('past, running and coming follow from the last change', () => {
  const describe = (hour: number) => {
    const change = getLastChange(PROGRAMS, at(hour));
    // Each phase is cut to its first letter, so a whole schedule reads as one word: p for past, r
    // for running, c for coming.
    return PROGRAMS.map((_, index) => getPhase(getAirTime(PROGRAMS, index), change)[0]).join('');
  };
  expect([0.5, 1, 5, 7.75, 12].map(describe)).toEqual([
    'rcccc',
    'prccc',
    'ppccc',
    'ppprc',
    'ppppp',
  ]);
  // Both moments lie within the programme from 1 to 4, so both give 1, and nothing that depends on
  // this value has to be drawn anew in between.
  expect(getLastChange(PROGRAMS, at(2))).toBe(getLastChange(PROGRAMS, at(3.9)));
});

describe('the keyboard', () => {
  const rows = [
    { programs: PROGRAMS },
    { programs: schedule([0, 0.5], [0.5, 3], [3, 3], [3, 12]) },
    { programs: schedule([2, 3]) },
  ];
  // Feeds each place into the next step, as repeated key presses would, and gives the final time
  // back in hours.
  const walk = (row: number, hour: number, ...directions: Direction[]) => {
    const { row: last, time } = directions.reduce(
      (place, direction) => movePlace(rows, place, direction, DAY),
      { row, time: at(hour) },
    );
    return { row: last, hour: (time - MIDNIGHT) / HOUR };
  };

  // Going left from 4 in the second row skips the empty cell at 3 and enters the one from 0.5 to 3
  // at 2, an hour before its end. Yesterday's programme is cut to 0 to 1, so it is entered at 0.
  it.each([
    ['keeps its time up and down', 0, 7, ['down', 'down', 'up', 'up'], 0, 7],
    ['goes from cell to cell over a gap', 0, 2, ['right'], 0, 6],
    ['passes a programme without length', 1, 1, ['right'], 1, 3],
    ['enters the last hour of a long programme', 1, 4, ['left'], 1, 2],
    ['enters the visible part of one that began yesterday', 0, 2, ['left'], 0, 0],
    ['stays inside the grid', 2, 2, ['right', 'left', 'down'], 2, 2],
  ] as [string, number, number, Direction[], number, number][])(
    '%s',
    (_, row, hour, directions, lastRow, lastHour) => {
      expect(walk(row, hour, ...directions)).toEqual({ row: lastRow, hour: lastHour });
    },
  );
});

test.each([
  ['in view already', 120, 180, 100],
  ['to the left', 40, 90, 40],
  ['to the right', 180, 260, 160],
  ['larger than the window', 150, 900, 150],
])('a part %s is shown with the least move', (_, from, to, offset) => {
  // The window covers 100 to 200. A part from 180 to 260 needs its end at the right edge, 260 -
  // 100 = 160; one from 150 to 900 is treated as ending at 250, which puts its start at the left
  // edge.
  expect(revealPart(100, 100, from, to)).toBe(offset);
});

test('a day lasts as long as its clocks say, and two hours more', () => {
  const getHours = (date: string) =>
    inTimeZone('Europe/Bratislava', () => {
      const { start, end } = getDaySpan(new Date(date));
      return [new Date(start).toISOString(), (end - start) / HOUR];
    });
  expect(getHours('2024-03-05T12:00Z')).toEqual(['2024-03-04T23:00:00.000Z', 26]);
  // Clocks skip an hour on this day, so 23 + 2 = 25; in October an hour is repeated, and 25 + 2 =
  // 27.
  expect(getHours('2024-03-31T12:00Z')).toEqual(['2024-03-30T23:00:00.000Z', 25]);
  expect(getHours('2024-10-27T12:00Z')).toEqual(['2024-10-26T22:00:00.000Z', 27]);
});

test('a time of day is the same on each day, whatever its clocks do', () => {
  inTimeZone('Europe/Bratislava', () => {
    const startOf = (date: string) => getDaySpan(new Date(date)).start;
    const evening = getDayTime(Date.parse('2024-03-05T19:00Z'), startOf('2024-03-05T12:00Z'));
    const find = (date: string) => new Date(findTime(evening, startOf(date))).toISOString();
    // 19:00 UTC in early March is 20:00 on local clocks. With summer time that same reading comes
    // at 18:00 UTC, and once winter time is back, at 19:00 again.
    expect(find('2024-03-31T12:00Z')).toBe('2024-03-31T18:00:00.000Z');
    expect(find('2024-10-27T12:00Z')).toBe('2024-10-27T19:00:00.000Z');
    // Also from such a day, and for its last hours, which belong to the next one.
    const night = getDayTime(Date.parse('2024-03-31T23:00Z'), startOf('2024-03-31T12:00Z'));
    // The clocks show 01:00 of the next day, hence 24 + 1, although only 24 hours have passed
    // since that day's midnight.
    expect(night).toBe(25 * HOUR);
  });
});
