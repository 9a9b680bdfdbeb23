import { zeroPad } from '@/base/time/digits';

/** Epoch milliseconds. */
interface Slot {
  start: number;
  end: number;
}

/** The part of a slot that is past: below 0 before it, above 1 after it. */
export const getChannelProgress = ({ start, end }: Slot): number =>
  (Date.now() - start) / (end - start);

function writeTime(time: number): string {
  const date = new Date(time);
  return `${date.getHours()}:${zeroPad(date.getMinutes())}`;
}

/** "9:05 - 10:30" */
export const getChannelSchedule = ({ start, end }: Slot): string =>
  [start, end].map(writeTime).join(' - ');
