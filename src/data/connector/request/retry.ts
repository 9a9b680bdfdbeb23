import { isOffline } from '@/base/device';
import { API_INTERNAL_ERROR, NO_NETWORK_STATUSTEXT } from './constants';

export const sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** A time-out is not among them: the server may still be at work on the request. */
const RETRIED = new Set([NO_NETWORK_STATUSTEXT, API_INTERNAL_ERROR]);

/**
 * `offlineDelay` is the wait of a device that knows of no network. What `isWanted` no longer wants
 * after a wait is not tried again.
 */
export async function noNetworkRetry<T extends { statusText: string }>(
  startAttempt: () => Promise<T>,
  attempts: number,
  delay: number,
  offlineDelay = delay,
  isWanted = () => true,
): Promise<T> {
  const answer = await startAttempt();
  if (attempts <= 1 || !RETRIED.has(answer.statusText)) return answer;
  const wait = offlineDelay < delay && (await isOffline()) ? offlineDelay : delay;
  if (wait > 0) await sleep(wait);
  if (!isWanted()) return answer;
  return noNetworkRetry(startAttempt, attempts - 1, delay, offlineDelay, isWanted);
}
