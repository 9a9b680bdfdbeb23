import { type ReactNode, useState } from 'react';
import type { Change } from './storeMembers';

export interface StoreProviderProps {
  /** Read once. */
  runtimeConfig?: object | null;
  /** Further members for the readers; those of the store win. */
  value?: object;
  children?: ReactNode;
}

/** The members of a store with the setters that change them, which stay the same. */
export function useStoreState<Members extends object, Setters extends object>(
  initialMembers: Members,
  createSetters: (change: Change<Members>) => Setters,
  { runtimeConfig = null, value }: StoreProviderProps,
): Members & Setters {
  const [members, setMembers] = useState({ ...initialMembers, runtimeConfig });
  const [setters] = useState(() =>
    createSetters((changed) => setMembers((before) => ({ ...before, ...changed }))),
  );
  return { ...value, ...members, ...setters };
}
