/*
 * Keeps answers in memory under a text key made from the call's arguments, and turns the newest of
 * them into a plain record for storage. Saving puts an answer at the end of the map, and that
 * record is gathered from the end, so the order of the map stands for age. Saves and wipes report
 * the cache's id through the update callback.
 */
import { CHANNELS_VALIDITY, hasItemExpired } from './expiry';
import type { CacheUpdate } from './types';

interface CacheEntry<T> {
  item: T;
  /** Moment in ms since 1970. */
  expiresIn: number;
}

type ExpiryTest<T> = (expiresIn: number | undefined, item: T | undefined) => boolean;

type KeyPart = string | number | boolean | undefined;

/** Lists of many channels are long, and the store has to hold more than them. */
const MAX_STORED_LENGTH = 600_000;

/**
 * An undefined part still takes its place: ('all', undefined) gives 'all,' while ('all') gives
 * 'all', so save and load must pass the same number of parts.
 */
const getKey = (parts: readonly KeyPart[]) => parts.map((part) => String(part ?? '')).join(',');

const isEntry = (value: unknown): value is CacheEntry<never> =>
  typeof value === 'object' &&
  value !== null &&
  'item' in value &&
  typeof (value as CacheEntry<never>).expiresIn === 'number';

/** Answers by key, each usable for an hour or until its expiry test says otherwise. */
export class DefaultCache<T> {
  readonly id: string;
  private cache: Map<string, CacheEntry<T>>;
  private readonly onUpdate: CacheUpdate;
  private readonly hasExpired: ExpiryTest<T>;

  constructor(
    id: string,
    onUpdate: CacheUpdate,
    stored: unknown = {},
    hasExpired: ExpiryTest<T> = hasItemExpired,
  ) {
    this.id = id;
    this.onUpdate = onUpdate;
    this.hasExpired = hasExpired;
    const entries = Object.entries((stored ?? {}) as Record<string, unknown>);
    this.cache = new Map(
      entries.filter((entry): entry is [string, CacheEntry<T>] => isEntry(entry[1])),
    );
  }

  save(item: T, ...keyParts: KeyPart[]): number {
    if (!keyParts.length) throw new Error('Cache save needs at least 1 argument to determine key!');
    const key = getKey(keyParts);
    const expiresIn = Date.now() + CHANNELS_VALIDITY;
    for (const [otherKey, entry] of this.cache) {
      // The old entry of the same key goes too, since setting an existing key would leave it at
      // its old place.
      if (otherKey === key || this.hasExpired(entry.expiresIn, entry.item))
        this.cache.delete(otherKey);
    }
    this.cache.set(key, { item, expiresIn });
    void this.onUpdate(this.id);
    return expiresIn;
  }

  load(...keyParts: KeyPart[]): T | undefined {
    const entry = this.cache.get(getKey(keyParts));
    return this.hasExpired(entry?.expiresIn, entry?.item) ? undefined : entry?.item;
  }

  async wipeCache(): Promise<void> {
    this.cache = new Map();
    await this.onUpdate(this.id, true);
  }

  /** The record to store: the newest entries, as many as one record can hold. */
  getStored(): Record<string, CacheEntry<T>> {
    const entries: [string, CacheEntry<T>][] = [];
    let length = 0;
    for (const entry of [...this.cache].reverse()) {
      length += JSON.stringify(entry[1].item).length;
      // Stops at the first entry that does not fit: after 400,000 characters an item of 300,000
      // ends the loop, and a shorter, older one is left out as well.
      if (length > MAX_STORED_LENGTH) break;
      entries.unshift(entry);
    }
    return Object.fromEntries(entries);
  }
}
