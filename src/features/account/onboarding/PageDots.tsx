/*
 * Draws a row of pressable dots above the bottom inset, with the current page's dot at full
 * strength, and reports the index of a pressed dot to its parent, which does the scrolling.
 */
import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/platform/safeArea/useInsets';
import { PressArea } from '@/ui';

const SIZE = 9;
/**
 * The side margins add up to the row's gap of 12, so neighbouring press areas meet without
 * overlapping. Widen one and the other must follow.
 */
const PRESS_MARGIN = { top: 18, bottom: 18, left: 6, right: 6 };

interface Props {
  count: number;
  activeIndex: number;
  onPress(index: number): void;
}

const FROM_EDGE = 8;

/** One dot for each slide, gone on the last, whose button stands there. */
export function PageDots({ count, activeIndex, onPress }: Props) {
  const { bottom } = useInsets();
  // With a single slide, or none, this already holds at index 0.
  if (activeIndex + 1 >= count) return null;
  return (
    <View style={[styles.row, { bottom: bottom + FROM_EDGE }]}>
      {Array.from({ length: count }, (_, index) => (
        <PressArea
          key={String(index)}
          hitSlop={PRESS_MARGIN}
          aria-label={`${index + 1} / ${count}`}
          onPress={() => onPress(index)}
          style={[styles.dot, index !== activeIndex && styles.other]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 12,
  },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: 'white' },
  other: { opacity: 0.3 },
});
