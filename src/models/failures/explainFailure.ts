import { isOffline } from '@/base/device';
import { ConnectorError } from './connectorError';
import { getErrorMessage } from './errorMessage';
import { createNoNetworkError } from './failureKinds';

/** The reason, as far as it can be told, for a page or playlist that came back empty-handed. */
export async function explainFailure(error?: unknown): Promise<string> {
  if (await isOffline()) return getErrorMessage(createNoNetworkError());
  // Anything else is a fault of the app's own, whose words are for its makers.
  return getErrorMessage(error instanceof ConnectorError ? error : undefined);
}
