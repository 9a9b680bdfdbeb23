/*
 * Computes the styles of a generic dialog from the theme, the kind of device and the orientation.
 * The orientation affects only the side margins of the description, and only on tablets. It is a
 * plain function that builds new objects at each call, so a caller has to call it again when the
 * device is turned.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { IsTablet } from '../../runtime/runtimeGlobals';
import { getFont } from '../../theme/getFont';
import type { KitTheme } from '../../theme/kitTheme';
import { readTheme } from '../../theme/readTheme';
import { withAlpha } from '../../utilities/colors';

interface GenericModalSheet {
  container: ViewStyle;
  title: TextStyle;
  description: TextStyle;
  link: TextStyle;
  buttons: ViewStyle;
  buttonsInRow: ViewStyle;
  primaryButton: ViewStyle;
  secondaryButton: ViewStyle;
  tertiaryButton: ViewStyle;
}

const SIDE_SPACE = 32;
/**
 * Side margin of the description: 32 on a phone either way up, 300 on a tablet in landscape and
 * 200 in portrait. The title keeps 32 everywhere.
 */
const getTextSpace = (isLandscape: boolean) => {
  if (!IsTablet.get()) return SIDE_SPACE;
  return isLandscape ? 300 : 200;
};

export function getGenericModalStyles(
  theme: KitTheme | undefined,
  isLandscape: boolean,
): GenericModalSheet {
  const { color } = readTheme(theme);
  // Common base of the three buttons. Each spreads it first and then sets its own values, so the
  // tertiary button ends with a height of 40 instead of 52.
  const button: ViewStyle = {
    width: 'auto',
    height: 52,
    paddingHorizontal: 24,
  };
  // `buttonsInRow` reverses the row, so the first child stands at the far end: in a left-to-right
  // layout the first button is the rightmost.
  return {
    container: { flex: 1, justifyContent: 'center' },
    title: {
      ...getFont(theme, 'h1'),
      marginBottom: 16,
      marginHorizontal: SIDE_SPACE,
      color: color.textPrimary,
      textAlign: 'center',
    },
    description: {
      ...getFont(theme, 'body2'),
      marginBottom: 32,
      marginHorizontal: getTextSpace(isLandscape),
      // In the colour, since an opacity would take the links along.
      color: withAlpha(color.textSecondary, 0.6),
      textAlign: 'center',
    },
    link: { color: color.textPrimary },
    buttons: { alignItems: 'center' },
    buttonsInRow: {
      flexDirection: 'row-reverse',
      alignItems: 'flex-start',
      justifyContent: 'center',
      columnGap: 16,
    },
    primaryButton: { ...button, marginBottom: 24 },
    secondaryButton: { ...button, marginBottom: 32 },
    tertiaryButton: { ...button, height: 40 },
  };
}
