import { startTransition, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { IndexRange } from './itemsInWindow';

const isSameRange = (one: IndexRange, other: IndexRange) =>
  one.first === other.first && one.last === other.last;

/**
 * The items that a scrolled list draws. In the background they are drawn between the frames, which
 * stay free for scrolling and presses. One range is drawn to its end before the next begins: React
 * starts anew whenever a state is set meanwhile, and would never end on a slow device.
 */
export function useDrawnRange(
  getFirst: () => IndexRange,
  isInBackground = false,
): [drawn: IndexRange, follow: (range: IndexRange) => void] {
  const [drawn, setDrawn] = useState(getFirst);
  const wanted = useRef(drawn);
  const asked = useRef(drawn);
  const isDrawing = useRef(false);

  const goOn = () => {
    const next = wanted.current;
    if (isDrawing.current || isSameRange(next, asked.current)) return;
    asked.current = next;
    if (isInBackground) {
      isDrawing.current = true;
      startTransition(() => setDrawn(next));
    } else {
      setDrawn(next);
    }
  };
  const finish = useEffectEvent((_drawn: IndexRange) => {
    isDrawing.current = false;
    goOn();
  });
  useLayoutEffect(() => finish(drawn), [drawn]);

  const follow = (range: IndexRange) => {
    wanted.current = range;
    goOn();
  };
  return [drawn, follow];
}
