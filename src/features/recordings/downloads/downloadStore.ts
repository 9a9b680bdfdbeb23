import type { ItemModel } from '@/models/items';

export interface DownloadEntry {
  /** Without one there is nothing to show yet. */
  id?: string;
  /** From 100 on it is finished. */
  progressPercent: number;
  progressText?: string;
  paused?: boolean;
  item: ItemModel;
}

export interface DownloadStore {
  load(): readonly DownloadEntry[];
  /** Pauses it or lets it go on. */
  togglePause(id: string): void;
  deleteById(id: string): void;
}

const NO_ENTRIES: readonly DownloadEntry[] = [];

/** Nothing can be downloaded yet. */
export const noDownloads: DownloadStore = {
  load: () => NO_ENTRIES,
  togglePause: () => {},
  deleteById: () => {},
};

export const isFinished = ({ progressPercent }: DownloadEntry): boolean => progressPercent >= 100;
