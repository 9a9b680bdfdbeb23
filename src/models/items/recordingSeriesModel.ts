import type { RecordingRecord } from '@/data/connector/types/records';
import { EmptyItem, EmptyMetaData } from './emptyAnswers';
import { groupRecordingsByPlatform } from './groupRecordingsByPlatform';
import { modelType } from './kinds';
import { RecordingMetaData, RecordingModel } from './recordingModel';
import type { ImageDevice, ImageKind, ImageQuality, Locale } from './types';

export class RecordingSeriesMetaData extends EmptyMetaData {
  readonly modelType = modelType.recordingSeries;
  readonly episodes: readonly RecordingRecord[];
  readonly locale: Locale;
  /** The view of the first recording; the parental rules read its rating through here. */
  readonly metaData: RecordingMetaData;

  constructor(records: readonly RecordingRecord[] = [], locale: Locale = 'sk') {
    super();
    this.episodes = records;
    this.locale = locale;
    this.metaData = new RecordingMetaData(records[0] ?? ({} as RecordingRecord));
  }

  override getParentalRatingString(): string | undefined {
    return this.metaData.getParentalRatingString();
  }
  override getIconsStrings(): string[] {
    return this.metaData.getIconsStrings();
  }
  override getGenreString(): string {
    return this.metaData.getGenreString();
  }
  override getReleaseYearString(): string {
    return this.metaData.getReleaseYearString();
  }
  override getNumberOfEpisodesString(): string {
    return String(this.episodes.length);
  }
  override getChannelName(): string | undefined {
    return this.metaData.getChannelName();
  }
  override getChannelLogoUrl(): string | undefined {
    return this.metaData.getChannelLogoUrl();
  }
}

/** The recordings of one series, drawn as one item; it answers for its first recording. */
export class RecordingSeriesModel extends EmptyItem {
  readonly modelType = modelType.recordingSeries;
  readonly locale: Locale;
  readonly episodes: RecordingModel[];
  readonly metadata: RecordingSeriesMetaData;
  /** Attached by who lists recordings: the first recording's record, or its id alone. */
  data?: Partial<RecordingRecord>;

  constructor(records: readonly RecordingRecord[] = [], locale: Locale = 'sk') {
    super();
    this.locale = locale;
    this.episodes = groupRecordingsByPlatform(records).map(
      ({ value, ids }) => new RecordingModel(value, ids, locale),
    );
    this.metadata = new RecordingSeriesMetaData(records, locale);
  }

  getId(): string {
    return this.episodes[0]?.getId() ?? '';
  }
  getTitle(): string {
    return this.episodes[0]?.data.title ?? '';
  }
  getSubtitle(): string | undefined {
    return this.episodes[0] ? this.episodes[0].getSubtitle() : '';
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    return this.episodes[0]?.getImageUrl(type, quality, device);
  }
  override getCategory(): string | undefined {
    return this.episodes[0]?.getCategory();
  }
  override getIconUrl(): string | undefined {
    return this.episodes[0] ? this.episodes[0].getIconUrl() : '';
  }
  override isBlocked(limit?: number): boolean | undefined {
    return this.episodes[0] ? this.episodes[0].isBlocked(limit) : false;
  }
  override isAdult(): boolean | undefined {
    return this.episodes[0] ? this.episodes[0].isAdult() : false;
  }
  getMetaData(): RecordingSeriesMetaData {
    return this.metadata;
  }
  getEpisodes(): RecordingModel[] {
    return this.episodes;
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
