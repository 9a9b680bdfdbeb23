/*
 * Describes the touch gestures and leaves recognising them to PlayerGestureArea. Vertical strokes
 * set a level while the finger moves and keep the controls visible. Horizontal swipes show a hint
 * at once, but their step waits on a timer.
 */
import { useEffect, useRef, useState } from 'react';
import type { PlayerInputProps } from '../types';
import { GESTURE_DIRECTIONS, type GestureOptions } from './gestures';
import { PlayerGestureArea } from './PlayerGestureArea';
import { SwipeHint } from './SwipeHint';
import { useBrightness } from './useBrightness';

const { HORIZONTAL, VERTICAL } = GESTURE_DIRECTIONS;
const WHOLE = { start: 0, end: 100 };
const LEVEL_THRESHOLD = 50;
const SWIPE_THRESHOLD = 120;
/** Several swipes in a row make one step, in the direction of the last. */
const SWIPE_DELAY = 300;

/** Fingers: volume on the right half, brightness on the left, channels across the middle. */
export function TouchInput({
  disable,
  isShown,
  showUI,
  toggleUI,
  markActivity,
  volume,
  setVolume,
  onHorizontalGesture,
  children,
}: PlayerInputProps) {
  const { brightness, setBrightness } = useBrightness();
  const swipeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The count is the key of SwipeHint, so a second swipe in the same direction blinks again.
  const [swipe, setSwipe] = useState<{ step: -1 | 1; count: number }>();
  // A step still waiting must not be told after the player has gone.
  useEffect(() => () => clearTimeout(swipeTimer.current), []);

  // The gesture area holds on to the option it found until the finger lifts, so isShown is as it
  // was when the stroke was recognised.
  const keepShown = () => (isShown ? markActivity() : showUI());
  // A touch at exactly 50 percent lies in both halves; findGesture takes the first match, which is
  // volume.
  const gestureOptions: GestureOptions = {
    volume: {
      direction: VERTICAL,
      verticalBand: WHOLE,
      horizontalBand: { start: 50, end: 100 },
      threshold: LEVEL_THRESHOLD,
      value: volume,
      callback(level) {
        setVolume(level);
        keepShown();
      },
    },
    brightness: {
      direction: VERTICAL,
      verticalBand: WHOLE,
      horizontalBand: { start: 0, end: 50 },
      threshold: LEVEL_THRESHOLD,
      value: brightness,
      callback(level) {
        setBrightness(level);
        keepShown();
      },
    },
    horizontal: {
      direction: HORIZONTAL,
      verticalBand: { start: 25, end: 75 },
      horizontalBand: WHOLE,
      threshold: SWIPE_THRESHOLD,
      callback(movement) {
        // Without a handler there is no hint either, as no step would follow.
        if (!onHorizontalGesture) return;
        // Leftwards is negative: a movement of -300 gives -1, the previous channel.
        const step = movement < 0 ? -1 : 1;
        clearTimeout(swipeTimer.current);
        swipeTimer.current = setTimeout(() => onHorizontalGesture(step), SWIPE_DELAY);
        setSwipe((last) => ({ step, count: (last?.count ?? 0) + 1 }));
      },
    },
  };

  return (
    <PlayerGestureArea
      disable={disable}
      onOverlayPress={toggleUI}
      onTouch={markActivity}
      gestureOptions={gestureOptions}
    >
      {children}
      {swipe ? <SwipeHint key={swipe.count} step={swipe.step} /> : null}
    </PlayerGestureArea>
  );
}
