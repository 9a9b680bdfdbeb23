import { createListeners } from '../listeners';
import type { Network, NetworkState } from './types';

export type Connection = 'wifi' | 'cellular' | 'none';

function stateOf(connection: Connection): NetworkState {
  const isConnected = connection !== 'none';
  return {
    type: connection,
    isConnected,
    isInternetReachable: isConnected,
    details: null,
  };
}

export function createFakeNetwork() {
  const states = createListeners<NetworkState>();
  let latest = stateOf('wifi');
  const service: Network = {
    getState: async () => latest,
    getLatest: () => latest,
    subscribe: states.add,
  };
  return {
    ...service,
    setConnection(connection: Connection) {
      latest = stateOf(connection);
      states.emit(latest);
    },
  };
}
