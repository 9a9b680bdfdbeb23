import { type RefObject, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { isWebBased } from '../runtime/buildValues';

interface Place {
  x?: number;
  y?: number;
}

/**
 * Scrolls a frame. Browsers do nothing where another page covers it, so that the place waits until the
 * frame is back, which its `onLayout` tells to `onReturn`.
 */
export function useScrollTo(scroller: RefObject<ScrollViewInstance | null>) {
  const waiting = useRef<Place>(undefined);
  const scrollTo = (place: Place, animated = false) => {
    const frame = scroller.current as unknown as HTMLElement | null;
    const isCovered = isWebBased && frame?.clientWidth === 0 && frame.clientHeight === 0;
    waiting.current = isCovered ? { ...waiting.current, ...place } : undefined;
    if (!isCovered) scroller.current?.scrollTo({ ...place, animated });
  };
  return {
    scrollTo,
    /** A frame that snaps stands at another place until then, which nobody has chosen. */
    isWaiting: () => waiting.current !== undefined,
    onReturn: () => {
      if (waiting.current) scrollTo(waiting.current);
    },
  };
}
