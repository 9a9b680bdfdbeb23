/*
 * Holds the measures that the menu and the header above it must share to line up, along with the
 * look of the menu's rows and headings.
 */
import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

/**
 * Also used for the left part of the header and subtracted from the window's width for the title.
 * A change here moves all of them together.
 */
export const widthOfMasterDetailMenu = 250;

const MAX_WEB_WIDTH = 1280;

/**
 * Spread into both the menu and the left part of the header. Browsers, which hide that header, get
 * no line.
 */
const rightLine = {
  borderRightWidth: Device.isWeb ? 0 : 0.5,
  borderRightColor: '#4e5758',
} as const;

export const settingsMasterDetailStyles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: Device.isWeb ? MAX_WEB_WIDTH : undefined,
  },
  menu: { ...rightLine, flex: 1, width: widthOfMasterDetailMenu },
  menuContent: { paddingBottom: Theme.primaryMargin },
  heading: {
    paddingTop: 28,
    paddingBottom: 10,
    paddingHorizontal: Theme.BU,
    color: Theme.labelTextColor,
    fontFamily: Theme.boldFont,
    fontSize: 13,
    letterSpacing: 0.8,
  },
  spacer: { height: 20 },
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: Theme.BU },
  selectedOption: { backgroundColor: '#6C6C6C' },
  optionText: { fontFamily: Theme.regularFont, fontSize: 16, color: Theme.primaryTextColor },
  headerLeft: {
    ...rightLine,
    width: widthOfMasterDetailMenu,
    height: Theme.appHeaderHeight,
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  headerTitle: { fontSize: 18, textAlign: 'center' },
});
