import { isOffline } from '@/base/device';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { createNoNetworkError } from '@/models/failures/failureKinds';

/** The reason, as far as it can be told, for a page or playlist that came back empty-handed. */
export const explainFailure = async (): Promise<string> =>
  getErrorMessage((await isOffline()) ? createNoNetworkError() : undefined);
