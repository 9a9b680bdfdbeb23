export interface DateInterval {
  from: number;
  to: number;
}

/**
 * The guide's window for the day of `date`, in local time: from one hour before its midnight, so
 * that programmes running over midnight are in it, to its last millisecond.
 */
export function getDateInterval(date: Date | number = Date.now()): DateInterval {
  const from = new Date(date);
  from.setDate(from.getDate() - 1);
  from.setHours(23, 0, 0, 0);
  const to = new Date(date);
  to.setHours(23, 59, 59, 999);
  return { from: from.getTime(), to: to.getTime() };
}
