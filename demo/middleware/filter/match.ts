import type { Condition } from './parse.ts';

/** A value that is missing meets no condition. */
export function meets(actual: number | string | undefined, condition: Condition): boolean {
  if (actual === undefined) return false;
  const { operator, values } = condition;
  if (operator === 'in') return values.includes(actual);
  const [bound = 0] = values;
  return operator === 'least' ? actual >= bound : actual <= bound;
}

/** The values that "==" or "=in=" names, without repetition; undefined when the filter leaves it open. */
export function namedValues<Name extends string>(
  conditions: readonly Condition<Name>[],
  name: Name,
): number[] | undefined {
  const named = conditions.find(
    (condition) => condition.name === name && condition.operator === 'in',
  );
  return named && [...new Set(named.values.filter((value) => typeof value === 'number'))];
}

/** The strictest bound of a name, or the given widest one. */
export function boundOf<Name extends string>(
  conditions: readonly Condition<Name>[],
  name: Name,
  operator: 'least' | 'most',
  widest: number,
): number {
  let bound = widest;
  for (const condition of conditions) {
    const [value] = condition.values;
    if (condition.name !== name || condition.operator !== operator || typeof value !== 'number')
      continue;
    bound = operator === 'least' ? Math.max(bound, value) : Math.min(bound, value);
  }
  return bound;
}
