/*
 * Keeps the television variant of the store in a context apart from the one for phones, so a
 * provider feeds only the hook of its own variant. `useStoreState` turns the initial members and
 * the setter factory into the published state, which readers take by hook or as component inputs.
 */
import { type ComponentType, createContext, use } from 'react';
import {
  type Change,
  createSharedSetters,
  DEFAULT_STORE,
  INITIAL_MEMBERS,
  type SharedSetters,
  type StoreMembers,
} from './storeMembers';
import { type StoreProviderProps, useStoreState } from './useStoreState';

interface TvMembers extends StoreMembers {
  /** What the viewer's pay-TV provider answered. */
  adobeAuth: unknown;
}

/** The application's state on television platforms. */
export type TvStoreState = TvMembers &
  Omit<SharedSetters, 'setCorvaneUserData'> &
  Partial<Pick<SharedSetters, 'setCorvaneUserData'>> & {
    setAdobeAuth: (adobeAuth: unknown) => unknown;
    /** Only where no provider stands. */
    isNavBarTransparent?: boolean;
    setNavbarTransparent?: (isNavBarTransparent: boolean) => void;
  };

export const TvStoreContext = createContext<TvStoreState>({
  ...DEFAULT_STORE,
  adobeAuth: null,
  setAdobeAuth: () => null,
  isNavBarTransparent: false,
  // The state that the provider builds has no such setter, so readers must allow for its absence,
  // as in `setNavbarTransparent?.(true)`.
  setNavbarTransparent: () => {},
});

const MEMBERS: TvMembers = { ...INITIAL_MEMBERS, adobeAuth: null };
const createSetters = (change: Change<TvMembers>) => ({
  ...createSharedSetters(change),
  setAdobeAuth: (adobeAuth: unknown) => change({ adobeAuth }),
});

export function TvApplicationStoreProvider(props: StoreProviderProps) {
  const state: TvStoreState = useStoreState(MEMBERS, createSetters, props);
  return <TvStoreContext value={state}>{props.children}</TvStoreContext>;
}

export const useTvStore = () => use(TvStoreContext);

/** Draws the component with all members of the store among its inputs. */
export const withTvStore = <Props extends object>(Component: ComponentType<Props>) =>
  function WithTvStore(props: Omit<Props, keyof TvStoreState>) {
    // Spread last, the store's members replace inputs of the same name.
    return <Component {...({ ...props, ...useTvStore() } as unknown as Props)} />;
  };
