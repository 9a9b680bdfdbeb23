import { type Time, zeroPad } from './dates';

// All texts are in local time.

/** HH:MM */
export function getHoursAndMinutes(time: Time): string {
  const date = new Date(time);
  return `${zeroPad(date.getHours())}:${zeroPad(date.getMinutes())}`;
}

/** DD.MM. */
export function getDayAndMonth(time: Time): string {
  const date = new Date(time);
  return `${zeroPad(date.getDate())}.${zeroPad(date.getMonth() + 1)}.`;
}

/** DD.MM.YYYY */
export const getDayDotMonthDotYear = (time: Time): string =>
  `${getDayAndMonth(time)}${new Date(time).getFullYear()}`;
