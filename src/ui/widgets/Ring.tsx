import type { ReactNode } from 'react';
import { Animated, type ColorValue, StyleSheet, View } from 'react-native';

interface RingProps {
  /** An even number: the halves meet on a whole pixel. */
  size: number;
  strokeWidth: number;
  /** How far the ring is drawn, clockwise from the top: from 0 to 1. */
  turn: number | Animated.Value;
  color: ColorValue;
  backgroundColor: ColorValue;
  children?: ReactNode;
}

/** Degrees at the start, halfway and at the end of the turn. */
type Angles = readonly [start: number, half: number, end: number];

const RIGHT_HALF: Angles = [-135, 45, 45];
const LEFT_HALF: Angles = [45, 45, 225];
const STARTING_END: Angles = [0, 0, 0];
const MOVING_END: Angles = [0, 180, 360];

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  half: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
  end: { position: 'absolute', top: 0 },
});

function rotate(turn: RingProps['turn'], angles: Angles) {
  if (typeof turn !== 'number') {
    return turn.interpolate({
      inputRange: [0, 0.5, 1],
      outputRange: angles.map((angle) => `${angle}deg`),
    });
  }
  const [start, half, end] = angles;
  const angle =
    turn < 0.5 ? start + (half - start) * 2 * turn : half + (end - half) * (2 * turn - 1);
  return `${angle}deg`;
}

/**
 * Each half of the ring is a half circle that turns out from behind the edge of its window: that
 * needs no library, and the system animates it by itself.
 */
export function Ring({ size, strokeWidth, turn, color, backgroundColor, children }: RingProps) {
  const circle = { width: size, height: size, borderRadius: size / 2, borderWidth: strokeWidth };
  const isPart = typeof turn !== 'number' || (turn > 0 && turn < 1);

  const drawHalf = (side: 'left' | 'right', angles: Angles) => (
    <View style={[styles.half, { width: size / 2, [side]: 0 }]}>
      <Animated.View
        style={[
          circle,
          {
            position: 'absolute',
            [side]: 0,
            borderColor: 'transparent',
            borderTopColor: color,
            borderRightColor: color,
            transform: [{ rotate: rotate(turn, angles) }],
          },
        ]}
      />
    </View>
  );
  const drawEnd = (angles: Angles) => (
    <Animated.View
      style={[
        styles.end,
        {
          left: (size - strokeWidth) / 2,
          height: size,
          transform: [{ rotate: rotate(turn, angles) }],
        },
      ]}
    >
      <View
        style={{
          width: strokeWidth,
          height: strokeWidth,
          borderRadius: strokeWidth / 2,
          backgroundColor: color,
        }}
      />
    </Animated.View>
  );
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <View
        style={[
          circle,
          StyleSheet.absoluteFill,
          { borderColor: turn === 1 ? color : backgroundColor },
        ]}
      />
      {isPart ? (
        <>
          {drawHalf('right', RIGHT_HALF)}
          {drawHalf('left', LEFT_HALF)}
          {drawEnd(STARTING_END)}
          {drawEnd(MOVING_END)}
        </>
      ) : null}
      {children}
    </View>
  );
}
