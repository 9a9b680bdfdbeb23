/*
 * Works out the measures and colours of the PIN dialog from the theme, the kind of device and the
 * window. PinInputModalContent calls getPinInputStyles, or a function of the same type given in
 * its place, with the current window. Landscape takes the space above from the height of the
 * window, while portrait uses fixed values.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { isPlatformAndroid } from '../../../runtime/flags';
import { IsTablet } from '../../../runtime/runtimeGlobals';
import { getBorderRadius } from '../../../theme/boxStyles';
import { getFont } from '../../../theme/getFont';
import type { KitTheme } from '../../../theme/kitTheme';
import { readTheme } from '../../../theme/readTheme';

/**
 * Each part is optional, so another PinInputStyles function may leave out what it does not style.
 */
interface PinInputSheet {
  mainContainer?: ViewStyle;
  container?: ViewStyle;
  profileContainer?: ViewStyle;
  /**
   * Lies free of the layout. On a phone it starts 40 down in a container of 48, so a picture of 48
   * reaches to 88. In portrait the text starts at 48 + 95 = 143 and stays clear of it.
   */
  profileWrapper?: ViewStyle;
  pleaseEnterText?: TextStyle;
  title?: TextStyle;
  sequentialInputContainer?: ViewStyle;
  inputWrapper?: ViewStyle;
  focusedInput?: ViewStyle;
  input?: TextStyle;
  /**
   * Starts at the left edge of the cell's box and is moved 17 to the right, so it covers 17 to 52.
   * The cell covers 6 to 62, which puts the line under its middle; a change to either width needs
   * a new shift.
   */
  focusUnderline?: ViewStyle;
  /**
   * Has a fixed height, so the button below does not jump when a failure text or the loader comes
   * and goes.
   */
  incorrectTextWrapper?: ViewStyle;
  incorrectText?: TextStyle;
  loader?: ViewStyle;
  forgotPassButton?: ViewStyle;
}

interface DialogWindow {
  isLandscape?: boolean;
  height?: number;
}

export type PinInputStyles = (theme: KitTheme | undefined, window?: DialogWindow) => PinInputSheet;

const getSpaceAbove = (isTablet: boolean, { isLandscape, height = 0 }: DialogWindow) => {
  // A phone with a height of 390 gets 13, a tablet with 800 gets 80. Without a height the space is
  // 0.
  if (isLandscape) return height / (isTablet ? 10 : 30);
  return isPlatformAndroid ? 30 : 54;
};

/**
 * Without a window the portrait values apply.
 */
export const getPinInputStyles: PinInputStyles = (theme, window = {}) => {
  const { color } = readTheme(theme);
  // Read at each call and not once when the module loads.
  const isTablet = IsTablet.get();
  // Spread after the fixed radius of the cell and of its text, so a radius from the theme wins
  // over the 4 and the 10.
  const corners = getBorderRadius(theme?.elements, 'pinField-cornerRadius');
  return {
    mainContainer: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'flex-start',
      paddingTop: getSpaceAbove(isTablet, window),
    },
    container: { width: '100%', alignItems: 'center' },
    profileContainer: { height: isTablet ? 100 : 48 },
    profileWrapper: { position: 'absolute', top: isTablet ? 0 : 40, alignSelf: 'center' },
    pleaseEnterText: {
      ...getFont(theme, 'body2'),
      width: isTablet ? 354 : '100%',
      paddingHorizontal: isTablet ? 0 : 32,
      marginTop: window.isLandscape ? 0 : 95,
      marginBottom: window.isLandscape ? 24 : undefined,
      color: color.textPrimary,
      opacity: 0.6,
      textAlign: 'center',
    },
    title: {
      width: 160,
      marginBottom: 16,
      fontSize: 32,
      color: color.textPrimary,
      textAlign: 'center',
    },
    sequentialInputContainer: { flexDirection: 'row' },
    inputWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 56,
      height: 56,
      marginHorizontal: 6,
      borderRadius: 4,
      ...corners,
      backgroundColor: color.lighter4,
    },
    focusedInput: { backgroundColor: color.lighter3 },
    input: {
      width: 56,
      height: 64,
      marginHorizontal: 11,
      borderRadius: 10,
      ...corners,
      fontSize: 36,
      lineHeight: 64,
      textAlign: 'center',
      color: 'white',
      backgroundColor: 'transparent',
    },
    focusUnderline: {
      width: 35,
      height: 3,
      // Takes no room of its own, since it comes and goes.
      marginBottom: -3,
      transform: [{ translateY: -7 }, { translateX: 17 }],
      backgroundColor: color.buttonPrimary,
    },
    incorrectTextWrapper: { height: 30 },
    incorrectText: { ...getFont(theme, 'body1'), fontSize: 12, color: color.error },
    loader: { backgroundColor: 'transparent' },
    forgotPassButton: {
      marginTop: isTablet ? 18 : 36,
      backgroundColor: 'transparent',
      shadowColor: 'transparent',
    },
  };
};
