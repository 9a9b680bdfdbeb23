import { APP_CONSTANTS } from '../constants';
import { THEME_COLORS } from '../constants/themeColors';
import { Device } from '../device';

const isTablet = Device.isTabletOrWeb;

const byDevice = <T>(tablet: T, phone: T): T => (isTablet ? tablet : phone);

/** The fixed look of the app. The CMS theming changes the background picture only. */
export const Theme = {
  /** Base unit of all spacing. */
  BU: 16,
  appHeaderHeight: Device.isIos ? 54 : 62,
  appHeaderBackgroundColor: '#000000',
  playerHeaderHeight: Device.isPhone ? 48 : 80,
  playerFooterHeight: 48,
  sixteenByNineRatio: 16 / 9,
  twentySevenByFortyOneRatio: 27 / 41,
  minPromoCarouselHeight: 350,
  primaryFontSize: 18,
  primaryMargin: byDevice(32, 16),
  primaryPaddingBottom: byDevice(32, 48),
  statusBarTheme: 'light-content' as const,
  regularFont: 'BrevaneNext-Regular',
  thinFont: 'BrevaneNext-Thin',
  boldFont: 'BrevaneNext-Bold',
  ultraFont: 'BrevaneNext-Ultra',
  mediumFont: 'BrevaneNext-Medium',
  backgroundImageUri: undefined as string | undefined,
  /** Colours of the seek bar by kind of segment. */
  timelineColor: {
    adUnskippable: '#B30707',
    adSkippable: '#82D166',
    noRestriction: '#EBEBEB',
    background: '#FFFFFF',
    backgroundInactive: 'rgba(255, 255, 255, 0.3)',
    default: '#FFFFFF',
  },
  fontSizes: {
    title: byDevice(30, 28),
    subtitle: byDevice(21, 18),
    button: byDevice(21, 23),
    description: 18,
    episodes: byDevice(21, 18),
    sectionValue: 21,
  },
  ...THEME_COLORS,
  ...APP_CONSTANTS.APP_THEME,
};

export type AppTheme = typeof Theme;
