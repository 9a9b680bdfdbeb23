import { appWindow } from '@/platform/window';
import { ITEM_TYPES, imageType } from '../../items/kinds';
import type { ContentItemModel, ImageDevice, ImageKind, ImageQuality } from '../../items/types';
import type { DeviceCategory } from '../../records/catalogue';

/** A text of white space only, the empty text included. */
export const EMPTY_STRING_REGEXP = /^\s*$/;

export const noop = (): void => {};

const DEVICE_ICONS: ReadonlyMap<string | undefined, string> = new Map<DeviceCategory, string>([
  ['STB', 'device_stb'],
  ['SMART_TV', 'tv'],
  ['MOBILE_TABLET', 'mobile_tablet_devices'],
  ['WEB_BROWSER', 'laptop'],
]);

export const getIconByDeviceType = (type?: string): string => DEVICE_ICONS.get(type) ?? 'devices';

/** The age of a record's rating; a rating record passes unchanged, for the parental rules read it. */
export function getParentalRating(record?: {
  parentalRating?: unknown;
  parentalRatingStr?: unknown;
}): unknown {
  const rating = record?.parentalRatingStr || record?.parentalRating;
  if (!rating) return undefined;
  if (typeof rating !== 'string') return rating;
  const digits = /\d+/.exec(rating)?.[0];
  return digits === undefined ? undefined : Number(digits);
}

type PicturedItem = Pick<ContentItemModel, 'getImageUrl' | 'modelType'>;

const MAX_STARS = 5;

export const ratingToStars = (percent: number, max = MAX_STARS): number =>
  Math.round((percent / 100) * max);

/** The empty text when the item has no such picture, or its record is broken. */
export function getAssetImageUrl(
  item: Pick<ContentItemModel, 'getImageUrl'>,
  type?: ImageKind,
  quality: ImageQuality = 'HIGH',
  device: ImageDevice = 'MOBILE',
): string {
  try {
    return item.getImageUrl(type, quality, device) ?? '';
  } catch {
    return '';
  }
}

/** The previews that the picture service draws, narrowest first, by width in device pixels. */
const PREVIEWS: readonly [number, ImageQuality, ImageDevice][] = [
  [220, 'LOW', 'TV'],
  [336, 'LOW', 'MOBILE'],
  [953, 'HIGH', 'TV'],
  [1280, 'HIGH', 'MOBILE'],
];

/** The smallest picture that stays sharp at a width in layout units. */
export function getTileImageUrl(item: PicturedItem, width: number): string {
  const neededWidth = width * appWindow.getPixelRatio();
  const [, quality, device] =
    PREVIEWS.find(([served]) => served >= neededWidth) ?? (PREVIEWS.at(-1) as (typeof PREVIEWS)[0]);
  return getAssetImageUrl(item, getImageKeyByItemType(item), quality, device);
}

const POSTER_KINDS: ReadonlySet<string | undefined> = new Set([
  ITEM_TYPES.SERIES,
  ITEM_TYPES.SEASON,
  ITEM_TYPES.EPISODE,
  ITEM_TYPES.VOD,
]);

export const getImageKeyByItemType = (item: { modelType?: string }): ImageKind =>
  POSTER_KINDS.has(item.modelType) ? imageType.POSTER : imageType.PREVIEW;

interface ListedChannel {
  channelId: number;
}

/** Whether the loaded rows are the favourites: as many, with the same first and last channel. */
export function areChannelsFavorites(
  rows: readonly { channel: ListedChannel }[] = [],
  favorites: readonly ListedChannel[] = [],
): boolean {
  if (rows.length === 0 || rows.length !== favorites.length) return false;
  return (
    rows[0]?.channel.channelId === favorites[0]?.channelId &&
    rows.at(-1)?.channel.channelId === favorites.at(-1)?.channelId
  );
}
