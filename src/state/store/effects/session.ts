import type { MySubscriptions } from '@/models/records/home';
import type { RefreshTokenListenerData } from '@/models/records/session';
import { type AppManager, NavigationService } from '../../manager';
import type { AppStore } from '../createAppStore';
import { watch } from '../watch';

async function fetchSubscriptions(appManager: AppManager): Promise<MySubscriptions> {
  const subscriptions = await appManager.connector.home.getMySubscriptions();
  await appManager.setMySubscriptions(subscriptions);
  return subscriptions;
}

/** In another tab of this browser the viewer has signed out, or somebody else in: this one follows. */
export async function startAnew(store: AppStore): Promise<void> {
  const { appManager, setPlayerData } = store.getState();
  await appManager.leaveUser();
  setPlayerData(null);
  NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry');
}

/** A renewed token says what the middleware now knows of the user. */
async function takeOverToken(store: AppStore, { token, tokenData }: RefreshTokenListenerData) {
  const { appManager, setUserData, userData } = store.getState();
  // The login may be one that another tab has stored; a session without a user knows nothing of it.
  if (!userData && !token.userInfo) return undefined;
  const login = await appManager.getLoggedUserObjectDataFromStorage();
  if (!login.accessToken) {
    return userData && (await appManager.isLoginReplaced()) ? startAnew(store) : undefined;
  }
  if (token.userInfo && login.userInfo?.id !== token.userInfo.id) return startAnew(store);
  const mySubscriptions = await fetchSubscriptions(appManager);
  // The viewer may have signed out, or somebody else in, while that was on its way.
  if (!(await appManager.updateTokenInStorage(token, tokenData, login))) return;
  store.setState({ mySubscriptions });
  setUserData({ ...tokenData, ...login.userInfo, ...token.userInfo });
}

async function loadSubscriptions(store: AppStore): Promise<void> {
  const { appManager } = store.getState();
  // Before the first start there are neither a session nor the middleware's address.
  await appManager.whenInitialized();
  const { userData } = store.getState();
  const kept = await appManager.getMySubscriptions();
  const mySubscriptions = kept ?? (await fetchSubscriptions(appManager));
  if (store.getState().userData === userData) store.setState({ mySubscriptions });
}

const warn = (error: unknown) => console.warn('The subscriptions are not up to date', error);

export function followSession(store: AppStore) {
  const { session } = store.getState().appManager.connector;
  const listener = (data: RefreshTokenListenerData) => takeOverToken(store, data).catch(warn);
  session.addRefreshTokenListener(listener);
  void loadSubscriptions(store).catch(warn);
  const endWatching = watch(
    store,
    ({ userData }) => userData,
    (user, previous) => {
      if (previous && !user) store.setState({ mySubscriptions: undefined });
      return undefined;
    },
  );
  return () => {
    session.removeRefreshTokenListener(listener);
    endWatching();
  };
}
