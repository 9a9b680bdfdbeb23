import { isOffline } from '@/base/device';
import { getErrorMessage } from './errorMessage';
import { createNoNetworkError } from './failureKinds';

/** The reason, as far as it can be told, for a page or playlist that came back empty-handed. */
export const explainFailure = async (): Promise<string> =>
  getErrorMessage((await isOffline()) ? createNoNetworkError() : undefined);
