import { HOURS_PER_DAY, MINUTES_PER_HOUR } from '@/base/time/units';

/** Hours at which a prime-time slot begins; 24 is the coming midnight. */
const PRIME_HOURS = [6, 12, 18, 20, 24];

/** A time of a tag's list. `dayOffset` is 1 for times after the midnight that the list crosses. */
export interface TagTime {
  hour: number;
  minute: number;
  dayOffset: number;
}

/** The hour of the next prime-time slot; 0 is the coming midnight. */
export function getNextPrimeHour(currentHour: number): number {
  const next = PRIME_HOURS.find((hour) => hour > currentHour) ?? HOURS_PER_DAY;
  return next % HOURS_PER_DAY;
}

/**
 * The times written in the first time tag of a text, in their order. The lists run forward in
 * time: a time smaller than the one before it belongs to the next day.
 */
export function extractTimes(text: string): TagTime[] {
  const list = /<(?:today|yesterday)_time@([^<>]*)>/.exec(text)?.[1] ?? '';
  const times: TagTime[] = [];
  for (const [, hour, minute] of list.matchAll(/(\d{1,2}):(\d{2})/g)) {
    const time = { hour: Number(hour), minute: Number(minute), dayOffset: 0 };
    if (time.hour >= HOURS_PER_DAY || time.minute >= MINUTES_PER_HOUR) continue;
    const previous = times.at(-1);
    if (previous) {
      const dropped = minutesOfDay(time) < minutesOfDay(previous);
      time.dayOffset = previous.dayOffset + (dropped ? 1 : 0);
    }
    times.push(time);
  }
  return times;
}

/**
 * The first time whose nearest full hour lies after the current hour. Rounding makes a start list
 * ("19:50") and its end list ("20:10") choose the same position.
 */
export function selectNextTimeRange(times: TagTime[], currentHour: number): TagTime | undefined {
  return times.find((time) => nearestHour(time) > currentHour);
}

function minutesOfDay({ hour, minute }: TagTime): number {
  return hour * MINUTES_PER_HOUR + minute;
}

function nearestHour(time: TagTime): number {
  return time.dayOffset * HOURS_PER_DAY + Math.round(minutesOfDay(time) / MINUTES_PER_HOUR);
}
