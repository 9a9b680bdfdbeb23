/*
 * Sets up the root of the app: navigation outermost, then the theme, the query cache, the kit's
 * theme and the portal host around a navigator with AppEntry as its one screen. Whatever a screen
 * draws can therefore reach each of these providers. The bars are painted and the navigator and
 * cache are made once, when the module loads.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { APP_CONSTANTS } from '@/app/constants';
import { Device, lockToLandscape } from '@/app/device';
import { Theme, ThemeProvider } from '@/app/theme';
import { appState } from '@/platform/services/appState';
import { PortalHost } from '@/platform/services/portal';
import { systemBars } from '@/platform/services/systemBars';
import { KitThemeProvider } from '@/ui/foundation/theme';
import { AppEntry } from './AppEntry';

const DEFAULT_NAME = 'Tavelo TV';

systemBars.paint(Theme.primaryBackgroundColor, 'light');

const RootStack = createNativeStackNavigator();
/**
 * Made outside the component, for a new client on each render would lose what has been fetched.
 */
const queryClient = new QueryClient();

const formatTitle = (options?: Record<string, unknown>): string => {
  // With the name "N", a headerTitle of "Guide" gives "Guide - N"; a missing, empty or non-text
  // title gives "N" alone.
  const name = APP_CONSTANTS.APP_METADATA.webHeaderName || DEFAULT_NAME;
  const title = options?.headerTitle;
  return typeof title === 'string' && title ? `${title} - ${name}` : name;
};

export default function App() {
  // What subscribe returns becomes the effect's cleanup. On devices other than tablets nothing is
  // subscribed.
  useEffect(() => {
    // The system forgets the lock while the app is in the background.
    if (Device.isTablet) return appState.subscribe(() => lockToLandscape());
  }, []);

  return (
    <NavigationContainer documentTitle={{ formatter: formatTitle }}>
      <ThemeProvider>
        <QueryClientProvider client={queryClient}>
          <KitThemeProvider>
            <PortalHost>
              <RootStack.Navigator
                initialRouteName="AppEntry"
                screenOptions={{
                  headerShown: false,
                  autoHideHomeIndicator: true,
                  gestureEnabled: false,
                  animation: 'fade',
                  contentStyle: { backgroundColor: Theme.primaryBackgroundColor },
                }}
              >
                <RootStack.Screen name="AppEntry" component={AppEntry} />
              </RootStack.Navigator>
            </PortalHost>
          </KitThemeProvider>
        </QueryClientProvider>
      </ThemeProvider>
    </NavigationContainer>
  );
}
