import { CONNECTION_TYPE } from '@/base/device';
import type { NetworkState } from '@/platform/network/types';

export interface Connection {
  connected: boolean;
  showCellularWarning: boolean;
}

interface Circumstances {
  network: NetworkState;
  /** The device setting. */
  warnsOnCellular: boolean;
  /** The viewer has asked to try again. */
  isRetry: boolean;
}

/** What a new state of the network means for playback. */
export function evaluateConnection(
  connection: Connection,
  { network, warnsOnCellular, isRetry }: Circumstances,
): Connection {
  const { type, isInternetReachable } = network;
  if (type === CONNECTION_TYPE.UNKNOWN) return connection;
  if (type === CONNECTION_TYPE.CELLULAR) {
    const connected = connection.connected || (isRetry && isInternetReachable !== false);
    return { connected, showCellularWarning: warnsOnCellular };
  }
  return { connected: isInternetReachable ?? connection.connected, showCellularWarning: false };
}
