import { useState } from 'react';
import type { ChannelRecord } from '@/models/records/catalogue';
import type { GuideCategory } from '../channelFilter';
import type { FiltersTheme } from '../grid/themes';

export const FilterPagesEnum = Object.freeze({ LIST: 'list', CATEGORIES: 'categories' } as const);

/** What the guide gives to its filter, and how the filter answers. */
export interface FilterProps {
  theme: FiltersTheme;
  listMode: string;
  /** Only what the list holds; a category is named by its place. */
  categories: readonly GuideCategory[];
  allChannels: readonly ChannelRecord[];
  liveChannels: readonly ChannelRecord[];
  favoriteChannels: readonly ChannelRecord[];
  hideChannelListTypeAll: boolean;
  onListModeSelected: (listMode: string) => void;
  onCheckFilter: (index: number) => void;
  /** With true the list, too, becomes the usual one. */
  onReset: (withListMode: boolean) => void;
}

export function useFilterPage(hide: () => void) {
  const [page, setPage] = useState<(typeof FilterPagesEnum)[keyof typeof FilterPagesEnum]>(
    FilterPagesEnum.LIST,
  );
  return {
    page,
    showList: () => setPage(FilterPagesEnum.LIST),
    showCategories: () => setPage(FilterPagesEnum.CATEGORIES),
    close() {
      hide();
      setPage(FilterPagesEnum.LIST);
    },
  };
}
