import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { fade } from '@/platform/motion';

export const ANIMATION_DURATION = 200;

/** The part of the width, from the left edge, where a drag takes hold of the panel. */
const GRIP = 0.25;
/** A press wavers; what moves further to the side than this is a drag. */
const PRESS_WAVER = 5;

interface SlidingPanel {
  isOpen: boolean;
  width: number;
  close: () => void;
}

/** A panel that comes in from the right edge and is dragged back there. */
export function useSlidingPanel({ isOpen, width, close }: SlidingPanel) {
  const [shift] = useState(() => new Animated.Value(width));
  // Kept from the keyboard and from screen readers while it lies beyond the edge.
  const [isAway, setAway] = useState(true);
  if (isOpen && isAway) setAway(false);

  const openDetailAnimation = () => fade(shift, 0, { duration: ANIMATION_DURATION }).start();

  useEffect(() => {
    const slide = fade(shift, isOpen ? 0 : width, { duration: ANIMATION_DURATION });
    slide.start(({ finished }) => {
      if (finished && !isOpen) setAway(true);
    });
    return () => slide.stop();
  }, [shift, isOpen, width]);

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { moveX, dx, dy }) =>
      moveX < Math.floor(width * GRIP) && dx > Math.max(PRESS_WAVER, Math.abs(dy)),
    onPanResponderMove: (_event, { moveX }) => shift.setValue(moveX),
    onPanResponderRelease: (_event, { moveX }) =>
      moveX >= width / 2 ? close() : openDetailAnimation(),
    // A mouse selects texts on its way, for which browsers would end the drag.
    onPanResponderTerminationRequest: () => false,
    onPanResponderTerminate: openDetailAnimation,
  });
  return { shift, isAway, panHandlers };
}
