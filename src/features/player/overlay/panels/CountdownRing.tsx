import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';

interface CountdownRingProps {
  /** Milliseconds. */
  duration: number;
  size: number;
  strokeWidth: number;
  children?: ReactNode;
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  half: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
});

/**
 * A ring that fills clockwise. Each half of it is a half circle that turns out from behind the edge
 * of its window: that needs no library, and the system animates it by itself.
 */
export function CountdownRing({ duration, size, strokeWidth, children }: CountdownRingProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: !isWebBased,
    });
    turn.start();
    return () => turn.stop();
  }, [progress, duration]);

  const circle = { width: size, height: size, borderRadius: size / 2, borderWidth: strokeWidth };
  const half = (isRight: boolean) => {
    const rotate = progress.interpolate({
      inputRange: [0, 0.5, 1],
      outputRange: isRight ? ['-135deg', '45deg', '45deg'] : ['45deg', '45deg', '225deg'],
    });
    return (
      <View style={[styles.half, { width: size / 2 }, isRight ? { right: 0 } : { left: 0 }]}>
        <Animated.View
          style={[
            circle,
            {
              position: 'absolute',
              [isRight ? 'right' : 'left']: 0,
              borderColor: 'transparent',
              borderTopColor: Theme.primaryActiveColor,
              borderRightColor: Theme.primaryActiveColor,
              transform: [{ rotate }],
            },
          ]}
        />
      </View>
    );
  };
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <View
        style={[circle, StyleSheet.absoluteFill, { borderColor: 'rgba(255, 255, 255, 0.3)' }]}
      />
      {half(true)}
      {half(false)}
      {children}
    </View>
  );
}
