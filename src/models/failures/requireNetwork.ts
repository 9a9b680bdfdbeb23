import { isOffline } from '@/base/device';
import { createNoNetworkError } from './failureKinds';

/**
 * Fails at once without a network. The request itself would wait a good while for one to come back,
 * and a viewer who has just pressed a button wants to know.
 */
export async function requireNetwork(): Promise<void> {
  if (await isOffline()) throw createNoNetworkError();
}
