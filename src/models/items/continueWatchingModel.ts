/*
 * Presents one unfinished-playback record to screens. The model answers the id, title, subtitle
 * and picture itself, and its constructor hands the same record and locale to one metadata object,
 * which answers the finer details. Both look the record's type up in one shared table, each with
 * its own fallback. The getters work their answers out from the record at each call. Questions
 * that neither class overrides get the neutral answers of the base classes.
 */
import { MINUTE, SECONDS_PER_MINUTE } from '@/base/time/units';
import type { ContinueWatchingRecord, ContinueWatchingType } from '../records/catalogue';
import { EmptyItem, EmptyMetaData } from './emptyAnswers';
import { getResizeImageUrl } from './images';
import { type ITEM_TYPES, modelType } from './kinds';
import {
  getAirDateText,
  getAirTimeText,
  getGenreName,
  getLocalizedValue,
  getRatingText,
  getStars,
  toText,
} from './recordParts';
import { formatTitle } from './titles';
import type { ImageDevice, ImageKind, ImageQuality, Locale } from './types';

type PlayedKind = 'vod' | 'recording' | 'tv';

/**
 * A type outside these keys is simply not found, so each lookup has to bring its own fallback.
 */
const KINDS: ReadonlyMap<ContinueWatchingType, PlayedKind> = new Map([
  ['VOD', modelType.vod],
  ['PVR', modelType.recording],
  ['ARCHIVE', modelType.tv],
]);

export class ContinueWatchingMetaData extends EmptyMetaData {
  readonly modelType = modelType.continueWatching;
  readonly data: ContinueWatchingRecord;
  readonly locale: Locale;

  constructor(record: ContinueWatchingRecord, locale: Locale = 'sk') {
    super();
    this.data = record;
    this.locale = locale;
  }

  override getClassName(): string {
    return KINDS.get(this.data.type) ?? '';
  }
  /** Whole minutes when the record names its length, exact ones when only the times are known. */
  override getMinutesDuration(): number {
    const { duration, startTimeUTC, endTimeUTC } = this.data;
    // The length counts in seconds: 5400 gives 90, and 89 gives 1 because 1.48 rounds down. A
    // length of 0 counts as unknown and falls through to the times.
    if (duration) return Math.round(duration / SECONDS_PER_MINUTE);
    if (!startTimeUTC || !endTimeUTC) return 0;
    // An unreadable date makes the difference NaN, which `|| 0` turns into 0. From 20:00:00 to
    // 20:45:30 the result is 45.5, without rounding.
    return (Date.parse(endTimeUTC) - Date.parse(startTimeUTC)) / MINUTE || 0;
  }
  override getParentalRatingString(): string | undefined {
    return getRatingText(this.data.parentalRating);
  }
  override getFiveStarRating(): number | undefined {
    return getStars(this.data.csfdRating);
  }
  override getAirDateString(): string | undefined {
    return getAirDateText(this.data.startTimeUTC);
  }
  override getAirTimeString(): string | undefined {
    return getAirTimeText(this.data.startTimeUTC, this.data.endTimeUTC);
  }
  override getGenreString(): string {
    // An empty category falls through to the genre list as well, which is read in the viewer's
    // language.
    return this.data.category || getGenreName(this.data.categories, this.locale);
  }
  override getReleaseYearString(): string | undefined {
    return toText(this.data.releaseYear);
  }
  override getCountryString(): string | undefined {
    return this.data.productionCountries;
  }
  override getChannelName(): string | undefined {
    return this.data.channelName;
  }
  override getChannelLogoUrl(): string | undefined {
    return this.data.channelLogoUrl;
  }
  getPlatform(): string | undefined {
    return this.data.pckg?.platform;
  }
}

/**
 * A title whose playback was left unfinished. It only presents the entry: the watched part stands in
 * the record, the position to resume from comes with the stream's address.
 */
export class ContinueWatchingModel extends EmptyItem {
  /**
   * The declared type also admits 'continue-watching', but the value set here is
   * 'continueWatching'.
   */
  readonly modelType: 'continueWatching' | typeof ITEM_TYPES.CONTINUE_WATCHING =
    modelType.continueWatching;
  readonly data: ContinueWatchingRecord;
  readonly metaData: ContinueWatchingMetaData;
  readonly locale: Locale;

  constructor(record?: ContinueWatchingRecord, locale: Locale = 'sk') {
    super();
    // The empty object lets getters read absent fields instead of failing. It has to be set before
    // the metadata is built, since that takes this very object.
    this.data = record ?? ({} as ContinueWatchingRecord);
    this.metaData = new ContinueWatchingMetaData(this.data, locale);
    this.locale = locale;
  }

  getId(): number {
    // With a schedule id of 9 and an id of 5 the answer is 9; a schedule id of 0 counts as absent.
    return this.data.scheduleId || this.data.id;
  }
  getTitle(): string {
    const { title, titles, episodeId, episodeTitle, startTimeUTC } = this.data;
    // Only the single title is joined with the episode's parts; a translated title is returned as
    // it stands.
    if (title) return formatTitle({ name: title, episodeId, episodeTitle, start: startTimeUTC });
    return getLocalizedValue(titles, this.locale) ?? '';
  }
  getSubtitle(): string {
    return this.data.description || (getLocalizedValue(this.data.descriptions, this.locale) ?? '');
  }
  /**
   * These defaults differ from those of the helper, which are HIGH and MOBILE: a call without
   * arguments appends "?w=220".
   */
  getImageUrl(
    type: ImageKind = 'PREVIEW',
    quality: ImageQuality = 'LOW',
    device: ImageDevice = 'TV',
  ): string | undefined {
    return getResizeImageUrl(this.data.imageUrl, type, quality, device);
  }
  override getIconUrl(): string | undefined {
    return this.data.channelLogoUrl;
  }
  getMetaData(): ContinueWatchingMetaData {
    return this.metaData;
  }
  getRawData(): ContinueWatchingRecord {
    return this.data;
  }
  /** The kind of what the entry plays. */
  getVideoType(): PlayedKind {
    // An unlisted type plays as 'vod' here, whereas the metadata's class name for it is ''.
    return KINDS.get(this.data.type) ?? modelType.vod;
  }
}
