import type { StyleProp, ViewStyle } from 'react-native';
import { View } from '../../primitives/View';
import type { StyleMap } from '../../theme/kitTheme';
import { schemaFromDefaultStyles } from '../../theme/schema';
import { createThemeCache } from '../../theme/themeCache';
import { type ThemedProps, withTheme } from '../../theme/withTheme';

const DEFAULT_SHEET: StyleMap = { track: {}, progress: {} };
const DEFAULT_TRACK: ViewStyle = { height: 10, width: 200 };
const NO_STYLE: ViewStyle = {};
const WHOLE_PERCENT = 100;

/** Bars of a rail differ in a few colours and in whole steps of progress at most. */
const STYLE_CACHE_LIMIT = 200;
const cachedStyle = createThemeCache<ViewStyle>(STYLE_CACHE_LIMIT);

const trackColors = (backgroundColor: string) =>
  cachedStyle(undefined, backgroundColor, () => ({
    backgroundColor,
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
  }));

const fillStyle = (percent: number, backgroundColor: string) =>
  cachedStyle(undefined, `${percent} ${backgroundColor}`, () => ({
    width: `${percent}%`,
    height: '100%',
    backgroundColor,
  }));

export interface ProgressBarProps extends ThemedProps {
  /** Filled part, 0 to 1. */
  progress?: number;
  color?: string;
  trackColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Replaces `style` when it has any member. */
  additionalTrackStyles?: ViewStyle;
  additionalProgressStyles?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export function ProgressBar({
  progress = 0,
  color = '#b91e2d',
  trackColor = '#999999',
  style = DEFAULT_TRACK,
  additionalTrackStyles = NO_STYLE,
  additionalProgressStyles,
  styles = DEFAULT_SHEET,
  testID = '',
  accessibilityLabel,
}: ProgressBarProps) {
  const percent = progress * WHOLE_PERCENT;
  const trackStyle = Object.keys(additionalTrackStyles).length > 0 ? additionalTrackStyles : style;
  return (
    <View
      testID={testID}
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={WHOLE_PERCENT}
      aria-valuenow={Math.round(percent)}
      style={[styles.track as StyleProp<ViewStyle>, trackStyle, trackColors(trackColor)]}
    >
      <View
        testID={`${testID}-progress-${percent}`}
        style={[
          styles.progress as StyleProp<ViewStyle>,
          additionalProgressStyles,
          fillStyle(percent, color),
        ]}
      />
    </View>
  );
}

ProgressBar.styles = schemaFromDefaultStyles(DEFAULT_SHEET);

export const KitProgressBar = Object.assign(withTheme(ProgressBar, 'ProgressBar'), {
  styles: ProgressBar.styles,
});
