import { APP_CONSTANTS } from '@/base/constants';
import type { MenuEntry } from '@/models/cms/menuEntry';
import type { ItemModel, RecordingModel } from '@/models/items';
import type { PageRow } from '@/models/records/cms';
import type { RecordingsTab } from '@/models/routes';
import { type AppManager, NavigationService } from '@/state/manager';

export interface RecordingRail {
  id: string;
  label: string;
  items: ItemModel[];
  /** The tab that lists all of them. */
  routeTo?: RecordingsTab;
  totalCount: number;
}

/** The CMS names no tabs: the place of a row on its page tells which one it belongs to. */
const TABS = [
  { routeTo: 'myRecordings', labelKey: 'myRecordingsLabel' },
  { routeTo: 'plannedRecordings', labelKey: 'plannedRecordingsLabel' },
  { routeTo: 'iptvRecordings', labelKey: 'iptvRecordingsLabel' },
] as const;

/** A section with a single tab shows the page of that tab. */
export const getPageReference = ({ items = [], reference }: MenuEntry) =>
  items.length === 1 ? items[0]?.reference : reference;

/** The row's recordings, with the episodes of a series as one item. Fails without an answer. */
export async function getRecordingData(
  appManager: AppManager,
  row: PageRow,
): Promise<Pick<RecordingRail, 'items' | 'totalCount'>> {
  const { items, total, error } = await appManager.getPlaylistItems(row);
  if (!items) throw error ?? new Error('The row of recordings was not answered');
  const merged = (items as RecordingModel[]).map(({ data, ids }) => ({ value: data, ids }));
  return { items: appManager.connector.tv.groupSeries(merged), totalCount: total };
}

interface LoadedRails {
  rails: RecordingRail[];
  /** None of the rows was answered. */
  hasFailed: boolean;
  /** Why, as far as it is known. */
  error?: unknown;
}

/** The rails of the page, and their names for the tabs. A row that fails stays as it was before. */
export async function loadRails(
  appManager: AppManager,
  reference: string | null | undefined,
  known: readonly RecordingRail[],
): Promise<LoadedRails> {
  const page = reference ? await appManager.fetchPageData(reference) : undefined;
  if (!page) return { rails: [...known], hasFailed: true };

  const loads = page.items.map(async (row, position): Promise<RecordingRail | undefined> => {
    if (row.type !== APP_CONSTANTS.PageItemTypeEnum.SINGLE_ROW) return undefined;
    const label = (row.label ?? '').toUpperCase();
    const tab = TABS[position];
    if (tab && label) NavigationService.globalParams[tab.labelKey] = label;
    const id = `carousel-${row.label}-${position}`;
    const data = await getRecordingData(appManager, row);
    return { id, label, routeTo: tab?.routeTo, ...data };
  });
  const results = await Promise.allSettled(loads);
  const rails = results.flatMap((result, position) => {
    if (result.status === 'fulfilled') return result.value ?? [];
    return (
      known.find(({ id }) => id === `carousel-${page.items[position]?.label}-${position}`) ?? []
    );
  });
  const hasFailed = results.length > 0 && results.every((result) => result.status === 'rejected');
  const failed = results.find((result) => result.status === 'rejected');
  return { rails, hasFailed, error: failed?.reason };
}
