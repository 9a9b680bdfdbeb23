import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const isCovered = ({ layoutMeasurement }: Partial<NativeScrollEvent>): boolean =>
  layoutMeasurement?.height === 0 && layoutMeasurement.width === 0;

/**
 * Follows a frame that scrolls. Browsers tell the end of a scroll a moment late. Where another page
 * covers the frame by then, it has neither size nor place, and what it shows has to stay: the place is
 * read once the frame is back, which its `onLayout`, or that of something in it, tells to `onReturn`.
 */
export function useScrollPlace(follow: (offset: { x: number; y: number }) => void) {
  // In browsers the record reads the frame whenever it is asked.
  const missed = useRef<NativeScrollEvent>(undefined);
  const read = (frame: NativeScrollEvent) => {
    missed.current = isCovered(frame) ? frame : undefined;
    if (!missed.current) follow({ x: frame.contentOffset.x, y: frame.contentOffset.y });
  };
  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => read(nativeEvent),
    onReturn: () => {
      if (missed.current) read(missed.current);
    },
  };
}
