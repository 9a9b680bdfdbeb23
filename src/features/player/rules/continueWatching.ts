import { inTime } from '@/base/time/inTime';
import { SECOND } from '@/base/time/units';
import type { Api } from '@/data/api';
import type { ItemModel } from '@/models/items';
import type { ContinueWatchingRecord } from '@/models/records/catalogue';
import {
  isArchive,
  isEpisode,
  isRecording,
  isRecordingSeries,
  isSeason,
  isSeries,
  isVod,
  itemIsPlaying,
  type TimedItem,
} from '@/models/rules/assetHelpers';
import { isSameId } from './playerHelpers';

/** Nobody wants to be asked about the first half minute. */
const LEAST_RESUMED_POSITION = 30_000;
/** How long playback waits for the list; its second attempt may still help. */
const LONGEST_WAIT = 12 * SECOND;

export const isSeriesTypeLike = (item: TimedItem): boolean =>
  isSeason(item) || isSeries(item) || isEpisode(item);

/** Whether the position in the item is kept, so that the viewer can go on there later. */
export function shouldHaveContinueWatching(
  item: TimedItem,
  offline = false,
  isTrailer = false,
): boolean {
  if (offline || isTrailer || itemIsPlaying(item)) return false;
  return (
    isArchive(item) ||
    isVod(item) ||
    isRecording(item) ||
    isRecordingSeries(item) ||
    isSeriesTypeLike(item)
  );
}

async function findRecord(
  item: ItemModel,
  api: Pick<Api, 'fetchContinueWatching'>,
): Promise<ContinueWatchingRecord | null> {
  try {
    const { items } = await api.fetchContinueWatching();
    const records = items.map((entry) => entry.getRawData());
    const idOf = ({ type, scheduleId, id }: ContinueWatchingRecord) =>
      type === 'PVR' ? scheduleId : id;
    return records.find((record) => isSameId(idOf(record), item.getId())) ?? null;
  } catch {
    return null;
  }
}

/** The stored position of the item. A list that can't be had stands in nobody's way. */
export async function checkContinueWatching(
  item: ItemModel,
  api: Pick<Api, 'fetchContinueWatching'>,
): Promise<ContinueWatchingRecord | null> {
  if (!shouldHaveContinueWatching(item)) return null;
  return (await inTime(findRecord(item, api), LONGEST_WAIT)) ?? null;
}

export const isWorthResuming = (record: ContinueWatchingRecord | null): boolean =>
  record !== null && record.stopTimeInMillis > LEAST_RESUMED_POSITION;
