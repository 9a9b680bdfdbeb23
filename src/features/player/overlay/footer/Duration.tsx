import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { PressArea } from '@/ui';

interface DurationProps {
  value: string;
  style?: StyleProp<TextStyle>;
  onPress: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
  testID: string;
}

const PRESS_MARGIN = { top: 12, bottom: 12 };

const styles = StyleSheet.create({
  text: {
    fontFamily: Theme.regularFont,
    // Digits of one width: the bar beside them stands still.
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
});

/** A time at one end of the seek bar. */
export const Duration = ({ value, style, ...press }: DurationProps) => (
  <PressArea hitSlop={PRESS_MARGIN} {...press}>
    <Text style={[styles.text, style]}>{value}</Text>
  </PressArea>
);
