import { DAY, HOUR, MINUTE, SECOND, secondsToMilliseconds } from './units';

// Times and lengths written in digits alone. Dates and clock times are local.

/** A time stamp in milliseconds, a date text or a date. */
export type Time = number | string | Date;

export const zeroPad = (value: number | string): string => String(value).padStart(2, '0');

/** The last two characters: 123 gives "23". */
export const addLeadingZero = (value: number): string => zeroPad(value).slice(-2);

/** HH:MM */
export function getHoursAndMinutes(time: Time): string {
  const date = new Date(time);
  return `${zeroPad(date.getHours())}:${zeroPad(date.getMinutes())}`;
}

/** DD.MM */
export function getDayDotMonth(time: Time): string {
  const date = new Date(time);
  return `${zeroPad(date.getDate())}.${zeroPad(date.getMonth() + 1)}`;
}

/** DD.MM. */
export const getDayAndMonth = (time: Time): string => `${getDayDotMonth(time)}.`;

/** DD.MM.YYYY */
export const getDayDotMonthDotYear = (time: Time): string =>
  `${getDayAndMonth(time)}${new Date(time).getFullYear()}`;

/** YYYY-MM-DD */
export function getYearMonthDay(time: Time): string {
  const date = new Date(time);
  return [date.getFullYear(), zeroPad(date.getMonth() + 1), zeroPad(date.getDate())].join('-');
}

/** Without leading zeros: 5.3. */
export function getPlainDayAndMonth(time: Time): string {
  const date = new Date(time);
  return `${date.getDate()}.${date.getMonth() + 1}.`;
}

/** Without leading zeros: 5. 3. 2024 */
export function getPlainDate(time: Time): string {
  const date = new Date(time);
  return `${date.getDate()}. ${date.getMonth() + 1}. ${date.getFullYear()}`;
}

/** The hour without a leading zero, too: 5. 3. 2024, 9:05 */
export function getPlainDateAndTime(time: Time): string {
  const date = new Date(time);
  return `${getPlainDate(date)}, ${date.getHours()}:${zeroPad(date.getMinutes())}`;
}

/** A length, or with `isLive` the clock time of an epoch. Without hours the minutes run past 59. */
export function formTimeString(ms: number, showHours: boolean, isLive: boolean): string {
  if (!Number.isFinite(ms)) return '';
  if (isLive) return getHoursAndMinutes(ms);
  const length = Math.max(0, ms);
  const minutes = Math.floor((showHours ? length % HOUR : length) / MINUTE);
  const parts = [minutes, Math.floor((length % MINUTE) / SECOND)];
  return (showHours ? [Math.floor(length / HOUR), ...parts] : parts).map(zeroPad).join(':');
}

/** HH:MM:SS, or MM:SS under an hour unless `zeroHours` asks for the hours too. */
export function getTimeStringFromSeconds(seconds: number, zeroHours = false): string {
  const length = secondsToMilliseconds(seconds || 0);
  return formTimeString(length % DAY, zeroHours || length >= HOUR, false);
}
