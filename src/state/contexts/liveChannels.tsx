import { type ReactNode, useContext, useEffect, useState } from 'react';
import { appManager } from '../manager';
import {
  createAppStore,
  createStoreContext,
  makeWrapper,
  useSelected,
  useStoreApi,
} from '../store';
import { createEpgListModeStore, EpgListModeContext } from './epgListMode';
import { createFavoriteChannelsStore, FavoriteChannelsContext } from './favoriteChannels';
import { type ChannelsServiceValue, createLiveChannelsStore } from './liveChannelsStore';

export const ChannelsServiceContext = createStoreContext(
  createLiveChannelsStore({
    getApi: appManager.getApi,
    favorites: createFavoriteChannelsStore(createAppStore()),
    listMode: createEpgListModeStore(),
  }).store,
);

export function ChannelsServiceContextProvider({ children }: { children?: ReactNode }) {
  const appStore = useStoreApi();
  const favorites = useContext(FavoriteChannelsContext);
  const listMode = useContext(EpgListModeContext);
  const [{ store, showSelection }] = useState(() =>
    createLiveChannelsStore({
      getApi: appStore.getState().appManager.getApi,
      favorites,
      listMode,
    }),
  );

  useEffect(() => {
    const ends = [favorites.subscribe(showSelection), listMode.subscribe(showSelection)];
    return () => {
      for (const end of ends) end();
    };
  }, [favorites, listMode, showSelection]);

  return <ChannelsServiceContext value={store}>{children}</ChannelsServiceContext>;
}

export function useLiveChannelsService(): ChannelsServiceValue;
export function useLiveChannelsService<Selection>(
  select: (value: ChannelsServiceValue) => Selection,
): Selection;
export function useLiveChannelsService(select?: (value: ChannelsServiceValue) => unknown): unknown {
  return useSelected(ChannelsServiceContext, select);
}

export const withLiveChannelsService = makeWrapper(ChannelsServiceContext);
