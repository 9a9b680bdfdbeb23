import { getHoursAndMinutes } from '@/base/time/digits';
import { millisecondsToSeconds } from '@/base/time/units';
import type { ItemModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import { getTimeStringFromSeconds, isLiveTv, type TimedItem } from '@/models/rules/assetHelpers';
import type { ProgramRange } from '@/player/timeline/bar/geometry';

/** A channel made of on-demand content: nothing of it can be recorded. */
export const isSynthetic = (item: ItemModel): boolean =>
  'getChannelType' in item && item.getChannelType() === 'VOD';

/** When the item is broadcast; films are not. */
export function getProgramRange(item: TimedItem): ProgramRange | null {
  if (!item.getStartTime || !item.getEndTime) return null;
  return { start: item.getStartTime(), end: item.getEndTime() };
}

export function describeBar(item: ItemModel, streamType: StreamService | undefined) {
  const isRunning = streamType === 'LIVE' || Boolean(item.getMetaData().getRemainingTime());
  return { isRunning, hasClockLabels: isRunning || isLiveTv(item) };
}

/** The clock time of an end of the programme; a position where there is none to show. */
export function getLabel(time: number, clockTime?: number | null): string {
  if (clockTime) return getHoursAndMinutes(clockTime);
  return getTimeStringFromSeconds(millisecondsToSeconds(time));
}
