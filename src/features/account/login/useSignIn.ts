import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { toFailure } from '@/models/failures/failureRecord';
import { requireNetwork } from '@/models/failures/requireNetwork';
import { HOME_SECTION } from '@/models/routes';
import { EMPTY_STRING_REGEXP } from '@/models/rules/assetHelpers/presentation';
import { NavigationService } from '@/state/manager';
import { useStore } from '@/state/store';

/** Stands for a text where the account is suspended. */
const SUSPENDED = 'NO_ACTIVE_ACCOUNTS';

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
  const [message, setMessage] = useState('');
  const [isLoading, setLoading] = useState(false);
  const isRunning = useRef(false);

  async function attempt(username: string, password: string) {
    // What can't be wiped is replaced by the new user's data later on.
    await appManager.wipeCache().catch(() => {});
    Keyboard.dismiss();
    if (!areFilled(username, password)) {
      setMessage(t('ERROR.INVALID_CREDENTIALS'));
      return;
    }
    setLoading(true);
    setMessage('');
    try {
      await requireNetwork();
      await appManager.login(username, password);
    } catch (error) {
      setLoading(false);
      const text = getErrorMessage(toFailure(error));
      if (text === SUSPENDED) onSuspended();
      else setMessage(text);
      return;
    }
    // The spinner stays until start-up takes the screen.
    NavigationService.setActiveMenuItem(HOME_SECTION);
    NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry', {
      showSplash: false,
      onLoadCallback: onSuccess,
    });
  }

  async function signIn(username: string, password: string) {
    if (isRunning.current) return;
    isRunning.current = true;
    await attempt(username, password);
    isRunning.current = false;
  }
  return { message, isLoading, signIn };
}
