/*
 * Supplies the icons that page headers are put together from. Most handlers act on the app's
 * navigation through NavigationService, looked up at the moment of the press, so the ready-made
 * elements can be built before a navigator exists. IconBack and IconFilter are components because
 * they need hooks: one for the navigation around it, the other for its route's parameters.
 */
import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { type AppNavigation, NavigationService } from '@/app/manager';
import { Theme } from '@/app/theme';
import { t } from '@/app/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { Icon } from '@/ui/components';
import { headerIconStyles } from './headerStyles';
import { NavigationBarBackButton } from './NavigationBarBackButton';

const FILTER_ON = Theme.activeColor;
const FILTER_OFF = '#FFFFFF';

/** The section's page on screen goes back by one. */
export const popApp = () =>
  NavigationService.getAppNavigationInstance()?.dispatch(StackActions.pop());

const openSearch = () => NavigationService.getAppNavigationInstance()?.navigate('Search');

export const iconMenu = (
  <Icon
    name="menu"
    testID="main_menu"
    onPress={() => NavigationService.openDrawer()}
    style={headerIconStyles.menu}
  />
);

export const iconSearch = (
  <Icon name="search" testID="search_button" onPress={openSearch} style={headerIconStyles.search} />
);

/** As wide as an icon, so that the title stays in the middle. */
export const iconPlaceholder = <View style={headerIconStyles.placeholder} />;

/** Leaves the page whose header holds it. */
export function IconBack() {
  const navigation = useNavigation();
  return (
    <Icon
      name="arrow_left"
      testID="back_button"
      onPress={() => navigation.goBack()}
      style={headerIconStyles.back}
    />
  );
}

/** A section may show its pages as tabs: the one on screen gets the parameter. */
function showPageFilter(navigation: AppNavigation) {
  // Follows the page on screen down through nested navigators. For a section with tabs, the first
  // step finds the section's route and the next one the tab that is open.
  let state = navigation.getState();
  let route = state?.routes[state.index];
  // Goes down while the nested state has a key, since the action below needs that key as its
  // target.
  while (route?.state?.key) {
    state = route.state as typeof state;
    // A nested state may come without an index; its first route is taken then.
    route = state?.routes[state.index ?? 0];
  }
  // `source` names the route that gets the parameter and `target` the navigator holding it. Both
  // come from the last step of the walk, so they belong together. Other parameters of the route
  // are kept.
  navigation.dispatch({
    ...CommonActions.setParams({ displayPageFilter: true }),
    source: route?.key,
    target: state?.key,
  });
}

export function IconFilter() {
  // A route opened without parameters has none at all, which counts as a filter that is off.
  const params = useRoute().params as Partial<MenuPageParams> | undefined;
  return (
    <Icon
      name="filter"
      testID="filter_button"
      tintColor={params?.filterActive ? FILTER_ON : FILTER_OFF}
      onPress={() => {
        const navigation = NavigationService.getAppNavigationInstance();
        if (navigation) showPageFilter(navigation);
      }}
      style={headerIconStyles.filter}
    />
  );
}

/**
 * A function, so the label is translated when the header is drawn and not while the module loads.
 */
export const iconBackWithText = () => (
  <NavigationBarBackButton label={t('COMMON.BACK')} onPress={popApp} />
);
