/*
 * Makes up the names of actors and directors from a work's number alone, so the same work gets the
 * same people on every call.
 */
import { menFirst, surnames, womenFirst } from './material/people.ts';
import { dice, pick } from './random.ts';

function person(roll: (limit: number) => number): string {
  const first = pick(roll(2) === 0 ? womenFirst : menFirst, roll(1000));
  return `${first} ${pick(surnames, roll(1000))}`;
}

function people(count: number, ...seed: number[]): string[] {
  const roll = dice(...seed);
  const names = new Set<string>();
  // A name thrown twice adds nothing to the set, so the loop throws on until there are enough
  // different ones.
  while (names.size < count) names.add(person(roll));
  return [...names];
}

/**
 * The leading 1 or 2 gives actors and directors of one work separate rows of throws.
 */
export const actorsFor = (work: number, count: number) => people(count, 1, work);
export const directorsFor = (work: number, count: number) => people(count, 2, work);
