import { DAY, HOUR, MINUTE } from '@/base/time/units';

export const DATE = 'date' as const;
export const TIME = 'time' as const;

/** Looks of Android's dialog. */
export const DEFAULT = 'default' as const;
export const SPINNER = 'spinner' as const;
export const CALENDAR = 'calendar' as const;
export const CLOCK = 'clock' as const;

export type PickerMode = typeof DATE | typeof TIME;
export type AndroidDisplay = typeof DEFAULT | typeof SPINNER | typeof CALENDAR | typeof CLOCK;

/** Steps on televisions: milliseconds, but for years and months, whose length differs. */
export const TIME_DIFFS = {
  P_YEAR: 1,
  M_YEAR: -1,
  P_MONTH: 2,
  M_MONTH: -2,
  P_DAY: DAY,
  M_DAY: -DAY,
  P_HOUR: HOUR,
  M_HOUR: -HOUR,
  P_MINUTE: MINUTE,
  M_MINUTE: -MINUTE,
} as const;

export const noop = () => {};
