/*
 * Compares a JSON value with a `Shape` and throws an assertion error that names the path of the
 * first mismatch. `checkShape` handles names and lists itself and leaves records to `checkRecord`,
 * which calls it back for every field, so nesting may go to any depth.
 */
import assert from 'node:assert/strict';

/**
 * The form of an answer: a type name ("number", "iso"), several of them ("number|null"), a list
 * with the form of its items, or a record. A name with "?" at its end may be missing.
 */
export type Shape = string | readonly [Shape] | { readonly [name: string]: Shape };

/**
 * Exactly the form that `toISOString` gives: three digits of milliseconds and a Z.
 * "2030-01-01T00:00:00Z" does not fit.
 */
const ISO = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/;

const KINDS: Readonly<Record<string, (value: unknown) => boolean>> = {
  number: (value) => typeof value === 'number' && Number.isFinite(value),
  text: (value) => typeof value === 'string',
  flag: (value) => typeof value === 'boolean',
  iso: (value) => typeof value === 'string' && ISO.test(value),
  address: (value) => typeof value === 'string' && /^https?:\/\/[^ ]+$/.test(value),
  // A list passes as well, since `typeof` gives 'object' for it.
  object: (value) => typeof value === 'object' && value !== null,
  null: (value) => value === null,
};

export function checkShape(value: unknown, shape: Shape, where: string): void {
  if (typeof shape === 'string') {
    // A known kind decides with true or false, and `??` lets a false stand. Only a name that is
    // not in `KINDS` gives undefined and is compared as a literal, so 'go|iptv' accepts "go".
    const fits = shape.split('|').some((kind) => KINDS[kind]?.(value) ?? value === kind);
    // `JSON.stringify` returns undefined for undefined, hence the `?.` before `slice`.
    assert.ok(fits, `${where} must be ${shape}, is ${JSON.stringify(value)?.slice(0, 200)}`);
  } else if (isList(shape)) {
    assert.ok(
      Array.isArray(value),
      `${where} must be a list, is ${JSON.stringify(value)?.slice(0, 200)}`,
    );
    for (const [index, item] of value.entries()) checkShape(item, shape[0], `${where}[${index}]`);
  } else checkRecord(value, shape, where);
}

/**
 * A guard of its own, because `Array.isArray` alone does not narrow a readonly tuple out of the
 * union.
 */
function isList(shape: Shape): shape is readonly [Shape] {
  return Array.isArray(shape);
}

function checkRecord(value: unknown, shape: Readonly<Record<string, Shape>>, where: string): void {
  assert.ok(
    typeof value === 'object' && value !== null && !Array.isArray(value),
    `${where} must be a record`,
  );
  const fields = new Map(Object.entries(value));
  for (const [key, field] of Object.entries(shape)) {
    // 'logoUrl?' becomes 'logoUrl'. Name and key then differ, which marks the field as optional.
    const name = key.replace(/\?$/, '');
    const isMissing = !fields.has(name);
    assert.ok(!isMissing || key !== name, `${where}.${name} is missing`);
    if (!isMissing) checkShape(fields.get(name), field, `${where}.${name}`);
    // Whatever is left in the map after the loop is a field the shape does not name.
    fields.delete(name);
  }
  assert.deepEqual([...fields.keys()], [], `${where} has fields that nobody knows`);
}
