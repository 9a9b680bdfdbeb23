import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Device } from '@/base/device';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { getMaterialTopBarOptions } from '@/ui/topTabs';
import { PageOnScreen } from '../sections/PageOnScreen';
import { makeMenuPageParams } from './menuPageParams';
import { nameTabs } from './nameTabs';
import { getComponentByPageType } from './pageTypes';

const Tabs = createMaterialTopTabNavigator<ParamListBase>();

/** Android can't tell whether a swipe on a rail is meant for the rail or for the tabs. */
const NO_SWIPING = { swipeEnabled: false };

/** The page of a section that has several: one tab for each. */
export function SectionTabs() {
  const { pageOptions } = useRoute().params as MenuPageParams;
  const tabs = nameTabs(pageOptions.items ?? []);
  const options = getMaterialTopBarOptions(tabs.length);
  return (
    <Tabs.Navigator
      {...options}
      screenOptions={{ ...options.screenOptions, ...(Device.isAndroid ? NO_SWIPING : null) }}
      screenLayout={({ navigation, children }) => (
        <PageOnScreen navigation={navigation}>{children}</PageOnScreen>
      )}
    >
      {tabs.map(({ tab, label, name }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={getComponentByPageType(tab.type) as ComponentType}
          initialParams={makeMenuPageParams(tab)}
          options={{ tabBarLabel: label, tabBarButtonTestID: tab.slug }}
        />
      ))}
    </Tabs.Navigator>
  );
}
