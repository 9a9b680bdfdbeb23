import { useContext } from 'react';
import { type AppStore, createAppStore } from './createAppStore';
import { createStoreContext, makeWrapper, useSelected } from './storeAccess';
import type { StoreContextValue } from './types';

export const StoreContext = createStoreContext(createAppStore());

/**
 * `useStore((store) => store.userData)` redraws its caller for that field only; a record of several
 * fields works as well. Without a selector the caller gets everything and is redrawn by everything.
 */
export function useStore(): StoreContextValue;
export function useStore<Selection>(select: (store: StoreContextValue) => Selection): Selection;
export function useStore(select?: (store: StoreContextValue) => unknown): unknown {
  return useSelected(StoreContext, select);
}

export const withStore = makeWrapper(StoreContext);

/** The store itself, for code that reads it later and is not to be redrawn by it. */
export const useStoreApi = (): AppStore => useContext(StoreContext);
