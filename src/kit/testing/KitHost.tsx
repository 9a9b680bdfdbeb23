/*
 * Surrounds components under test with the providers they expect: queries, settings, store,
 * navigation, theme-independent texts and modals. `State` sits innermost because it needs the
 * store and the settings above it; it fills both from the props and only then lets the children be
 * drawn. Features are put in directly, without a fetch or a merge.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import i18next from 'i18next';
import { type ReactNode, useEffect, useState } from 'react';
import { initReactI18next } from 'react-i18next';
import { KitModalProvider } from '../access/kitModal/KitModalProvider';
import { ApplicationStoreProvider, useStore } from '../clients/store/mobileStore';
import type { Profile } from '../guards/profile';
import type { User } from '../guards/user';
import {
  type AppSettingsDataClient,
  AppSettingsDataProvider,
  type Features,
  type ServiceConfig,
  useAppSettingsData,
} from '../settings/AppSettingsData';
import { i18nVeboDefault } from '../texts/i18nConfig';
import { messageFormat } from '../texts/messageFormat';

// Otherwise answers come a timer later, when `act` no longer waits for them.
notifyManager.setScheduler(queueMicrotask);

void i18next
  .use(messageFormat)
  .use(initReactI18next)
  .init({ ...i18nVeboDefault, lng: 'en' });

/** A page of a navigator that writes down where it is led. */
export function createPage(name = 'here') {
  // Calls are kept in order with the method first, so `navigate('film', 1)` becomes `['navigate',
  // 'film', 1]`.
  const log: unknown[][] = [];
  const note =
    (method: string) =>
    (...inputs: unknown[]) =>
      void log.push([method, ...inputs]);
  // The casts widen the types, so that a test may take `push` away or let `isFocused` return
  // false.
  const navigation = {
    navigate: note('navigate'),
    push: note('push') as ReturnType<typeof note> | undefined,
    goBack: note('goBack'),
    canGoBack: () => true,
    isFocused: () => true as boolean,
    // Listeners are never called; the returned function stands for unsubscribing, which an effect
    // may call when it is cleaned up.
    addListener: () => () => {},
  };
  return { log, navigation, route: { key: name, name } };
}

interface KitHostProps {
  page?: ReturnType<typeof createPage>;
  features?: Features;
  user?: User | null;
  profile?: Profile | null;
  settingsClient?: AppSettingsDataClient;
  children?: ReactNode;
}

type StateProps = Pick<KitHostProps, 'features' | 'user' | 'profile' | 'children'>;

function State({ features, user = null, profile = null, children }: StateProps) {
  const { setUserData, setSelectedUserProfile } = useStore();
  const { serviceConfigData, setServiceConfigData } = useAppSettingsData();
  // Stands before the effect for the settings, so that user and profile are handed to the store
  // before the children are let in.
  useEffect(() => {
    setUserData(user);
    setSelectedUserProfile(profile);
  }, [setUserData, setSelectedUserProfile, user, profile]);
  useEffect(() => {
    // The `{}` is made within the effect. As a default of the prop it would be new at every
    // drawing, start the effect again and never come to rest. Sections other than `features` are
    // absent, so `useSettings` throws for them.
    const data = { features: features ?? {} } as ServiceConfig;
    setServiceConfigData({ data, isLoading: false });
  }, [setServiceConfigData, features]);
  // As in an application, nothing is drawn before the settings are there.
  return serviceConfigData.data ? children : null;
}

/** Everything that an application puts around the components of the kit. */
export function KitHost({ page, settingsClient, children, ...state }: KitHostProps) {
  // Kept in state, so that drawing the host again doesn't empty the cache.
  const [queries] = useState(
    () => new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } }),
  );
  // The log of a page made here can't be reached from outside; a test that looks at navigation
  // passes its own.
  const { navigation, route } = page ?? createPage();
  return (
    <QueryClientProvider client={queries}>
      <AppSettingsDataProvider client={settingsClient}>
        <ApplicationStoreProvider>
          <NavigationContext value={navigation as never}>
            <NavigationRouteContext value={route}>
              <KitModalProvider>
                <State {...state}>{children}</State>
              </KitModalProvider>
            </NavigationRouteContext>
          </NavigationContext>
        </ApplicationStoreProvider>
      </AppSettingsDataProvider>
    </QueryClientProvider>
  );
}
