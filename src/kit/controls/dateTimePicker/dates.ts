import { locale } from '@/platform/locale';
import { DATE, type PickerMode, TIME_DIFFS } from './constants';

const { P_YEAR, M_YEAR, P_MONTH, M_MONTH } = TIME_DIFFS;

const MONTHS_OF_STEP = new Map<number, number>([
  [P_YEAR, 12],
  [M_YEAR, -12],
  [P_MONTH, 1],
  [M_MONTH, -1],
]);

/** The same day and time of day in another month, or its last day where it has no such day. */
function addMonths(value: Date, months: number): Date {
  const next = new Date(value);
  next.setMonth(value.getMonth() + months);
  // A day that the month lacks has run on into the following one.
  if (next.getDate() !== value.getDate()) next.setDate(0);
  return next;
}

export function getDiffedDate(value: Date, diff: number): Date {
  const months = MONTHS_OF_STEP.get(diff);
  return months ? addMonths(value, months) : new Date(value.getTime() + diff);
}

/** As the device writes dates and times. */
export const writeValue = (value: Date, mode: PickerMode): string =>
  new Intl.DateTimeFormat(
    locale.getPreferred(),
    mode === DATE ? { dateStyle: 'short' } : { timeStyle: 'short' },
  ).format(value);
