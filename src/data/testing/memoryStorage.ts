import type { CacheItem, CacheRecord, CacheStorage } from '../api/cache/types';

/** A key-value store like a phone's: it keeps text, so nothing is shared with who wrote it. */
export class MemoryStorage implements CacheStorage {
  readonly texts = new Map<string, string>();
  /** Keys of each batch that was written. */
  readonly written: string[][] = [];
  reads = 0;

  async getItems(keys: readonly string[]): Promise<CacheItem[]> {
    this.reads += 1;
    return keys.map((key) => JSON.parse(this.texts.get(key) ?? '{}'));
  }

  async setItems(entries: readonly CacheRecord[]): Promise<void> {
    this.written.push(entries.map(([key]) => key));
    for (const [key, item] of entries) this.texts.set(key, JSON.stringify(item));
  }

  async removeItems(keys: readonly string[]): Promise<void> {
    for (const key of keys) this.texts.delete(key);
  }

  get size(): number {
    let size = 0;
    for (const [key, text] of this.texts) size += key.length + text.length;
    return size;
  }
}
