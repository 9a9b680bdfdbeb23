import { getUserId } from '@/app/manager';
import type { AppStore } from '@/app/store';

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
