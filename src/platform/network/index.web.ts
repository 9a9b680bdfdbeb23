import { standIns } from '../face';
import { createListeners } from '../listeners';
import type { Network, NetworkState } from './types';

function createBrowserNetwork(): Network {
  const states = createListeners<NetworkState>();
  let latest: NetworkState = { isInternetReachable: navigator.onLine };
  function update() {
    latest = { isInternetReachable: navigator.onLine };
    states.emit(latest);
  }
  window.addEventListener('online', update);
  window.addEventListener('offline', update);
  return {
    // Reads afresh without storing or emitting, so `getLatest` moves on only with an event.
    getState: async () => ({ isInternetReachable: navigator.onLine }),
    getLatest: () => latest,
    subscribe: states.add,
  };
}

export const network: Network = standIns?.network ?? createBrowserNetwork();
