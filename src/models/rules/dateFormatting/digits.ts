/** A time stamp in milliseconds, a date text or a date. All texts are in local time. */
export type Time = number | string | Date;

export const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** HH:MM */
export function getHoursAndMinutes(time: Time): string {
  const date = new Date(time);
  return `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** DD.MM. */
export function getDayAndMonth(time: Time): string {
  const date = new Date(time);
  return `${twoDigits(date.getDate())}.${twoDigits(date.getMonth() + 1)}.`;
}

/** DD.MM.YYYY */
export const getDayDotMonthDotYear = (time: Time): string =>
  `${getDayAndMonth(time)}${new Date(time).getFullYear()}`;

/** The day without leading zeros: 5. 3. 2024 */
export function getPlainDate(time: Time): string {
  const date = new Date(time);
  return `${date.getDate()}. ${date.getMonth() + 1}. ${date.getFullYear()}`;
}
