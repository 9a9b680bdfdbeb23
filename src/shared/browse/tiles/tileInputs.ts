import { APP_CONSTANTS } from '@/base/constants';
import type { ItemModel } from '@/models/items';
import {
  getAssetSubtitle,
  getAssetTitle,
  getItemSubtitle,
  getTileImageUrl,
  isArchive,
  isLiveTv,
  isRecordingSeries,
  isVod,
  packshotTitleHeight,
} from '@/models/rules/assetHelpers';
import { getParentalRatingByModel } from '@/models/rules/parentalControlRules';

export interface TileDimensions {
  width: number | `${number}%`;
  height: number;
}

const METADATA_HEIGHT = 30;

/** A picture with the texts below it. */
export const getTileHeight = ({ height }: TileDimensions, showMetadata = false): number =>
  height + packshotTitleHeight + (showMetadata ? METADATA_HEIGHT : 0);

/** What only some records have. */
interface TileRecord {
  channelLogoUrl?: string;
  channelLogo?: string;
  pckg?: { imageUrl?: string };
}

interface RecordView {
  detail?: { channelLogo?: string };
}

/** Seasons have no record of their own. */
export const getRecord = <Fields extends object>(item: ItemModel): Fields =>
  (('data' in item && item.data) || {}) as Fields;

/** A series of recordings has no record of its own: its first recording answers for it. */
function getChannelLogo(item: ItemModel): string | undefined {
  const { channelLogoUrl, channelLogo } = getRecord<TileRecord>(item);
  const view = item.getMetaData() as RecordView & { metaData?: RecordView };
  return (
    channelLogoUrl || channelLogo || view.detail?.channelLogo || view.metaData?.detail?.channelLogo
  );
}

/** The share that was watched or has passed. Films and past programmes draw no line. */
export const getTileProgress = (item: ItemModel): number =>
  isVod(item) || isArchive(item) ? 0 : item.getProgressPercent(Date.now());

export const getTileSubtitle = (item: ItemModel): string =>
  isRecordingSeries(item) ? getAssetSubtitle(item) : getItemSubtitle(item);

/** The inputs of a tile that follow from its item alone. `width` is that of the picture. */
export const getTileInputs = (item: ItemModel, width: number) => ({
  item,
  title: getAssetTitle(item),
  imageUri: getTileImageUrl(item, width),
  iconUri: getChannelLogo(item),
  packageImageUrl: getRecord<TileRecord>(item).pckg?.imageUrl,
  parentalRating: getParentalRatingByModel(item),
  placeholderImage: isLiveTv(item) ? APP_CONSTANTS.TV_PLACEHOLDER : APP_CONSTANTS.VOD_PLACEHOLDER,
});

const TITLE_SIZE = 18;
const SIZE_IN_NARROW_TILES = 15;
const LEAST_SIZE = 12;
const NARROW_TILE = 130;
/** Of a letter, as a share of the text's size. */
const LETTER_WIDTH = 0.6;

/** Such that the longest word stays whole. */
export function getTitleSize(title: string, width: TileDimensions['width']): number {
  if (typeof width !== 'number') return TITLE_SIZE;
  const usual = width < NARROW_TILE ? SIZE_IN_NARROW_TILES : TITLE_SIZE;
  const longest = Math.max(...title.split(/[\s-]+/).map(({ length }) => length));
  const fitting = Math.floor(width / (longest * LETTER_WIDTH));
  return Math.max(LEAST_SIZE, Math.min(usual, fitting));
}
