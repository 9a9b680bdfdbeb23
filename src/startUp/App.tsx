import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { Device, lockToLandscape } from '@/base/device';
import { Theme, ThemeProvider } from '@/base/theme';
import { KitThemeProvider } from '@/kit/theme';
import {
  AppStack,
  type AppStackParams,
  linking,
  NavigationHelperProvider,
  navigationRef,
  startRouter,
} from '@/navigation';
import { appState } from '@/platform/appState';
import { backKey } from '@/platform/backKey';
import { useLessMotion } from '@/platform/motion';
import { PortalHost } from '@/platform/portal';
import { SafeAreaRoot } from '@/platform/safeArea/SafeAreaRoot';
import { systemBars } from '@/platform/systemBars';
import {
  ChannelsServiceContextProvider,
  EpgListModeContextProvider,
  FavoriteChannelsProvider,
  RecordingsContextProvider,
} from '@/state/contexts';
import { queryClient } from '@/state/queryClient';
import { StoreProvider } from '@/state/store';
import { AppEntry, type AppEntryParams } from './AppEntry';

const DEFAULT_NAME = 'Tavelo TV';

systemBars.paint(Theme.primaryBackgroundColor, 'light');

const RootStack = createNativeStackNavigator<{
  AppEntry: AppEntryParams | undefined;
  AppStack: AppStackParams;
}>();

const formatTitle = (options?: Record<string, unknown>): string => {
  const name = APP_CONSTANTS.APP_METADATA.webHeaderName || DEFAULT_NAME;
  const title = options?.headerTitle;
  return typeof title === 'string' && title ? `${title} - ${name}` : name;
};

export default function App() {
  const isCalm = useLessMotion();
  useEffect(() => {
    backKey.setDefault(() => {
      if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
    });
    // The system forgets the lock while the app is in the background.
    if (Device.isTablet) return appState.subscribe(() => lockToLandscape());
  }, []);

  // Inner providers read outer ones.
  return (
    <SafeAreaRoot>
      <NavigationContainer
        ref={navigationRef}
        linking={linking}
        documentTitle={{ formatter: formatTitle }}
      >
        <ThemeProvider>
          <QueryClientProvider client={queryClient}>
            <KitThemeProvider>
              <StoreProvider>
                <RecordingsContextProvider>
                  <FavoriteChannelsProvider>
                    <EpgListModeContextProvider>
                      <ChannelsServiceContextProvider>
                        <NavigationHelperProvider>
                          <PortalHost>
                            <RootStack.Navigator
                              initialRouteName="AppEntry"
                              UNSTABLE_router={startRouter}
                              screenOptions={{
                                headerShown: false,
                                autoHideHomeIndicator: true,
                                gestureEnabled: false,
                                animation: isCalm ? 'none' : 'fade',
                                contentStyle: { backgroundColor: Theme.primaryBackgroundColor },
                              }}
                            >
                              <RootStack.Screen name="AppEntry" component={AppEntry} />
                              <RootStack.Screen name="AppStack" component={AppStack} />
                            </RootStack.Navigator>
                          </PortalHost>
                        </NavigationHelperProvider>
                      </ChannelsServiceContextProvider>
                    </EpgListModeContextProvider>
                  </FavoriteChannelsProvider>
                </RecordingsContextProvider>
              </StoreProvider>
            </KitThemeProvider>
          </QueryClientProvider>
        </ThemeProvider>
      </NavigationContainer>
    </SafeAreaRoot>
  );
}
