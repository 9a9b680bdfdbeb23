import { useEffect, useState } from 'react';
import { Animated, Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { fade } from '@/platform/motion';
import { Alert, slideOut } from '../dialogs/Alert';

interface TopKeyboardAlertProps {
  style?: StyleProp<ViewStyle>;
  message?: string;
  onClose?: () => void;
}

/** A failure that rides on top of the keyboard. */
export function TopKeyboardAlert({ style, message = '', onClose }: TopKeyboardAlertProps) {
  const [bottom] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const moveTo = (keyboardHeight: number, duration: number) =>
      fade(bottom, keyboardHeight, { duration, isLayout: true }).start();
    // Only iOS tells before the keyboard moves; elsewhere the window itself gets smaller.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates, duration }) =>
        moveTo(endCoordinates.height, duration),
      ),
      Keyboard.addListener('keyboardWillHide', ({ duration }) => moveTo(0, duration)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [bottom]);

  return (
    <Alert
      message={message}
      icon="error_red"
      pop={false}
      onPress={() => slideOut(bottom, onClose)}
      style={[style, { bottom }]}
    />
  );
}
