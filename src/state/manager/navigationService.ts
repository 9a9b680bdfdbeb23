import { DrawerActions } from '@react-navigation/native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type AppNavigation, goToSection } from './appNavigation';
import type { LogEvent } from './behavioralLogs';
import {
  describeNavigation,
  type NavigationAction,
  type NavigationState,
} from './navigationEvents';

type MenuComponent = { hide(): void; show(): void };
type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** Scrolled further than this, a page hides the menu bar. */
const HIDING_OFFSET = 80;

/** Where code that is no screen finds the way to one, and which part of the menu is open. */
export class NavigationService {
  static readonly DEFAULT_SCROLL_THROTTLE = 300;
  /** Labels of the recordings tabs, once the recordings page has written them. */
  static globalParams: {
    myRecordingsLabel?: string;
    plannedRecordingsLabel?: string;
    iptvRecordingsLabel?: string;
  } = {};

  private static topLevelNavigation: AppNavigation | undefined;
  private static appNavigation: AppNavigation | undefined;
  private static activeMenuItem = 'home';
  private static previousMenuItem = '';
  private static menuComponent: MenuComponent | undefined;
  private static isMenuShown = true;
  private static currentRoute = '';

  static setTopLevelNavigationInstance(navigation: AppNavigation): void {
    NavigationService.topLevelNavigation = navigation;
  }

  static getTopLevelNavigationInstance(): AppNavigation | undefined {
    return NavigationService.topLevelNavigation;
  }

  static setAppNavigationInstance(navigation: AppNavigation): void {
    NavigationService.appNavigation = navigation;
  }

  static getAppNavigationInstance(): AppNavigation | undefined {
    return NavigationService.appNavigation;
  }

  /** Only what lies inside the drawer's navigator reaches it. */
  static openDrawer(): void {
    NavigationService.appNavigation?.dispatch(DrawerActions.openDrawer());
  }

  /** The page may change in the next turn: in the same one the drawer would lose its closing. */
  static async closeAppDrawer(): Promise<void> {
    NavigationService.appNavigation?.dispatch(DrawerActions.closeDrawer());
    await new Promise((resolve) => setTimeout(resolve, 0));
  }

  static async closeAppDrawerAndNavigate(slug: string): Promise<void> {
    const navigation = NavigationService.appNavigation;
    await NavigationService.closeAppDrawer();
    if (navigation) goToSection(navigation, slug);
  }

  static getActiveMenuItem(): string {
    return NavigationService.activeMenuItem;
  }

  static getPreviousMenuItem(): string {
    return NavigationService.previousMenuItem;
  }

  static setActiveMenuItem(item: string): string {
    NavigationService.previousMenuItem = NavigationService.activeMenuItem;
    NavigationService.activeMenuItem = item;
    return item;
  }

  /** The navigation library adds a random part to its keys, so the name counts as well. */
  static setActiveRoute(routes: readonly { key?: string; name?: string }[], key: string): void {
    if (routes.some((route) => route.key === key || route.name === key)) {
      NavigationService.setActiveMenuItem(key);
    }
  }

  static setMenuComponent(component: MenuComponent | undefined): void {
    NavigationService.menuComponent = component;
  }

  static getTopBarHandler(): ScrollHandler {
    return ({ nativeEvent }) => {
      const menuComponent = NavigationService.menuComponent;
      const isMenuShown = NavigationService.isMenuShown;
      const offset = nativeEvent.contentOffset.y;
      if (!menuComponent || offset === HIDING_OFFSET || isMenuShown === offset < HIDING_OFFSET) {
        return;
      }
      NavigationService.isMenuShown = !isMenuShown;
      if (isMenuShown) menuComponent.hide();
      else menuComponent.show();
    };
  }

  static getCurrentRoute(): string {
    return NavigationService.currentRoute;
  }

  /** Gives a handler for each change of the navigation, which reports it. */
  static navigationChangeHandler(log: LogEvent) {
    return (
      _previous: NavigationState | undefined,
      state: NavigationState | undefined,
      action: NavigationAction | undefined,
    ): void => {
      if (!action) return;
      if (action.type === 'NAVIGATE') NavigationService.currentRoute = action.payload?.name ?? '';
      const event = describeNavigation(state, action);
      if (!event) return;
      log(event);
      const sections = state?.routes[0]?.state?.routes;
      if (sections && event.subtype === 'page') {
        NavigationService.setActiveRoute(sections, String(event.content1));
      }
    };
  }
}
