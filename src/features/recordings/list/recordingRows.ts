import type { RecordingModel, RecordingSeriesModel } from '@/models/items';

export type RecordingListItem = RecordingModel | RecordingSeriesModel;
export type GetRealId = (recording: RecordingModel) => string;

/** What the list draws in one line. `ids` are the texts by which its recordings are selected. */
interface RowBase {
  key: string;
  /** Of the item in the list; an episode has that of its series. */
  index: number;
  ids: readonly string[];
}
interface RecordingRow extends RowBase {
  item: RecordingModel;
  isEpisode: boolean;
}
interface SeriesRow extends RowBase {
  series: RecordingSeriesModel;
  isOpen: boolean;
}
export type ListRow = RecordingRow | SeriesRow;

/** Stays the same while episodes come and go. */
export const getSeriesKey = (series: RecordingSeriesModel): string =>
  `series ${series.getSeriesId() ?? series.getId()}`;

export const getRecordingsOf = (item: RecordingListItem): readonly RecordingModel[] =>
  item.modelType === 'recordingSeries' ? item.getEpisodes() : [item];

/** One row for each item, and those of the episodes of open series. */
export function toListRows(
  items: readonly RecordingListItem[],
  openSeries: ReadonlySet<string>,
  getRealId: GetRealId,
): ListRow[] {
  const rows: ListRow[] = [];
  const addRecording = (item: RecordingModel, index: number, isEpisode: boolean) => {
    const id = getRealId(item);
    rows.push({ key: `recording ${id}`, index, ids: [id], item, isEpisode });
  };
  for (const [index, item] of items.entries()) {
    if (item.modelType === 'recording') {
      addRecording(item, index, false);
      continue;
    }
    const key = getSeriesKey(item);
    const isOpen = openSeries.has(key);
    const episodes = item.getEpisodes();
    rows.push({ key, index, ids: episodes.map(getRealId), series: item, isOpen });
    if (isOpen) for (const episode of episodes) addRecording(episode, index, true);
  }
  return rows;
}
