/** A record of the device storage. An invalid one counts as missing. */
export interface CacheItem {
  valid?: boolean
  data?: unknown
}

/** What the caches need of the device storage. */
export interface CacheStorage {
  getItem(key: string): Promise<CacheItem>
  getItems(keys: readonly string[]): Promise<Record<string, CacheItem>>
  setItems(items: Readonly<Record<string, { data: unknown }>>): Promise<unknown>
  removeItems(keys: readonly string[]): Promise<unknown>
}

/** How a cache tells that its records have to be written or removed. */
export type CacheUpdate = (id: string, wiped?: boolean) => Promise<void> | void
