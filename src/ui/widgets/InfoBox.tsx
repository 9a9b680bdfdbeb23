/*
 * Shows a centred message in a coloured box, marked as a polite alert for screen readers.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';

interface InfoBoxProps {
  message: string;
  /**
   * Picks the positive colour; left out, the box has the negative one.
   */
  isPositive?: boolean;
  /**
   * Applied after both colours, so a background set here wins.
   */
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 100,
    padding: 20,
    backgroundColor: Theme.negativeColor,
  },
  positive: { backgroundColor: Theme.positiveColor },
  message: { fontFamily: Theme.regularFont, fontSize: 20, color: '#fff', textAlign: 'center' },
});

export const InfoBox = ({ message, isPositive = false, style }: InfoBoxProps) => (
  <View
    accessibilityRole="alert"
    aria-live="polite"
    style={[styles.box, isPositive && styles.positive, style]}
  >
    <Text style={styles.message}>{message}</Text>
  </View>
);
