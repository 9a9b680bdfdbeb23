import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { NavigationService } from '@/state/manager';
import { useStore } from '@/state/store';
import { Icon } from '../icon/Icon';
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

const showPageFilter = () =>
  NavigationService.getAppNavigationInstance()?.setParams({ displayPageFilter: true });

/** Asks the page on screen, or its tab, to show its filter. */
export function IconFilter() {
  const params = useRoute().params as Partial<MenuPageParams> | undefined;
  const hasPackages = useStore((store) => store.tolvaConfig?.hideVod === false);
  if (!hasPackages) return null;
  return (
    <Icon
      name="filter"
      testID="filter_button"
      tintColor={params?.filterActive ? FILTER_ON : FILTER_OFF}
      onPress={showPageFilter}
      style={headerIconStyles.filter}
    />
  );
}

export const iconBackWithText = () => (
  <NavigationBarBackButton label={t('COMMON.BACK')} onPress={popApp} />
);
