/*
 * Draws progress as a thin track with a fill whose width is a percentage of the track.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';

interface LineIndicatorProps {
  /** In percent. */
  progress: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Null or left out keeps the theme's active colour.
   */
  color?: ColorValue | null;
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 1, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  fill: { height: '100%', backgroundColor: Theme.primaryActiveColor },
});

export function LineIndicator({ progress, style, color }: LineIndicatorProps) {
  // Keeps the fill inside the track: 130 becomes 100%, -5 becomes 0%.
  const width = `${Math.min(Math.max(progress, 0), 100)}%` as const;
  return (
    <View style={[styles.track, style]}>
      <View style={[styles.fill, { width }, color ? { backgroundColor: color } : null]} />
    </View>
  );
}
