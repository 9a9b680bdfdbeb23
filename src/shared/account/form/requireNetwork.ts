import { getNetInfo } from '@/base/device';
import { ConnectorError } from '@/models/failures/connectorError';

/**
 * Fails at once without a network. The request itself would wait a good while for one to come back,
 * and a viewer who has just pressed a button wants to know.
 */
export async function requireNetwork(): Promise<void> {
  // Browsers tell the second only, and phones may be wrong about it.
  const { isConnected, isInternetReachable } = await getNetInfo();
  if (!(isConnected ?? isInternetReachable ?? true)) {
    throw new ConnectorError({ errorCode: 'NO_NETWORK' });
  }
}
