import type { KeyValueStore } from './types';

/** Lives as long as the page or the test. `records` may be looked at and changed. */
export function createFakeKeyValueStore() {
  const records = new Map<string, string>();
  const store: KeyValueStore = {
    getMany: async (keys) => keys.map((key) => records.get(key) ?? null),
    setMany: async (entries) => {
      for (const [key, value] of entries) records.set(key, value);
    },
    removeMany: async (keys) => {
      for (const key of keys) records.delete(key);
    },
  };
  return { ...store, records };
}
