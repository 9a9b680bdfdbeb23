import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { fade } from '@/platform/motion';
import { Icon } from '../icon/Icon';

/** The bottom offset at which an alert is out of sight. */
export const DEFAULT_BOTTOM = -1000;
export const POP_OUT_DURATION = 1000;
const POP_IN_DURATION = 500;

interface AlertProps {
  message?: string;
  icon?: string;
  onPress?: () => void;
  /** Slides in by itself. Without it the caller's `style` places the alert. */
  pop?: boolean;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
  /** Lets taps through to what lies behind. */
  disableClicksOnContainer?: boolean;
}

const styles = StyleSheet.create({
  outer: { position: 'absolute', bottom: 0, zIndex: 100 },
  // Not a value of phones, so their types don't have it.
  browserOuter: { position: 'fixed' as 'absolute', left: '50%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    padding: 20,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: 'rgba(255,255,255,0.95)',
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.95)',
  },
  icon: { width: 20, height: 20, marginRight: 10 },
  message: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 17,
    color: Theme.alertTextColor,
  },
});

/** Moves an alert out of sight; `onEnd` is not called when another movement took over. */
export function slideOut(bottom: Animated.Value, onEnd?: () => void) {
  const slide = { duration: POP_OUT_DURATION, easing: Easing.cubic, isLayout: true };
  fade(bottom, DEFAULT_BOTTOM, slide).start(({ finished }) => {
    if (finished) onEnd?.();
  });
}

/** A toast at the bottom of the screen. It stays mounted after it slid out: its owner removes it. */
export function Alert({
  message = '',
  icon = 'warning_yellow_black',
  onPress,
  pop = true,
  style,
  innerContainerStyle,
  messageStyle,
  disableClicksOnContainer = false,
}: AlertProps) {
  const [bottom] = useState(() => new Animated.Value(DEFAULT_BOTTOM));

  useEffect(() => {
    if (!pop) return;
    const slideIn = fade(bottom, 0, {
      duration: POP_IN_DURATION,
      easing: Easing.linear,
      isLayout: true,
    });
    slideIn.start();
    return () => slideIn.stop();
  }, [bottom, pop]);

  function dismiss() {
    onPress?.();
    slideOut(bottom);
  }
  return (
    <Animated.View
      pointerEvents={disableClicksOnContainer ? 'none' : 'auto'}
      style={[styles.outer, Device.isWeb && styles.browserOuter, style, pop && { bottom }]}
    >
      <Pressable
        accessibilityRole="alert"
        aria-live="assertive"
        onPress={dismiss}
        style={[styles.box, innerContainerStyle]}
      >
        <Icon name={icon} style={styles.icon} />
        <Text style={[styles.message, messageStyle]}>{message}</Text>
      </Pressable>
    </Animated.View>
  );
}
