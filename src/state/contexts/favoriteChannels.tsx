/*
 * Holds the viewer's favourite channels in brief form and loads them on request. A load takes the
 * API from the app store when it is called, asks for the `favorites` list and writes the answer
 * only if its check still holds. The provider gets its store from `useViewerStore` and gives it a
 * callback that empties the list. The hook and the wrapper read from the context.
 */
import type { ReactNode } from 'react';
import { createStore, type StoreApi } from 'zustand';
import type { ChannelRecord } from '@/models/records/catalogue';
import {
  type AppStore,
  createAppStore,
  createStoreContext,
  makeWrapper,
  useSelected,
} from '../store';
import { createViewerLoads, useViewerStore } from './viewerLoads';

export interface FavoriteChannelsValue {
  /** In the viewer's own order. */
  readonly favoriteChannels: ChannelRecord[];
  /** Loads them, from the cache unless told otherwise. */
  readonly setFavoriteChannels: (useCache?: boolean) => Promise<void>;
}

export type FavoriteChannelsStore = StoreApi<FavoriteChannelsValue>;

export function createFavoriteChannelsStore(appStore: AppStore): FavoriteChannelsStore {
  const startLoad = createViewerLoads(appStore);
  return createStore<FavoriteChannelsValue>()((set) => ({
    favoriteChannels: [],
    // A failed request doesn't reject, so callers may leave the promise alone, as the settings
    // store does after a write.
    async setFavoriteChannels(useCache = true) {
      const api = appStore.getState().appManager.getApi();
      // Taken before the request goes out, so that after the wait this load can tell whether its
      // answer is still to be used.
      const isWanted = startLoad();
      try {
        const { items } = await api.fetchChannelsBrief({ list: 'favorites' }, true, useCache);
        if (isWanted()) set({ favoriteChannels: items });
      } catch {
        // The known ones stay.
      }
    },
  }));
}

export const FavoriteChannelsContext = createStoreContext(
  createFavoriteChannelsStore(createAppStore()),
);

export function FavoriteChannelsProvider({ children }: { children?: ReactNode }) {
  const store = useViewerStore(createFavoriteChannelsStore, ({ setState }) =>
    setState({ favoriteChannels: [] }),
  );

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
