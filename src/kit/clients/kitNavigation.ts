import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import { use } from 'react';

export interface PlatformRoute {
  key: string;
  name: string;
  params?: object;
}

/** The page that a component stands on; nothing outside of all pages. */
export const usePlatformRoute = () => use(NavigationRouteContext) as PlatformRoute | undefined;

/** The kit names its screens itself, so its routes are none that the app's own types know. */
export interface KitNavigation {
  navigate: (route: string, params?: object) => void;
  /** Only on pages of a stack. */
  push?: (route: string, params?: object) => void;
  /** Laid over those that the page was opened with. */
  setParams: (params: object) => void;
  goBack: () => void;
  canGoBack: () => boolean;
  isFocused: () => boolean;
}

export const useKitNavigation = () => useNavigation() as unknown as KitNavigation;
