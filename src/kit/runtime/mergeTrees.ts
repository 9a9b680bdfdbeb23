export type Tree = Record<string, unknown>;

const isPlain = (value: unknown): value is Tree => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  return isPlain(value) ? mergeTrees(value, {}) : value;
};

/**
 * A new tree of both; where both have a value, that of `winner` counts, null included. Its lists
 * replace those of `base`, or follow them when `joinsLists` is set.
 */
export function mergeTrees(winner: object, base: object, joinsLists = false): Tree {
  const merged = new Map(Object.entries(base).map(([key, value]) => [key, copy(value)]));
  for (const [key, value] of Object.entries(winner)) {
    const known = merged.get(key);
    // An option that a caller leaves open is no choice of his.
    if (value === undefined && merged.has(key)) continue;
    if (isPlain(known) && isPlain(value)) merged.set(key, mergeTrees(value, known, joinsLists));
    else if (joinsLists && Array.isArray(known) && Array.isArray(value))
      merged.set(key, [...known, ...value.map(copy)]);
    else merged.set(key, copy(value));
  }
  // Documents come from outside, and this name would change what the tree inherits.
  merged.delete('__proto__');
  return Object.fromEntries(merged);
}
