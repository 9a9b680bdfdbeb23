/*
 * Wraps a catalogue movie record in the item model that screens read. `VODModel` answers for
 * identity, texts, image, progress and licence, and hands out one `VODMetaData`, built in its
 * constructor over the same record, for the detail facts. Values are derived from the record on
 * each call, mostly through the shared record helpers, and nothing here writes to it.
 */
import { SECONDS_PER_MINUTE, secondsToMilliseconds } from '@/base/time/units';
import { getProgressPercentage } from '@/base/values';
import type { MovieRecord, PackageRecord } from '../records/catalogue';
import { EmptyItem, EmptyMetaData } from './emptyAnswers';
import { modelType } from './kinds';
import {
  getCatalogueImageUrl,
  getCategoryName,
  getGenreName,
  getLocalizedValue,
  getRatingText,
  getStars,
  isRatedAtOrAbove,
  splitNames,
  toPeople,
  toText,
} from './recordParts';
import type { ImageDevice, ImageKind, ImageQuality, LicenseWindow, Locale, Person } from './types';

const parseDate = (text: string | undefined): number | undefined => {
  // Missing or empty text goes straight to NaN, and unreadable text ends there too, so one check
  // turns all three into undefined. Without it a NaN bound would make every comparison false.
  const time = text ? new Date(text).getTime() : Number.NaN;
  return Number.isNaN(time) ? undefined : time;
};

/** When a title may be watched. */
export class License implements LicenseWindow {
  readonly from?: number;
  readonly to?: number;

  constructor(licenceFrom?: string, licenceTo?: string) {
    this.from = parseDate(licenceFrom);
    this.to = parseDate(licenceTo);
  }
}

export class VODMetaData extends EmptyMetaData {
  readonly modelType = modelType.vod;
  readonly detail: MovieRecord;
  readonly locale: Locale;

  constructor(record: MovieRecord, locale: Locale = 'sk') {
    super();
    this.detail = record;
    this.locale = locale;
  }

  override getMinutesDuration(): number {
    // Seconds to whole minutes: 5400 gives 90, and 5430 is 90.5, which rounds to 91. A missing
    // duration makes NaN, which `|| 0` turns into 0.
    return Math.round(this.detail.duration / SECONDS_PER_MINUTE) || 0;
  }
  override getParentalRatingString(): string | undefined {
    return getRatingText(this.detail.parentalRating);
  }
  override getFiveStarRating(): number | undefined {
    return getStars(this.detail.csfdRating);
  }
  override getGenreString(): string {
    return getGenreName(this.detail.categories, this.locale);
  }
  override getReleaseYearString(): string | undefined {
    return toText(this.detail.releaseYear);
  }
  override getCountryString(): string | undefined {
    return this.detail.productionCountries;
  }
  override getQuality(): string | undefined {
    return this.detail.quality;
  }
  override getOriginalTitle(): string | undefined {
    return this.detail.titleOriginal;
  }
  override getAvailableAudio(): string[] | undefined {
    return this.detail.dubbedLanguage;
  }
  override getAvailableSubtitles(): string[] | undefined {
    return this.detail.subtitles;
  }
  override getPeople(): Person[] {
    // The record holds each group as one comma-delimited text, so both are split first. Directors
    // are the first argument, actors the second.
    return toPeople(splitNames(this.detail.director), splitNames(this.detail.actors));
  }
  getPlatform(): string | undefined {
    return this.detail.pckg?.platform;
  }
}

/** A film, or an episode outside its season. */
export class VODModel extends EmptyItem {
  /**
   * The type is wider than the value so that a subclass can declare itself an episode.
   */
  readonly modelType: 'vod' | 'episode' = modelType.vod;
  readonly data: MovieRecord;
  readonly metaData: VODMetaData;
  readonly locale: Locale;

  constructor(record?: MovieRecord, locale: Locale = 'sk') {
    super();
    // An empty object lets the model exist without a record. The cast hides that required fields
    // are then undefined, so `getId` returns undefined despite its type.
    this.data = record ?? ({} as MovieRecord);
    this.metaData = new VODMetaData(this.data, locale);
    // The records mark Czech text as 'cs', so 'cz' must be mapped before the title, description
    // and category lookups in this class.
    this.locale = locale === 'cz' ? 'cs' : locale;
  }

  getId(): number {
    return this.data.id;
  }
  getTitle(): string {
    // A record without titles gives empty text, even if it has an original title.
    if (!this.data.titles) return '';
    // `||` also skips an empty translation, so the original title is tried next.
    return getLocalizedValue(this.data.titles, this.locale) || this.data.titleOriginal || '';
  }
  getSubtitle(): string {
    return getLocalizedValue(this.data.descriptions, this.locale) ?? '';
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    return getCatalogueImageUrl(this.data.images, type, quality, device);
  }
  /** `position` in milliseconds. */
  override getProgressPercent(position: number | Date = 0): number {
    // Both arguments must be in milliseconds: a duration of 5400 seconds is passed as 5,400,000.
    // `Number` turns a Date into its time stamp.
    return getProgressPercentage(Number(position), secondsToMilliseconds(this.data.duration));
  }
  override getCategory(): string {
    return getCategoryName(this.data.categories, this.locale);
  }
  getMetaData(): VODMetaData {
    return this.metaData;
  }
  override isBlocked(limit?: number): boolean | undefined {
    return isRatedAtOrAbove(limit, this.data.parentalRating);
  }
  override isAdult(): boolean | undefined {
    return this.data.adult;
  }
  override getLicense(): License {
    // Builds a new object on each call, even when the record has neither date, so callers must
    // test `from` and `to` rather than the licence itself.
    return new License(this.data.licenceFrom, this.data.licenceTo);
  }
  override getSubtitleTime(): string | undefined {
    return toText(this.data.releaseYear);
  }
  override hasTrailer(): boolean {
    // The trailer may be text or a flag; empty text counts as none.
    return Boolean(this.data.trailer);
  }

  getRawData(): MovieRecord {
    // Hands out the model's own record, not a copy, so a caller that changed it would change the
    // model's answers too.
    return this.data;
  }
  hasThumbnails(): boolean {
    return Boolean(this.data.thumbnailsEnabled);
  }
  /** Seconds. */
  getDuration(): number {
    return this.data.duration || 0;
  }
  getPackage(): PackageRecord | undefined {
    return this.data.pckg;
  }
  getLabels(): string[] | undefined {
    return this.data.labels;
  }
}
