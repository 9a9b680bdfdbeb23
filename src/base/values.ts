export const isDefined = <T>(value: T | null | undefined): value is T =>
  value !== undefined && value !== null;

export const getActiveKeys = (record: Readonly<Record<string, unknown>>) =>
  Object.keys(record).filter((key) => Boolean(record[key]));

/** Whole percent from 0 to 100; both values in the same unit. */
export function getProgressPercentage(position: number, duration: number): number {
  if (!(duration > 0)) return 0;
  return Math.min(100, Math.max(0, Math.round((position * 100) / duration)));
}
