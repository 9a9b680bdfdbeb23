import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import type { MenuEntry } from '@/models/cms/menuEntry';
import { pageTypeEnum } from '@/models/cms/pageTypes';
import type { HeaderOptions } from '@/ui/header';
import { IconFilter, iconMenu, iconSearch } from '@/ui/header';
import { getEntryLabel } from './entryLabel';
import { makeMenuPageParams, VIDEOSTORE } from './menuPageParams';
import { getComponentByPageType } from './pageTypes';
import { SectionTabs } from './SectionTabs';
import type { RouteConfig } from './types';

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

const getLabel = (entry: MenuEntry): string => getEntryLabel(entry).toUpperCase();

const withFilter = (
  <View style={styles.row}>
    <IconFilter />
    {iconSearch}
  </View>
);

/** Header of a section's own page. */
export const createNavigationOptions = (entry: MenuEntry): HeaderOptions => {
  const title = getLabel(entry);
  if (Device.isWeb) return { headerShown: false, headerTitle: title };
  return {
    headerTitle: title,
    headerLeft: () => iconMenu,
    headerRight: () => (entry.slug === VIDEOSTORE ? withFilter : iconSearch),
  };
};

/**
 * Editors name the CMS page of a section or that of its only tab, and tabs that the app adds have none:
 * each takes the other's.
 */
function shareReference(entry: MenuEntry): MenuEntry {
  const { items: tabs, reference } = entry;
  if (!tabs?.length) return entry;
  return {
    ...entry,
    reference: reference ?? (tabs.length === 1 ? tabs[0]?.reference : undefined),
    items: tabs.map((tab) => ({ ...tab, reference: tab.reference ?? reference })),
  };
}

/** The page of a section: one by its type, or tabs when the section has several. */
export function menuItemsStackFactory(entry: MenuEntry): RouteConfig {
  const tabs = entry.items ?? [];
  const screen = tabs.length > 1 ? SectionTabs : getComponentByPageType((tabs[0] ?? entry).type);
  // There the settings page sets its header itself.
  const hasOwnHeader = Device.isTablet && entry.type === pageTypeEnum.SETTINGS;
  return {
    screen: screen as ComponentType<never>,
    params: makeMenuPageParams(shareReference(entry)),
    navigationOptions: hasOwnHeader ? undefined : createNavigationOptions(entry),
  };
}
