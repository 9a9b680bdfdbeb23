import {
  type ContentItemModel,
  ContinueWatchingItem,
  ContinueWatchingModel,
  ITEM_TYPES,
  type ItemModel,
} from '@/models/items';
import type { PageRow } from '@/models/records/cms';
import { appManager } from '@/state/manager';

/** Items that a row asks for, and that a grid asks for at a time. */
export const PAGE_BY = 20;

/** What a page draws for one row. */
export interface CarouselData {
  /** The row's layout, one of `PageItemTypeEnum`. */
  type: string;
  /** Kind of the items; "unknown" when there are none. */
  dataType: string;
  /** Stays the same while the row does. */
  key: string;
  testId: string;
  title: string;
  items: ItemModel[];
  /** Loads again whenever the page is shown again. */
  updateOnPageFocus: boolean;
  playlistId: string;
}

const CONTINUE_WATCHING = ITEM_TYPES.CONTINUE_WATCHING;

/** One row of a CMS page, with what the middleware fills it with. */
export class PageItem {
  readonly type: string;
  /** A copy of the CMS's row, which is shared, that asks for `PAGE_BY` items. */
  readonly data: PageRow;
  /** Nothing until the first answer; a failed request leaves it as it was. */
  carouselData: CarouselData | undefined;
  /** Why the last request failed. */
  error: unknown;
  /** Number of the request whose answer is shown. */
  private answered = 0;
  private asked = 0;

  constructor(row: PageRow) {
    this.type = row.type ?? '';
    this.data = { ...row, playlistId: row.playlistId?.replace(/limit=\d+/, `limit=${PAGE_BY}`) };
  }

  static getCarouselDataType(items: readonly ContentItemModel[], playlistUrl: string): string {
    if (playlistUrl.includes(CONTINUE_WATCHING)) return CONTINUE_WATCHING;
    return items[0]?.modelType ?? 'unknown';
  }

  static parseItemsByDataType(items: readonly ContentItemModel[], dataType: string): ItemModel[] {
    const models = items as ItemModel[];
    if (dataType !== CONTINUE_WATCHING) return [...models];
    return models.map((item) =>
      item instanceof ContinueWatchingModel ? new ContinueWatchingItem(item) : item,
    );
  }

  /** `index`: the row's position in the page. Resolves with whether the middleware answered. */
  async downloadCarouselData(index: number): Promise<boolean> {
    const { playlistId, id } = this.data;
    if (!playlistId) return false;
    this.asked += 1;
    const request = this.asked;
    const { items, error } = await appManager.getPlaylistItems(this.data);
    // Overtaken by the answer to a later request.
    if (request < this.answered) return true;
    this.error = error;
    if (!items) return false;
    this.answered = request;
    const dataType = PageItem.getCarouselDataType(items, playlistId);
    this.carouselData = {
      type: this.type,
      dataType,
      key: `page-item-${this.type}-${id}`,
      testId: `page-item-${this.type}-${index}`,
      title: this.getUpperCaseTitle(),
      items: PageItem.parseItemsByDataType(items, dataType),
      updateOnPageFocus: this.shouldUpdateOnPageFocus(dataType),
      playlistId,
    };
    return true;
  }

  shouldUpdateOnPageFocus(dataType: string): boolean {
    return dataType === CONTINUE_WATCHING;
  }
  getUpperCaseTitle(): string {
    return (this.data.label ?? '').toUpperCase();
  }
  getCarouselData(): CarouselData | undefined {
    return this.carouselData;
  }
}
