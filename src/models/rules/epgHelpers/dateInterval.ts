import { HOUR } from '@/base/time/units';

interface DateInterval {
  from: number;
  to: number;
}

/** The middleware is asked for a window that lies this much later than the guide's. */
export const EPG_SHIFT = 2 * HOUR;

/**
 * The guide's window for the day of `date`, in local time, to its last millisecond. It begins that
 * much before midnight that the shift leaves out nothing of the day.
 */
export function getDateInterval(date: Date | number = Date.now()): DateInterval {
  const midnight = new Date(date).setHours(0, 0, 0, 0);
  return { from: midnight - EPG_SHIFT, to: new Date(date).setHours(23, 59, 59, 999) };
}
