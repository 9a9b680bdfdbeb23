import { replaceEqualDeep } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { createStore, type StoreApi } from 'zustand';
import type { RecordingStorage } from '@/models/records/television';
import {
  type AppStore,
  createAppStore,
  createStoreContext,
  makeWrapper,
  useSelected,
} from '../store';
import { type FetchedRecordings, fetchRecordings } from './recordingCalls';
import { createViewerLoads, useViewerStore } from './viewerLoads';

export interface RecordingsContextValue {
  /** Recorded and planned ones of both platforms. */
  readonly recordings: FetchedRecordings['items'];
  readonly plannedRecordings: FetchedRecordings['items'];
  readonly recordingsTimeIptv: Partial<RecordingStorage>;
  readonly recordingsTimeGo: Partial<RecordingStorage>;
  /** What the guide marks. Stays the same list while nothing in it changes. */
  readonly recordingIds: FetchedRecordings['ids'];
  /** False until something is known about the viewer's recordings. */
  readonly isLoaded: boolean;
  /** Why the last load failed. All that was known before stays. */
  readonly failure: unknown;
  /** Loads everything anew; never fails. Without a signed-in user it changes nothing. */
  readonly updateRecordings: () => Promise<FetchedRecordings['items']>;
}

const EMPTY = {
  recordings: [],
  plannedRecordings: [],
  recordingsTimeIptv: {},
  recordingsTimeGo: {},
  recordingIds: [],
  isLoaded: false,
  failure: undefined,
};

export function createRecordingsStore(appStore: AppStore): StoreApi<RecordingsContextValue> {
  const startLoad = createViewerLoads(appStore);
  return createStore<RecordingsContextValue>()((set, get) => ({
    ...EMPTY,
    async updateRecordings() {
      const { appManager, userData } = appStore.getState();
      if (!userData) return [];
      const isWanted = startLoad();
      try {
        const { items, plannedItems, iptv, go, ids } = await fetchRecordings(appManager.getApi());
        if (isWanted()) {
          set({
            recordings: items,
            plannedRecordings: plannedItems,
            recordingsTimeIptv: iptv ?? {},
            recordingsTimeGo: go ?? {},
            recordingIds: replaceEqualDeep(get().recordingIds, ids),
            isLoaded: true,
            failure: undefined,
          });
        }
        return items;
      } catch (failure) {
        if (isWanted()) set({ failure });
        return get().recordings;
      }
    },
  }));
}

export const RecordingsContext = createStoreContext(createRecordingsStore(createAppStore()));

export function RecordingsContextProvider({ children }: { children?: ReactNode }) {
  const store = useViewerStore(createRecordingsStore, ({ getState, setState }) => {
    setState(EMPTY);
    void getState().updateRecordings();
  });

  return <RecordingsContext value={store}>{children}</RecordingsContext>;
}

/** A selector spares the caller the redraws for other fields: `useRecordings((r) => r.recordingIds)`. */
export function useRecordings(): RecordingsContextValue;
export function useRecordings<Selection>(
  select: (value: RecordingsContextValue) => Selection,
): Selection;
export function useRecordings(select?: (value: RecordingsContextValue) => unknown): unknown {
  return useSelected(RecordingsContext, select);
}

export const withRecordings = makeWrapper(RecordingsContext);
