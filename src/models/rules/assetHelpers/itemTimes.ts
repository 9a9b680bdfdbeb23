/*
 * Turns an item's start, end and remaining time into short texts, leaving the formatting to the
 * shared time helpers. The remaining time is worked out only while the item is on air; otherwise
 * its text is empty.
 */
import { getHoursAndMinutes, type Time } from '@/base/time/digits';
import { formatDayTime, getDurationString } from '@/base/time/words';
import { getRemainingSeconds, itemIsPlaying, type TimedItem } from './itemKinds';

export const getItemStartDay = (record: { start: Time }): string => formatDayTime(record.start);
export const getItemStartTime = (record: { start: Time }): string =>
  getHoursAndMinutes(record.start);
export const getItemEndTime = (record: { end: Time }): string => getHoursAndMinutes(record.end);

/** What remains of the item while it is on air. */
export const getItemSubtitle = (item: TimedItem): string =>
  itemIsPlaying(item) ? (getDurationString(getRemainingSeconds(item)) ?? '') : '';
