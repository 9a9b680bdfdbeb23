/*
 * Supplies the titles of pages and items and the descriptions of items. A page title depends on
 * the kind alone, whereas an item makes its own title and is handed the translated word for an
 * episode. Where an adult item is still locked, a translated message replaces its title.
 */
import { t } from '@/base/translations';
import { ITEM_TYPES } from '../../items/kinds';
import { TITLE_FORMATS } from '../../items/titles';
import type { ContentItemModel, TitleFormat } from '../../items/types';
import { isContentLocked, type ParentalLockConfig } from '../parentalControlRules';
import { type DescribedItem, findByLocale, getRecord } from './assetRecord';

/**
 * Kinds without an entry, and a missing kind, get the general title for details.
 */
const KIND_TITLES: ReadonlyMap<string | undefined, string> = new Map([
  [ITEM_TYPES.RECORDING, 'RECORDINGS.RECORDINGS'],
  [ITEM_TYPES.VOD, 'MSEPGC_MV'],
  [ITEM_TYPES.SERIES, 'COMMON.SERIES'],
  [ITEM_TYPES.TV_SERIES, 'COMMON.SERIES'],
  [ITEM_TYPES.TV, 'COMMON.LIVE_TV'],
  [ITEM_TYPES.SEASON, 'COMMON.SEASON'],
  [ITEM_TYPES.EPISODE, 'COMMON.EPISODE'],
  [ITEM_TYPES.RECORDING_SERIES, 'RECORDINGS.SERIES_RECORDINGS'],
]);

/** The title of a page that shows items of one kind. */
export const getTitleByModelType = (kind?: string): string =>
  t(KIND_TITLES.get(kind) ?? 'COMMON.DETAILS');

export const getAssetTitle = (
  item: Pick<ContentItemModel, 'getTitle'>,
  format: TitleFormat = TITLE_FORMATS.TITLE_NUMBERING,
): string => item.getTitle(format, { Episode: t('TV.EPISODE') });

/** As lists, messages and reminders may name it: adult items only once they are unlocked. */
export const getShownTitle = (
  item: Pick<ContentItemModel, 'getTitle' | 'isAdult'>,
  parentalLock: ParentalLockConfig,
  format?: TitleFormat,
  lockedTitle = 'COMMON.LOCKED_ADULT_CONTENT',
): string =>
  isContentLocked(item.isAdult(), parentalLock) ? t(lockedTitle) : getAssetTitle(item, format);

/**
 * Descriptions lie in a different place for each kind, so the kind is settled first. The result is
 * an empty text, not undefined, when nothing is found.
 */
export function getAssetDescription(item: DescribedItem, locale: string): string {
  const getEntry = (record: object | undefined): string | undefined => {
    const { descriptions } = (record ?? {}) as {
      descriptions?: { locale: string; value: string }[];
    };
    return findByLocale(descriptions, locale)?.value;
  };
  switch (item.modelType) {
    case undefined:
      return getEntry(item) ?? '';
    // A programme has a single long description, so the locale plays no part.
    case ITEM_TYPES.TV:
      return getRecord(item).longDescription ?? '';
    case ITEM_TYPES.SERIES:
      return getEntry(item.data) ?? '';
    case ITEM_TYPES.SEASON:
      return getEntry(item.season) ?? '';
    default:
      // With `||` an empty description also gives way to the item's subtitle. Films, episodes and
      // recordings end up here.
      return getEntry(item.data) || item.getSubtitle?.() || '';
  }
}
