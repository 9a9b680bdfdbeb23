/** A time stamp in milliseconds, a date text or a date. All texts are in local time. */
export type Time = number | string | Date;

export const zeroPad = (value: number) => (value < 10 ? `0${value}` : String(value));

/** The hour without a leading zero: 9:05 */
export const formatTime = (hours: number, minutes: number) => `${hours}:${zeroPad(minutes)}`;

/** The day without leading zeros: 5. 3. 2024 */
export function getPlainDate(time: Time): string {
  const date = new Date(time);
  return `${date.getDate()}. ${date.getMonth() + 1}. ${date.getFullYear()}`;
}
