import type { ProgramDetail } from '../records/catalogue';
import type { ImageDevice, ImageKind, ImageQuality } from './images';
import type { ModelType, personType } from './kinds';
import type { TitleFormat, TitleTranslations } from './titles';

export type { ImageDevice, ImageKind, ImageQuality, ProgramDetail, TitleFormat, TitleTranslations };

export type Locale = string;

/** The ids of one programme's recording on the two platforms; absent where it has none. */
export interface RecordingPlatformIds {
  go?: number;
  iptv?: number;
}

export interface Person {
  personType: keyof typeof personType;
  name: string;
}

/** Milliseconds; a bound that the record does not name is absent. */
export interface LicenseWindow {
  from?: number;
  to?: number;
}

/**
 * What every item model answers, whatever it wraps. An answer that the record cannot give is an
 * empty value, never a failure.
 */
export interface ContentItemModel {
  readonly modelType: ModelType;
  readonly locale: Locale;
  getId(): number | string | undefined;
  getTitle(format?: TitleFormat, translations?: TitleTranslations): string;
  getSubtitle(): string | undefined;
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined;
  /** `moment`: an instant for programmes, a position in milliseconds for films. */
  getProgressPercent(moment?: number | Date): number;
  getCategory(): string | undefined;
  getMetaData(): ContentMetaData;
  /** Whether the item is rated at or above the age limit; nothing when either is missing. */
  isBlocked(limit?: number): boolean | undefined;
  isAdult(): boolean | undefined;
  getLicense(): LicenseWindow | undefined;
  getSubtitleTime(): string | undefined;
  getIconUrl(): string | undefined;
  getPlaceholderUrl(): undefined;
  getChannelId(): number | undefined;
  hasTrailer(): boolean;
}

/** The facts about an item that detail pages and the player show. */
export interface ContentMetaData {
  readonly modelType: ModelType;
  /** The kind used for styling. */
  getClassName(): string;
  getMinutesDuration(): number;
  getParentalRatingString(): string | undefined;
  getIconsStrings(): string[];
  getHighlightString(): string;
  /** 0 to 5 in halves. */
  getFiveStarRating(): number | undefined;
  getAirDateString(): string | undefined;
  getAirTimeString(): string | undefined;
  getGenreString(): string | undefined;
  getReleaseYearString(): string | undefined;
  getNumberOfEpisodesString(): string | undefined;
  getCountryString(): string | undefined;
  getQuality(): string | undefined;
  getOriginalTitle(): string | undefined;
  getAvailableAudio(): string[] | undefined;
  getAvailableSubtitles(): string[] | undefined;
  getPeople(): Person[];
  getChannelName(): string | undefined;
  getChannelLogoUrl(): string | undefined;
  /** Minutes left while a broadcast runs. */
  getRemainingTime(now?: number): number | undefined;
  getSeasonAndEpisodeString(): string | undefined;
}
