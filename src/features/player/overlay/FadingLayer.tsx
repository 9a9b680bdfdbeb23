import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { fade } from '@/platform/motion';

interface FadingLayerProps {
  isShown: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes and goes without moving anything. While it is away, touches go through it. */
export function FadingLayer({ isShown, style, children }: FadingLayerProps) {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));

  useEffect(() => {
    const change = fade(opacity, isShown ? 1 : 0);
    change.start();
    return () => change.stop();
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
