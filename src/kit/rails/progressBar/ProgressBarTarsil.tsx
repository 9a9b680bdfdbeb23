/*
 * Draws a bar as two nested views, the track and the filled part inside it. The look comes from a
 * style function, `getProgressBarStyles` unless the caller hands in another, and the sheet it
 * returns is laid on the two views.
 */
import type { ViewStyle } from 'react-native';
import { View } from '../../primitives/View';
import type { KitTheme } from '../../theme/kitTheme';
import { getProgressBarStyles, type ProgressBarStyles } from './progressBarStyles';
import { useIsRTL } from './useIsRTL';

export interface ProgressBarTarsilProps {
  theme?: KitTheme;
  /** 0 to 1. */
  progress?: number;
  isLive?: boolean;
  styles?: ProgressBarStyles;
  additionalTrackStyles?: ViewStyle;
  additionalProgressStyles?: ViewStyle;
  color?: string;
  trackColor?: string;
  testID?: string;
}

/** The bar at the lower edge of a tile's picture. */
export function ProgressBar_Tarsil({
  theme,
  progress,
  isLive,
  styles = getProgressBarStyles,
  additionalTrackStyles,
  additionalProgressStyles,
  color,
  trackColor,
  testID,
}: ProgressBarTarsilProps) {
  const isRTL = useIsRTL();
  // The arguments go by place and several share a type, so a swapped pair such as `color` and
  // `trackColor` would still compile.
  const sheet = styles(
    theme,
    progress,
    isLive,
    additionalTrackStyles,
    color,
    additionalProgressStyles,
    trackColor,
    isRTL(),
  );
  return (
    <View testID={testID} style={sheet.track}>
      <View style={sheet.progress} />
    </View>
  );
}

ProgressBar_Tarsil.displayName = 'ProgressBar_Tarsil';
