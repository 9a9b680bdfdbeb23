/*
 * Mounts the full player overlay inside the providers it is given here, with a panel to choose the
 * content and a reason for blocking it. There is no navigator: `usePage` keeps the route's params
 * in state and supplies a small navigation object through the contexts. Choosing content fetches
 * its asset and sets it as a param, and the player is drawn with the asset from those params. The
 * launch query can name content to open at once, and then the panel starts hidden.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { KitModalProvider } from '@/kit/access/kitModal/KitModalProvider';
import { ContentDataProvider } from '@/kit/clients/dataClients';
import { ApplicationStoreProvider } from '@/kit/clients/store/mobileStore';
import { BLOCKING_REASON_TYPES } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import { View } from '@/kit/primitives/View';
import { initApp } from '@/kit/runtime/initApp';
import {
  AppSettingsDataProvider,
  type ServiceConfig,
  useAppSettingsData,
} from '@/kit/settings/AppSettingsData';
import { KitThemeProvider, mockTheme } from '@/kit/theme';
import { googleCast } from '@/platform/googleCast';
import { createScriptedCast } from '@/platform/googleCast/scripted';
import { launchQuery } from '@/platform/launchQuery';
import { PortalHost } from '@/platform/portal';
import { EpgDataProvider } from '../../data/epgDataClient';
import { GoogleCastProvider } from '../../fullOverlay/casting/googleCast';
import { Choices } from '../Choices';
import { contentClient, epgClient, fetchAsset } from './demoClients';
import { OverlayPlayer } from './OverlayPlayer';

// Runs once, as the module loads, before anything on this page is drawn.
initApp();

/**
 * The theme, the query cache and the cast client are made outside the component, so that renders
 * keep the same ones. A cache made during a render would lose its answers with the next.
 */
const theme = mockTheme();
const queries = new QueryClient();
// Phones look for real receivers where they are built for it.
const cast = googleCast ?? createScriptedCast();
// For the console and for journeys: `developmentCast.breakSession()`.
Object.assign(globalThis, { developmentCast: cast });
/**
 * Only these two features are filled in; the type assertion lets them pass for the whole set.
 */
const FEATURES = {
  binge_watching: { enabled: true },
  casting_options: { chromecast: 'all' },
} as ServiceConfig['features'];

/**
 * The keys are the labels of the choices and also the names that the launch query can ask for.
 */
const CONTENT: Record<string, Pick<Asset, 'id' | 'type'>> = {
  Live: { type: 'channel', id: '1' },
  Film: { type: 'movie', id: '1001' },
  'Film with ads': { type: 'movie', id: '1026' },
  Episode: { type: 'episode', id: '701010001' },
  'Live event': { type: 'live_event', id: 'event-5' },
};
/**
 * Stands for no block at all. It is turned into undefined before it reaches the player, so it must
 * differ from the real reasons.
 */
const NOT_BLOCKED = 'Nothing';
const BLOCKS = [NOT_BLOCKED, ...Object.values(BLOCKING_REASON_TYPES)];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  panel: { padding: 12, gap: 8, backgroundColor: '#0b0c10' },
});

/** `?overlay=Film` plays that at once, with nothing beside it; the way back shows the choices. */
const askedFor = launchQuery.get().get('overlay') ?? '';

/** Settings as an application has them once they have come. */
function Settings({ children }: { children: ReactNode }) {
  const { serviceConfigData, setServiceConfigData } = useAppSettingsData();
  useEffect(() => {
    const data = { features: FEATURES } as ServiceConfig;
    // Set in an effect, after the first render, which is why that render has to do without the
    // data.
    setServiceConfigData({ data, isLoading: false });
  }, [setServiceConfigData]);
  // Nothing inside is drawn until there is data, so the player does not have to start without its
  // settings.
  return serviceConfigData.data ? children : null;
}

/** The page of a navigator, as far as the player uses one. */
function usePage() {
  // There is no asset at first, so the player is drawn before anything has been chosen.
  const [params, setParams] = useState<{ asset?: Asset; enableCastButton: boolean }>({
    enableCastButton: true,
  });
  const navigation = {
    // Merges into the latest params: setting `{ asset }` leaves `enableCastButton` as it was. The
    // updater form also keeps two calls before one render from losing the first.
    setParams: (next: object) => setParams((known) => ({ ...known, ...next })),
    // There is no other page to go to, so a target is only written to the console.
    navigate: (...target: unknown[]) => console.info('The player leads to', ...target),
    goBack: () => console.info('The player was left'),
    // It is the only page, so nothing ever takes its place.
    addListener: () => () => {},
  };
  // The route carries the same params as the state, so a part that reads the route sees the asset
  // that was set last.
  return { params, navigation, route: { key: 'player', name: 'player', params } };
}

/** The package's own overlay over each kind of content of the demo back end. */
export default function OverlayPage() {
  const { params, navigation, route } = usePage();
  const [name, setName] = useState<string>();
  const [block, setBlock] = useState(NOT_BLOCKED);
  const [isPanelShown, setPanelShown] = useState(!askedFor);
  const open = async (next: string) => {
    const content = CONTENT[next];
    // A name that is not in the table leaves the page as it is. This is also what happens on a
    // launch that asks for nothing.
    if (!content) return;
    setName(next);
    // The name is marked first, and the asset follows once the back end has answered. Until then
    // the params still hold the former asset.
    navigation.setParams({ asset: await fetchAsset(content) });
  };
  // An effect event sees the current `open` without being a dependency, so the effect below can
  // run on mount alone. With `open` as a dependency it would run after every render, since `open`
  // is made anew each time.
  const openFirst = useEffectEvent(() => void open(askedFor));
  useEffect(() => openFirst(), []);
  // `Settings` has to stay inside `AppSettingsDataProvider`, whose data it fills. Going back shows
  // or hides the panel instead of leaving, and unlocking sets the block to `Nothing`, so the way
  // from a blocked stream to a playing one can be tried here.
  return (
    <QueryClientProvider client={queries}>
      <AppSettingsDataProvider>
        <ApplicationStoreProvider>
          <KitThemeProvider theme={theme}>
            <NavigationContext value={navigation as never}>
              <NavigationRouteContext value={route}>
                <ContentDataProvider client={contentClient}>
                  <EpgDataProvider client={epgClient}>
                    <PortalHost>
                      <KitModalProvider>
                        <Settings>
                          <GoogleCastProvider client={cast}>
                            <View style={styles.page}>
                              {isPanelShown ? (
                                <View style={styles.panel}>
                                  <Choices
                                    title="Play"
                                    names={Object.keys(CONTENT)}
                                    chosen={name}
                                    onChoose={open}
                                  />
                                  <Choices
                                    title="Blocked"
                                    names={BLOCKS}
                                    chosen={block}
                                    onChoose={setBlock}
                                  />
                                </View>
                              ) : null}
                              <OverlayPlayer
                                asset={params.asset}
                                blockingReason={block === NOT_BLOCKED ? undefined : block}
                                onBack={() => setPanelShown(!isPanelShown)}
                                onUnlock={() => setBlock(NOT_BLOCKED)}
                              />
                            </View>
                          </GoogleCastProvider>
                        </Settings>
                      </KitModalProvider>
                    </PortalHost>
                  </EpgDataProvider>
                </ContentDataProvider>
              </NavigationRouteContext>
            </NavigationContext>
          </KitThemeProvider>
        </ApplicationStoreProvider>
      </AppSettingsDataProvider>
    </QueryClientProvider>
  );
}
