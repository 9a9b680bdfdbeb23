/*
 * Builds a React context with its provider, hook and component wrapper around one object that
 * holds both the state and the setters that change it. The provider hands the initial members and
 * the setter factory to `useStoreState`, which owns the state, and publishes the merged result to
 * readers below it. Outside a provider, readers get the context's default, whose setters change
 * nothing.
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

interface MobileMembers extends StoreMembers {
  isNavBarTransparent: boolean;
  isEditing: boolean;
}

const createOwnSetters = (change: Change<MobileMembers>) => ({
  setNavbarTransparent: (isNavBarTransparent: boolean) => change({ isNavBarTransparent }),
  setEditing: (isEditing: boolean) => change({ isEditing }),
});

/** The application's state on phones and tablets. */
export type KitStoreState = MobileMembers &
  Omit<SharedSetters, 'setCorvaneUserData'> &
  Partial<Pick<SharedSetters, 'setCorvaneUserData'>> &
  ReturnType<typeof createOwnSetters>;

const OWN_MEMBERS = { isNavBarTransparent: false, isEditing: false };

export const StoreContext = createContext<KitStoreState>({
  ...DEFAULT_STORE,
  ...OWN_MEMBERS,
  ...createOwnSetters(() => {}),
});

const MEMBERS: MobileMembers = { ...INITIAL_MEMBERS, ...OWN_MEMBERS };
const createSetters = (change: Change<MobileMembers>) => ({
  ...createSharedSetters(change),
  ...createOwnSetters(change),
});

export function ApplicationStoreProvider(props: StoreProviderProps) {
  const state: KitStoreState = useStoreState(MEMBERS, createSetters, props);
  return <StoreContext value={state}>{props.children}</StoreContext>;
}

export const useStore = () => use(StoreContext);

/** Draws the component with all members of the store among its inputs. */
export const withStore = <Props extends object>(Component: ComponentType<Props>) =>
  function WithStore(props: Omit<Props, keyof KitStoreState>) {
    // The store is spread last, so its members win over inputs of the same name. A component
    // wrapped this way draws again whenever any member changes, since the context value is then a
    // new object.
    return <Component {...({ ...props, ...useStore() } as unknown as Props)} />;
  };
