/*
 * Switches between choosing the favourite channels and ordering them. The list of tabs depends on
 * the kind of device, and each tab's key leads to its page through one table. The selected index
 * and whether a row is being held live in the component: the tab view changes the first, and the
 * page reports the second. Browsers get another tab bar, with neither swiping nor animation.
 */
import type { NavigationState, ParamListBase } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabBar, TabView, type TabViewProps } from 'react-native-tab-view';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useLessMotion } from '@/platform/motion';
import { Background, DEFAULT_FAV_SETTINGS_TAB } from '@/ui';
import { TabBarBottom } from '@/ui/topTabs';
import { ChannelOrder } from './order/ChannelOrder';
import { ManageFavorites } from './picker/ManageFavorites';

interface Tab {
  key: string;
  title: string;
  testID: string;
}
type TabBarInputs = Parameters<NonNullable<TabViewProps<Tab>['renderTabBar']>>[0];

const CHANNEL_ORDER = 'channelOrder';
/**
 * Keyed by the same strings as the tabs of listTabs; a key without an entry here would show just
 * the background.
 */
const PAGES: Readonly<Record<string, ComponentType<{ onHold: (isHeld: boolean) => void }>>> = {
  [DEFAULT_FAV_SETTINGS_TAB]: ManageFavorites,
  [CHANNEL_ORDER]: ChannelOrder,
};

const order = (title: string): Tab => ({ key: CHANNEL_ORDER, title, testID: 'channel_order' });

/**
 * Ordering is at index 0 for a set-top box and at index 1 otherwise, so an index has a meaning
 * only together with the kind of device.
 */
const listTabs = (isDeviceIPTV: boolean): Tab[] =>
  isDeviceIPTV
    ? [order(t('SETTINGS.REORDER_CHANNELS_IPTV'))]
    : [
        {
          key: DEFAULT_FAV_SETTINGS_TAB,
          title: t('SETTINGS.MANAGE_FAVORITES_SELECT').toUpperCase(),
          testID: 'channel_select',
        },
        order(t('SETTINGS.CHANNEL_ORDER').toUpperCase()),
      ];

const styles = StyleSheet.create({
  strip: { backgroundColor: Theme.primaryBackgroundColor },
  bar: {
    width: Device.isTablet ? '50%' : '100%',
    // An upright tablet has little beside its menu.
    minWidth: Device.isTablet ? 400 : undefined,
    alignSelf: 'center',
    backgroundColor: 'transparent',
  },
  indicator: { height: 3, backgroundColor: Theme.primaryTextColor },
  label: { fontFamily: Theme.boldFont, fontSize: 16, textAlign: 'center' },
});

/** The web layout draws tabs in its own way, and knows them by their names. */
const drawWebBar = ({ navigationState: { index, routes }, jumpTo }: TabBarInputs) => (
  <TabBarBottom
    state={
      {
        index,
        routes: routes.map(({ key }) => ({ key, name: key })),
      } as NavigationState<ParamListBase>
    }
    jumpTo={jumpTo}
    getLabelText={({ route }) => routes.find(({ key }) => key === route.key)?.title}
    getTestID={({ route }) => routes.find(({ key }) => key === route.key)?.testID}
  />
);

const drawBar = (inputs: TabBarInputs) => (
  <View style={styles.strip}>
    <TabBar
      {...inputs}
      style={styles.bar}
      indicatorStyle={styles.indicator}
      activeColor={Theme.primaryTextColor}
      inactiveColor={Theme.secondaryTextColor}
    />
  </View>
);

/**
 * Kept outside the component so that each render passes the same object.
 */
const commonOptions = { labelStyle: styles.label };

/** Which channels, and in which order; a set-top box has the order only. */
export function FavoriteSettingsTabs({ isDeviceIPTV = false }: { isDeviceIPTV?: boolean }) {
  // Not adjusted when isDeviceIPTV changes: index 1 would point past the single tab of a set-top
  // box. The caller therefore has to remount the component for another kind of device.
  const [index, setIndex] = useState(0);
  // Set by the page through onHold. Swiping is off meanwhile, or dragging a row sideways could
  // change the tab.
  const [isRowHeld, setRowHeld] = useState(false);
  const isCalm = useLessMotion();
  const tabs = listTabs(isDeviceIPTV);
  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={setIndex}
      commonOptions={commonOptions}
      swipeEnabled={!Device.isWeb && !isRowHeld}
      animationEnabled={!Device.isWeb && !isCalm}
      renderTabBar={Device.isWeb ? drawWebBar : drawBar}
      renderScene={({ route }) => {
        // Only the selected tab has its page mounted, so what a page keeps in its own state, such
        // as the search text of ChannelOrder, is gone after a change of tab.
        const Page = PAGES[route.key];
        // A hidden one would be drawn with each change in the other.
        return Page && tabs[index]?.key === route.key ? (
          <Page onHold={setRowHeld} />
        ) : (
          <Background />
        );
      }}
    />
  );
}
