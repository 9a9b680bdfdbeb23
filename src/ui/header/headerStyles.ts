import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';

export const headerTitleStyle = {
  fontFamily: Theme.ultraFont,
  fontWeight: Device.isIos ? '900' : 'normal',
  fontSize: 26,
  textAlign: 'center',
} as const;

/** Looks of the header that every page of a section has. */
export const navigationStyles = {
  headerTitleStyle,
  headerTitleStyleNormalWeight: { ...fontStyles.navigationHeader, fontWeight: 'normal' },
  headerStyle: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(255,255,255,0.16)',
    backgroundColor: Theme.appHeaderBackgroundColor,
  },
} as const;

export const headerIconStyles = StyleSheet.create({
  placeholder: { width: 25, height: 25 },
  menu: { width: 30, height: 30, marginHorizontal: 18 },
  search: { width: 29, height: 29, marginLeft: 20, marginRight: Device.isWeb ? 0 : 13 },
  back: { width: 29, height: 29, marginLeft: Device.isWeb ? 0 : 11 },
  filter: { width: 25, height: 25, marginLeft: 8 },
  backWithText: { flexDirection: 'row', alignItems: 'center' },
  backText: {
    color: Theme.primaryTextColor,
    fontFamily: Theme.regularFont,
    fontSize: Device.isWeb ? 21 : 18,
  },
});
