import { Dimensions, PixelRatio, StyleSheet } from 'react-native';
import { Device } from '../device';
import { Theme } from './theme';

const isTablet = Device.isTabletOrWeb;
const firstWindow = Dimensions.get('window');

/** A size that follows the shape of the window the app started in. */
export const normalize = (size: number, factor = 2): number =>
  Math.round(
    PixelRatio.roundToNearestPixel(size * (firstWindow.width / firstWindow.height) * factor),
  );

export const fontStyles = StyleSheet.create({
  title: { color: '#EBEBEB', fontFamily: Theme.regularFont, fontSize: isTablet ? 30 : 25 },
  subtitle: { color: '#A4A4A4', fontFamily: Theme.regularFont, fontSize: isTablet ? 21 : 18 },
  settingsHeading: {
    color: Theme.labelTextColor,
    fontFamily: Theme.boldFont,
    fontSize: isTablet ? 18 : 19,
    letterSpacing: 0.83,
  },
  secondaryText: {
    color: '#A4A4A4',
    fontFamily: Theme.regularFont,
    fontSize: isTablet ? 15 : 10,
    letterSpacing: 0.4,
    lineHeight: 20,
  },
  heading2: {
    color: '#EBEBEB',
    fontFamily: Theme.regularFont,
    fontSize: isTablet ? 21 : 14,
    height: 26,
    width: 'auto',
    letterSpacing: 0.7,
    lineHeight: 30,
  },
  navigationHeader: {
    fontFamily: Theme.ultraFont,
    fontSize: 26,
    fontWeight: Device.isIos ? '900' : 'normal',
    alignSelf: 'center',
  },
});

export const globalStyles = StyleSheet.create({
  title: {
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
    fontSize: Theme.fontSizes.title,
    marginBottom: 16,
    textAlign: 'center',
  },
  secondaryDescription: {
    fontFamily: Theme.regularFont,
    color: Theme.secondaryTextColor,
    fontSize: 20,
    textAlign: 'center',
    paddingHorizontal: 10,
  },
});

/** Room below long settings pages, which Android's navigation bar would cover. */
export const androidContentOffset = Device.isAndroid ? { paddingBottom: 35 } : {};
