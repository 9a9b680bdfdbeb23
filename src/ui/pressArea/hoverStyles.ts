import { StyleSheet } from 'react-native';

export const hoverStyles = StyleSheet.create({
  /** For rows and icons without a background of their own. */
  row: { backgroundColor: 'rgba(255, 255, 255, 0.08)' },
});
