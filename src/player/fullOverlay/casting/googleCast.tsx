import { createContext, type ReactNode, use, useSyncExternalStore } from 'react';
import { googleCast } from '@/platform/googleCast';
import type { CastSnapshot, GoogleCastClient } from '@/platform/googleCast/types';
import { CastConnectionContext } from '../../data/castConnection';

const GoogleCastContext = createContext<GoogleCastClient | undefined>(googleCast);

/** Nothing where the device can't cast. */
export const useGoogleCast = () => use(GoogleCastContext);

const ignore = () => () => {};

/** What `pick` takes of the receivers around; redraws only when that changes. */
export function useCastSnapshot<Part>(pick: (snapshot: CastSnapshot) => Part): Part | undefined {
  const client = useGoogleCast();
  return useSyncExternalStore(client?.subscribe ?? ignore, () =>
    client ? pick(client.getSnapshot()) : undefined,
  );
}

interface GoogleCastProviderProps {
  /** Stands in for the client of the device, such as a scripted one. */
  client?: GoogleCastClient;
  children?: ReactNode;
}

function Connection({ children }: Pick<GoogleCastProviderProps, 'children'>) {
  const isConnected = useCastSnapshot((snapshot) => snapshot.isConnected) ?? false;
  return <CastConnectionContext value={isConnected}>{children}</CastConnectionContext>;
}

/** Tells all below whether a receiver plays in the place of this device. */
export const GoogleCastProvider = ({ client = googleCast, children }: GoogleCastProviderProps) => (
  <GoogleCastContext value={client}>
    <Connection>{children}</Connection>
  </GoogleCastContext>
);
