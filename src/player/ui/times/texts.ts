/**
 * Turns milliseconds into the padded digits of a time label and converts between seconds and
 * milliseconds.
 */
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A duration, or with `isLive` the local clock time of an epoch. */
export function formTimeString(ms: number, showHours: boolean, isLive: boolean): string {
  // NaN and infinite lengths give an empty label.
  if (!Number.isFinite(ms)) return '';
  if (isLive) {
    const moment = new Date(ms);
    return [moment.getHours(), moment.getMinutes()].map(twoDigits).join(':');
  }
  const length = Math.max(0, ms);
  // Without hours the minutes run past 59: 5,400,000 ms is "01:30:00" with hours and "90:00"
  // without.
  const minutes = Math.floor((showHours ? length % HOUR : length) / MINUTE);
  const parts = [minutes, Math.floor((length % MINUTE) / SECOND)];
  return (showHours ? [Math.floor(length / HOUR), ...parts] : parts).map(twoDigits).join(':');
}

export const secondsToMilliseconds = (seconds: number): number => seconds * SECOND;
export const millisecondsToSeconds = (milliseconds: number): number => milliseconds / SECOND;
