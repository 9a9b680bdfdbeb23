/** A number from 0 to 2^32 - 1 that depends on nothing but its arguments. */
export function hash(...values: number[]): number {
  let mixed = 0x9e3779b9;
  for (const value of values) {
    mixed = Math.imul(mixed ^ value, 0x85ebca6b);
    mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
    mixed ^= mixed >>> 16;
  }
  return mixed >>> 0;
}

/** A row of numbers, each from 0 to below `limit`, that follows from the seed alone. */
export function dice(...seed: number[]): (limit: number) => number {
  const start = hash(...seed);
  let throws = 0;
  return (limit) => hash(start, throws++) % limit;
}

export function pick<T>(list: readonly T[], number: number): T {
  const item = list[number % list.length];
  if (item === undefined) throw new RangeError('Nothing to pick from');
  return item;
}
