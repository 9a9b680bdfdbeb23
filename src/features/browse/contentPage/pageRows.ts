import { APP_CONSTANTS } from '@/base/constants';
import { getPlaylistType } from '@/models/cms/playlistType';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import type { PageRow } from '@/models/records/cms';
import { type CarouselData, PageItem } from '@/shared/browse';
import { getFirstChange } from '../firstChange';

const { SLIDER, SINGLE_ROW, SINGLE_HIGHLIGHT, DOUBLE_ROW } = APP_CONSTANTS.PageItemTypeEnum;
const RAIL_TYPES: readonly (string | undefined)[] = [SINGLE_ROW, SINGLE_HIGHLIGHT, DOUBLE_ROW];

/** A row of the page, from before its items are known. */
export interface LoadedRow {
  readonly source: PageItem;
  /** In the CMS's page. */
  readonly index: number;
  readonly isSlider: boolean;
  /** Kind of its items, as far as the address tells. */
  readonly expectedType: string;
  readonly isWaiting: boolean;
  readonly hasFailed: boolean;
  readonly data?: CarouselData;
  readonly loadedAt: number;
  /** Before this moment a failed row is left in peace. */
  readonly retryAt: number;
}

/** Kind of the items to come; nothing for a row that can't be filled. */
export function getExpectedType({ playlistId, label }: PageRow): string | undefined {
  try {
    switch (getPlaylistType(playlistId, label)) {
      case 'promo':
        return undefined;
      case 'vod':
      case 'series':
      case 'voyo':
      case 'canalplus':
        return ITEM_TYPES.VOD;
      default:
        return ITEM_TYPES.TV;
    }
  } catch {
    return undefined;
  }
}

const isSameSource = (one: PageRow, other: PageRow) =>
  one.id === other.id && one.type === other.type && one.playlistId === other.playlistId;

/** The rows that the page draws. Those that it had before keep their items until there are new ones. */
export function createRows(
  rows: readonly PageRow[],
  previous: readonly LoadedRow[] = [],
): LoadedRow[] {
  return rows.flatMap((row, index) => {
    const isSlider = row.type === SLIDER;
    const expectedType = row.playlistId ? getExpectedType(row) : undefined;
    if (!expectedType || !(isSlider || RAIL_TYPES.includes(row.type))) return [];
    const source = new PageItem(row);
    const known = previous.find((candidate) => isSameSource(candidate.source.data, source.data));
    if (known) return [{ ...known, source, index }];
    return [
      {
        source,
        index,
        isSlider,
        expectedType,
        isWaiting: true,
        hasFailed: false,
        loadedAt: 0,
        retryAt: 0,
      },
    ];
  });
}

/** When the next programme of the rows gives way to another; nothing when none does. */
export const getNextChange = (rows: readonly LoadedRow[]): number | undefined =>
  getFirstChange(
    rows.flatMap(({ source, data, loadedAt, retryAt }) =>
      data?.dataType === ITEM_TYPES.TV
        ? [{ ...data, playlistUrl: data.playlistId, label: source.data.label, loadedAt, retryAt }]
        : [],
    ),
  );

/** With a package chosen, only what it offers. */
export const narrowItems = (items: readonly ItemModel[], packageId: number) =>
  packageId === 0
    ? items
    : items.filter((item) => {
        const { pckg } = (('data' in item && item.data) || {}) as { pckg?: { id?: number } };
        return pckg?.id === packageId;
      });
