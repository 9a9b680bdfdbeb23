import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, type ScrollViewProps, useWindowDimensions } from 'react-native';
import { hasLessMotion } from '@/platform/motion';
import { isWebBased } from '../runtime/buildValues';
import { getItemsInWindow, type IndexRange } from './itemsInWindow';
import { useDrawnRange } from './useDrawnRange';
import { useMouseDrag } from './useMouseDrag';
import { useScrollPlace } from './useScrollPlace';
import { useScrollTo } from './useScrollTo';

interface FixedWindowInput {
  count: number;
  itemSize: number;
  /** Length of what stands before the first item. */
  before?: number;
  initialIndex?: number;
  horizontal?: boolean;
  /** How many more are drawn on each side of the view. */
  extra?: number;
  /** Leaves the frames to scrolling, for items that take long to draw. */
  isInBackground?: boolean;
  /** The item at the start of the view, and the place itself. */
  onMove?: (index: number, offset: number) => void;
}

export interface FixedWindow {
  drawn: IndexRange;
  itemSize: number;
  scrollToIndex(index: number, animated?: boolean): void;
  /** Scrolls so that the item stands in the middle. */
  center(index: number): void;
  /** For the scroll view. */
  props: ScrollViewProps & { ref: React.Ref<ScrollViewInstance> };
  /** Length of all items together. */
  length: number;
}

/** A long row or column of equal items, of which only those in view are drawn. */
export function useFixedWindow({
  count,
  itemSize,
  before = 0,
  initialIndex = 0,
  horizontal = false,
  extra = 1,
  isInBackground = false,
  onMove,
}: FixedWindowInput): FixedWindow {
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller);
  const frame = useScrollTo(scroller);
  const screen = useWindowDimensions();
  const [start] = useState({
    offset: initialIndex * itemSize,
    size: horizontal ? screen.width : screen.height,
  });
  const place = useRef(start);

  const getDrawn = ({ offset, size }: typeof start) =>
    getItemsInWindow(offset - before, size, itemSize, Number.POSITIVE_INFINITY, extra);
  const [drawn, draw] = useDrawnRange(() => getDrawn(start), isInBackground);
  const follow = (change: Partial<typeof start>) => {
    place.current = { ...place.current, ...change };
    draw(getDrawn(place.current));
  };

  const followSizes = useEffectEvent(() => follow({}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: other items stand in the view then
  useLayoutEffect(() => followSizes(), [before, itemSize]);

  const scrollTo = (offset: number, animated = false) =>
    frame.scrollTo(horizontal ? { x: offset } : { y: offset }, animated && !hasLessMotion());
  // Phones take the first offset as an input, which browsers don't know.
  const begin = useEffectEvent(() => scrollTo(start.offset));
  useLayoutEffect(() => {
    if (isWebBased) begin();
  }, []);

  const { onScroll, onReturn } = useScrollPlace(({ x, y }) => {
    const offset = horizontal ? x : y;
    follow({ offset });
    onMove?.(Math.round(offset / itemSize), offset);
  });

  return {
    drawn: {
      // A list that has become shorter keeps its last item, which holds the view at its end.
      first: Math.min(drawn.first, Math.max(0, count - 1)),
      last: Math.min(drawn.last, count),
    },
    itemSize,
    length: count * itemSize,
    scrollToIndex: (index, animated) => scrollTo(before + index * itemSize, animated),
    center: (index) => scrollTo(before + (index + 0.5) * itemSize - place.current.size / 2, true),
    props: {
      ref: scroller,
      horizontal,
      contentOffset: horizontal ? { x: start.offset, y: 0 } : { x: 0, y: start.offset },
      scrollEventThrottle: 1,
      // Phones would take the first press on an item for closing the keyboard only.
      keyboardShouldPersistTaps: 'handled',
      onScroll,
      onLayout: ({ nativeEvent: { layout } }) => {
        const size = horizontal ? layout.width : layout.height;
        // A page that another one covers has no size in browsers. What it shows has to stay.
        if (size > 0) follow({ size });
        frame.onReturn();
        onReturn();
      },
    },
  };
}
