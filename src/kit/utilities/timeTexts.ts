import { getDayAndMonth, getHoursAndMinutes } from '@/base/time/digits';
import { MINUTES_PER_HOUR, SECONDS_PER_MINUTE } from '@/base/time/units';

const NOON = 12;

/** Looks a text of the kit up and fills its values in. */
export type Translate = (key: string, values?: Record<string, unknown>) => string;

/** "1 h 30 m"; an empty text for a duration that is not known. */
export function getDurationString(seconds: number | null | undefined, t: Translate): string {
  if (!seconds) return '';
  const allMinutes = Math.max(Math.round(seconds / SECONDS_PER_MINUTE), 1);
  const hours = Math.floor(allMinutes / MINUTES_PER_HOUR);
  return t('asset.duration', { hours, minutes: allMinutes % MINUTES_PER_HOUR }).trim();
}

function getClockTime(time: Date, is12HourClock: boolean): string {
  const [hours = '', minutes] = getHoursAndMinutes(time).split(':');
  if (!is12HourClock) return `${hours}:${minutes}`;
  const hour = Number(hours);
  return `${hour % NOON || NOON}:${minutes} ${hour < NOON ? 'AM' : 'PM'}`;
}

const isToday = (time: Date) => time.toDateString() === new Date().toDateString();

function writeRange(start: Date, end: Date, is12HourClock: boolean, isDayWanted: boolean): string {
  const range = `${getClockTime(start, is12HourClock)} - ${getClockTime(end, is12HourClock)}`;
  return isDayWanted && !isToday(start) ? `${getDayAndMonth(start)} ${range}` : range;
}

/**
 * When a tile's programme runs: "20:00 - 21:30", with the day in front unless it is today. What is
 * on air needs no day, even if it began before midnight.
 */
export const timeDateText = (
  start: Date,
  end: Date,
  is12HourClock: boolean,
  _isLiveEvent: boolean,
  isLive: boolean,
  _isRange: boolean,
  isOnlyHours: boolean,
): string => writeRange(start, end, is12HourClock, !isLive && !isOnlyHours);

/** When the programme in the player runs. */
export const dateTimeText = (start: Date, end: Date, is12HourClock: boolean): string =>
  writeRange(start, end, is12HourClock, true);
