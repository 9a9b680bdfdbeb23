import { createContext, use } from 'react';
import { getDummyClient } from '../guards/dummyClient';
import type { ClientProviderProps } from './clientProvider';
import type {
  ContentDataClient,
  EntitlementsClient,
  PurchaseDataClient,
  UserDataClient,
} from './clientTypes';

// The stand-ins fail when a member is looked up, not when it is called. So look members up where
// they are needed, inside a query or a check, never while drawing.

/** Knows no user and fails on all else. */
export const getDefaultUserDataClient = (): UserDataClient =>
  new Proxy({} as UserDataClient, {
    get(_target, member) {
      if (member === 'fetchUser') return async () => null;
      throw new Error(
        `Acessing '${String(member)}'. This is dummy UserDataClient implementation. Provide real data client if you want to use this function.`,
      );
    },
  });

/**
 * Created once and shared, so the context value keeps its identity between drawings and readers
 * aren't redrawn for it.
 */
const userDataStandIn = getDefaultUserDataClient();
export const UserDataContext = createContext(userDataStandIn);
export const useUserData = () => use(UserDataContext);

export const UserDataProvider = ({
  client = userDataStandIn,
  children,
}: ClientProviderProps<UserDataClient>) => (
  <UserDataContext value={client}>{children}</UserDataContext>
);

const contentDataStandIn = getDummyClient<ContentDataClient>();
export const ContentDataContext = createContext(contentDataStandIn);
export const useContentData = () => use(ContentDataContext);

export const ContentDataProvider = ({
  client = contentDataStandIn,
  children,
}: ClientProviderProps<ContentDataClient>) => (
  <ContentDataContext value={client}>{children}</ContentDataContext>
);

const purchaseDataStandIn = getDummyClient<PurchaseDataClient>();
export const PurchaseDataContext = createContext(purchaseDataStandIn);
export const usePurchaseData = () => use(PurchaseDataContext);

export const PurchaseDataProvider = ({
  client = purchaseDataStandIn,
  children,
}: ClientProviderProps<PurchaseDataClient>) => (
  <PurchaseDataContext value={client}>{children}</PurchaseDataContext>
);

const entitlementsStandIn = getDummyClient<EntitlementsClient>();
export const EntitlementsContext = createContext(entitlementsStandIn);
export const useEntitlements = () => use(EntitlementsContext);

export const EntitlementsProvider = ({
  client = entitlementsStandIn,
  children,
}: ClientProviderProps<EntitlementsClient>) => (
  <EntitlementsContext value={client}>{children}</EntitlementsContext>
);
