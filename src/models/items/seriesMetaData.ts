/*
 * Gives the descriptive facts of catalogue seasons and series. The shared base reads rating, stars
 * and genre from the series record, and country, quality, languages and people from the first
 * episode, so the order of the episodes matters. Subclasses supply the series record through
 * `getSeriesRecord` and add their own release year and original title.
 */
import type { MovieRecord, SeasonRecord, SeriesRecord } from '../records/catalogue';
import { EmptyMetaData } from './emptyAnswers';
import { modelType } from './kinds';
import { getGenreName, getRatingText, getStars, toText } from './recordParts';
import type { Locale, Person } from './types';
import { VODMetaData } from './vodModel';

/** What seasons and series share: the series' own facts, and those that only episodes know. */
abstract class EpisodesMetaData extends EmptyMetaData {
  readonly modelType = modelType.vod;
  readonly episodes: readonly MovieRecord[];
  readonly locale: Locale;

  constructor(episodes: readonly MovieRecord[], locale: Locale) {
    super();
    this.episodes = episodes;
    this.locale = locale;
  }

  /**
   * Subclasses set the record only after `super` returns, so the base constructor must not call
   * this.
   */
  protected abstract getSeriesRecord(): SeriesRecord;

  private getFirstEpisode(): VODMetaData | undefined {
    // Built anew on each call, to reuse the film rules for genre and people; undefined when there
    // are no episodes.
    return this.episodes[0] && new VODMetaData(this.episodes[0], this.locale);
  }

  override getParentalRatingString(): string | undefined {
    return getRatingText(this.getSeriesRecord().parentalRating);
  }
  override getFiveStarRating(): number | undefined {
    return getStars(this.getSeriesRecord().csfdRating);
  }
  override getGenreString(): string | undefined {
    // `||` rather than `??`, because a missing genre name comes back as an empty string and must
    // also lead on to the first episode.
    return (
      getGenreName(this.getSeriesRecord().categories, this.locale) ||
      this.getFirstEpisode()?.getGenreString()
    );
  }
  override getCountryString(): string | undefined {
    return this.episodes[0]?.productionCountries;
  }
  override getQuality(): string | undefined {
    return this.episodes[0]?.quality;
  }
  override getAvailableAudio(): string[] | undefined {
    return this.episodes[0]?.dubbedLanguage;
  }
  override getAvailableSubtitles(): string[] | undefined {
    return this.episodes[0]?.subtitles;
  }
  override getPeople(): Person[] {
    return this.getFirstEpisode()?.getPeople() ?? [];
  }
}

/**
 * Year and original title are the season's own, while rating, stars and genre remain those of the
 * series.
 */
export class SeasonMetaData extends EpisodesMetaData {
  readonly series: SeriesRecord;
  readonly season: SeasonRecord;

  constructor(
    series: SeriesRecord,
    season: SeasonRecord,
    episodes: readonly MovieRecord[] = [],
    locale: Locale = 'sk',
  ) {
    super(episodes, locale);
    this.series = series;
    this.season = season;
  }

  protected getSeriesRecord(): SeriesRecord {
    return this.series;
  }
  override getReleaseYearString(): string | undefined {
    return toText(this.season.releaseYear);
  }
  override getOriginalTitle(): string | undefined {
    return this.season.titleOriginal;
  }
  /**
   * Counts the episodes handed in, not a number from the record; an empty season gives "0".
   */
  override getNumberOfEpisodesString(): string {
    return String(this.episodes.length);
  }
}

/**
 * `SeriesModel` passes the episodes of all seasons in their given order, so the first one need not
 * belong to the first season.
 */
export class SeriesMetaData extends EpisodesMetaData {
  readonly detail: SeriesRecord;

  constructor(series: SeriesRecord, episodes: readonly MovieRecord[] = [], locale: Locale = 'sk') {
    super(episodes, locale);
    this.detail = series;
  }

  protected getSeriesRecord(): SeriesRecord {
    return this.detail;
  }
  override getReleaseYearString(): string | undefined {
    return toText(this.detail.releaseYear);
  }
  override getOriginalTitle(): string | undefined {
    return this.detail.titleOriginal;
  }
}
