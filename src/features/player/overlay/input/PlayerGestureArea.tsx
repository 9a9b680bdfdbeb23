import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import {
  findGesture,
  GESTURE_DIRECTIONS,
  type GestureOption,
  type GestureOptions,
  getFirstLevel,
  moveLevel,
  type Point,
} from './gestures';

interface PlayerGestureAreaProps {
  /** Neither taps nor gestures are told. */
  disable: boolean;
  /** A tap on the picture itself. */
  onOverlayPress: () => void;
  /** Any touch, on a control as well. */
  onTouch: () => void;
  gestureOptions: GestureOptions;
  children: ReactNode;
}

/** A finger is never quite still. */
const TAP_TOLERANCE = 10;

interface Touch {
  start: Point;
  gesture?: GestureOption;
  /** Where the finger was, and the level, when the gesture began to count. */
  base: Point;
  level: number;
}

const styles = StyleSheet.create({ area: { flex: 1 } });

const toPoint = ({ nativeEvent }: GestureResponderEvent): Point => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});
const between = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });

/** The whole screen as a touch surface. Controls on it keep their taps, and the seek bar its drags. */
export function PlayerGestureArea({
  disable,
  onOverlayPress,
  onTouch,
  gestureOptions,
  children,
}: PlayerGestureAreaProps) {
  const area = useRef({ width: 0, height: 0 });
  const touch = useRef<Touch | null>(null);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    area.current = nativeEvent.layout;
  };
  const begin = (event: GestureResponderEvent) => {
    const start = toPoint(event);
    // Two fingers do something else.
    const isAlone = event.nativeEvent.touches.length <= 1;
    touch.current = isAlone ? { start, base: start, level: 0 } : null;
    onTouch();
    return false;
  };
  /** Also asked while a control has the touch: a swipe may begin on a button. */
  const recognize = (event: GestureResponderEvent): boolean => {
    const { current } = touch;
    if (disable || !current) return false;
    if (current.gesture) return true;
    const point = toPoint(event);
    const move = between(current.start, point);
    current.gesture = findGesture(gestureOptions, area.current, current.start, move);
    current.base = point;
    current.level = getFirstLevel(current.gesture?.value, move.y);
    return Boolean(current.gesture);
  };
  const follow = (event: GestureResponderEvent) => {
    if (!recognize(event) || !touch.current?.gesture) return;
    const { gesture, base, level } = touch.current;
    if (gesture.direction !== GESTURE_DIRECTIONS.VERTICAL) return;
    const stroke = between(base, toPoint(event)).y;
    gesture.callback(moveLevel(level, stroke, area.current.height));
  };
  const end = (event: GestureResponderEvent) => {
    const { current } = touch;
    touch.current = null;
    if (!current || disable) return;
    const { x, y } = between(current.start, toPoint(event));
    const { gesture } = current;
    if (!gesture) {
      if (Math.hypot(x, y) > TAP_TOLERANCE) return;
      // A browser sends a click after the touch, which would press the control that has just come.
      event.preventDefault();
      onOverlayPress();
      return;
    }
    // Who moves the finger back has thought better of it.
    if (gesture.direction === GESTURE_DIRECTIONS.HORIZONTAL && Math.abs(x) >= gesture.threshold) {
      gesture.callback(x);
    }
  };

  return (
    <View
      testID="gesture_area"
      style={styles.area}
      onLayout={measure}
      onStartShouldSetResponderCapture={begin}
      onStartShouldSetResponder={() => !disable}
      onMoveShouldSetResponder={recognize}
      onResponderMove={follow}
      onResponderRelease={end}
      onResponderTerminate={() => {
        touch.current = null;
      }}
    >
      {children}
    </View>
  );
}
