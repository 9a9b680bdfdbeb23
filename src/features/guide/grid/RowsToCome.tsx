import { StyleSheet, View } from 'react-native';
import type { IndexRange } from '@/ui';

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, margin: 8, backgroundColor: '#ffffff0d' },
});

interface RowsToComeProps {
  rows: IndexRange;
  rowHeight: number;
}

/** Keeps the place of channels that are still loading. */
export function RowsToCome({ rows: { first, last }, rowHeight }: RowsToComeProps) {
  return Array.from({ length: Math.max(0, last - first) }, (_, position) => {
    const row = first + position;
    return (
      <View
        key={row}
        testID="row_to_come"
        style={[styles.row, { top: row * rowHeight, height: rowHeight - 16 }]}
      />
    );
  });
}
