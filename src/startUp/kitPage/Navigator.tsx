/*
 * Lays out the pages of the kit application as a native stack, with the sign-in pages in a second
 * stack nested under one of its screens. Navigator puts the container around them, gives the
 * window a fixed title and takes colours and motion from theme and device. The container's ref
 * lives at module level, so that the handler for the back key can move the same navigation that
 * the pages use.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import {
  VEBO_DEFAULT_ROOT_SCREENS as ROOT,
  VEBO_DEFAULT_SCREENS as SCREEN,
} from '@/kit/constants/screens';
import { isWebBased } from '@/kit/runtime/buildValues';
import { readTheme, useTheme } from '@/kit/theme';
import { backKey } from '@/platform/backKey';
import { useLessMotion } from '@/platform/motion';
import { SafeArea } from '@/ui';
import { AccountPage, StreamingPage } from './pages/AccountPages';
import { DetailsPage } from './pages/DetailsPage';
import { GuidePage } from './pages/GuidePage';
import { HomePage } from './pages/HomePage';
import { PlayerPage } from './pages/PlayerPage';
import { ProviderPage } from './pages/ProviderPage';
import { SeeAllPage } from './pages/SeeAllPage';
import { SettingsPage } from './pages/SettingsPage';
import { SignInPage } from './pages/SignInPage';

const Stack = createNativeStackNavigator();
const OtherStack = createNativeStackNavigator();

const navigationRef = createNavigationContainerRef();

/** All pages share one address. The browser's back button still leads from one to the one before. */
const LINKING = {
  enabled: isWebBased,
  prefixes: [],
  // Answers with the address as it stands, whatever page is open, so moving about leaves the path
  // and the query, such as "?kit", untouched.
  getPathFromState: () => location.pathname + location.search,
  // No page is read from the address, so a reload begins at the stack's first screen, HOME.
  getStateFromPath: () => undefined,
};

/** The button that casts is drawn only on pages that ask for it. */
const WITH_CASTING = { enableCastButton: true };

/**
 * Used by both stacks; otherwise the nested one would draw a header of its own.
 */
const NO_HEADER = { headerShown: false };

const styles = StyleSheet.create({ page: { flex: 1 } });

/** Headers see to the upper edge, and the player has the whole screen. */
const layOutPage = ({ route, children }: { route: { name: string }; children: ReactElement }) =>
  route.name === SCREEN.PLAYBACK ? children : <SafeArea style={styles.page}>{children}</SafeArea>;

/**
 * The outer stack lays this out like one page, so SafeArea already surrounds both screens and they
 * need none from this stack.
 */
const OtherPages = () => (
  <OtherStack.Navigator screenOptions={NO_HEADER}>
    <OtherStack.Screen name={SCREEN.SIGN_IN} component={SignInPage} />
    <OtherStack.Screen name={SCREEN.MVPD_SIGNIN} component={ProviderPage} />
  </OtherStack.Navigator>
);

export function Navigator({ title }: { title: string }) {
  const isCalm = useLessMotion();
  const { color } = readTheme(useTheme().theme);
  // Set once for each mounting. What setDefault returns is passed on to React as the effect's
  // cleanup, so the arrow has to keep returning it.
  useEffect(
    () =>
      backKey.setDefault(() => {
        // isReady comes first because the ref cannot be asked before the container has mounted its
        // navigator. On the first page there is nothing to go back to, and the key does nothing
        // here.
        if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
      }),
    [],
  );
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={LINKING}
      documentTitle={{ formatter: () => title }}
    >
      <Stack.Navigator
        screenLayout={layOutPage}
        screenOptions={{
          ...NO_HEADER,
          animation: isCalm ? 'none' : 'fade',
          contentStyle: { backgroundColor: color.background1 },
        }}
      >
        <Stack.Screen name={SCREEN.HOME} component={HomePage} />
        <Stack.Screen name={SCREEN.TV_GUIDE} component={GuidePage} />
        <Stack.Screen name={SCREEN.SEE_ALL} component={SeeAllPage} />
        <Stack.Screen name={SCREEN.DETAILS} component={DetailsPage} />
        <Stack.Screen name={SCREEN.PLAYBACK} component={PlayerPage} initialParams={WITH_CASTING} />
        <Stack.Screen name={SCREEN.SETTINGS} component={SettingsPage} />
        <Stack.Screen name={SCREEN.ACCOUNT} component={AccountPage} />
        <Stack.Screen name={SCREEN.STREAMING} component={StreamingPage} />
        <Stack.Screen name={ROOT.OTHER_SCREENS_STACK_SCREEN} component={OtherPages} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
