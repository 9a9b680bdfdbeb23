import { runInThisContext } from 'node:vm';

/**
 * Runs something as if the device stood in another time zone. Tests see only a copy of the process's
 * environment, which dates don't follow, so this reaches for the real one.
 */
export function inTimeZone<Result>(zone: string, run: () => Result): Result {
  const environment = runInThisContext('process.env') as NodeJS.ProcessEnv;
  const previous = environment.TZ;
  environment.TZ = zone;
  try {
    return run();
  } finally {
    if (previous === undefined) delete environment.TZ;
    else environment.TZ = previous;
  }
}
