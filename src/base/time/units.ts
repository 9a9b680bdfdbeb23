export const SECONDS_PER_MINUTE = 60;
export const MINUTES_PER_HOUR = 60;
export const HOURS_PER_DAY = 24;

// In milliseconds.
export const SECOND = 1000;
export const MINUTE = SECONDS_PER_MINUTE * SECOND;
export const HOUR = MINUTES_PER_HOUR * MINUTE;
export const DAY = HOURS_PER_DAY * HOUR;

export const secondsToMilliseconds = (seconds: number): number => seconds * SECOND;
export const millisecondsToSeconds = (milliseconds: number): number => milliseconds / SECOND;
export const toWholeMilliseconds = (seconds: number): number =>
  Math.round(secondsToMilliseconds(seconds));
