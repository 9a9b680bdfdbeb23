import type { RecordingModel, RecordingSeriesModel } from '@/models/items';
import type { FetchedRecordings } from '@/models/items/collections';

export interface RecordingsResult extends FetchedRecordings {
  /** Recorded programmes; those of one series recording stand together in a list. */
  ids: (number | number[])[];
}

const isSeries = (item: RecordingModel | RecordingSeriesModel): item is RecordingSeriesModel =>
  item.modelType === 'recordingSeries';

function getSeriesIds(series: RecordingSeriesModel): RecordingsResult['ids'] {
  const single: number[] = [];
  const serial: number[] = [];
  for (const episode of series.getEpisodes()) {
    const ids = episode.data.type === 'SIMPLE' ? single : serial;
    ids.push(episode.getProgramId());
  }
  return serial.length ? [...single, serial] : single;
}

/** Adds what the guide needs for its marks. */
export function addRecordedIds(answer: FetchedRecordings): RecordingsResult {
  return {
    ...answer,
    ids: answer.items.flatMap((item) =>
      isSeries(item) ? getSeriesIds(item) : [item.getProgramId()],
    ),
  };
}
