/*
 * Keeps an alert just above the keyboard by animating one `bottom` value, which it hands to Alert
 * through the style with `pop` off. Keyboard events move the value up and down, and a press sends
 * it out of sight before the owner hears of it through onClose.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { Alert, DEFAULT_BOTTOM, POP_OUT_DURATION } from '../dialogs/Alert';

interface TopKeyboardAlertProps {
  style?: StyleProp<ViewStyle>;
  message?: string;
  onClose?: () => void;
}

/** A failure that rides on top of the keyboard. */
export function TopKeyboardAlert({ style, message = '', onClose }: TopKeyboardAlertProps) {
  const [bottom] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // `bottom` is a layout property, which the native driver cannot animate.
    const moveTo = (keyboardHeight: number, duration: number) =>
      Animated.timing(bottom, {
        toValue: keyboardHeight,
        duration,
        useNativeDriver: false,
      }).start();
    // Only iOS tells before the keyboard moves; elsewhere the window itself gets smaller.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates, duration }) =>
        moveTo(endCoordinates.height, duration),
      ),
      Keyboard.addListener('keyboardWillHide', ({ duration }) => moveTo(0, duration)),
    ];
    // Subscriptions outlive a component unless removed, and would go on moving a value that nobody
    // draws.
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [bottom]);

  function slideOut() {
    Animated.timing(bottom, {
      toValue: DEFAULT_BOTTOM,
      duration: POP_OUT_DURATION,
      easing: Easing.cubic,
      useNativeDriver: false,
    }).start(({ finished }) => {
      // A keyboard movement during the slide takes the value over and ends this animation
      // unfinished; onClose is then not called.
      if (finished) onClose?.();
    });
  }
  return (
    <Alert
      message={message}
      icon="error_red"
      pop={false}
      onPress={slideOut}
      style={[style, { bottom }]}
    />
  );
}
