import type { Time } from '@/base/time/digits';
import type { ContentMetaData } from '../../items/types';
import type { CategoryRecord, MovieRecord } from '../../records/catalogue';
import { getStandardLanguageCode } from '../recordingHelpers/recordings';

/**
 * The fields that texts are made of, over the records of all kinds of items. Screens also bring
 * adapted records of their own, so every field may be missing.
 */
export interface AssetRecord
  extends Partial<
    Pick<
      MovieRecord,
      | 'actors'
      | 'descriptions'
      | 'director'
      | 'dubbedLanguage'
      | 'duration'
      | 'episodeNumber'
      | 'licenceTo'
      | 'productionCountries'
      | 'releaseYear'
      | 'seasonNumber'
      | 'subtitles'
      | 'titleOriginal'
    >
  > {
  categories?: CategoryRecord[];
  parentalRating?: unknown;
  longDescription?: string;
  start?: Time;
  end?: Time;
  channelName?: string;
  channelname?: string;
}

export interface DescribedItem {
  modelType?: string;
  locale?: string;
  data?: object;
  episodes?: readonly { data?: object }[];
  seasons?: readonly unknown[];
  /** Seasons: their own record and that of their series. */
  season?: object;
  series?: object;
  getMetaData?(): Partial<ContentMetaData>;
  getSubtitle?(): string | undefined;
  getCategory?(): string | undefined;
  getStartTime?(): number | undefined;
  getEndTime?(): number | undefined;
}

export const getRecord = (item: DescribedItem): AssetRecord => item.data ?? {};

export const getChannelName = ({ channelname, channelName }: AssetRecord): string =>
  channelname || channelName || '';

/** The entry of a language; settings write Czech as "cz", records as "cs". */
export function findByLocale<Entry extends { locale: string }>(
  entries: readonly Entry[] | undefined,
  locale: string,
): Entry | undefined {
  const code = getStandardLanguageCode(locale);
  return entries?.find((entry) => entry.locale === locale || entry.locale === code);
}

/** The genres of the item's first category; the empty text also when its record is malformed. */
export function getAssetGenre(item: DescribedItem, locale: string): string {
  try {
    const { detail } = (item.getMetaData?.() ?? {}) as { detail?: AssetRecord };
    const genres = detail?.categories?.[0]?.genreList ?? [];
    return genres
      .map((genre) => findByLocale(genre.genreTransList, locale)?.name)
      .filter(Boolean)
      .join(', ');
  } catch {
    return '';
  }
}
