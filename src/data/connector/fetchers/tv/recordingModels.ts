import type { GroupedRecording } from '@/models/items/groupRecordingsByPlatform';
import { RecordingModel } from '@/models/items/recordingModel';
import { RecordingSeriesModel } from '@/models/items/recordingSeriesModel';
import type { RecordingRecord } from '@/models/records/catalogue';

export type MergedRecording = GroupedRecording<RecordingRecord>;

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
  const episodes = new Map<number, RecordingRecord[]>();
  const entries: (MergedRecording | RecordingRecord[])[] = [];
  for (const recording of recordings) {
    const seriesId = getSeriesId(recording.value);
    if (!seriesId || !recording.value) {
      entries.push(recording);
      continue;
    }
    const known = episodes.get(seriesId);
    if (known) {
      known.push(recording.value);
    } else {
      const first = [recording.value];
      episodes.set(seriesId, first);
      entries.push(first);
    }
  }
  return entries.map((entry) =>
    Array.isArray(entry)
      ? new RecordingSeriesModel(entry, locale)
      : toRecordingModel(entry, locale),
  );
}
