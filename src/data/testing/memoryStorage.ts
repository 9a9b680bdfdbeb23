import type { CacheItem, CacheStorage } from '../api/cache/types'

/** A key-value store like a phone's: it keeps text, so nothing is shared with who wrote it. */
export class MemoryStorage implements CacheStorage {
  readonly texts = new Map<string, string>()
  /** Keys of each batch that was written. */
  readonly written: string[][] = []
  reads = 0

  async getItem(key: string): Promise<CacheItem> {
    const text = this.texts.get(key)
    this.reads += 1
    return text === undefined ? { valid: false } : { valid: true, ...JSON.parse(text) }
  }

  async getItems(keys: readonly string[]): Promise<Record<string, CacheItem>> {
    this.reads += 1
    const items = keys.map((key) => [key, JSON.parse(this.texts.get(key) ?? '{}')])
    return Object.fromEntries(items)
  }

  async setItems(items: Readonly<Record<string, { data: unknown }>>): Promise<void> {
    this.written.push(Object.keys(items))
    for (const [key, item] of Object.entries(items)) this.texts.set(key, JSON.stringify(item))
  }

  async removeItems(keys: readonly string[]): Promise<void> {
    for (const key of keys) this.texts.delete(key)
  }

  get size(): number {
    let size = 0
    for (const [key, text] of this.texts) size += key.length + text.length
    return size
  }
}
