import { useSyncExternalStore } from 'react';
import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';
import { Device } from './device';

/** Values of `type` in the network state. */
export const CONNECTION_TYPE = {
  CELLULAR: 'cellular',
  WIFI: 'wifi',
  UNKNOWN: 'unknown',
} as const;

export const getNetInfo = (): Promise<NetworkState> => network.getState();

/** Reports every new state on phones and tablets; the web layout has no use for them. */
export function addNetInfoListener(listener: (state: NetworkState) => void): () => void {
  return Device.isWeb ? () => {} : network.subscribe(listener);
}

export function useNetInfo(): NetworkState {
  return useSyncExternalStore(network.subscribe, network.getLatest);
}
