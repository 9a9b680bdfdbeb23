import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { getActualWidth } from '@/base/device';
import { isWebBased } from '@/kit/runtime/buildValues';
import { fade, hasLessMotion } from '@/platform/motion';
import type { PlayRequest } from '@/shared/player';

/** A finger that moves less means no drag, and at the end a tap. */
const LEAST_MOVE = 2;
const TAP = 5;
const OUT = 200;
/** How long the box takes to go, once it was thrown out. */
const COLLAPSE = 150;

export type Release = 'close' | 'open' | 'return';

/** What a finger that has moved the box so far means when it lifts. */
export function judgeRelease(dx: number, width: number): Release {
  if (Math.abs(dx) >= width / 2) return 'close';
  return Math.abs(dx) <= TAP ? 'open' : 'return';
}

/** The small player under a finger: thrown to a side it closes, tapped it fills the screen. */
export function useMiniBox(request: PlayRequest, onOpen: () => void, onClose: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const [isCollapsed, setCollapsed] = useState(false);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isCollapsed) return;
    const timer = setTimeout(() => close(), COLLAPSE);
    return () => clearTimeout(timer);
  }, [isCollapsed]);
  // What was opened while the box goes keeps it. An item that was only asked for again does not.
  useEffect(() => {
    if (request.isLiveRecording) return;
    offset.setValue(0);
    setCollapsed(false);
  }, [request, offset]);

  const collapse = () => setCollapsed(true);
  const release = (dx: number) => {
    const width = getActualWidth();
    const meaning = judgeRelease(dx, width);
    if (meaning === 'open') {
      offset.setValue(0);
      onOpen();
    } else if (meaning === 'return') {
      const back = { toValue: 0, bounciness: 2, useNativeDriver: !isWebBased };
      (hasLessMotion() ? fade(offset, 0) : Animated.spring(offset, back)).start();
    } else {
      const toValue = Math.sign(dx) * width;
      fade(offset, toValue, { duration: OUT }).start(({ finished }) => {
        if (finished) collapse();
      });
    }
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      Math.abs(dx) > LEAST_MOVE || Math.abs(dy) > LEAST_MOVE,
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dx !== 0 && dy !== 0,
    onPanResponderMove: (_, { dx }) => offset.setValue(dx),
    onPanResponderRelease: (_, { dx }) => release(dx),
    onPanResponderTerminate: (_, { dx }) => release(dx || TAP + 1),
  });
  return { offset, isCollapsed, collapse, panHandlers };
}
