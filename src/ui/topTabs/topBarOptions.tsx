/*
 * Assembles the props for a navigator with top tabs, separately for web and for devices. Both sets
 * load pages lazily with a plain background in their place; the web one swaps in its own tab bar
 * and turns off swiping and animation, while elsewhere the animation follows the reduced-motion
 * setting as it stands at the time of the call. The number of tabs then decides whether the widths
 * are adjusted.
 */
import type {
  MaterialTopTabBarProps,
  MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { hasLessMotion } from '@/platform/motion';
import { Background } from '../background/Background';
import { TabBarBottom } from './TabBarBottom';
import { topTabBarOptionsWeb } from './topTabStyles';

const MIN_BAR_WIDTH_ON_TABLETS = 400;

const lazyPlaceholder = () => <Background />;

const topTabBarOptions: MaterialTopTabNavigationOptions = {
  lazy: true,
  lazyPlaceholder,
  swipeEnabled: true,
  tabBarStyle: {
    backgroundColor: Theme.primaryBackgroundColor,
    borderBottomWidth: 0.25,
    borderBottomColor: 'rgba(255, 255, 255, .25)',
  },
  tabBarIndicatorStyle: {
    backgroundColor: 'transparent',
    borderBottomWidth: 2,
    borderBottomColor: Theme.primaryTextColor,
  },
  tabBarLabelStyle: { fontSize: 16, fontFamily: Theme.boldFont },
  tabBarActiveTintColor: Theme.primaryTextColor,
  tabBarInactiveTintColor: Theme.secondaryTextColor,
};

/**
 * No colours or label styles here: the web bar takes those from `topTabBarOptionsWeb`.
 */
const webOptions: MaterialTopTabNavigationOptions = {
  lazy: true,
  lazyPlaceholder,
  swipeEnabled: false,
  animationEnabled: false,
};

/** A copy whose tabs share the width and scroll when there are many. */
export function modifyTopBarOptions(
  options: MaterialTopTabNavigationOptions,
  tabCount = 0,
): MaterialTopTabNavigationOptions {
  // Without tabs there is no width to share out. Otherwise the share counts one tab more than
  // there are: 4 tabs get at least floor(100 / 5) = 20% each, 1 tab gets 50%.
  if (tabCount <= 0) return { ...options };
  return {
    ...options,
    tabBarScrollEnabled: true,
    tabBarStyle: [
      options.tabBarStyle,
      { width: 'auto', minWidth: Device.isTablet ? MIN_BAR_WIDTH_ON_TABLETS : undefined },
    ],
    tabBarItemStyle: [
      options.tabBarItemStyle,
      { width: 'auto', minWidth: `${Math.floor(100 / (tabCount + 1))}%` },
    ],
  };
}

const webTabBar = ({ state, descriptors, jumpTo }: MaterialTopTabBarProps) => (
  <TabBarBottom
    state={state}
    jumpTo={jumpTo}
    getLabelText={({ route }) => {
      // The navigator also accepts a function as a label; this bar draws text only, so the route's
      // name is used then.
      const label = descriptors[route.key]?.options.tabBarLabel;
      return typeof label === 'string' ? label : route.name;
    }}
  />
);

/** Tabs under another page would close the keyboard that it has just opened. */
const keyboardDismissMode = 'none' as const;

/** Inputs of a navigator with that many tabs. */
export const getMaterialTopBarOptions = (tabCount: number) =>
  Device.isWeb
    ? {
        keyboardDismissMode,
        tabBar: webTabBar,
        tabBarPosition: topTabBarOptionsWeb.tabBarPosition,
        screenOptions: modifyTopBarOptions(webOptions, tabCount),
      }
    : {
        keyboardDismissMode,
        screenOptions: modifyTopBarOptions(
          { ...topTabBarOptions, animationEnabled: !hasLessMotion() },
          tabCount,
        ),
      };
