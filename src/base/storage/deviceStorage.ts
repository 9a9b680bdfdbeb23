import { PersistentRecords } from './persistentRecords';

/** An item that is not valid has been given up and reads like a missing one. */
export interface StorageItem<T = unknown> {
  valid: boolean;
  data?: T;
}

type StorageInput<T = unknown> = Partial<StorageItem<T>>;

function parseItem(text: string | null): StorageItem {
  if (text === null) return { valid: false };
  try {
    const item: unknown = JSON.parse(text);
    if (typeof item === 'object' && item !== null && 'valid' in item) {
      return { ...item, valid: item.valid === true };
    }
  } catch {
    // An unreadable record counts as missing.
  }
  return { valid: false };
}

function completeItem<T>(item: StorageInput<T>): StorageItem<T> {
  return { ...item, valid: item.valid ?? true };
}

/**
 * Records under text keys: on the device, and in memory as long as the app runs. The in-memory
 * layer hands out the very object that it was given; the device gives a fresh copy each time.
 */
export class DeviceStorage {
  private memory = new Map<string, StorageItem>();
  private records = new PersistentRecords();
  private updates = new Map<string, Promise<unknown>>();

  /** The caller names the type it stored under the key; records of older versions may differ. */
  async getItem<T = unknown>(key: string, fromMemory = false): Promise<StorageItem<T>> {
    if (fromMemory) return (this.memory.get(key) ?? { valid: false }) as StorageItem<T>;
    const [item] = await this.getItems<T>([key]);
    return item ?? { valid: false };
  }

  /**
   * With `inMemoryOnly` the record ends with the app. When the device has no room for a record,
   * the in-memory copy serves until then. `_flag` has no effect.
   */
  async setItem<T = unknown>(
    key: string,
    item: StorageInput<T>,
    _flag = false,
    inMemoryOnly = false,
  ): Promise<StorageItem<T>> {
    const stored = completeItem(item);
    this.memory.set(key, stored);
    if (inMemoryOnly) return stored;
    try {
      await this.records.write([[key, JSON.stringify(stored)]]);
    } catch (error) {
      console.warn(`The record "${key}" could not be stored`, error);
    }
    return stored;
  }

  async removeItem(key: string): Promise<void> {
    await this.removeItems([key]);
  }

  /**
   * Reads a record, changes its data and stores it, one change after the other. `change` gets
   * nothing when there is no valid record.
   */
  updateItem<T = unknown>(
    key: string,
    change: (data: T | undefined) => T,
  ): Promise<StorageItem<T>> {
    const update = async () => {
      let revision: number;
      let item: StorageItem<T>;
      do {
        revision = this.records.getRevision(key);
        item = await this.getItem<T>(key);
      } while (revision !== this.records.getRevision(key));
      return this.setItem(key, {
        data: change(item.valid ? item.data : undefined),
      });
    };
    const result = (this.updates.get(key) ?? Promise.resolve()).then(update);
    // A failed change is its caller's matter; the next one goes on.
    this.updates.set(
      key,
      result.catch(() => {}),
    );
    return result;
  }

  /** Several records from the device in one go, in the order of the keys. */
  async getItems<T = unknown>(keys: readonly string[]): Promise<StorageItem<T>[]> {
    try {
      return (await this.records.read(keys)).map(parseItem) as StorageItem<T>[];
    } catch (error) {
      console.warn('The stored records could not be read', error);
      return keys.map(() => ({ valid: false }));
    }
  }

  /**
   * Several records to the device in one go. Meant for large caches: they leave no copy in memory,
   * and a refused write fails, so that the cache can make room.
   */
  async setItems(entries: readonly (readonly [key: string, item: StorageInput])[]): Promise<void> {
    for (const [key] of entries) this.memory.delete(key);
    await this.records.write(
      entries.map(([key, item]) => [key, JSON.stringify(completeItem(item))]),
    );
  }

  async removeItems(keys: readonly string[]): Promise<void> {
    for (const key of keys) this.memory.delete(key);
    await this.records.write(keys.map((key) => [key, null]));
  }

  /** Forgets the in-memory records but those under the keys to keep. The device keeps its own. */
  clearInMemoryStore(keep: readonly string[] = []): void {
    for (const key of this.memory.keys()) {
      if (!keep.includes(key)) this.memory.delete(key);
    }
  }
}
