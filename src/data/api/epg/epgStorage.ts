import type { CacheRecord, CacheStorage } from '../cache/types';
import type { StoredEpg } from './epgCache';
import { type EpgEntry, estimateSize } from './epgEntry';

/** Keys of the index that are no channels. */
const EXPIRES_IN = 'expiresIn';
const TOTAL_COUNT = 'totalCount';

/** In characters of JSON. One day of 250 channels takes 8 million; the smallest store, Android's, has 24 MB. */
const MAX_STORED = 10_000_000;
/** Android reads no record above 2 MB. */
const MAX_RECORD = 1_000_000;
/** What is written in one go, so that no writing holds up a frame. */
const SLICE = 150_000;

export const mergeAndFilterDuplicates = <T>(first: readonly T[], second: readonly T[]): T[] => [
  ...new Set([...first, ...second]),
];

const readKeys = (index: unknown) => (Array.isArray(index) ? index.map(String) : []);

const nextTask = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

const isEntry = (value: unknown): value is EpgEntry => {
  const entry = value as Partial<EpgEntry> | null | undefined;
  return (
    Array.isArray(entry?.range) &&
    Array.isArray(entry.programs) &&
    typeof entry.channel === 'object'
  );
};

/** One index record and one record for each of its keys. */
export class EpgStorage {
  private readonly storage: CacheStorage;
  private readonly id: string;
  /** Estimated length of the stored record of each channel. */
  private readonly sizes = new Map<string, number>();

  constructor(storage: CacheStorage, id: string) {
    this.storage = storage;
    this.id = id;
  }

  /** Takes the data of the index record, which is read together with other records. */
  async load(index: unknown): Promise<StoredEpg> {
    const keys = readKeys(index);
    const items = await this.storage.getItems(keys.map((key) => this.getKey(key)));
    const records = new Map(keys.map((key, index) => [key, items[index]?.data]));
    const getNumber = (key: string) => {
      const value = records.get(key);
      return typeof value === 'number' ? value : undefined;
    };
    const channels = new Map<string, EpgEntry>();
    for (const [key, entry] of records) {
      if (!isEntry(entry)) continue;
      channels.set(key, entry);
      this.sizes.set(key, estimateSize(entry));
    }
    return { expiresIn: getNumber(EXPIRES_IN), totalCount: getNumber(TOTAL_COUNT), channels };
  }

  /**
   * Writes the given channels. One that does not fit keeps its older record, which is still right for the
   * windows that it names.
   */
  async store({ expiresIn, totalCount, channels }: StoredEpg): Promise<void> {
    const fitting = [...channels].filter(([key, entry]) => this.reserve(key, estimateSize(entry)));
    const index = await this.readIndex();
    const keys = [
      EXPIRES_IN,
      ...(totalCount === undefined ? [] : [TOTAL_COUNT]),
      ...fitting.map(([key]) => key),
    ];
    const newIndex = mergeAndFilterDuplicates(index, keys);

    let slice: CacheRecord[] = [[this.getKey(EXPIRES_IN), { data: expiresIn }]];
    if (totalCount !== undefined) slice.push([this.getKey(TOTAL_COUNT), { data: totalCount }]);
    // The index comes first: a record that it does not list would never be removed.
    if (newIndex.length !== index.length) slice.push([this.indexKey, { data: newIndex }]);
    let length = 0;
    for (const [key, entry] of fitting) {
      if (length > SLICE) {
        await this.storage.setItems(slice);
        await nextTask();
        slice = [];
        length = 0;
      }
      slice.push([this.getKey(key), { data: entry }]);
      length += this.sizes.get(key) ?? 0;
    }
    await this.storage.setItems(slice);
  }

  async clear(): Promise<void> {
    this.sizes.clear();
    const keys = await this.readIndex();
    if (!keys.length) return;
    await this.storage.removeItems([...keys.map((key) => this.getKey(key)), this.indexKey]);
  }

  private reserve(key: string, size: number): boolean {
    let total = size;
    for (const [other, length] of this.sizes) if (other !== key) total += length;
    if (size > MAX_RECORD || total > MAX_STORED) return false;
    this.sizes.set(key, size);
    return true;
  }

  private async readIndex(): Promise<string[]> {
    const [item] = await this.storage.getItems([this.indexKey]);
    return readKeys(item?.data);
  }

  get indexKey(): string {
    return `${this.id}-channelIds`;
  }

  private getKey(key: string): string {
    return `${this.id}-${key}`;
  }
}
