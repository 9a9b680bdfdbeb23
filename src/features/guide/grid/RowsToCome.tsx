/*
 * Draws a faint block for each row from first up to, but not including, last; an empty or reversed
 * range draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { IndexRange } from '@/ui';

const GAP = 8;

const styles = StyleSheet.create({
  row: { position: 'absolute', left: GAP, right: GAP, backgroundColor: '#ffffff0d' },
});

interface RowsToComeProps {
  rows: IndexRange;
  rowHeight: number;
}

/** Keeps the place of rows that are still loading. */
export function RowsToCome({ rows: { first, last }, rowHeight }: RowsToComeProps) {
  return Array.from({ length: Math.max(0, last - first) }, (_, position) => {
    const row = first + position;
    // Row 3 at a height of 80 gets top 248 and height 64, which leaves 8 free on either side.
    const place = { top: row * rowHeight + GAP, height: rowHeight - 2 * GAP };
    return <View key={row} testID="row_to_come" style={[styles.row, place]} />;
  });
}
