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

/**
 * Of a network that it can't name, Android says "unknown" and not connected: until it has looked for
 * the first time, and where the device has one of a rare kind. That is no "none".
 */
function accept(state: NetInfoState): NetworkState {
  const isKnown = state.type !== 'unknown';
  latest = isKnown
    ? state
    : { ...state, isConnected: null, isInternetReachable: state.isInternetReachable || null };
  return latest;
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
