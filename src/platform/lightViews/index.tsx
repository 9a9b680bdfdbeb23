import { Pressable, Text, View } from 'react-native';
import type { LightPressAreaProps, LightTextProps } from './types';

// On phones the usual views are light already.

export { View as LightView };

export const LightText = (props: LightTextProps) => <Text numberOfLines={1} {...props} />;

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
