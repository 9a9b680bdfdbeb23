import { MINUTE, SECOND } from '@/base/time/units';
import type { ProgramModel } from '@/models/items';

/** What is on now, and when to ask for it again. */
export interface LivePrograms {
  programs: ProgramModel[];
  isLoaded: boolean;
  nextLoadAt: number;
  /** Some were over when they came, so the next answer must not be a kept one. */
  isOutdated: boolean;
  /** In a row. */
  failures: number;
  failure: string;
}

export const NOTHING_LOADED: LivePrograms = {
  programs: [],
  isLoaded: false,
  nextLoadAt: 0,
  isOutdated: false,
  failures: 0,
  failure: '',
};

const LONGEST_REST = 5 * MINUTE;
const FIRST_RETRY = 30 * SECOND;
/** A device whose clock is ahead takes every answer for outdated. */
const REST_AFTER_FORCED = 10 * SECOND;

const getFirstEnd = (programs: readonly ProgramModel[]): number =>
  Math.min(...programs.map((program) => program.getEndTime() || Number.POSITIVE_INFINITY));

/** `isForced`: the answer is none that was kept. */
export function addAnswer(programs: ProgramModel[], isForced: boolean, now: number): LivePrograms {
  const firstEnd = getFirstEnd(programs);
  const earliest = isForced ? now + REST_AFTER_FORCED : now;
  return {
    ...NOTHING_LOADED,
    programs,
    isLoaded: true,
    nextLoadAt: Math.max(earliest, Math.min(firstEnd, now + LONGEST_REST)),
    isOutdated: firstEnd <= now,
  };
}

/** What was on stays. The next try comes later with each failure. */
export const addFailure = (before: LivePrograms, failure: string, now: number): LivePrograms => ({
  ...before,
  failure,
  failures: before.failures + 1,
  nextLoadAt: now + Math.min(FIRST_RETRY * 2 ** before.failures, LONGEST_REST),
});
