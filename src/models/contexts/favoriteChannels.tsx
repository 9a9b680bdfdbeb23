import { type ReactNode, useState } from 'react';
import { createStore, type StoreApi } from 'zustand';
import { type AppManager, appManager } from '@/app/manager';
import { createStoreContext, makeWrapper, useSelected, useStoreApi } from '@/app/store';
import type { ChannelRecord } from '@/data/connector/types/records';

export interface FavoriteChannelsValue {
  /** In the viewer's own order. */
  readonly favoriteChannels: ChannelRecord[];
  /** Loads them, from the cache unless told otherwise. */
  readonly setFavoriteChannels: (useCache?: boolean) => Promise<void>;
}

export type FavoriteChannelsStore = StoreApi<FavoriteChannelsValue>;

export const createFavoriteChannelsStore = (manager: AppManager): FavoriteChannelsStore =>
  createStore<FavoriteChannelsValue>()((set) => ({
    favoriteChannels: [],
    async setFavoriteChannels(useCache = true) {
      try {
        const { items } = await manager
          .getApi()
          .fetchChannelsBrief({ list: 'favorites' }, true, useCache);
        set({ favoriteChannels: items });
      } catch {
        // The known ones stay.
      }
    },
  }));

export const FavoriteChannelsContext = createStoreContext(createFavoriteChannelsStore(appManager));

export function FavoriteChannelsProvider({ children }: { children?: ReactNode }) {
  const appStore = useStoreApi();
  const [store] = useState(() => createFavoriteChannelsStore(appStore.getState().appManager));
  return <FavoriteChannelsContext value={store}>{children}</FavoriteChannelsContext>;
}

export function useFavoriteChannelsContext(): FavoriteChannelsValue;
export function useFavoriteChannelsContext<Selection>(
  select: (value: FavoriteChannelsValue) => Selection,
): Selection;
export function useFavoriteChannelsContext(
  select?: (value: FavoriteChannelsValue) => unknown,
): unknown {
  return useSelected(FavoriteChannelsContext, select);
}

export const withFavoriteChannelsContext = makeWrapper(FavoriteChannelsContext);
