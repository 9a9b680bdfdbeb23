import { t } from '@/base/translations';
import { type ContinueWatchingItem, ITEM_TYPES, type ItemModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import {
  getAssetTitle,
  getTitleByModelType,
  isArchive,
  isEpisode,
  isLiveTv,
  isRecording,
  isSeason,
  itemHasStarted,
} from '@/models/rules/assetHelpers';
import { getEpisodes, getSeasons } from './detailModel';

/** Titles may repeat, so the ids tell the entries apart. */
export const getPickerItemByType = (item: ItemModel) => ({
  title: getAssetTitle(item, TITLE_FORMATS.NUMBERING_EPISODE),
  value: item.getId() ?? '',
});

/** The seasons or episodes that the viewer may go on to. */
export function getPickerItems(parentItem: ItemModel, item: ItemModel) {
  const siblings: readonly ItemModel[] =
    isSeason(item) && parentItem.modelType === ITEM_TYPES.SERIES
      ? getSeasons(parentItem)
      : (getEpisodes(parentItem) ?? []);
  return siblings.map((sibling) => ({ ...getPickerItemByType(sibling), item: sibling }));
}

/** Whether the header lets the viewer choose among the items that this one belongs to. */
export const hasPickerHeader = (item: ItemModel, parentItem?: ItemModel): boolean =>
  parentItem !== undefined &&
  (isSeason(item) || isEpisode(item) || isLiveTv(item) || isRecording(item));

interface Known {
  /** Whatever the clock of the device says. */
  isOnAir?: boolean;
  /** Whatever kind the item passes for. */
  isEpisode?: boolean;
}

function getTitle(item: ItemModel, { isOnAir, isEpisode: isPart }: Known): string {
  if (isPart) return getTitleByModelType(ITEM_TYPES.EPISODE);
  if (isOnAir) return getTitleByModelType(item.modelType);
  if (isArchive(item)) return t('COMMON.ARCHIVE');
  if (item.modelType === ITEM_TYPES.CONTINUE_WATCHING) {
    const { originalModelType } = item as ContinueWatchingItem;
    return originalModelType === ITEM_TYPES.TV
      ? t('COMMON.ARCHIVE')
      : getTitleByModelType(originalModelType);
  }
  if (isLiveTv(item) && !itemHasStarted(item)) return t('COMMON.LIVE_TV_FUTURE');
  return getTitleByModelType(item.modelType);
}

/** `known`: what only the page has found out. */
export const getHeaderTitleByItem = (item: ItemModel, known: Known = {}): string =>
  getTitle(item, known).toUpperCase();
