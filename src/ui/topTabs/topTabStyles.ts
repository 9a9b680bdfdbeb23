/*
 * Holds the measures and colours for the tab bar of the web layout. Labels for active and inactive
 * tabs spring from one base style, and the strip below them shows the active tab, being
 * transparent under the others.
 */
import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

/**
 * Widens the area that takes a press beyond the tab's own bounds, without moving anything.
 */
export const buttonHitSlop = { left: 15, right: 15, top: 5, bottom: 5 };

const STRIP_HEIGHT = 2;
const BAR_HEIGHT = 50;
/**
 * Fixed, so an empty slot takes as much room as one with a back button.
 */
const SIDE_SLOT = 50;

const label = {
  fontSize: 15,
  fontFamily: Theme.boldFont,
  color: Theme.primaryTextColor,
  marginBottom: 12,
  marginHorizontal: 20,
} as const;

/** Looks of the tabs inside a section in the web layout. */
export const topTabBarOptionsWeb = {
  tabBarPosition: 'top',
  tabBarStyle: { backgroundColor: 'rgba(80, 80, 80, 0.5)', height: 52, zIndex: 2 },
  labelStyle: label,
  inactiveLabelStyle: { ...label, fontFamily: Theme.regularFont, opacity: 0.5 },
  activeBackgroundColor: Theme.primaryTextColor,
  inactiveBackgroundColor: 'transparent',
} as const;

export const tabBarStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    height: BAR_HEIGHT,
    zIndex: 2,
    backgroundColor: Device.isTabletOrWeb ? 'rgba(0,0,0,0.9)' : 'rgba(80, 80, 80, 1)',
  },
  // One on each side, so that the tabs stay in the middle.
  slot: { width: SIDE_SLOT, alignItems: 'center', justifyContent: 'center' },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  tab: { justifyContent: 'flex-end' },
  strip: { height: STRIP_HEIGHT },
});
