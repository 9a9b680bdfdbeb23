import type { StreamService } from '@/models/records/television';
import { isLiveTv, type TimedItem } from '@/models/rules/assetHelpers';

type Id = number | string | undefined;

interface NumberedItem {
  getId?(): Id;
}

/** Ids come as numbers and as texts, by the kind of item. */
export const isSameId = (one: Id, other: Id): boolean =>
  one !== undefined && other !== undefined && String(one) === String(other);

export const isSameItem = (
  one: NumberedItem | null | undefined,
  other: NumberedItem | null | undefined,
): boolean => isSameId(one?.getId?.(), other?.getId?.());

/** Whether leaving the live window leads to the channel's archive. */
export const shouldSwitchToTimeshift = (
  item: TimedItem,
  streamType: StreamService | undefined,
  offline = false,
): boolean => !offline && isLiveTv(item) && streamType !== 'ARCHIVE';

/** Subtitles that are named by a number are technical ones. */
export const filterInvalidTextTracks = <Track extends { label?: string }>(
  tracks: readonly Track[] = [],
): Track[] => tracks.filter(({ label }) => label && !/\d/.test(label));

interface ProgramTimes {
  /** Epoch milliseconds. */
  start: number;
  end: number;
}

/** Films and episodes have none. */
export function getProgramTimes(item: TimedItem): ProgramTimes | undefined {
  const start = item.getStartTime?.();
  const end = item.getEndTime?.();
  return start && end ? { start, end } : undefined;
}
