/*
 * Builds a tree of series, seasons and episodes from one series record and a flat list of episode
 * records. The series model groups the episodes by season id, and each season wraps its share in
 * episode models that point back to it. The whole tree is made in the constructors, and the same
 * series record and locale are handed down, which lets a season use the series' pictures, category
 * and rating.
 */
import { zeroPad } from '@/base/time/digits';
import type { MovieRecord, SeasonRecord, SeriesRecord } from '../records/catalogue';
import { EmptyItem } from './emptyAnswers';
import { modelType } from './kinds';
import {
  getCatalogueImageUrl,
  getCategoryName,
  getLocalizedValue,
  isRatedAtOrAbove,
} from './recordParts';
import { SeasonMetaData, SeriesMetaData } from './seriesMetaData';
import { TITLE_FORMATS } from './titles';
import type { ImageDevice, ImageKind, ImageQuality, Locale, TitleFormat } from './types';
import { type License, VODMetaData, VODModel } from './vodModel';

export class EpisodeMetaData extends VODMetaData {
  readonly season?: SeasonModel;
  /** Place in the season, from 1; shown when the record has no number of its own. */
  readonly episodeNumber?: number;

  constructor(record: MovieRecord, locale?: Locale, season?: SeasonModel, episodeNumber?: number) {
    super(record, locale);
    this.season = season;
    this.episodeNumber = episodeNumber;
  }

  /**
   * The record's own number wins, and a 0 counts as missing: a third episode without a number
   * gives 3. Without a place either, the result is 0.
   */
  getEpisodeNumber(): number {
    return this.detail.episodeNumber || this.episodeNumber || 0;
  }
  /** "S01 E12"; a season without a number is left out. */
  override getSeasonAndEpisodeString(): string {
    const episode = `E${zeroPad(this.getEpisodeNumber())}`;
    const season = this.season?.getSeasonNumber();
    // Compared with undefined and not by truthiness, so a season numbered 0 keeps its "S" part.
    return season === undefined ? episode : `S${zeroPad(season)} ${episode}`;
  }
}

/** An episode inside its season. */
export class EpisodeModel extends VODModel {
  override readonly modelType = modelType.episode;
  readonly season?: SeasonModel;
  readonly episodeNumber?: number;
  readonly episodeMetaData: EpisodeMetaData;

  constructor(record?: MovieRecord, locale?: Locale, season?: SeasonModel, episodeNumber?: number) {
    super(record, locale);
    this.season = season;
    this.episodeNumber = episodeNumber;
    // Must follow `super`, which sets `data`. Season and place are passed on so that the metadata
    // numbers the episode as the model does.
    this.episodeMetaData = new EpisodeMetaData(this.data, locale, season, episodeNumber);
  }

  override getMetaData(): EpisodeMetaData {
    return this.episodeMetaData;
  }
  getSeason(): SeasonModel | undefined {
    return this.season;
  }
  /**
   * Gives undefined when neither number is known, where the metadata gives 0.
   */
  getEpisodeNumber(): number | undefined {
    return this.data.episodeNumber || this.episodeNumber;
  }
}

/**
 * One season with its episodes. Category, rating and adult flag are taken from the series record,
 * the licence from the first episode.
 */
export class SeasonModel extends EmptyItem {
  readonly modelType = modelType.season;
  readonly series: SeriesRecord;
  readonly season: SeasonRecord;
  readonly episodes: EpisodeModel[];
  readonly metadata: SeasonMetaData;
  readonly locale: Locale;

  constructor(
    series: SeriesRecord,
    season: SeasonRecord,
    episodes: readonly MovieRecord[] = [],
    locale: Locale = 'sk',
  ) {
    super();
    this.series = series;
    this.season = season;
    this.locale = locale;
    // Episodes receive `this` before the season is complete: `episodes` and `metadata` are not set
    // yet, so an episode's constructor may store the season but not read those. The place follows
    // the order of the records, starting from 1.
    this.episodes = episodes.map(
      (record, index) => new EpisodeModel(record, locale, this, index + 1),
    );
    this.metadata = new SeasonMetaData(series, season, episodes, locale);
  }

  getId(): number {
    return this.season.id;
  }
  getTitle(format?: TitleFormat): string {
    const season = getLocalizedValue(this.season.titles, this.locale) ?? '';
    // Only this one format puts the series title in front, as in "Series - Season"; any other, or
    // none, gives the season title alone.
    if (format !== TITLE_FORMATS.SERIES_SEASON) return season;
    return `${getLocalizedValue(this.series.titles, this.locale) ?? ''} - ${season}`;
  }
  getSubtitle(): string {
    return getLocalizedValue(this.season.descriptions, this.locale) ?? '';
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    // The series' picture is used only when the season's lookup gives undefined; an empty string
    // would end the search.
    return (
      getCatalogueImageUrl(this.season.images, type, quality, device) ??
      getCatalogueImageUrl(this.series.images, type, quality, device)
    );
  }
  override getCategory(): string {
    return getCategoryName(this.series.categories, this.locale);
  }
  getMetaData(): SeasonMetaData {
    return this.metadata;
  }
  override isBlocked(limit?: number): boolean | undefined {
    return isRatedAtOrAbove(limit, this.series.parentalRating);
  }
  override isAdult(): boolean {
    return this.series.adult ?? false;
  }
  override getLicense(): License | undefined {
    return this.episodes[0]?.getLicense();
  }
  getSeasonNumber(): number | undefined {
    return this.season.seasonNumber;
  }
  getSeriesId(): number {
    return this.series.id;
  }
  getEpisodes(): EpisodeModel[] {
    return this.episodes;
  }
}

/**
 * Keeps the input order within each season, which later decides the episodes' places. Episodes
 * without a season id gather under the undefined key.
 */
function groupBySeason(episodes: readonly MovieRecord[]): Map<number | undefined, MovieRecord[]> {
  const seasons = new Map<number | undefined, MovieRecord[]>();
  for (const episode of episodes) {
    const season = seasons.get(episode.serieSeasonId);
    if (season) season.push(episode);
    else seasons.set(episode.serieSeasonId, [episode]);
  }
  return seasons;
}

/**
 * The top of the tree. Texts, pictures and rating come from the series record, and unlike a season
 * it takes no licence from its episodes.
 */
export class SeriesModel extends EmptyItem {
  readonly modelType = modelType.series;
  readonly data: SeriesRecord;
  readonly seasons: SeasonModel[];
  readonly metadata: SeriesMetaData;
  readonly locale: Locale;

  constructor(series?: SeriesRecord, episodes: readonly MovieRecord[] = [], locale: Locale = 'sk') {
    super();
    this.data = series ?? ({} as SeriesRecord);
    this.locale = locale;
    const bySeason = groupBySeason(episodes);
    // The record's season list sets which seasons exist and in what order. With seasons 10 and 11
    // and episodes only for 11, season 10 still gets a model: `get` returns undefined and the
    // parameter's default makes it an empty list. An episode whose season id is not listed appears
    // in no season.
    this.seasons = (this.data.seasons ?? []).map(
      (season) => new SeasonModel(this.data, season, bySeason.get(season.id), locale),
    );
    // Takes the ungrouped list, so it also sees episodes that no listed season holds.
    this.metadata = new SeriesMetaData(this.data, episodes, locale);
  }

  getId(): number {
    return this.data.id;
  }
  getTitle(): string {
    return getLocalizedValue(this.data.titles, this.locale) ?? '';
  }
  getSubtitle(): string {
    return getLocalizedValue(this.data.descriptions, this.locale) ?? '';
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    return getCatalogueImageUrl(this.data.images, type, quality, device);
  }
  override getCategory(): string {
    return getCategoryName(this.data.categories, this.locale);
  }
  getMetaData(): SeriesMetaData {
    return this.metadata;
  }
  override isBlocked(limit?: number): boolean | undefined {
    return isRatedAtOrAbove(limit, this.data.parentalRating);
  }
  /**
   * A missing flag counts as not adult.
   */
  override isAdult(): boolean {
    return this.data.adult ?? false;
  }
  getSeasons(): SeasonModel[] {
    return this.seasons;
  }
}
