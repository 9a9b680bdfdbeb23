/*
 * Presents a recording record as an item for display: the model answers for identity, title,
 * picture and status, and its metadata object for the descriptive facts. Both read the same record
 * and reach the programme through `schedule`, which may be absent, so programme facts are read
 * with optional chaining. The base classes answer whatever is not overridden here. Lists enter
 * through `toRecordingModels`, which joins the records of both platforms first and then builds one
 * model for each joined entry.
 */
import { MINUTE } from '@/base/time/units';
import type { RecordingRecord, ScheduleProgram } from '../records/catalogue';
import { EmptyItem, EmptyMetaData } from './emptyAnswers';
import { groupRecordingsByPlatform } from './groupRecordingsByPlatform';
import { modelType } from './kinds';
import {
  getAirDateText,
  getAirTimeText,
  getFullName,
  getProgramImageUrl,
  getRatingText,
  getSetFlags,
  isRatedAtOrAbove,
  toPeople,
  toText,
} from './recordParts';
import { formatTitle, TITLE_FORMATS } from './titles';
import type {
  ImageDevice,
  ImageKind,
  ImageQuality,
  Locale,
  Person,
  RecordingPlatformIds,
  TitleFormat,
  TitleTranslations,
} from './types';

export class RecordingMetaData extends EmptyMetaData {
  readonly modelType = modelType.recording;
  readonly detail: RecordingRecord;

  constructor(detail: RecordingRecord) {
    super();
    this.detail = detail;
  }

  /**
   * Undefined when the schedule or its programme is missing; each getter then settles on its own
   * empty answer.
   */
  private get program(): Partial<ScheduleProgram> | undefined {
    return this.detail.schedule?.program;
  }

  getDetail(): RecordingRecord {
    return this.detail;
  }
  override getMinutesDuration(): number {
    // Missing times make the difference NaN, which `|| 0` turns into 0.
    return Math.floor((this.detail.endTime - this.detail.startTime) / MINUTE) || 0;
  }
  override getParentalRatingString(): string | undefined {
    return getRatingText(this.program?.programValue?.parentalRating);
  }
  override getIconsStrings(): string[] {
    return getSetFlags(this.detail.schedule?.scheduleFlag);
  }
  /**
   * The date comes from the schedule but the hours from the recording itself, so without a
   * schedule the date is undefined while the hours can still show.
   */
  override getAirDateString(): string | undefined {
    return getAirDateText(this.detail.schedule?.startTime);
  }
  override getAirTimeString(): string | undefined {
    return getAirTimeText(this.detail.startTime, this.detail.endTime);
  }
  override getGenreString(): string {
    return this.program?.programCategory?.desc ?? '';
  }
  override getReleaseYearString(): string {
    return toText(this.program?.programValue?.creationYear) ?? '';
  }
  override getOriginalTitle(): string | undefined {
    return this.program?.originalTitle;
  }
  override getPeople(): Person[] {
    const role = this.program?.programRole;
    // A missing role or list arrives as undefined, and the defaults of `toPeople` make it an empty
    // list.
    return toPeople(role?.directors?.map(getFullName), role?.actors?.map(getFullName));
  }
  override getChannelName(): string | undefined {
    return this.detail.channelName;
  }
  override getChannelLogoUrl(): string | undefined {
    return this.detail.channelLogo;
  }
  /** Rounded down, unlike a programme's: the last minute counts as over. */
  override getRemainingTime(now: number = Date.now()): number | undefined {
    const { startTime, endTime } = this.detail;
    // Both comparisons are strict, so the exact start and end give undefined, as do missing times.
    // With 90 seconds left the result is 1, with 30 seconds 0; 0 therefore still means running.
    return now > startTime && now < endTime ? Math.floor((endTime - now) / MINUTE) : undefined;
  }
}

/** One recorded or planned programme, with its ids on both platforms. */
export class RecordingModel extends EmptyItem {
  readonly modelType = modelType.recording;
  readonly data: RecordingRecord;
  readonly ids: RecordingPlatformIds;
  readonly metaData: RecordingMetaData;
  readonly locale: Locale;

  constructor(record?: RecordingRecord, ids: RecordingPlatformIds = {}, locale: Locale = 'sk') {
    super();
    // An empty object takes the place of a missing record, so getters need no check. Fields typed
    // as present, such as the start time, can then be undefined.
    this.data = record ?? ({} as RecordingRecord);
    this.ids = ids;
    this.metaData = new RecordingMetaData(this.data);
    this.locale = locale;
  }

  private get program(): Partial<ScheduleProgram> | undefined {
    return this.data.schedule?.program;
  }

  getId(): string {
    // The schedule's id, not that of the recording on a platform; those are in `ids`. All
    // recordings without a schedule share the empty id.
    return String(this.data.schedule?.scheduleId ?? '');
  }
  getTitle(
    format: TitleFormat = TITLE_FORMATS.NUMBERING_EPISODE,
    translations: TitleTranslations = {},
  ): string {
    const program = this.program;
    // Without a programme the title is empty, even when the record has a `title` of its own.
    if (!program) return '';
    const input = {
      name: program.title ?? '',
      episodeId: program.programValue?.episodeId,
      episodeTitle: program.episodeTitle,
      start: this.data.startTime,
    };
    // When the programme has no series flag, undefined is passed on, and titles then treat it as a
    // series.
    return formatTitle(input, format, translations, program.programFlag?.series);
  }
  getSubtitle(): string | undefined {
    return this.data.description;
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    return getProgramImageUrl(this.program?.images, type, quality, device);
  }
  override getCategory(): string {
    return this.program?.programCategory?.desc ?? '';
  }
  getMetaData(): RecordingMetaData {
    return this.metaData;
  }
  override isBlocked(limit?: number): boolean | undefined {
    // No schedule means no rating, so the answer is a plain false. With a schedule but no
    // programme, the comparison decides on an undefined code.
    if (!this.data.schedule) return false;
    return isRatedAtOrAbove(limit, this.program?.programValue?.parentalRating);
  }
  override isAdult(): boolean | undefined {
    return this.data.schedule ? this.program?.programValue?.ao : false;
  }
  override getIconUrl(): string | undefined {
    return this.data.channelLogo;
  }
  override getChannelId(): number {
    return this.data.channelId;
  }

  getData(): RecordingRecord {
    return this.data;
  }
  getIds(): RecordingPlatformIds {
    return this.ids;
  }
  /** Made as part of a series recording. */
  isSeries(): boolean {
    return this.data.type === 'SERIES';
  }
  /**
   * Goes by the record's `status` alone: a planned recording whose end has passed is still planned
   * here, but 'archived' in `getRecordingStatus`.
   */
  isPlanned(): boolean {
    return this.data.status === 'planned';
  }
  isRecorded(): boolean {
    return this.data.status === 'done';
  }
  getChannelName(): string {
    return this.data.channelName;
  }
  getStartTime(): number {
    return this.data.startTime;
  }
  getEndTime(): number {
    return this.data.endTime;
  }
  getProgramId(): number {
    return this.data.programId;
  }
  /**
   * A programme may carry a series id although it was recorded singly; this then gives undefined.
   */
  getSeriesId(): number | undefined {
    return this.isSeries() ? this.program?.programValue?.seriesId : undefined;
  }
  hasThumbnails(): boolean {
    return Boolean(this.data.thumbnailsEnabled);
  }
  getValidTo(): number | undefined {
    return this.data.validTo;
  }
  /** Told by the times alone, whatever `status` says. */
  getRecordingStatus(now: number = Date.now()): 'scheduled' | 'recorded' | 'archived' {
    // The exact start and end count as 'recorded'. So do missing times, because comparing with
    // undefined is false both times.
    if (now < this.data.startTime) return 'scheduled';
    return now > this.data.endTime ? 'archived' : 'recorded';
  }
}

/** One model for each recorded programme, whatever number of platforms recorded it. */
export const toRecordingModels = (
  records: readonly RecordingRecord[],
  locale: Locale,
): RecordingModel[] =>
  groupRecordingsByPlatform(records).map(
    ({ value, ids }) => new RecordingModel(value, ids, locale),
  );
