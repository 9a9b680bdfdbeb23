/** Texts under text keys that survive a restart. Each call is all or nothing. */
export interface KeyValueStore {
  /** One answer for each key, in the same order; null where nothing is stored. */
  getMany(keys: readonly string[]): Promise<(string | null)[]>;
  setMany(entries: readonly (readonly [key: string, value: string])[]): Promise<void>;
  removeMany(keys: readonly string[]): Promise<void>;
}
