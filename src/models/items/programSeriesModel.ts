import { EmptyItem, EmptyMetaData } from './emptyAnswers';
import { modelType } from './kinds';
import { ProgramMetaData } from './programMetaData';
import { ProgramModel } from './programModel';
import type { ImageDevice, ImageKind, ImageQuality, Locale, ProgramDetail } from './types';

export class ProgramSeriesMetaData extends EmptyMetaData {
  readonly modelType = modelType.tvSeries;
  readonly episodes: readonly ProgramDetail[];
  readonly locale: Locale;
  /** The view of the first showing. */
  readonly metaData: ProgramMetaData;

  constructor(details: readonly ProgramDetail[] = [], locale: Locale = 'sk') {
    super();
    this.episodes = details;
    this.locale = locale;
    this.metaData = new ProgramMetaData(details[0] ?? ({} as ProgramDetail));
  }

  override getParentalRatingString(): string | undefined {
    return this.metaData.getParentalRatingString();
  }
  override getIconsStrings(): string[] {
    return this.metaData.getIconsStrings();
  }
  override getReleaseYearString(): string {
    return this.metaData.getReleaseYearString() ?? '';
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

/** Showings of one series, drawn as one item; it answers for its first showing. */
export class ProgramSeriesModel extends EmptyItem {
  readonly modelType = modelType.tvSeries;
  readonly locale: Locale;
  readonly episodes: ProgramModel[];
  readonly metadata: ProgramSeriesMetaData;
  /** Attached by the search screens. */
  data?: Partial<ProgramDetail>;

  constructor(details: readonly ProgramDetail[] = [], locale: Locale = 'sk') {
    super();
    this.locale = locale;
    this.episodes = details.map((detail) => new ProgramModel(detail, locale));
    this.metadata = new ProgramSeriesMetaData(details, locale);
  }

  getId(): number | undefined {
    return this.episodes[0]?.getId();
  }
  getTitle(): string {
    return this.episodes[0]?.data.name ?? '';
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
  override isAdult(): boolean {
    return this.episodes[0]?.isAdult() ?? false;
  }
  getMetaData(): ProgramSeriesMetaData {
    return this.metadata;
  }
  getEpisodes(): ProgramModel[] {
    return this.episodes;
  }
}
