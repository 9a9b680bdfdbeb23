import { isTokenError, isUpdateDemanded } from '@/models/failures/failureKinds';
import type { AppManager, ErrorHandler } from '@/state/manager';
import { NavigationService } from '@/state/manager';
import { logEvent } from '@/state/store';

interface ErrorHandlerInputs {
  appManager: Pick<AppManager, 'clearLoginData' | 'initialize'>;
  setUserData: (user: null) => void;
  setPlayerData: (data: null) => void;
  /** For a login that another tab has replaced: the app starts with the new one. */
  startAnew: () => Promise<void>;
  /** Shows "Login" above sections that are built anew. */
  showLogin: () => void;
  /** Shows what a start ends with when the middleware demands a newer app. The login stays. */
  showUpdate: () => void;
}

const report = (errorCode: string | undefined) => {
  const route = NavigationService.getCurrentRoute();
  logEvent(
    errorCode === 'NO_LOGGED'
      ? { type: 'error', subtype: 'navigation', error: 'notLoggedIn', context: route }
      : { type: 'error', subtype: route, error: errorCode },
  );
};

/**
 * What happens on each failed request that the app manager tells about. A lost session is recovered
 * once: the recovery's own requests may fail for the same reason, and each of those failures is
 * reported here as well.
 */
export function onError({
  appManager,
  setUserData,
  setPlayerData,
  startAnew,
  showLogin,
  showUpdate,
}: ErrorHandlerInputs): ErrorHandler {
  let recovery: Promise<void> | undefined;

  const recover = async () => {
    if (!(await appManager.clearLoginData())) return startAnew();
    await appManager.initialize();
    setUserData(null);
    setPlayerData(null);
    showLogin();
  };

  return async (error) => {
    if (isUpdateDemanded(error)) {
      setPlayerData(null);
      showUpdate();
    } else if (isTokenError(error)) {
      if (recovery) await recovery.catch(() => {});
      else {
        recovery = recover();
        try {
          await recovery;
        } catch (failure) {
          console.warn('The lost session could not be replaced', failure);
          return;
        } finally {
          recovery = undefined;
        }
      }
    }
    report(error?.errorCode);
  };
}
