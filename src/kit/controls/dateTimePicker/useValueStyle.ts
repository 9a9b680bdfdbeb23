/*
 * Builds a centred text style in the theme's `body1` font and primary text colour; being a hook,
 * it follows the theme in context.
 */
import type { TextStyle } from 'react-native';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { useTheme } from '../../theme/ThemeContext';

const getStyle = createThemedStyles<TextStyle>(({ color }, theme) => ({
  ...getFont(theme, 'body1'),
  color: color.textPrimary,
  textAlign: 'center',
}));

export const useValueStyle = () => getStyle(useTheme().theme);
