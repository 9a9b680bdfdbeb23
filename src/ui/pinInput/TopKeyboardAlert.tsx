import { useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { Alert, slideOut } from '../dialogs/Alert';

interface TopKeyboardAlertProps {
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  message?: string;
  onClose?: () => void;
}

/** A failure that stands on the keyboard: its place is at the lower edge of what is kept above it. */
export function TopKeyboardAlert({
  style,
  boxStyle,
  message = '',
  onClose,
}: TopKeyboardAlertProps) {
  const [bottom] = useState(() => new Animated.Value(0));
  return (
    <Alert
      message={message}
      icon="error_red"
      pop={false}
      onPress={() => slideOut(bottom, onClose)}
      style={[style, { bottom }]}
      innerContainerStyle={boxStyle}
    />
  );
}
