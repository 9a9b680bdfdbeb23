import { Keyboard } from 'react-native';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { isAccountSuspended } from '@/models/failures/failureKinds';
import { HOME_SECTION } from '@/models/routes';
import { EMPTY_STRING_REGEXP } from '@/models/rules/assetHelpers';
import { useRequest } from '@/shared/form';
import { NavigationService } from '@/state/manager';
import { useStore } from '@/state/store';

const areFilled = (...values: string[]) =>
  values.every((value) => !EMPTY_STRING_REGEXP.test(value));

interface SignInOptions {
  /** Runs once the app has started anew for the user. */
  onSuccess?: () => void;
  onSuspended: () => void;
}

/** Signs in with what the viewer typed, spaces included, and starts the app anew for that user. */
export function useSignIn({ onSuccess, onSuspended }: SignInOptions) {
  const appManager = useStore((store) => store.appManager);
  const { message, setMessage, isOutdated, outdating, isBusy, send } = useRequest();

  async function signIn(username: string, password: string) {
    // What can't be wiped is replaced by the new user's data later on.
    await appManager.wipeCache().catch(() => {});
    Keyboard.dismiss();
    if (!areFilled(username, password)) {
      setMessage(t('ERROR.INVALID_CREDENTIALS'));
      return;
    }
    setMessage('');
    const request = async () => {
      await appManager.login(username, password);
      NavigationService.setActiveMenuItem(HOME_SECTION);
      NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry', {
        showSplash: false,
        onLoadCallback: onSuccess,
      });
    };
    const onFailure = (error: unknown) =>
      isAccountSuspended(error) ? onSuspended() : setMessage(getErrorMessage(error));
    await send(request, { leavesPage: true, onFailure });
  }
  return { message, isOutdated, outdating, isBusy, signIn };
}
