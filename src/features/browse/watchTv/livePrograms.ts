import { MINUTE, SECOND } from '@/base/time/units';
import type { ProgramModel } from '@/models/items';

/** What is on now, and when to ask for it again. */
interface LivePrograms {
  programs: ProgramModel[];
  isLoaded: boolean;
  nextLoadAt: number;
  /** Some were not on when they came, so the next answer must not be a kept one. */
  isOutdated: boolean;
  /** When the back end named them, by this device's clock; 0 for an answer that may be a kept one. */
  confirmedAt: number;
  /** New answers in a row that were outdated too. */
  vainLoads: number;
  /** In a row. */
  failures: number;
  failure: string;
}

export const NOTHING_LOADED: LivePrograms = {
  programs: [],
  isLoaded: false,
  nextLoadAt: 0,
  isOutdated: false,
  confirmedAt: 0,
  vainLoads: 0,
  failures: 0,
  failure: '',
};

const LONGEST_REST = 5 * MINUTE;
const FIRST_RETRY = 30 * SECOND;
const REST_AFTER_FORCED = 10 * SECOND;

const getFirstEnd = (programs: readonly ProgramModel[]): number =>
  Math.min(...programs.map((program) => program.getEndTime() || Number.POSITIVE_INFINITY));

/** `isForced`: the answer is none that was kept. */
export function addAnswer(
  before: LivePrograms,
  programs: ProgramModel[],
  isForced: boolean,
  now: number,
): LivePrograms {
  const firstEnd = getFirstEnd(programs);
  const isOutdated = firstEnd <= now || programs.some((program) => program.getStartTime() > now);
  // With a wrong clock every answer looks outdated: each one in vain makes the rest longer.
  const vainLoads = isForced && isOutdated ? before.vainLoads + 1 : 0;
  const rest = Math.min(REST_AFTER_FORCED * 2 ** Math.max(0, vainLoads - 1), LONGEST_REST);
  const earliest = isForced ? now + rest : now;
  return {
    ...NOTHING_LOADED,
    programs,
    isLoaded: true,
    nextLoadAt: Math.max(earliest, Math.min(firstEnd, now + LONGEST_REST)),
    isOutdated,
    confirmedAt: isForced ? now : 0,
    vainLoads,
  };
}

/** What was on stays. The next try comes later with each failure. */
export const addFailure = (before: LivePrograms, failure: string, now: number): LivePrograms => ({
  ...before,
  failure,
  failures: before.failures + 1,
  nextLoadAt: now + Math.min(FIRST_RETRY * 2 ** before.failures, LONGEST_REST),
});
