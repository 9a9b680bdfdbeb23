/*
 * Asks whether to sign out and, if confirmed, wipes the caches, ends the session, clears the user
 * and restarts the app at its start-up page. The steps run one after another inside `send`, so a
 * failure in one skips the rest and goes to the app's error handler.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { t } from '@/base/translations';
import { FormPage, FormScreen, FormText, useRequest } from '@/shared/form';
import { leavePage } from '@/shared/pages';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { NavigationService } from '@/state/manager';
import { useStore } from '@/state/store';
import { ActivityIndicator, FormButtons } from '@/ui';

export function LogoutPage() {
  const navigation = useNavigation();
  const { appManager, setUserData } = useStore((store) => ({
    appManager: store.appManager,
    setUserData: store.setUserData,
  }));
  const { setError } = useAppErrorHandler();
  const { isBusy, send } = useRequest();
  const close = () => leavePage(navigation);

  const signOut = () =>
    send(
      async () => {
        // Unlike at sign-in, a failed wipe is not swallowed: it ends the attempt before the
        // session is touched.
        await appManager.wipeCache();
        await appManager.logout();
        // Must come after the logout has succeeded. Cleared earlier, the app would show nobody
        // signed in while the session still existed.
        setUserData(null);
        // Start-up opens a session without a user and builds the whole navigation anew.
        NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry');
      },
      { leavesPage: true, onFailure: (error) => setError({ error, screenId: 'logout' }) },
    );
  return (
    <View style={{ flex: 1 }}>
      <FormScreen onClose={close}>
        <FormPage title={t('COMMON.LOGOUT_PROMPT_SHORT_MSG')}>
          <FormText>{t('COMMON.LOGOUT_PROMPT_LONG_MSG')}</FormText>
          <FormButtons
            buttons={[
              {
                title: t('COMMON.LOGOUT'),
                // The promise can be dropped here because failures are reported through
                // `onFailure`.
                onPress: () => void signOut(),
                testID: 'logout_button',
              },
              {
                title: t('COMMON.BTN_CANCEL'),
                onPress: close,
                isSecondary: true,
                testID: 'cancel_button',
              },
            ]}
          />
        </FormPage>
      </FormScreen>
      {isBusy ? <ActivityIndicator isOverlay modal /> : null}
    </View>
  );
}
