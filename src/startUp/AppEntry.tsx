import { CommonActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Device } from '@/base/device';
import { useAppTheme } from '@/base/theme';
import type { KitTheme } from '@/kit/theme';
import { useTheme } from '@/kit/theme';
import { getStartErrorMessage } from '@/models/failures/errorMessage';
import { isLoginHeldUp } from '@/models/failures/failureKinds';
import { type FailureRecord, toFailure } from '@/models/failures/failureRecord';
import { InitialErrorMessage } from '@/navigation';
import { type AppNavigation, NavigationService } from '@/state/manager';
import { useStoreApi } from '@/state/store';
import { loadFonts } from './fonts';
import { InitialScreen } from './InitialScreen';
import { loadErrorTexts, startApp, type Theming } from './startApp';

export interface AppEntryParams {
  /** False for the spinner in place of the splash. */
  showSplash?: boolean;
  /** Runs once when the signed-in root has come up. */
  onLoadCallback?: () => void;
  /** Found while the app ran: shown at once, in place of a start. */
  failure?: FailureRecord;
}

/** Starts the app, then gives way to the signed-in root. Screens come here for a fresh start. */
export function AppEntry() {
  const navigation = useNavigation<AppNavigation>();
  const params = (useRoute().params ?? {}) as AppEntryParams;
  const { showSplash = true, onLoadCallback } = params;
  const store = useStoreApi();
  const { setTheme: setAppTheme } = useAppTheme();
  const { setTheme: setKitTheme } = useTheme();
  const [failure, setFailure] = useState(params.failure);
  const [canSignOut, setCanSignOut] = useState(false);
  const isFocused = useIsFocused();

  function setTheme(theming: Theming) {
    setAppTheme(theming);
    // The document is checked where it is read.
    setKitTheme(theming as unknown as KitTheme);
  }

  async function start() {
    setFailure(undefined);
    try {
      const found = await startApp(store, setTheme);
      const route = { name: 'AppStack', params: { ...found, onLoadCallback } };
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
    } catch (error) {
      await Promise.all([loadErrorTexts(store.getState().appManager), loadFonts()]);
      setCanSignOut(isLoginHeldUp(error));
      setFailure({
        errorCode: toFailure(error).errorCode,
        localizedMessage: getStartErrorMessage(error),
      });
    }
  }

  async function startSignedOut() {
    await store.getState().appManager.clearLoginData();
    await start();
  }

  const startOnFocus = useEffectEvent(() => {
    NavigationService.setTopLevelNavigationInstance(navigation);
    if (!failure) void start();
  });
  useEffect(() => {
    if (isFocused) startOnFocus();
  }, [isFocused]);

  if (failure) {
    return (
      <InitialErrorMessage
        errorMessage={failure}
        onRetryPress={start}
        onSignOutPress={canSignOut ? startSignedOut : undefined}
      />
    );
  }
  return <InitialScreen showSplash={showSplash && !Device.isWeb} />;
}
