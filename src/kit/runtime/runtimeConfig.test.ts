/*
 * Checks that merging two configurations also puts the result in force for lookups by key. The
 * steps share one register, so the lookups that expect nothing must come before the merge.
 */
import { getMergedRuntimeConfig, getRuntimeConfig } from './runtimeConfig';

const MISSING =
  'Missing features in runtime config. Ensure it is provided in unvexa configuration file.';

test('a configuration is laid over another, and asked by key', () => {
  expect(getRuntimeConfig()).toBeUndefined();
  expect(() => getRuntimeConfig('features')).toThrow(MISSING);

  const base = { list: [2, 3], kept: 1, deep: { a: { x: 1 }, b: 2 }, gone: 'text' };
  // `JSON.parse` makes `__proto__` an own key, where an object literal would set the prototype.
  // The merge has to drop it, yet keep `constructor` as ordinary data.
  const hostile = JSON.parse('{"deep": {"__proto__": {"isAdmin": true}, "constructor": {"x": 1}}}');
  // The list [1] replaces [2, 3], undefined leaves the 1 of `base`, and null replaces 'text'.
  const config = { ...hostile, list: [1], kept: undefined, gone: null };
  const merged = getMergedRuntimeConfig(config, base);
  expect(merged).toEqual({
    list: [1],
    kept: 1,
    deep: { a: { x: 1 }, b: 2, constructor: { x: 1 } },
    gone: null,
  });
  expect((merged.deep as { isAdmin?: boolean }).isAdmin).toBeUndefined();
  // Nested trees are copied, so a change to the merged one can't reach `base`.
  expect((merged.deep as typeof base.deep).a).not.toBe(base.deep.a);
  expect(getRuntimeConfig('gone')).toBeNull();
  expect(() => getRuntimeConfig('features')).toThrow(MISSING);
  // Every plain object inherits `toString`, but only own keys count as configured.
  expect(() => getRuntimeConfig('toString')).toThrow('Missing toString');
});
