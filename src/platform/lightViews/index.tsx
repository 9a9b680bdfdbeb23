import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type LightPressAreaProps, type LightTextProps, PICTURE_GAP } from './types';

// On phones the usual views are light already.

export { View as LightView };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: PICTURE_GAP },
});

export function LightText({ pictures, ...text }: LightTextProps) {
  const line = <Text numberOfLines={1} {...text} />;
  if (!pictures) return line;
  return (
    <View style={styles.line}>
      {pictures}
      {line}
    </View>
  );
}

export const LightPressArea = ({
  id,
  label,
  onPress,
  style,
  pressedStyle,
  children,
}: LightPressAreaProps) => (
  <Pressable
    nativeID={id}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [style, pressed && pressedStyle]}
  >
    {children}
  </Pressable>
);
