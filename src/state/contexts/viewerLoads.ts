import { useEffect, useEffectEvent, useState } from 'react';
import { getUserId } from '../manager';
import { type AppStore, useStoreApi, watch } from '../store';

/**
 * Call what it gives when a load begins, and the result of that when the answer is there: it tells
 * whether the answer is still wanted, by the same viewer and after no answer to a newer question.
 */
export function createViewerLoads(appStore: AppStore): () => () => boolean {
  let started = 0;
  let shown = 0;
  const getViewer = () => getUserId(appStore.getState().userData);
  return () => {
    started += 1;
    const load = started;
    const viewer = getViewer();
    return () => {
      if (getViewer() !== viewer || load < shown) return false;
      shown = load;
      return true;
    };
  };
}

/** A store of one viewer's things. `begin` empties it, now and for each next viewer. */
export function useViewerStore<Store>(
  create: (appStore: AppStore) => Store,
  begin: (store: Store) => void,
): Store {
  const appStore = useStoreApi();
  const [store] = useState(() => create(appStore));
  const beginForViewer = useEffectEvent(() => begin(store));
  useEffect(
    () =>
      watch(
        appStore,
        ({ userData }) => getUserId(userData),
        () => {
          beginForViewer();
          return undefined;
        },
      ),
    [appStore],
  );
  return store;
}
