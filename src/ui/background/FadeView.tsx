import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { fade, getMotionTime } from '@/platform/motion';

interface FadeViewProps {
  children?: ReactNode;
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

const DEFAULT_DURATION = 300;
/** For menus and lists that open over a page. */
export const LIST_FADE_IN = 150;

const styles = StyleSheet.create({ view: { flex: 1 } });

/** Fades its children in when it is first drawn. */
export function FadeView({ children, duration = DEFAULT_DURATION, style }: FadeViewProps) {
  const [opacity] = useState(() => new Animated.Value(getMotionTime(duration) > 0 ? 0 : 1));

  useEffect(() => {
    const fadeIn = fade(opacity, 1, { duration });
    fadeIn.start();
    return () => fadeIn.stop();
  }, [opacity, duration]);

  return <Animated.View style={[styles.view, style, { opacity }]}>{children}</Animated.View>;
}
