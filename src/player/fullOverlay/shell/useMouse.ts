import { useRef } from 'react';
import type { PointerEvent } from 'react-native';

/** A click moves the mouse a little, and must be able to hide the controls. */
const TOLERANCE = 10;

/** For `onPointerMove`: a mouse brings the controls by moving, and keeps them there. */
export function useMouse(onMove: () => void) {
  const place = useRef({ x: 0, y: 0 });
  return ({ nativeEvent: { pageX: x, pageY: y, pointerType } }: PointerEvent) => {
    if (pointerType !== 'mouse') return;
    if (Math.hypot(x - place.current.x, y - place.current.y) < TOLERANCE) return;
    place.current = { x, y };
    onMove();
  };
}
