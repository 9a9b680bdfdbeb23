import type { KeyValueStore } from './types';

// Android writes a row of any size, but refuses to read one above 2 MB. A letter takes up to
// three bytes there.
const LARGEST_PART = 600_000;
const PARTS_MARK = '\u0001parts:';

interface RowStore extends KeyValueStore {
  keys(): Promise<readonly string[]>;
}

const partKey = (key: string, index: number) => `${key}\u0001${index}`;

/** Stores a long value as a row that names the number of its parts, and one row for each part. */
export function splitLargeValues(rows: RowStore, largestPart = LARGEST_PART): KeyValueStore {
  let knownKeys: Promise<Set<string>> | undefined;

  function loadKeys(): Promise<Set<string>> {
    knownKeys ??= rows.keys().then(
      (keys) => new Set(keys),
      (error) => {
        knownKeys = undefined;
        throw error;
      },
    );
    return knownKeys;
  }

  function partsFrom(known: Set<string>, key: string, first: number): string[] {
    const parts: string[] = [];
    for (let index = first; known.has(partKey(key, index)); index++) {
      parts.push(partKey(key, index));
    }
    return parts;
  }

  return {
    async getMany(keys) {
      const values = await rows.getMany(keys);
      return Promise.all(
        values.map(async (value, position) => {
          const key = keys[position];
          if (key === undefined || !value?.startsWith(PARTS_MARK)) return value;
          const count = Number(value.slice(PARTS_MARK.length));
          const parts: (string | null)[] = [];
          // One by one: the answer to a single question has a limit of its own.
          for (let index = 0; index < count; index++) {
            parts.push(...(await rows.getMany([partKey(key, index)])));
          }
          return parts.includes(null) ? null : parts.join('');
        }),
      );
    },

    async setMany(entries) {
      const known = await loadKeys();
      const writes: [string, string][] = [];
      const leftovers: string[] = [];
      for (const [key, value] of entries) {
        let count = 0;
        if (value.length > largestPart) {
          count = Math.ceil(value.length / largestPart);
          for (let index = 0; index < count; index++) {
            const part = value.slice(index * largestPart, (index + 1) * largestPart);
            writes.push([partKey(key, index), part]);
          }
        }
        writes.push([key, count ? `${PARTS_MARK}${count}` : value]);
        leftovers.push(...partsFrom(known, key, count));
      }
      await rows.setMany(writes);
      for (const [key] of writes) known.add(key);
      if (leftovers.length) {
        await rows.removeMany(leftovers);
        for (const key of leftovers) known.delete(key);
      }
    },

    async removeMany(keys) {
      const known = await loadKeys();
      const all = keys.flatMap((key) => [key, ...partsFrom(known, key, 0)]);
      await rows.removeMany(all);
      for (const key of all) known.delete(key);
    },
  };
}
