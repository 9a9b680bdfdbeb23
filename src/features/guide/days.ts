import { getPlainDayAndMonth } from '@/base/time/digits';
import { formatDayOfMonth, formatShortDay, getTodayAsFirstWord } from '@/base/time/words';

/** Days ahead that the guide offers. */
const DAYS_AHEAD = 10;

/** Steps by the calendar: days on which the clocks change are longer or shorter than others. */
function addDays(date: Date, days: number): Date {
  const result = new Date(date);
  result.setDate(result.getDate() + days);
  return result;
}

/** The days offered, each at the time of day of `now`. */
export const listDays = (now: Date, daysBack: number): Date[] =>
  Array.from({ length: daysBack + 1 + DAYS_AHEAD }, (_, index) => addDays(now, index - daysBack));

export const isSameDay = (a: Date, b: Date): boolean => a.toDateString() === b.toDateString();

/** "Tu., 5.3.", or "Tu., Today". */
export function describeInOneLine(date: Date, now: Date): string {
  const day = isSameDay(date, now) ? getTodayAsFirstWord() : getPlainDayAndMonth(date);
  return `${formatShortDay(date)}, ${day}`;
}

/** "Tu." and "5. Mar". */
export const describeInTwoLines = (date: Date): [weekday: string, day: string] => [
  formatShortDay(date),
  formatDayOfMonth(date),
];
