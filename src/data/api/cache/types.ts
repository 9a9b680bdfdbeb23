/** A record of the device storage. An invalid one counts as missing. */
export interface CacheItem {
  valid?: boolean;
  data?: unknown;
}

export type CacheRecord = readonly [key: string, item: { data: unknown }];

/** What the caches need of the device storage. */
export interface CacheStorage {
  /** In the order of the keys. */
  getItems(keys: readonly string[]): Promise<CacheItem[]>;
  /** Fails when there is no room. */
  setItems(entries: readonly CacheRecord[]): Promise<unknown>;
  removeItems(keys: readonly string[]): Promise<unknown>;
}

/** How a cache tells that its records have to be written or removed. */
export type CacheUpdate = (id: string, wiped?: boolean) => Promise<void> | void;
