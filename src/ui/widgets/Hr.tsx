/*
 * A thin grey line across its parent; `style` comes last and can change its height or colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  rule: { height: 1, backgroundColor: '#6C6C6C', alignSelf: 'stretch' },
});

export const Hr = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.rule, style]} />
);
