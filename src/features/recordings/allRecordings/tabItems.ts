import { APP_CONSTANTS } from '@/base/constants';
import type { RecordingModel } from '@/models/items';
import type { RecordingPlatform } from '@/models/records/catalogue';
import type { RecordingStorage } from '@/models/records/television';
import { RECORDING_STATUS } from '@/models/rules/recordingHelpers';
import type { RecordingListItem } from '../list/recordingRows';

export type RecordingsType = keyof typeof APP_CONSTANTS.RECORDINGS_TYPE;

const { PLANNED_RECORDINGS, IPTV_RECORDINGS } = APP_CONSTANTS.RECORDINGS_TYPE;

/**
 * The items with those recordings that fit. A series with some of them is a copy, since the lists
 * that it comes from are everybody's.
 */
export function filterItems(
  items: readonly RecordingListItem[],
  fits: (recording: RecordingModel) => boolean,
): RecordingListItem[] {
  return items.flatMap((item): RecordingListItem[] => {
    if (item.modelType === 'recording') return fits(item) ? [item] : [];
    const episodes = item.getEpisodes().filter(fits);
    if (episodes.length === item.getEpisodes().length) return [item];
    return episodes.length > 0 ? [item.copyWith(episodes)] : [];
  });
}

const isDoneOn =
  (platform: RecordingPlatform) =>
  ({ data }: RecordingModel) =>
    data.status === RECORDING_STATUS.DONE && data.platform === platform;

/** What a tab lists. A programme that was recorded on both platforms counts as one of the apps. */
export function getTabItems(
  type: RecordingsType,
  recordings: readonly RecordingListItem[],
  plannedRecordings: readonly RecordingListItem[],
): readonly RecordingListItem[] {
  if (type === PLANNED_RECORDINGS) return plannedRecordings;
  return filterItems(recordings, isDoneOn(type === IPTV_RECORDINGS ? 'iptv' : 'go'));
}

/** The used share of a storage in percent; nothing while its figures are unknown. */
export function getUsedShare({
  recordingTimeToUsed: used,
  recordingTimeTotal: total,
}: Partial<RecordingStorage>): number | undefined {
  if (used === undefined || total === undefined) return undefined;
  if (total <= 0) return used > 0 ? 100 : undefined;
  return Math.min(Math.max((used * 100) / total, 0), 100);
}
