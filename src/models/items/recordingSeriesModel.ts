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

  constructor(
    records: readonly RecordingRecord[] = [],
    locale: Locale = 'sk',
    episodes: RecordingModel[] = toRecordingModels(records, locale),
  ) {
    super(episodes, locale);
    this.metadata = new RecordingSeriesMetaData(records, locale);
  }

  /** Of recordings that know their ids on both platforms, which single records don't. */
  static fromEpisodes(episodes: RecordingModel[], locale: Locale): RecordingSeriesModel {
    const records = episodes.map((episode) => episode.data);
    const series = new RecordingSeriesModel(records, locale, episodes);
    series.data = records[0];
    return series;
  }

  /** The same series with other episodes; this one stays as it is. */
  copyWith(episodes: RecordingModel[]): RecordingSeriesModel {
    return RecordingSeriesModel.fromEpisodes(episodes, this.locale);
  }

  getId(): string {
    return this.episodes[0]?.getId() ?? '';
  }
  getTitle(): string {
    return this.episodes[0]?.data.title ?? '';
  }
  /** The id of the programme's series, which all its recordings share. */
  getSeriesId(): number | undefined {
    return this.episodes[0]?.data.schedule?.program?.programValue?.seriesId;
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
