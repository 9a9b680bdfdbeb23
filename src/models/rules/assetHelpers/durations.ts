/*
 * Turns moments and lengths into display text: clock times, short days with dates, counters and
 * worded durations. Moments are `Time` values, lengths are seconds. `getItemSubtitle` joins this
 * with the item rules: it words the remaining seconds, but only while the item is on air.
 */
import type { Time } from '@/base/time/dates';
import { getHoursAndMinutes } from '@/base/time/digits';
import { formatDay } from '@/base/time/localizedDates';
import { t } from '@/base/translations';
import { getRemainingSeconds, itemIsPlaying, type TimedItem } from './itemKinds';

const SECONDS_PER_MINUTE = 60;
const MINUTES_PER_HOUR = 60;
const HOURS_PER_DAY = 24;
const SHORT_DAY_LENGTH = 2;

/** The last two characters: 123 gives "23". */
export const addLeadingZero = (value: number): string => `0${value}`.slice(-2);

/**
 * Unlike `addLeadingZero` it never cuts: 123 stays "123".
 */
export const prependZero = (value: number | string): string => String(value).padStart(2, '0');

/** HH:MM */
export const formatTime = (time: Time): string => getHoursAndMinutes(time);

/** "Mo, 05.03." */
export function formatDayTime(time: Time): string {
  const date = new Date(time);
  const day = formatDay(date.getDay(), SHORT_DAY_LENGTH);
  // `getMonth` counts from 0, so March is 2 and needs the added 1 to become "03".
  return `${day}, ${prependZero(date.getDate())}.${prependZero(date.getMonth() + 1)}.`;
}

export const getItemStartDay = (record: { start: Time }): string => formatDayTime(record.start);
export const getItemStartTime = (record: { start: Time }): string => formatTime(record.start);
export const getItemEndTime = (record: { end: Time }): string => formatTime(record.end);

export const getDayTranslationShort = (weekday: number): string =>
  formatDay(weekday, SHORT_DAY_LENGTH);

/** HH:MM:SS, or MM:SS under an hour unless `zeroHours` asks for the hours too. */
export function getTimeStringFromSeconds(seconds: number, zeroHours = false): string {
  // Negative values and NaN count as 0 and give "00:00".
  const whole = Math.max(0, Math.floor(seconds) || 0);
  const allMinutes = Math.floor(whole / SECONDS_PER_MINUTE);
  const allHours = Math.floor(allMinutes / MINUTES_PER_HOUR);
  const minutes = addLeadingZero(allMinutes % MINUTES_PER_HOUR);
  const text = `${minutes}:${addLeadingZero(whole % SECONDS_PER_MINUTE)}`;
  if (allHours === 0 && !zeroHours) return text;
  // 3725 s is 62 minutes, so "01:02:05". Hours start again after a day: 25 h shows "01".
  return `${addLeadingZero(allHours % HOURS_PER_DAY)}:${text}`;
}

/** "1 h 30 min", in the long form with the words for "remaining" around it. */
export function getDurationString(seconds?: number, short = false): string | undefined {
  if (!seconds) return undefined;
  // Rounded before the split, so 3599 s becomes 60 minutes and reads "1 h 0 min", not "60 min".
  const allMinutes = Math.round(seconds / SECONDS_PER_MINUTE);
  const hours = Math.floor(allMinutes / MINUTES_PER_HOUR);
  const minutes = allMinutes % MINUTES_PER_HOUR;
  // Under half a minute rounds to 0, which is shown as 1.
  const text = hours
    ? `${hours} ${t('COMMON.H')} ${minutes} ${t('COMMON.MIN')}`
    : `${minutes || 1} ${t('COMMON.MIN')}`;
  return short ? text : `${t('COMMON.REMAINING_LEFT')} ${text} ${t('COMMON.REMAINING_RIGHT')}`;
}

/**
 * Hours are not split off: 5400 s gives 90. Zero or a missing length gives the empty text.
 */
export const getDurationMinutesString = (seconds?: number, unitKey = 'COMMON.MIN'): string =>
  seconds ? `${Math.round(seconds / SECONDS_PER_MINUTE)} ${t(unitKey)}` : '';

/** What remains of the item while it is on air. */
export const getItemSubtitle = (item: TimedItem): string =>
  itemIsPlaying(item) ? (getDurationString(getRemainingSeconds(item)) ?? '') : '';
