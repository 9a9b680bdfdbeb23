import {
  createDrawerNavigator,
  type DrawerNavigationOptions,
  getDrawerStatusFromState,
} from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DEVICE_ORIENTATION, Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { type AppNavigation, NavigationService } from '@/state/manager';
import { type Address, takeOpeningAddress } from '../address/readAddress';
import { Menu } from '../menu/Menu';
import { TopMenu } from '../menu/TopMenu';
import { CreateRootStack } from '../sections/CreateRootStack';
import { createSectionTabs, type MenuInputs } from './createSectionTabs';
import { useSections } from './sectionsContext';

const TABLET_DRAWER = 330;
const ROOM_BESIDE_DRAWER = 7 * Theme.BU;

const Drawer = createDrawerNavigator<ParamListBase>();
const Tabs = createSectionTabs();

/** The shorter side of a phone's window, whichever way it was held at start. */
function getDrawerWidth(): number {
  const { width = 0, height = 0, orientation } = Device;
  const side = orientation === DEVICE_ORIENTATION.LANDSCAPE ? height : width;
  return Device.isTablet ? TABLET_DRAWER : side - ROOM_BESIDE_DRAWER;
}

const drawerOptions: DrawerNavigationOptions = {
  drawerStyle: {
    width: getDrawerWidth(),
    backgroundColor: Theme.primaryBackgroundColor,
    borderTopRightRadius: 0,
    borderBottomRightRadius: 0,
  },
  overlayColor: 'rgba(0, 0, 0, 0)',
  drawerType: 'front',
  lazy: true,
  headerShown: false,
};

function useFirstSection(): Address {
  const [first] = useState(takeOpeningAddress);

  useEffect(() => {
    if (first.section) NavigationService.setActiveMenuItem(first.section);
  }, [first]);

  return first;
}

/** The menu and its sections, each with a stack of its own. */
export function NavScreen() {
  const { items, routes } = useSections();
  const first = useFirstSection();
  const { Screen } = Device.isWeb ? Tabs : Drawer;
  const screens = [...routes].map(([slug, options]) => (
    <Screen key={slug} name={slug}>
      {() => (
        <CreateRootStack options={options} opening={slug === first.section ? first : undefined} />
      )}
    </Screen>
  ));

  if (Device.isWeb) {
    return (
      <Tabs.Navigator
        initialRouteName={first.section}
        // Each change of the section is a step of its own, as browsers have it.
        backBehavior="fullHistory"
        menu={(inputs: MenuInputs) => <TopMenu items={items} {...inputs} />}
      >
        {screens}
      </Tabs.Navigator>
    );
  }
  return (
    <Drawer.Navigator
      initialRouteName={first.section}
      backBehavior="history"
      screenOptions={({ navigation }) => ({
        ...drawerOptions,
        overlayAccessibilityLabel: t('COMMON.CLOSE'),
        // A swipe closes the drawer. It opens nothing: rails and tabs are swiped from the edge too.
        swipeEnabled: getDrawerStatusFromState(navigation.getState()) === 'open',
      })}
      drawerContent={({ state, navigation }) => (
        <Menu items={items} state={state} navigation={navigation as unknown as AppNavigation} />
      )}
    >
      {screens}
    </Drawer.Navigator>
  );
}
