import { type ComponentRef, useRef, useState } from 'react';
import { Animated, type View } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { fade, getMotionTime } from '@/platform/motion';

const GLIDE = 150;

/**
 * Moves a row without drawing it again. It glides to a neighbouring place; what comes from further
 * away stands there at once.
 */
export function useRowPlace(rowHeight: number) {
  const row = useRef<ComponentRef<typeof View>>(null);
  const [place] = useState(() => new Animated.Value(0));
  const lastTop = useRef<number>(undefined);

  const moveTo = (top: number, isHeld = false) => {
    const isNear = Math.abs(top - (lastTop.current ?? Number.NaN)) <= rowHeight;
    const glides = !isHeld && isNear;
    lastTop.current = top;
    if (isWebBased) {
      // There each step of an animated value would draw the row.
      const { style } = row.current as unknown as HTMLElement;
      style.transition = glides ? `transform ${getMotionTime(GLIDE)}ms ease-out` : 'none';
      style.transform = `translateY(${top}px)`;
    } else if (glides) {
      fade(place, top, { duration: GLIDE }).start();
    } else {
      place.setValue(top);
    }
  };
  const style = isWebBased ? undefined : { transform: [{ translateY: place }] };
  return { row, moveTo, style };
}
