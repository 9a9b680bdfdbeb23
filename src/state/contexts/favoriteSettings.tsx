/*
 * Puts the store in which favourites are edited into a context and ties it to two others: the app
 * store of the viewer and the store of favourite channels. While that store reports unsaved edits,
 * the provider has the page history guard the app. The hook and the wrapper read the state and the
 * actions from the context.
 */
import { type ReactNode, useContext, useEffect } from 'react';
import { pageHistory } from '@/platform/pageHistory';
import { createAppStore, createStoreContext, makeWrapper, useSelected, watch } from '../store';
import { createFavoriteChannelsStore, FavoriteChannelsContext } from './favoriteChannels';
import {
  createFavoriteSettingsStore,
  type FavoriteSettingsValue,
  NO_FAVORITE_SETTINGS,
} from './favoriteSettingsStore';
import { useViewerStore } from './viewerLoads';

/**
 * Both default stores below share it, so that they work on the same app state.
 */
const appStore = createAppStore();

export const FavoriteSettingsContext = createStoreContext(
  createFavoriteSettingsStore(appStore, createFavoriteChannelsStore(appStore)),
);

/** Lives longer than the pages that edit favourites: edits that were not saved are still there. */
export function FavoriteSettingsProvider({ children }: { children?: ReactNode }) {
  // The settings store makes this one load again after a successful write, so it has to be the one
  // that the listing components read; otherwise they would keep the old order.
  const favorites = useContext(FavoriteChannelsContext);
  const store = useViewerStore(
    (viewerStore) => createFavoriteSettingsStore(viewerStore, favorites),
    ({ setState }) => setState(NO_FAVORITE_SETTINGS),
  );
  // A reload would lose them.
  useEffect(
    () =>
      watch(
        store,
        ({ dataChanged }) => dataChanged,
        (hasEdits) => (hasEdits ? pageHistory.guardApp() : undefined),
      ),
    [store],
  );
  return <FavoriteSettingsContext value={store}>{children}</FavoriteSettingsContext>;
}

export function useFavoriteSettingsContext(): FavoriteSettingsValue;
export function useFavoriteSettingsContext<Selection>(
  select: (value: FavoriteSettingsValue) => Selection,
): Selection;
export function useFavoriteSettingsContext(
  select?: (value: FavoriteSettingsValue) => unknown,
): unknown {
  return useSelected(FavoriteSettingsContext, select);
}

export const withFavoriteSettingsContext = makeWrapper(FavoriteSettingsContext);
