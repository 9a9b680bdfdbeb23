import type { KitTheme } from './kitTheme';

const NO_THEME: KitTheme = {};

/**
 * Results worked out from a theme: the theme counts by identity, everything else by the text of the key.
 * Each theme keeps the `limit` results used last; those of a replaced theme go with it.
 */
export function createThemeCache<Value>(limit: number) {
  const byTheme = new WeakMap<KitTheme, Map<string, Value>>();

  return (theme: KitTheme | undefined, key: string, make: () => Value): Value => {
    const owner = theme ?? NO_THEME;
    let results = byTheme.get(owner);
    if (!results) {
      results = new Map();
      byTheme.set(owner, results);
    }
    const known = results.get(key);
    const value = known ?? make();
    // A map keeps the order of insertion, so the first entry is the one unused for longest.
    results.delete(key);
    results.set(key, value);
    if (results.size > limit) {
      results.delete(results.keys().next().value as string);
    }
    return value;
  };
}
