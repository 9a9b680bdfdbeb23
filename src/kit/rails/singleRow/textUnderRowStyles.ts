/*
 * Builds the themed sheet for the texts under a rail: a line for what is live, title, subtitle and
 * description. Lengths go through `Ratio`, while the font sizes come from the theme.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { Ratio } from '../../theme/ratio';

export interface TextUnderRowSheet {
  container?: ViewStyle;
  titleLive?: TextStyle;
  title?: TextStyle;
  subtitle?: TextStyle;
  description?: TextStyle;
}

/**
 * The block has a fixed height, so longer or missing texts do not move what follows it. In `title`
 * the font is spread after `fontWeight`, so a weight that the font brings would replace the bold
 * one.
 */
export const SingleRowTextUnderRowStyles = createThemedStyles<TextUnderRowSheet>(
  ({ color }, theme) => ({
    container: { height: Ratio(200), zIndex: -1, marginTop: Ratio(16) },
    titleLive: {
      width: Ratio(347),
      textAlign: 'left',
      ...getFont(theme, 'h6'),
      marginBottom: Ratio(7),
      opacity: 0.8,
      color: color.textPrimary,
    },
    title: {
      textAlign: 'left',
      fontWeight: 'bold',
      ...getFont(theme, 'h3'),
      width: Ratio(848),
      marginBottom: Ratio(7),
    },
    subtitle: {
      height: Ratio(29),
      width: Ratio(347),
      textAlign: 'left',
      ...getFont(theme, 'h5'),
      marginBottom: Ratio(7),
      opacity: 0.6,
      color: color.textPrimary,
    },
    description: {
      ...getFont(theme, 'body2'),
      height: Ratio(80),
      width: Ratio(848),
      textAlign: 'left',
      opacity: 0.6,
      color: color.textPrimary,
    },
  }),
);
