import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { Device } from '@/base/device';
import { UPDATE_DEMANDED } from '@/models/failures/failureKinds';
import { type AppNavigation, goToSection, NavigationService } from '@/state/manager';
import { logEvent, startAnew, useStore, useStoreApi } from '@/state/store';
import { useConfirmationModal } from '@/ui';
import { onError } from '../errors/onError';
import { isRowShown, isUnderLineItemInMenu } from './menuRows';
import { returnToFirstPage } from './returnToFirstPage';
import type { MenuRow } from './types';

export interface MenuProps {
  items: readonly MenuRow[];
  /** Handle and state of the navigator that holds the sections. */
  navigation: AppNavigation;
  state: NavigationState;
}

/** The menu is there as long as the signed-in app, so it is what hears of lost sessions. */
function useErrorHandler(navigation: AppNavigation) {
  const store = useStoreApi();
  const { setModalContent } = useConfirmationModal();
  useEffect(() => {
    const { appManager, setUserData, setPlayerData } = store.getState();
    const handler = onError({
      appManager,
      setUserData,
      setPlayerData,
      startAnew: () => startAnew(store),
      showLogin: () => {
        // A dialog of the lost session would cover the page.
        setModalContent(null);
        navigation.dispatch(
          CommonActions.reset({ index: 1, routes: [{ name: 'Main' }, { name: 'Login' }] }),
        );
      },
      showUpdate: () =>
        NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry', {
          failure: { errorCode: UPDATE_DEMANDED },
        }),
    });
    appManager.subscribeError(handler);
    return () => appManager.unsubscribeError(handler);
  }, [store, navigation, setModalContent]);
}

/** What the drawer and the menu bar of the web layout have in common. */
export function useMenu({ items, navigation, state }: MenuProps) {
  const userData = useStore((store) => store.userData);
  const activePath = state.routes[state.index]?.name;
  useErrorHandler(navigation);

  useEffect(() => {
    // The back key changes the section as well.
    if (activePath && NavigationService.getActiveMenuItem() !== activePath) {
      NavigationService.setActiveMenuItem(activePath);
    }
  }, [activePath]);

  const openSection = (path: string) => {
    logEvent({ type: 'navigation', subtype: 'menuSelect', content1: path, content2: '' });
    NavigationService.setActiveMenuItem(path);
    const openFirstPage = () => {
      if (path === activePath && returnToFirstPage(navigation, state)) return;
      goToSection(navigation, path, { state: { routes: [{ name: path }] } });
    };
    // In the drawer only the open section leads to its first page; others are as the viewer left them.
    if (Device.isWeb) openFirstPage();
    else if (path === activePath) void NavigationService.closeAppDrawer().then(openFirstPage);
    else void NavigationService.closeAppDrawerAndNavigate(path);
  };

  return {
    isSignedIn: Boolean(userData),
    userName: userData?.email || userData?.login,
    activePath,
    rows: items.filter((row) => !isUnderLineItemInMenu(row) && isRowShown(row, Boolean(userData))),
    rowsBelow: items.filter(isUnderLineItemInMenu),
    openSection,
    open: (route: 'InfoScene' | 'Login' | 'Logout') => navigation.navigate(route),
  };
}
