import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { MenuEntry, MenuPageParams } from '@/models/cms/menuEntry';
import { getMaterialTopBarOptions } from '@/ui/topTabs';
import { PageOnScreen } from '../sections/PageOnScreen';
import { getEntryLabel } from './entryLabel';
import { makeMenuPageParams } from './menuPageParams';
import { getComponentByPageType } from './pageTypes';

const Tabs = createMaterialTopTabNavigator<ParamListBase>();

/** Navigators refuse two routes of one name, and editors may label two tabs alike. */
export function nameTabs(tabs: readonly MenuEntry[]) {
  const labels = tabs.map((tab) => getEntryLabel(tab).toUpperCase());
  return tabs.map((tab, index) => {
    const label = labels[index] ?? tab.slug;
    const isUnique = labels.indexOf(label) === labels.lastIndexOf(label);
    return { tab, label, name: isUnique ? label : tab.slug };
  });
}

/** The page of a section that has several: one tab for each. */
export function SectionTabs() {
  const { pageOptions } = useRoute().params as MenuPageParams;
  const tabs = nameTabs(pageOptions.items ?? []);
  return (
    <Tabs.Navigator
      {...getMaterialTopBarOptions(tabs.length)}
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
