import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { isMotionReduced } from './reducedMotion';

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
  const [opacity] = useState(() => new Animated.Value(duration > 0 && !isMotionReduced() ? 0 : 1));

  useEffect(() => {
    const fadeIn = Animated.timing(opacity, {
      toValue: 1,
      duration,
      useNativeDriver: !isWebBased,
    });
    fadeIn.start();
    return () => fadeIn.stop();
  }, [opacity, duration]);

  return <Animated.View style={[styles.view, style, { opacity }]}>{children}</Animated.View>;
}
