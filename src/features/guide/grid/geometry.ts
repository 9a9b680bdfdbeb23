import { DAY, HOUR, MINUTE } from '@/base/time/units';
import type { ProgramModel } from '@/models/items';
import type { IndexRange } from '@/ui';

// Where things lie in the grid: pure sums, without anything drawn.

/** The guide holds the first hours of the next day, so that late evenings have a coming part. */
const HOURS_OF_NEXT_DAY = 2;

export interface TimeSpan {
  start: number;
  end: number;
}

/** What the timeline of a day covers, in local time. */
export function getDaySpan(date: Date): TimeSpan {
  const start = new Date(date).setHours(0, 0, 0, 0);
  const nextDay = new Date(start);
  nextDay.setDate(nextDay.getDate() + 1);
  return { start, end: nextDay.getTime() + HOURS_OF_NEXT_DAY * HOUR };
}

const toLocal = (time: number) => time - new Date(time).getTimezoneOffset() * MINUTE;

/**
 * The time of day as clocks show it, in milliseconds; past the next midnight it goes on beyond 24
 * hours. Where clocks change, it isn't the time since midnight.
 */
export const getDayTime = (time: number, dayStart: number): number =>
  toLocal(time) - Math.floor(toLocal(dayStart) / DAY) * DAY;

/** When clocks show this time of day. */
export const findTime = (dayTime: number, dayStart: number): number =>
  new Date(dayStart).setHours(0, 0, 0, dayTime);

export const isInSpan = (time: number, { start, end }: TimeSpan) => start <= time && time < end;

export const clamp = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(value, most));

type Programs = readonly ProgramModel[];

/** Number of programmes that have started by `time`. */
function countStarted(programs: Programs, time: number): number {
  let low = 0;
  let high = programs.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((programs[middle]?.data.start ?? 0) <= time) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** When a programme is on air; where the schedule overlaps, the later one cuts the earlier one. */
export function getAirTime(programs: Programs, index: number): TimeSpan {
  const { start = 0, end = 0 } = programs[index]?.data ?? {};
  return { start, end: Math.min(end, programs[index + 1]?.data.start ?? end) };
}

/** The part of a span inside another one; without length when there is none. */
export function cutSpan({ start, end }: TimeSpan, limits: TimeSpan): TimeSpan {
  const from = clamp(start, limits.start, limits.end);
  return { start: from, end: clamp(end, from, limits.end) };
}

/** Programmes that run at some time of the span. */
export function getProgramsInSpan(programs: Programs, { start, end }: TimeSpan): IndexRange {
  const latest = countStarted(programs, start) - 1;
  const isOver = getAirTime(programs, latest).end <= start;
  return { first: isOver ? latest + 1 : latest, last: countStarted(programs, end - 1) };
}

/** The programme that runs at `time`, or in a gap the one that is nearest to it. */
export function findProgramAt(programs: Programs, time: number): number {
  const latest = countStarted(programs, time) - 1;
  const next = programs[latest + 1];
  if (latest < 0 || !next) return Math.max(0, latest);
  const sinceEnd = time - getAirTime(programs, latest).end;
  return sinceEnd < 0 || sinceEnd <= next.data.start - time ? latest : latest + 1;
}

/**
 * The last moment at which a programme began or ended. What is past, running and coming stays as it
 * is until the next one.
 */
export function getLastChange(programs: Programs, now: number): number {
  const { start, end } = getAirTime(programs, countStarted(programs, now) - 1);
  return end <= now ? end : start;
}

export type ProgramPhase = 'past' | 'running' | 'coming';

export function getPhase({ start, end }: TimeSpan, now: number): ProgramPhase {
  if (end <= now) return 'past';
  return start <= now ? 'running' : 'coming';
}

/** Where the keyboard stands. */
export interface GridPlace {
  row: number;
  /** Kept while moving up and down, whatever the cells there are. */
  time: number;
}

export type Direction = 'up' | 'down' | 'left' | 'right';

/** The next place in that direction; the same one at the edge of the grid. */
export function movePlace(
  rows: readonly { programs: Programs }[],
  place: GridPlace,
  direction: Direction,
  day: TimeSpan,
): GridPlace {
  if (direction === 'up' || direction === 'down') {
    const row = place.row + (direction === 'up' ? -1 : 1);
    return rows[row] ? { ...place, row } : place;
  }
  const programs = rows[place.row]?.programs ?? [];
  const step = direction === 'left' ? -1 : 1;
  for (let index = findProgramAt(programs, place.time) + step; programs[index]; index += step) {
    const { start, end } = cutSpan(getAirTime(programs, index), day);
    // A long programme is entered from the side one comes from, so that the view moves little.
    const time = direction === 'left' ? Math.max(start, end - HOUR) : start;
    if (start < end) return { ...place, time };
  }
  return place;
}

/** The least move of a window that shows a part; the part's start when it is larger than the window. */
export function revealPart(
  offset: number,
  windowSize: number,
  partStart: number,
  partEnd: number,
): number {
  const end = Math.min(partEnd, partStart + windowSize);
  return clamp(offset, end - windowSize, partStart);
}

export const toWidth = ({ start, end }: TimeSpan, pixelsPerMinute: number) =>
  ((end - start) / MINUTE) * pixelsPerMinute;
