import type { Unsubscribe } from '../listeners';

export interface NetworkState {
  /** "wifi", "cellular", "none", "unknown" or another kind. Browsers don't tell. */
  type?: string;
  isConnected?: boolean | null;
  /** Null while it isn't known yet. */
  isInternetReachable: boolean | null;
  details?: unknown;
}

export interface Network {
  /** Asks the platform anew. */
  getState(): Promise<NetworkState>;
  /** The latest known state, at once. */
  getLatest(): NetworkState;
  subscribe(listener: (state: NetworkState) => void): Unsubscribe;
}
