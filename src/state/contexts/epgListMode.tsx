/*
 * Holds the list mode of the player's small guide in a zustand store that each mounted provider
 * makes for itself. The provider watches `epgSelectedListMode` in the app store and copies what
 * the watch reports into its own store. The path runs one way: a mode set through this store isn't
 * written back to the app store. Components read it through the hook or the wrapper.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { createStore, type StoreApi } from 'zustand';
import { APP_CONSTANTS } from '@/base/constants';
import { createStoreContext, makeWrapper, useSelected, useStoreApi, watch } from '../store';

interface EpgListModeValue {
  /** What the player's small guide lists: "live" or "favorites". */
  readonly miniEpgSelectedListMode: string;
  readonly setMiniEpgSelectedListMode: (mode: string) => void;
}

export type EpgListModeStore = StoreApi<EpgListModeValue>;

export const createEpgListModeStore = (): EpgListModeStore =>
  createStore<EpgListModeValue>()((set) => ({
    miniEpgSelectedListMode: APP_CONSTANTS.DEFAULT_MINI_EPG_LIST_MODE,
    setMiniEpgSelectedListMode: (miniEpgSelectedListMode) => set({ miniEpgSelectedListMode }),
  }));

export const EpgListModeContext = createStoreContext(createEpgListModeStore());

export function EpgListModeContextProvider({ children }: { children?: ReactNode }) {
  const appStore = useStoreApi();
  // The function is handed over, not called, so that React keeps the store of the first render;
  // calling it here would build an unused store on each render.
  const [store] = useState(createEpgListModeStore);

  useEffect(
    () =>
      watch(
        appStore,
        ({ epgSelectedListMode }) => epgSelectedListMode,
        (mode) => {
          store.getState().setMiniEpgSelectedListMode(mode);
          return undefined;
        },
      ),
    [appStore, store],
  );

  return <EpgListModeContext value={store}>{children}</EpgListModeContext>;
}

export function useEpgListMode(): EpgListModeValue;
export function useEpgListMode<Selection>(
  select: (value: EpgListModeValue) => Selection,
): Selection;
export function useEpgListMode(select?: (value: EpgListModeValue) => unknown): unknown {
  return useSelected(EpgListModeContext, select);
}

export const withEpgListMode = makeWrapper(EpgListModeContext);
