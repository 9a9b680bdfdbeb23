import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { createListeners } from '../listeners';
import type { Network, NetworkState } from './types';

const states = createListeners<NetworkState>();
let latest: NetworkState = {
  type: 'unknown',
  isConnected: null,
  isInternetReachable: null,
};
let isWatching = false;

function accept(state: NetInfoState): NetworkState {
  latest = state;
  return state;
}

function watch() {
  if (isWatching) return;
  isWatching = true;
  NetInfo.addEventListener((state) => states.emit(accept(state)));
}

export const network: Network = {
  getState: async () => accept(await NetInfo.refresh()),
  getLatest: () => latest,
  subscribe(listener) {
    watch();
    return states.add(listener);
  },
};
