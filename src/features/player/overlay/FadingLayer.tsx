import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';

const FADE = 180;

interface FadingLayerProps {
  isShown: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes and goes without moving anything. While it is away, touches go through it. */
export function FadingLayer({ isShown, style, children }: FadingLayerProps) {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE,
      useNativeDriver: !isWebBased,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isShown]);

  return (
    <Animated.View
      pointerEvents={isShown ? 'box-none' : 'none'}
      accessibilityElementsHidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      style={[style, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}
