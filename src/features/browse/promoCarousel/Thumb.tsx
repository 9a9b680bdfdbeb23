import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui';

interface ThumbProps {
  color: string;
  /** Missing: the dot only shows the place. */
  onPress?: () => void;
}

const SIZE = 7;
/** Hits the dot with an unsteady hand, and leaves its neighbour alone. */
const EXTRA_AREA = { top: 12, bottom: 12, left: 3, right: 3 };

const styles = StyleSheet.create({
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});

export const Thumb = ({ color, onPress }: ThumbProps) =>
  onPress ? (
    <PressArea
      tabIndex={-1}
      aria-hidden
      onPress={onPress}
      hitSlop={EXTRA_AREA}
      style={[styles.dot, { backgroundColor: color }]}
    />
  ) : (
    <View style={[styles.dot, { backgroundColor: color }]} />
  );
