import { HOUR } from '@/base/time/units';

export interface DateInterval {
  from: number;
  to: number;
}

/** The middleware is asked for a window that lies this much later than the guide's. */
export const EPG_SHIFT = 2 * HOUR;

/**
 * The guide's window for the day of `date`, in local time: to its last millisecond, and from one
 * hour before its midnight. Shortly after midnight it starts earlier, for the shift would leave out
 * what is on at `date`.
 */
export function getDateInterval(date: Date | number = Date.now()): DateInterval {
  const from = new Date(date);
  from.setDate(from.getDate() - 1);
  from.setHours(23, 0, 0, 0);
  const to = new Date(date);
  to.setHours(23, 59, 59, 999);
  return { from: Math.min(from.getTime(), Number(date) - EPG_SHIFT), to: to.getTime() };
}
