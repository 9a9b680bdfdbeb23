import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';
import { Ring } from '@/ui';

interface CountdownRingProps {
  /** Milliseconds. */
  duration: number;
  size: number;
  strokeWidth: number;
  children?: ReactNode;
}

/** A ring that fills once. */
export function CountdownRing({ duration, ...ring }: CountdownRingProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A measure of time, so it also turns for those who want less motion.
    const turn = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: !isWebBased,
    });
    turn.start();
    return () => turn.stop();
  }, [progress, duration]);

  return (
    <Ring
      {...ring}
      turn={progress}
      color={Theme.primaryActiveColor}
      backgroundColor="rgba(255, 255, 255, 0.3)"
    />
  );
}
