/*
 * Holds what groups of episodes have in common. The model passes questions on to its first episode
 * and has a fallback for an empty list; the metadata passes them on to a ready-made view and takes
 * only the count from the details. The order of the list therefore decides which episode speaks
 * for the group. Subclasses still supply the kind, id, title and metadata.
 */
import { EmptyItem, EmptyMetaData } from './emptyAnswers';
import type {
  ContentItemModel,
  ContentMetaData,
  ImageDevice,
  ImageKind,
  ImageQuality,
  Locale,
} from './types';

// Showings or recordings of one series, drawn as one item. It answers for its first one.

export abstract class GroupMetaData<Detail, View extends ContentMetaData> extends EmptyMetaData {
  readonly episodes: readonly Detail[];
  readonly locale: Locale;
  /** The view of the first one. */
  readonly metaData: View;

  /**
   * The view comes from the caller, who has to build it from the first detail and supply one even
   * for an empty list; nothing here compares the two.
   */
  constructor(details: readonly Detail[], locale: Locale, metaData: View) {
    super();
    this.episodes = details;
    this.locale = locale;
    this.metaData = metaData;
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

export abstract class GroupModel<
  Episode extends ContentItemModel,
  MetaData extends ContentMetaData,
> extends EmptyItem {
  /**
   * The subclass has to assign this itself, after super() has returned.
   */
  abstract readonly metadata: MetaData;
  readonly locale: Locale;
  readonly episodes: Episode[];

  constructor(episodes: Episode[], locale: Locale) {
    super();
    // The array is kept, not copied, and getEpisodes hands out the same one, so a change to it
    // shows in the group.
    this.episodes = episodes;
    this.locale = locale;
  }

  getSubtitle(): string | undefined {
    // Only an empty group answers ''. A first episode without a subtitle still answers undefined,
    // which `??` would blur.
    return this.episodes[0] ? this.episodes[0].getSubtitle() : '';
  }
  getImageUrl(type?: ImageKind, quality?: ImageQuality, device?: ImageDevice): string | undefined {
    // Omitted arguments arrive as undefined, so defaults in the episode's own method still apply.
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
  getMetaData(): MetaData {
    return this.metadata;
  }
  getEpisodes(): Episode[] {
    return this.episodes;
  }
}
