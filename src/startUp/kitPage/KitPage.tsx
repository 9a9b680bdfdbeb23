/*
 * Runs a whole kit application inside the development page. Loading the module configures and
 * initialises the kit; the page then waits for the session before it mounts the providers. Clients
 * hands the kit its sources of data, ThemeHost holds back what is beneath it until settings and
 * theme have come, and the store, viewer, casting and dialog providers follow. Innermost is
 * Application, which starts the provider's side and draws the Navigator.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { KitModalProvider } from '@/kit/access/kitModal/KitModalProvider';
import { AdobePrimetimeProvider } from '@/kit/access/payTv/AdobePrimetimeProvider';
import { PinProtectionProvider } from '@/kit/access/pin/PinProtectionProvider';
import {
  ContentDataProvider,
  EntitlementsProvider,
  PurchaseDataProvider,
  UserDataProvider,
} from '@/kit/clients/dataClients';
import { LayoutProvider } from '@/kit/clients/layout';
import { ApplicationStoreProvider } from '@/kit/clients/store/mobileStore';
import { TvApplicationStoreProvider } from '@/kit/clients/store/tvStore';
import { ThemeDataProvider } from '@/kit/clients/ThemeData';
import { initApp } from '@/kit/runtime/initApp';
import { getMergedRuntimeConfig } from '@/kit/runtime/runtimeConfig';
import { AppSettingsDataProvider } from '@/kit/settings/AppSettingsData';
import { useSettings } from '@/kit/settings/useFeature';
import { PortalHost } from '@/platform/portal';
import { PlayerUIKit } from '@/player';
import { cast, followCastScript } from './clients/cast';
import { contentClient, guideClient } from './clients/contentClient';
import { layoutClient } from './clients/layoutClient';
import { provider } from './clients/provider';
import { entitlementsClient, purchaseClient } from './clients/rightsClients';
import { settingsClient } from './clients/settingsClient';
import { themeClient } from './clients/themeClient';
import { userClient } from './clients/userClient';
import { CONFIGURATION } from './configuration';
import { Navigator } from './Navigator';
import { session } from './state/session';
import { useProviderStart } from './state/useProviderStart';
import { ViewerState } from './state/ViewerState';
import { ThemeHost } from './ThemeHost';

// Both calls run once, as the module loads and thus before a component here is drawn. The
// configuration is merged first, so that it is in place when initApp runs.
getMergedRuntimeConfig(CONFIGURATION, {});
initApp();

/**
 * Kept outside the components, so its cache outlives a new drawing or mounting of the page. It is
 * not the client that the gallery takes from the app's state.
 */
const queryClient = new QueryClient();

/** Everything that the kit asks of the application. */
const Clients = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <AppSettingsDataProvider client={settingsClient}>
      <ThemeDataProvider client={themeClient}>
        <UserDataProvider client={userClient}>
          <ContentDataProvider client={contentClient}>
            <PurchaseDataProvider client={purchaseClient}>
              <EntitlementsProvider client={entitlementsClient}>
                <PlayerUIKit.EpgDataProvider client={guideClient}>
                  <LayoutProvider client={layoutClient}>{children}</LayoutProvider>
                </PlayerUIKit.EpgDataProvider>
              </EntitlementsProvider>
            </PurchaseDataProvider>
          </ContentDataProvider>
        </UserDataProvider>
      </ThemeDataProvider>
    </AppSettingsDataProvider>
  </QueryClientProvider>
);

/**
 * A component of its own because its hooks need the providers that KitPage mounts above it.
 * ThemeHost draws its children only once there are settings, so the name is read after they have
 * come; without a name the title is empty.
 */
function Application() {
  useProviderStart();
  return <Navigator title={useSettings('application').name ?? ''} />;
}

/** An application built on the kit, as its makers would write one, over the demo back end. */
export default function KitPage() {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    // With finally the page also comes up when the session could not be loaded. The cast script is
    // followed before the state changes, hence before GoogleCastProvider is mounted.
    void session.load().finally(() => {
      followCastScript();
      setLoaded(true);
    });
  }, []);
  // Until the session has settled no provider is mounted, so none of the components below can ask
  // a client for data too early.
  if (!isLoaded) return null;
  // The order of nesting matters: ThemeHost uses the query client, the settings and the theme
  // client, so it has to stay inside Clients.
  return (
    <Clients>
      <ThemeHost>
        <ApplicationStoreProvider>
          <TvApplicationStoreProvider>
            <ViewerState>
              <AdobePrimetimeProvider sdk={provider}>
                <PlayerUIKit.GoogleCastProvider client={cast}>
                  <PortalHost>
                    <KitModalProvider>
                      <PinProtectionProvider>
                        <Application />
                      </PinProtectionProvider>
                    </KitModalProvider>
                  </PortalHost>
                </PlayerUIKit.GoogleCastProvider>
              </AdobePrimetimeProvider>
            </ViewerState>
          </TvApplicationStoreProvider>
        </ApplicationStoreProvider>
      </ThemeHost>
    </Clients>
  );
}
