import { DAY } from '@/base/time/units';
import { getProgressPercentage } from '@/base/values';
import type { RecordingPlatform, RecordingRecord } from '../records/catalogue';
import { modelType, RecordPlatformEnum } from './kinds';
import { ON_DEMAND_CHANNEL, ProgramMetaData } from './programMetaData';
import { type RecordingModel, toRecordingModels } from './recordingModel';
import { getProgramImageUrl, isRatedAtOrAbove } from './recordParts';
import { formatTitle, TITLE_FORMATS } from './titles';
import type {
  ContentItemModel,
  ImageDevice,
  ImageKind,
  ImageQuality,
  Locale,
  ProgramDetail,
  TitleFormat,
  TitleTranslations,
} from './types';

/** From here on a progress value is an instant, below it an elapsed time. */
const FIRST_INSTANT = 365 * DAY;

type ScheduleStatus = 'future' | 'live' | 'archive' | 'expired';
type BroadcastRecordingStatus = 'unset' | 'scheduled' | 'recorded' | 'archived';

/** Of the middleware's configuration, what programmes need. */
export interface ArchiveConfig {
  archiveSchedulesValidInMillis?: number;
}

/** What the guide adds to its own copies of programmes. */
interface ProgramMarks {
  /** Packaged pictures, in the order of `iconsAsString`. */
  icons?: unknown[];
  iconsAsString?: string[];
  isLocked?: boolean;
  isAgeBlocked?: boolean;
  /** What `name` was before the short show title took its place. */
  ownName?: string;
}

type ProgramData = ProgramDetail & ProgramMarks;

type ProgramKind = typeof modelType.tv | typeof modelType.recording;

/** One showing of a programme on a channel. */
export class ProgramModel<Kind extends ProgramKind = typeof modelType.tv>
  implements ContentItemModel
{
  // Only the class below is of the other kind.
  readonly modelType = modelType.tv as NoInfer<Kind>;
  readonly data: ProgramData;
  readonly locale: Locale;
  readonly metaData: ProgramMetaData;
  /** Without it, ended programmes that name no archive window count as expired. */
  config?: ArchiveConfig;
  readonly recordings: RecordingModel[];

  constructor(
    detail?: ProgramData,
    locale: Locale = 'sk',
    config?: ArchiveConfig,
    recordings: readonly RecordingRecord[] = [],
  ) {
    this.data = detail ?? ({} as ProgramData);
    this.locale = locale;
    this.metaData = new ProgramMetaData(this.data);
    this.config = config;
    this.recordings = recordings.length > 0 ? toRecordingModels(recordings, locale) : [];
  }

  /** A model of the same showing with other data; this one stays as it is. */
  copyWith(changes: Partial<ProgramData>, config = this.config): ProgramModel {
    const copy = new ProgramModel({ ...this.data, ...changes }, this.locale, config);
    copy.recordings.push(...this.recordings);
    return copy;
  }

  getId(): number {
    return this.data.id;
  }
  getTitle(
    format: TitleFormat = TITLE_FORMATS.TITLE_NUMBERING_EPISODE,
    translations: TitleTranslations = {},
  ): string {
    return formatTitle(this.data, format, translations, this.isSeries()) ?? '';
  }
  getSubtitle(): string | undefined {
    return this.data.longDescription;
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    return getProgramImageUrl(this.data.images, type, quality, device);
  }
  /** `moment` is an instant, or an elapsed time in milliseconds. */
  getProgressPercent(moment: number | Date = Date.now()): number {
    const { start, end } = this.data;
    const value = Number(moment);
    return getProgressPercentage(value >= FIRST_INSTANT ? value - start : value, end - start);
  }
  getCategory(): string {
    return this.data.category ?? '';
  }
  getMetaData(): ProgramMetaData {
    return this.metaData;
  }
  isBlocked(limit?: number): boolean | undefined {
    return isRatedAtOrAbove(limit, this.data.parentalRatingStr || this.data.parentalRating);
  }
  isAdult(): boolean {
    return Boolean(this.data.ao || this.data.adult);
  }
  getIconUrl(): string | undefined {
    return this.data.channelLogoUrl;
  }
  getChannelId(): number {
    return this.data.channelId;
  }

  getLicense(): undefined {
    return undefined;
  }
  getSubtitleTime(): undefined {
    return undefined;
  }
  getPlaceholderUrl(): undefined {
    return undefined;
  }
  hasTrailer(): boolean {
    return false;
  }

  getData(): ProgramData {
    return this.data;
  }
  getChannelName(): string {
    return this.data.channelname;
  }
  getChannelType(): string | undefined {
    return this.data.channelType;
  }
  getStartTime(): number {
    return this.data.start;
  }
  getEndTime(): number {
    return this.data.end;
  }
  getDuration(): number {
    return this.data.end - this.data.start;
  }
  getProgramId(): number {
    return this.data.programId || 0;
  }
  getSeriesId(): number | undefined {
    return this.data.seriesId;
  }
  getEpisodeId(): number | undefined {
    return this.data.episodeId;
  }
  getScheduleFlag(): NonNullable<ProgramDetail['scheduleFlag']> {
    return this.data.scheduleFlag ?? {};
  }
  getProgramFlag(): ProgramDetail['programFlag'] {
    return this.data.programFlag;
  }
  /** Nothing when the record does not say; titles then treat the programme as a series. */
  isSeries(): boolean | undefined {
    return this.data.series ?? this.data.programFlag?.series;
  }
  hasArchive(): boolean | undefined {
    return this.data.hasArchive;
  }
  hasThumbnails(): boolean {
    return Boolean(this.data.thumbnailsEnabled);
  }
  isSeekingForbidden(): boolean | undefined {
    return this.data.seekingForbidden;
  }

  isArchivePlayable(now: number = Date.now()): boolean {
    const { archiveFrom, archiveTo } = this.data;
    return Boolean(archiveFrom && archiveTo && archiveFrom < now && now < archiveTo);
  }

  isRecordableOnPlatform(platform: RecordingPlatform, now: number = Date.now()): boolean {
    const until = this.data.recordingEnabledUntil?.[platform];
    return Boolean(until) && this.data.channelType !== ON_DEMAND_CHANNEL && now < Number(until);
  }
  isRecordable(now: number = Date.now()): boolean {
    return (
      this.isRecordableOnPlatform(RecordPlatformEnum.Go, now) ||
      this.isRecordableOnPlatform(RecordPlatformEnum.Iptv, now)
    );
  }

  getScheduleStatus(now: number = Date.now(), preferArchiveWindow = true): ScheduleStatus {
    const { start, end, archiveFrom, archiveTo } = this.data;
    if (start > now) return 'future';
    // Not `end >= now`: a record without times counts as on air.
    if (!(end < now)) return 'live';
    // Null is a window too, a closed one.
    const hasWindow = archiveFrom !== undefined && archiveTo !== undefined;
    const isArchived =
      preferArchiveWindow && hasWindow
        ? this.isArchivePlayable(now)
        : end >= now - (this.config?.archiveSchedulesValidInMillis ?? Number.NaN);
    return isArchived ? 'archive' : 'expired';
  }

  getRecordings(): RecordingModel[] {
    return this.recordings;
  }
  /** Told by the programme's own times, not by those of its recording. */
  getRecordingStatus(now: number = Date.now()): BroadcastRecordingStatus {
    if (this.recordings.length === 0) return 'unset';
    if (now < this.data.start) return 'scheduled';
    return now > this.data.end ? 'archived' : 'recorded';
  }
}

/** A showing that plays and reads as its recording. `RecordingModel` knows the recording alone. */
export class RecordedProgramModel extends ProgramModel<typeof modelType.recording> {
  override readonly modelType = modelType.recording;
}

/** Where only the showing matters. `instanceof ProgramModel` tells it from all other items. */
export type AnyProgramModel = ProgramModel | RecordedProgramModel;

/** A copy, for the data access keeps the programme itself. */
export function asRecording({
  data,
  locale,
  config,
  recordings,
}: AnyProgramModel): RecordedProgramModel {
  const copy = new RecordedProgramModel({ ...data }, locale, config);
  copy.recordings.push(...recordings);
  return copy;
}
