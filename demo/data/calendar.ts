import { DAY, MINUTE } from './durations.ts';
import type { Ms } from './types.ts';

const FIRST_DAY = Date.UTC(2020, 0, 1);
/** Days further away than this are nobody's programme; it also bounds what is remembered. */
const LAST_DAY = 36_500;

export interface Calendar {
  /** Days since 1 January 2020 in the operator's zone. */
  dayOf(at: Ms): number;
  startOfDay(day: number): Ms;
  /** Minutes from this midnight to the next: 1440, an hour less or more when the clocks change. */
  lengthOfDay(day: number): number;
  /** Hour on a clock in the operator's zone. */
  hourOf(at: Ms): number;
  /** 0 Sunday to 6 Saturday. */
  weekday(day: number): number;
  localTime(text: string): Ms;
  isDay(day: number): boolean;
}

export function createCalendar(zone: string): Calendar {
  const format = new Intl.DateTimeFormat('en-GB', {
    timeZone: zone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  });
  const starts = new Map<number, Ms>();

  /** What a clock on the wall shows at this moment, as if it were UTC. */
  function wallClock(at: Ms): Ms {
    const parts: Record<string, number> = {};
    for (const { type, value } of format.formatToParts(at)) parts[type] = Number(value);
    const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = parts;
    return Date.UTC(year, month - 1, day, hour, minute, second);
  }

  function fromWallClock(wall: Ms): Ms {
    const guess = wall - (wallClock(wall) - wall);
    return guess - (wallClock(guess) - wall);
  }

  function startOfDay(day: number): Ms {
    let start = starts.get(day);
    if (start === undefined) {
      start = fromWallClock(FIRST_DAY + day * DAY);
      starts.set(day, start);
    }
    return start;
  }

  return {
    startOfDay,
    dayOf(moment) {
      const at = Math.min(Math.max(moment, FIRST_DAY), FIRST_DAY + LAST_DAY * DAY);
      const guess = Math.floor((at - FIRST_DAY) / DAY);
      if (at >= startOfDay(guess + 1)) return guess + 1;
      return at < startOfDay(guess) ? guess - 1 : guess;
    },
    lengthOfDay: (day) => (startOfDay(day + 1) - startOfDay(day)) / MINUTE,
    hourOf: (at) => new Date(wallClock(at)).getUTCHours(),
    weekday: (day) => new Date(FIRST_DAY + day * DAY).getUTCDay(),
    localTime(text) {
      const wall = Date.parse(`${text}Z`);
      return Number.isNaN(wall) ? Number.NaN : fromWallClock(wall);
    },
    isDay: (day) => Number.isInteger(day) && day >= 0 && day <= LAST_DAY,
  };
}
