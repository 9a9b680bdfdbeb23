import type { Condition } from './parse.ts'

/** The values of one item, by the names of the filter. */
export type ReadValue<Item, Name extends string> = (item: Item, name: Name) => number | string | undefined

/** A value that the item lacks meets no condition. */
export function meetsAll<Item, Name extends string>(
  item: Item,
  conditions: readonly Condition<Name>[],
  read: ReadValue<Item, Name>,
): boolean {
  return conditions.every(({ name, operator, values }) => {
    const actual = read(item, name)
    if (actual === undefined) return false
    if (operator === 'in') return values.includes(actual)
    const [bound = 0] = values
    return operator === 'least' ? actual >= bound : actual <= bound
  })
}

/** The values that "==" or "=in=" names, without repetition; undefined when the filter leaves it open. */
export function namedValues<Name extends string>(
  conditions: readonly Condition<Name>[],
  name: Name,
): number[] | undefined {
  const named = conditions.find((condition) => condition.name === name && condition.operator === 'in')
  return named && [...new Set(named.values.filter((value) => typeof value === 'number'))]
}

/** The strictest bound of a name, or the given widest one. */
export function boundOf<Name extends string>(
  conditions: readonly Condition<Name>[],
  name: Name,
  operator: 'least' | 'most',
  widest: number,
): number {
  let bound = widest
  for (const condition of conditions) {
    const [value] = condition.values
    if (condition.name !== name || condition.operator !== operator || typeof value !== 'number') continue
    bound = operator === 'least' ? Math.max(bound, value) : Math.min(bound, value)
  }
  return bound
}
