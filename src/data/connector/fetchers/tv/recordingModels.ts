/*
 * Turns recordings already merged across platforms into models for display. `groupSeries` converts
 * each one, collects those with the same series id and leaves the others single, keeping the order
 * of first appearance.
 */
import { type GroupedRecording, RecordingModel, RecordingSeriesModel } from '@/models/items';
import type { RecordingRecord } from '@/models/records/catalogue';

export type MergedRecording = GroupedRecording<RecordingRecord>;

/**
 * The flag decides: a series id on a programme not flagged as a series is ignored.
 */
function getSeriesId(record?: RecordingRecord): number | undefined {
  const program = record?.schedule?.program;
  return program?.programFlag?.series ? program.programValue?.seriesId : undefined;
}

export const toRecordingModel = ({ value, ids }: MergedRecording, locale: string) =>
  new RecordingModel(value, ids, locale);

/** One model for each series, standing where its first episode stood, and one for each other recording. */
export function groupSeries(
  recordings: readonly MergedRecording[],
  locale: string,
): (RecordingModel | RecordingSeriesModel)[] {
  const bySeries = new Map<number, RecordingModel[]>();
  const entries: (RecordingModel | RecordingModel[])[] = [];
  for (const recording of recordings) {
    const model = toRecordingModel(recording, locale);
    const seriesId = getSeriesId(recording.value);
    const known = seriesId ? bySeries.get(seriesId) : undefined;
    if (known) known.push(model);
    else if (seriesId) {
      // The same array goes into the map and into `entries`, so an episode pushed later through
      // the map also appears at the first one's place.
      const first = [model];
      bySeries.set(seriesId, first);
      entries.push(first);
    } else entries.push(model);
  }
  // An array marks a series, even one with a single episode.
  return entries.map((entry) =>
    Array.isArray(entry) ? RecordingSeriesModel.fromEpisodes(entry, locale) : entry,
  );
}
