import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';

export interface SliderButtonProps {
  focused: boolean;
  activeTintColor: string;
  tintColor: string;
  style?: StyleProp<ViewStyle>;
  onFocus: () => void;
  onBlur: () => void;
  onPress: () => void;
}

const LABEL_STYLE: TextStyle = { fontWeight: '900' };

export const PlusMinus = ({
  focused,
  activeTintColor,
  tintColor,
  style,
  label,
  ...handlers
}: SliderButtonProps & { label: string }) => (
  <Interactable
    {...handlers}
    style={[style, { backgroundColor: focused ? activeTintColor : tintColor }]}
  >
    <Text style={LABEL_STYLE}>{label}</Text>
  </Interactable>
);

export const plusMinus = (button: SliderButtonProps & { label?: string }) => (
  <PlusMinus label="-" {...button} />
);

export const plusButton = (button: SliderButtonProps) => plusMinus({ label: '+', ...button });
