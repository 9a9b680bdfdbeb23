/*
 * Blinks a badge once, on the left for a step back and on the right for a step on. The animation
 * starts on mount, so whoever renders it must change its key to make it blink again.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { fade } from '@/platform/motion';
import { Icon } from '@/ui';

const STAY_DURATION = 500;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: 32,
    pointerEvents: 'none',
  },
  badge: { padding: 14, borderRadius: 40, backgroundColor: 'rgba(40, 40, 40, 0.8)' },
  previous: { alignSelf: 'flex-start' },
  next: { alignSelf: 'flex-end' },
  icon: { width: 40, height: 40 },
});

/** Tells that a swipe was understood: the other channel takes a moment, and the controls stay away. */
export function SwipeHint({ step }: { step: -1 | 1 }) {
  // The initialiser runs once, so renders share one value and the fade isn't reset.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const blink = Animated.sequence([
      fade(opacity, 1),
      Animated.delay(STAY_DURATION),
      fade(opacity, 0),
    ]);
    blink.start();
    // A new swipe can replace the hint in mid-blink; its animation ends with it.
    return () => blink.stop();
  }, [opacity]);
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.badge, step < 0 ? styles.previous : styles.next, { opacity }]}>
        <Icon name={step < 0 ? 'player_previous' : 'player_next'} style={styles.icon} />
      </Animated.View>
    </View>
  );
}
