/*
 * Builds the style sheet shared by the settings modal, its lists and their rows. Sizes depend on
 * the kind of device and colours on the theme, so components pass in the current theme to get
 * their sheet. Several entries are meant to be laid over others in a style array, where the later
 * one wins.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';
import { IsTablet } from '@/kit/runtime/runtimeGlobals';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { withAlpha } from '@/kit/utilities/colors';
import { getFontSizeForDevice, getSizeForDevice } from '../../overlayState/sizes';

interface SettingsSheet {
  main: ViewStyle;
  container: ViewStyle;
  list: ViewStyle;
  /**
   * Sets the second list 50 apart from the first. `narrowList` comes later in the array and brings
   * this margin down to 8.
   */
  subtitles: ViewStyle;
  /** Laid over the two above on a phone held upright. */
  narrowList: ViewStyle;
  /**
   * The theme's font is spread after the size and weight, so it replaces them wherever it sets its
   * own.
   */
  title: TextStyle;
  setting: ViewStyle;
  /**
   * Laid over `setting`, as is `last`, whose bottom margin replaces the one between rows.
   */
  first: ViewStyle;
  last: ViewStyle;
  /**
   * Its radius equals its height, which makes the ends fully round.
   */
  pill: ViewStyle;
  focusedPill: ViewStyle;
  /**
   * Here the size comes after the theme's font, so it holds whatever the font says.
   */
  text: TextStyle;
  /**
   * Placed outside the row's left edge, in the margin of `setting`: -32 goes with a margin of 32,
   * and -68 with 83. Change them together.
   */
  check: ViewStyle;
}

const ROW_HEIGHT = getSizeForDevice(40, 82);
/**
 * The offsets from the top nearly centre the mark: (40 - 24) / 2 is 8 against 7 used, and (82 -
 * 40) / 2 is 21 against 20.
 */
const CHECK_SIZE = getSizeForDevice(24, 40);

export const getSettingsStyles = createThemedStyles<SettingsSheet>(({ color }, theme) => {
  // Asks for the device when a sheet is built, whereas the two sizes above are fixed once the
  // module loads.
  const onPhoneOrTablet = (phone: number, tablet: number) => (IsTablet.get() ? tablet : phone);
  return {
    main: {
      width: '100%',
      height: '100%',
      zIndex: 3,
      justifyContent: 'space-around',
      backgroundColor: theme.color?.darkerBlur1?.color || 'rgba(31, 31, 31, 0.75)',
    },
    container: {
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      height: isFactorTv ? '100%' : '80%',
    },
    list: {
      width: '32%',
      height: '100%',
      justifyContent: 'center',
      paddingTop: getSizeForDevice(onPhoneOrTablet(6, 112), 156),
      paddingBottom: getSizeForDevice(onPhoneOrTablet(18, 112), 163),
    },
    subtitles: { marginLeft: 50 },
    narrowList: { flex: 1, maxWidth: 240, marginLeft: 8, marginRight: 8 },
    title: {
      fontSize: getSizeForDevice(20, 24),
      fontWeight: '700',
      ...getFont(theme, isFactorTv ? 'h2' : 'h3', true),
      color: (isFactorTv ? color.textSecondary : color.textPrimary) || 'white',
      textAlign: isFactorTv ? 'center' : 'left',
      paddingLeft: getSizeForDevice(32, 1),
      paddingBottom: 5,
      paddingTop: getSizeForDevice(onPhoneOrTablet(6, 112), 0),
    },
    setting: {
      flexDirection: 'column',
      height: ROW_HEIGHT,
      alignItems: 'stretch',
      justifyContent: 'center',
      marginLeft: getSizeForDevice(32, 83),
      marginBottom: getSizeForDevice(0, 16),
      borderBottomWidth: getSizeForDevice(0.5, 0),
      borderBottomColor: withAlpha(color.lighter4, 0.3),
    },
    first: { marginTop: getSizeForDevice(25, 67) },
    last: { marginBottom: getSizeForDevice(25, 67) },
    pill: {
      height: ROW_HEIGHT,
      borderRadius: ROW_HEIGHT,
      paddingVertical: 17,
      paddingHorizontal: 32,
      justifyContent: 'center',
      backgroundColor: 'transparent',
    },
    focusedPill: { backgroundColor: '#686768' },
    text: {
      ...getFont(theme, 'body1', true),
      fontSize: getFontSizeForDevice(16, 32),
      paddingTop: getSizeForDevice(0, 3),
      color: isFactorTv ? color.textSecondary : color.textPrimary,
    },
    check: {
      position: 'absolute',
      left: getSizeForDevice(-32, -68),
      top: getSizeForDevice(7, 20),
      width: CHECK_SIZE,
      height: CHECK_SIZE,
    },
  };
});
