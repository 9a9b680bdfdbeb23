/*
 * Works out the look of a progress bar and of the shade behind it. The bar's sheet starts from
 * fixed sizes and the theme's colours and corners, and the caller's additions are spread last, so
 * they win. The shade stands at the bottom of its parent and takes its full height, or 67% of it
 * on the web.
 */
import type { ViewStyle } from 'react-native';
import { isPlatformWeb } from '../../runtime/flags';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import type { KitTheme } from '../../theme/kitTheme';
import { readTheme } from '../../theme/readTheme';

export interface ProgressBarSheet {
  track: ViewStyle;
  progress: ViewStyle;
}

export type ProgressBarStyles = (
  theme: KitTheme | undefined,
  /** 0 to 1. */
  progress?: number,
  isLive?: boolean,
  additionalTrackStyles?: ViewStyle,
  color?: string,
  additionalProgressStyles?: ViewStyle,
  trackColor?: string,
  isRTL?: boolean,
) => ProgressBarSheet;

export const getProgressBarStyles: ProgressBarStyles = (
  theme,
  progress = 0,
  isLive = false,
  additionalTrackStyles,
  color,
  additionalProgressStyles,
  trackColor,
) => {
  const colors = readTheme(theme).color;
  // Shared by the track and the filled part. The 2 holds unless the theme's elements bring a
  // radius, as they are spread after it.
  const corners = {
    borderRadius: 2,
    ...getBorderRadius(theme?.elements, 'progressBar-cornerRadius'),
  };
  // `progress` becomes a share of the track: 0.25 gives '25%'. A value of 1.2 gives '120%', but
  // `maxWidth` stops the fill at the track's end. A given `color` wins over both the live and the
  // accent colour.
  return {
    track: {
      width: '90%',
      height: 5,
      position: 'absolute',
      bottom: 10,
      ...corners,
      alignSelf: 'center',
      zIndex: 2,
      backgroundColor: trackColor || colors.progressBarBackground,
      ...additionalTrackStyles,
    },
    progress: {
      zIndex: 2,
      ...corners,
      maxWidth: '100%',
      height: '100%',
      width: `${progress * 100}%`,
      backgroundColor: color || (isLive ? colors.progressBarLive : colors.progressBarAccent),
      ...additionalProgressStyles,
    },
  };
};

/** The shade on which the bar stands. */
export const getLinearGradientStyles = createThemedStyles<{ linearGradient: ViewStyle }>(
  (_reading, theme) => ({
    linearGradient: {
      position: 'absolute',
      backgroundColor: 'transparent',
      ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
      width: '100%',
      height: isPlatformWeb ? '67%' : '100%',
      bottom: 0,
      left: 0,
    },
  }),
);
