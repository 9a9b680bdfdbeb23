import type { PackshotSize } from '../../clients/layout';
import { ASSET_TYPE } from '../../constants/modelEnums';
import type { Asset } from '../../guards/asset';
import type { PageSection } from '../../guards/pageSection';

type AssetPictures = Pick<
  Asset,
  'poster' | 'still' | 'background' | 'heroPortrait' | 'heroLandscape' | 'backgroundPortrait'
>;

/** An asset with what channels, podcasts and rails add to it. */
export interface RailItem extends Asset, Partial<PackshotSize> {
  /** What the channel shows now. */
  broadcastMetadata?: AssetPictures & { label?: string | null };
  channelData?: { data?: { channelId?: string } }[];
  seriesType?: 'podcast' | 'series';
  podcastName?: string | null;
  testID?: string;
  isSeeAll?: boolean;
}

type AdditionalItem = NonNullable<PageSection['additionalItems']>[number];

export const SEE_ALL_ITEM_ID = 'See-all';
const SEE_ALL_ITEM: RailItem = { id: SEE_ALL_ITEM_ID, type: ASSET_TYPE.CUSTOM };

const createCustomItem = (
  { title, description, images, textPlacement, target }: AdditionalItem,
  placeFromEnd: number,
): RailItem => ({
  id: title || String(placeFromEnd),
  type: ASSET_TYPE.CUSTOM,
  title,
  subtitle: description,
  background: images?.[0]?.url,
  // As editors sent them: a plain list, which image services tell from the sets of assets.
  images: images as unknown as Asset['images'],
  textPlacement,
  target,
});

/**
 * What a rail shows: the tiles that editors put at its start, its assets, those at its end in reverse
 * order, and the tile that leads to the whole list.
 */
export function transformItems(
  { items = [], additionalItems = [] }: PageSection,
  itemLimit: number,
  withSeeAll: boolean,
): RailItem[] {
  const custom = [...additionalItems].reverse().map((item, index) => ({
    position: item.position,
    item: createCustomItem(item, index),
  }));
  const pick = (wanted: string) =>
    custom.filter(({ position }) => position === wanted).map(({ item }) => item);
  return [
    ...pick('start').reverse(),
    ...items.slice(0, itemLimit),
    ...pick('end'),
    ...(withSeeAll ? [SEE_ALL_ITEM] : []),
  ];
}

/** Tell the tiles of a rail apart, also where two have one id. */
export function getRailKeys(items: readonly Pick<RailItem, 'id' | 'title'>[]): string[] {
  const uses = new Map<string, number>();
  return items.map(({ id, title }) => {
    const name = id || title || '';
    const use = uses.get(name) ?? 0;
    uses.set(name, use + 1);
    return use ? `${name} ${use}` : name;
  });
}
