/*
 * Stateless lookups and formatters shared by the programme, recording and catalogue models.
 * Pictures come in two shapes, plain addresses told apart by a text mark and records with a type,
 * and both end in the same resize helper. Localized texts are matched by the exact locale, with no
 * fallback to another language. Rating comparison is left to the rules module.
 */
import { getHoursAndMinutes, getPlainDate, type Time } from '@/base/time/digits';
import type { CategoryRecord, ImageRecord, ScheduleFlags } from '../records/catalogue';
import { compareRatings } from '../rules/ratings';
import { getResizeImageUrl } from './images';
import { imageType, personType } from './kinds';
import type { ImageDevice, ImageKind, ImageQuality, Locale, Person } from './types';

// What several kinds of records have in common, read so that a missing part gives an empty value.

/** Programme pictures are plain addresses; those of posters contain this text. */
const POSTER_MARK = 'VERT';

/**
 * Dividing by this turns 100 percent into 5 stars; 73 percent is 3.65, which rounds to 3.5.
 */
const PERCENT_PER_STAR = 20;

export function getProgramImageUrl(
  images: readonly string[] | undefined,
  type: ImageKind = 'PREVIEW',
  quality: ImageQuality = 'LOW',
  device: ImageDevice = 'TV',
): string | undefined {
  const isPoster = type === imageType.POSTER;
  // Every kind except the poster takes the first picture without the mark. A null entry yields
  // undefined, which equals neither true nor false, so it is skipped either way.
  const url = images?.find((image) => image?.includes(POSTER_MARK) === isPoster);
  return getResizeImageUrl(url, type, quality, device);
}

export function getCatalogueImageUrl(
  images: readonly ImageRecord[] | undefined,
  type: ImageKind = 'PREVIEW',
  quality: ImageQuality = 'LOW',
  device: ImageDevice = 'TV',
): string | undefined {
  const path = images?.find((image) => image?.type === type)?.path;
  return getResizeImageUrl(path, type, quality, device);
}

export const getLocalizedValue = (
  texts: readonly { locale: string; value: string }[] | undefined,
  locale: Locale,
): string | undefined => texts?.find((text) => text?.locale === locale)?.value;

const getLocalizedName = (
  names: readonly { locale: string; name: string }[] | undefined,
  locale: Locale,
): string | undefined => names?.find((entry) => entry?.locale === locale)?.name;

/**
 * Only the first category is looked at, even when it has no name in this locale.
 */
export const getCategoryName = (
  categories: readonly CategoryRecord[] | undefined,
  locale: Locale,
): string => getLocalizedName(categories?.[0]?.categoryTransList, locale) ?? '';

/**
 * The first genre of the first category. The series metadata relies on the empty string to move on
 * to an episode's genre.
 */
export const getGenreName = (
  categories: readonly CategoryRecord[] | undefined,
  locale: Locale,
): string => getLocalizedName(categories?.[0]?.genreList?.[0]?.genreTransList, locale) ?? '';

/** A rating code is a prefix character and the minimum age: "P12" shows as "12+". */
export const getRatingText = (code: string | undefined): string | undefined =>
  code ? `${String(code).slice(1)}+` : undefined;

export const isRatedAtOrAbove = (
  limit: number | undefined,
  code: string | undefined,
): boolean | undefined => compareRatings(limit, code ? String(code) : undefined);

/** The film database's percentage as 0 to 5 stars in halves. */
export const getStars = (percent: number | null | undefined): number | undefined =>
  typeof percent === 'number' ? Math.round((percent / PERCENT_PER_STAR) * 2) / 2 : undefined;

/**
 * Names of the flags that are truthy, in key order: `{ a: true, b: false }` gives `['a']`.
 */
export const getSetFlags = (flags: ScheduleFlags | undefined): string[] =>
  flags ? Object.keys(flags).filter((name) => flags[name]) : [];

/**
 * Zero counts as missing, so a year of 0 is not shown as "0".
 */
export const toText = (value: number | string | undefined): string | undefined =>
  value ? String(value) : undefined;

export const getFullName = (person: { fullName: string }): string => person.fullName;

/** As they stand: a space after a comma stays part of the next name. */
export const splitNames = (names: { commaDelimitedFullNames: string } | undefined): string[] =>
  names?.commaDelimitedFullNames ? names.commaDelimitedFullNames.split(',') : [];

export const toPeople = (directors: readonly string[] = [], actors: readonly string[] = []) => [
  ...directors.map((name): Person => ({ personType: personType.director, name })),
  ...actors.map((name): Person => ({ personType: personType.actor, name })),
];

export const getAirDateText = (start: Time | undefined): string | undefined =>
  start ? getPlainDate(start) : undefined;

/**
 * Needs both ends; a time of 0 counts as missing, like undefined.
 */
export const getAirTimeText = (start: Time | undefined, end: Time | undefined) =>
  start && end ? `${getHoursAndMinutes(start)} - ${getHoursAndMinutes(end)}` : undefined;
