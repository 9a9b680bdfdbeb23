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

/**
 * Whether a request would find no network. Phones are wrong about the internet behind some firewalls,
 * so the connection decides; browsers know the internet only. What isn't known yet is worth a try.
 */
export async function isOffline(): Promise<boolean> {
  const { isConnected, isInternetReachable } = await getNetInfo();
  return (isConnected ?? isInternetReachable) === false;
}

/** Resolves with the next network that requests may get through. */
export const whenOnline = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = network.subscribe(({ isConnected, isInternetReachable }) => {
      if ((isConnected ?? isInternetReachable) === false) return;
      unsubscribe();
      resolve();
    });
  });

/** Whether the internet can be reached, as notices tell it; nothing while that isn't known. */
export function useIsInternetReachable(): boolean | undefined {
  const { isConnected, isInternetReachable } = useNetInfo();
  if (typeof isConnected !== 'boolean') return undefined;
  return isConnected && isInternetReachable !== false;
}

/** Reports every new state on phones and tablets; the web layout has no use for them. */
export function addNetInfoListener(listener: (state: NetworkState) => void): () => void {
  return Device.isWeb ? () => {} : network.subscribe(listener);
}

export function useNetInfo(): NetworkState {
  return useSyncExternalStore(network.subscribe, network.getLatest);
}
