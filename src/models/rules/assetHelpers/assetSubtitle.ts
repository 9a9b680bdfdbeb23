/*
 * Builds the line of facts shown under an item's title. `getAssetSubtitle` picks the builder by
 * `modelType`; the builders read the item's record, or its metadata and time methods, and join
 * what they find. Missing facts mostly just shorten the text, since screens may bring incomplete
 * records. Nothing is stored here: words and the device are looked up at every call.
 */
import { Device } from '@/base/device';
import { getDayAndMonth, getHoursAndMinutes, type Time } from '@/base/time/digits';
import { getDayTranslationShort, getDurationMinutesString } from '@/base/time/words';
import { t } from '@/base/translations';
import {
  episodesGrammarTranslationKeys,
  getGrammarCountString,
  seriesGrammarTranslationKeys,
} from '@/base/translations/plurals';
import { ITEM_TYPES } from '../../items/kinds';
import { type AssetRecord, type DescribedItem, getChannelName, getRecord } from './assetRecord';
import { isEpisode, isVod } from './itemKinds';
import { getParentalRating } from './presentation';

/** "Mo., 05.03. | 20:00" */
const getStartText = (start: Time): string =>
  `${getDayTranslationShort(new Date(start).getDay())}., ${getDayAndMonth(start)} | ${getHoursAndMinutes(start)}`;

/**
 * Drops every falsy fact, so callers may pass `undefined`, an empty text or the `false` of a
 * failed condition: 2020, "" and "12+" give "2020 | 12+". A 0 is dropped too.
 */
const joinFacts = (facts: unknown[]): string => facts.filter(Boolean).join(' | ');

/** "SK, 2020" */
export const getCountriesAndYear = ({ productionCountries, releaseYear }: AssetRecord): string =>
  [productionCountries, releaseYear].filter(Boolean).join(', ');

/** "Season 2, Episode 5"; empty for what belongs to no series. */
export function getEpisodeNumbers(item: DescribedItem): string {
  if (!isVod(item) && !isEpisode(item)) return '';
  const { seasonNumber, episodeNumber } = getRecord(item);
  const parts: [string, number | undefined][] = [
    ['COMMON.SEASON', seasonNumber],
    ['COMMON.EPISODE', episodeNumber],
  ];
  // A missing number or 0 removes its word as well: season 2 without an episode number gives just
  // "Season 2".
  return parts.flatMap(([key, number]) => (number ? `${t(key)} ${number}` : [])).join(', ');
}

/** Countries, year, length and rating. */
export function getBaseSubtitle(item: DescribedItem, unitKey?: string): string {
  const record = getRecord(item);
  const duration = getDurationMinutesString(record.duration, unitKey);
  // When the item has no `getMetaData`, the whole chain yields `undefined` and `joinFacts` leaves
  // the rating out.
  const rating = item.getMetaData?.().getParentalRatingString?.();
  return joinFacts([getCountriesAndYear(record), duration, rating]);
}

export function getLiveTvSubtitle(item: DescribedItem): string {
  const record = getRecord(item);
  const channel = getChannelName(record);
  const rating = getParentalRating(record);
  let text = '';
  // The time needs both ends; with only one of them it is left out altogether.
  if (record.start && record.end)
    text = `${getStartText(record.start)} - ${getHoursAndMinutes(record.end)}`;
  // Tablets and the web keep everything on one line, phones put the channel on a second one.
  if (channel) text += `${Device.isTabletOrWeb ? ' | ' : '\n'}${channel}`;
  // The rating is a number or missing; only a number gets the plus, so 12 adds " | 12+".
  return typeof rating === 'number' ? `${text} | ${rating}+` : text;
}

/**
 * Unlike live TV, the times come from the item's methods and not from its record, and the channel
 * stands on its own line on every device.
 */
export function getRecordingsSubtitle(item: DescribedItem): string {
  const { channelName, channelname } = getRecord(item);
  const channel = channelName || channelname;
  const start = item.getStartTime?.();
  const end = item.getEndTime?.();
  const time = start && end ? `${getStartText(start)} - ${getHoursAndMinutes(end)}` : '';
  return channel ? `${time}\n${channel}` : time;
}

/**
 * For an unrated title the last fact is `false`, which `joinFacts` removes.
 */
const getSeriesSeasonSubtitle = (year: number | undefined, countText: string, rating: unknown) =>
  joinFacts([year, countText, typeof rating === 'number' && `${rating}+`]);

function getSeriesSubtitle(item: DescribedItem): string {
  const record = getRecord(item);
  const count = getGrammarCountString(item.seasons?.length, seriesGrammarTranslationKeys);
  return getSeriesSeasonSubtitle(record.releaseYear, count, getParentalRating(record));
}

/**
 * Year and rating have different sources: the year is the season's own, the rating that of its
 * series. `data` is not read.
 */
function getSeasonSubtitle(item: DescribedItem): string {
  const season: AssetRecord = item.season ?? {};
  const count = getGrammarCountString(item.episodes?.length, episodesGrammarTranslationKeys);
  return getSeriesSeasonSubtitle(season.releaseYear, count, getParentalRating(item.series));
}

/** In lists the channel, the number of episodes and the rating; else the start of the first one. */
export function getTvSeriesSubtitle(item: DescribedItem, listForm = false): string {
  const metadata = item.getMetaData?.();
  if (listForm) {
    const record = getRecord(item);
    // The record's own name goes first; the metadata is asked only when both spellings are empty.
    const channel = record.channelName || record.channelname || metadata?.getChannelName?.();
    const count = getGrammarCountString(item.episodes?.length, episodesGrammarTranslationKeys);
    return joinFacts([channel, count, getParentalRating(record)]);
  }
  // The start lies one level deeper, in a `metaData` object within the metadata, which the
  // declared type does not show; hence the cast.
  const { metaData } = (metadata ?? {}) as {
    metaData?: { detail?: { start?: Time; startTime?: Time } };
  };
  const start = metaData?.detail?.startTime ?? metaData?.detail?.start;
  return start ? getStartText(start) : '';
}

/** The line under the item's title. */
export function getAssetSubtitle(item: DescribedItem, listForm = false): string {
  // `listForm` matters only to the two kinds of broadcast series. Items of an unknown kind or
  // without one reach the default, where the length is worded as minutes remaining.
  switch (item.modelType) {
    case ITEM_TYPES.VOD:
    case ITEM_TYPES.EPISODE:
      return getBaseSubtitle(item);
    case ITEM_TYPES.TV:
      return getLiveTvSubtitle(item);
    case ITEM_TYPES.SEASON:
      return getSeasonSubtitle(item);
    case ITEM_TYPES.SERIES:
      return getSeriesSubtitle(item);
    case ITEM_TYPES.TV_SERIES:
    case ITEM_TYPES.RECORDING_SERIES:
      return getTvSeriesSubtitle(item, listForm);
    case ITEM_TYPES.RECORDING:
      return getRecordingsSubtitle(item);
    default:
      return getBaseSubtitle(item, 'COMMON.MINUTES_REMAINING');
  }
}
