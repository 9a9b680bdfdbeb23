/*
 * Gives neutral answers (undefined, '', 0, false or an empty list) to the questions of the item
 * and metadata interfaces. What has no sensible neutral answer stays abstract, so the compiler
 * makes each concrete model supply it. Neither class holds state of its own, and a subclass may
 * override just the answers that its record can give.
 */
import type { ModelType } from './kinds';
import type { ContentItemModel, ContentMetaData, Locale, Person } from './types';

// The answers of records that have nothing to say. A model overrides what its record can give, so
// that its class shows only what is special about its kind.

export abstract class EmptyItem implements ContentItemModel {
  abstract readonly modelType: ModelType;
  abstract readonly locale: Locale;
  /**
   * The types are taken from the interface, so a change there reaches this declaration by itself.
   */
  abstract getId(): ReturnType<ContentItemModel['getId']>;
  abstract getTitle(...args: Parameters<ContentItemModel['getTitle']>): string;
  abstract getSubtitle(): string | undefined;
  abstract getImageUrl(...args: Parameters<ContentItemModel['getImageUrl']>): string | undefined;
  abstract getMetaData(): ContentMetaData;

  /**
   * The unused parameter keeps the signature of the interface, so that an override can make use of
   * it.
   */
  getProgressPercent(_moment?: number | Date): number {
    return 0;
  }
  getCategory(): string | undefined {
    return undefined;
  }
  /**
   * Unknown is undefined here, while isAdult answers a plain false; a strict comparison tells the
   * two apart.
   */
  isBlocked(_limit?: number): boolean | undefined {
    return undefined;
  }
  isAdult(): boolean | undefined {
    return false;
  }
  getLicense(): ReturnType<ContentItemModel['getLicense']> {
    return undefined;
  }
  getSubtitleTime(): string | undefined {
    return undefined;
  }
  getIconUrl(): string | undefined {
    return undefined;
  }
  getPlaceholderUrl(): undefined {
    return undefined;
  }
  getChannelId(): number | undefined {
    return undefined;
  }
  hasTrailer(): boolean {
    return false;
  }
}

export abstract class EmptyMetaData implements ContentMetaData {
  /**
   * Subclasses set this after the base constructor has run, so a constructor here could not read
   * it yet.
   */
  abstract readonly modelType: ModelType;

  getClassName(): string {
    // Read at call time, when the subclass has set its kind. Kinds whose class name differs, such
    // as continue watching, override this.
    return this.modelType;
  }
  getMinutesDuration(): number {
    return 0;
  }
  getParentalRatingString(): string | undefined {
    return undefined;
  }
  getIconsStrings(): string[] {
    // Each call makes a new array, so a caller that changes its copy does not affect the next one.
    return [];
  }
  getHighlightString(): string {
    return '';
  }
  getFiveStarRating(): number | undefined {
    return undefined;
  }
  getAirDateString(): string | undefined {
    return undefined;
  }
  getAirTimeString(): string | undefined {
    return undefined;
  }
  getGenreString(): string | undefined {
    return undefined;
  }
  getReleaseYearString(): string | undefined {
    return undefined;
  }
  getNumberOfEpisodesString(): string | undefined {
    return undefined;
  }
  getCountryString(): string | undefined {
    return undefined;
  }
  getQuality(): string | undefined {
    return undefined;
  }
  getOriginalTitle(): string | undefined {
    return undefined;
  }
  getAvailableAudio(): string[] | undefined {
    return [];
  }
  getAvailableSubtitles(): string[] | undefined {
    return [];
  }
  getPeople(): Person[] {
    return [];
  }
  getChannelName(): string | undefined {
    return undefined;
  }
  getChannelLogoUrl(): string | undefined {
    return undefined;
  }
  getRemainingTime(_now?: number): number | undefined {
    return undefined;
  }
  getSeasonAndEpisodeString(): string | undefined {
    return undefined;
  }
}
