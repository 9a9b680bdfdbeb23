/*
 * Draws eight empty bars while a list loads, spaced like the rows that will take their place.
 */
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { EDIT_BAR_HEIGHT } from '../EditSelectBar';
import { ROW_HEIGHT } from './RowFrame';

const ROWS = 8;
const GAP = 8;

/**
 * A bar and the gap after it add up to `ROW_HEIGHT`, so the bars keep the same step as rows of
 * that height.
 */
const styles = StyleSheet.create({
  list: { gap: GAP, paddingTop: EDIT_BAR_HEIGHT, paddingHorizontal: Theme.primaryMargin },
  row: {
    height: ROW_HEIGHT - GAP,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
});

/** Keeps the place of rows that are on their way. */
export const LoadingRows = () => (
  <View testID="loading_rows" style={styles.list}>
    {Array.from({ length: ROWS }, (_, index) => (
      <View key={String(index)} style={styles.row} />
    ))}
  </View>
);
