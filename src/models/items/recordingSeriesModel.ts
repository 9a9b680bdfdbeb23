import type { RecordingRecord } from '../records/catalogue';
import { GroupMetaData, GroupModel } from './groupModel';
import { modelType } from './kinds';
import { RecordingMetaData, type RecordingModel, toRecordingModels } from './recordingModel';
import type { Locale } from './types';

/** The parental rules read the first recording's rating through `metaData`. */
export class RecordingSeriesMetaData extends GroupMetaData<RecordingRecord, RecordingMetaData> {
  readonly modelType = modelType.recordingSeries;

  constructor(records: readonly RecordingRecord[] = [], locale: Locale = 'sk') {
    super(records, locale, new RecordingMetaData(records[0] ?? ({} as RecordingRecord)));
  }

  override getGenreString(): string {
    return this.metaData.getGenreString();
  }
}

/** The recordings of one series. */
export class RecordingSeriesModel extends GroupModel<RecordingModel, RecordingSeriesMetaData> {
  readonly modelType = modelType.recordingSeries;
  readonly metadata: RecordingSeriesMetaData;
  /** Attached by who lists recordings: the first recording's record, or its id alone. */
  data?: Partial<RecordingRecord>;

  constructor(records: readonly RecordingRecord[] = [], locale: Locale = 'sk') {
    super(toRecordingModels(records, locale), locale);
    this.metadata = new RecordingSeriesMetaData(records, locale);
  }

  getId(): string {
    return this.episodes[0]?.getId() ?? '';
  }
  getTitle(): string {
    return this.episodes[0]?.data.title ?? '';
  }
  isPlanned(): boolean {
    return this.episodes.some((episode) => episode.isPlanned());
  }
  isSomeRecorded(): boolean {
    return this.episodes.some((episode) => episode.isRecorded());
  }
  getDetailStartTime(): number | undefined {
    return this.episodes[0]?.data.startTime;
  }
}
