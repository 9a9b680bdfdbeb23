/*
 * Lets the viewer swipe through pages as wide as the page width, and keeps the scroll offset and
 * the parent's index in step both ways. A new index scrolls the frame; a scroll past the middle of
 * a page reports a new index. The ref shown holds the page both sides have agreed on, so that
 * neither answers its own change.
 */
import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { usePageWidth } from '@/platform/safeArea/usePageWidth';
import { useMouseDrag, useScrollPlace, useScrollTo } from '@/ui';

interface PagerProps {
  count: number;
  index: number;
  renderPage: (index: number) => ReactNode;
  onIndexChange: (index: number) => void;
  /** The viewer begins to turn the page. */
  onTurn: () => void;
}

// The platform's own paging wants every page to be there; the styles are browsers' own.
const SNAPPING = (isWebBased ? { scrollSnapType: 'x mandatory' } : null) as ViewStyle | null;
/**
 * The stop makes browsers halt at each page, so one hard swipe does not fly past several.
 */
const SNAP_POINT = (
  isWebBased ? { scrollSnapAlign: 'start', scrollSnapStop: 'always' } : null
) as ViewStyle | null;

const styles = StyleSheet.create({ page: { position: 'absolute', top: 0, bottom: 0 } });

/** Pages side by side, turned by a swipe. Only the current one and its neighbours are there. */
export function Pager({ count, index, renderPage, onIndexChange, onTurn }: PagerProps) {
  const width = usePageWidth();
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller, width);
  const frame = useScrollTo(scroller);
  // Kept from the first drawing, as it merely sets where the scroller begins; later moves go
  // through show.
  const [start] = useState({ x: index * width, y: 0 });
  const shown = useRef<number>(undefined);
  const isTurning = useRef(false);

  const show = useEffectEvent((x: number) => {
    // After a swipe the new index comes back as a prop. It already equals shown, and scrolling to
    // it would disturb the finger's movement.
    if (shown.current === index) return;
    shown.current = index;
    frame.scrollTo({ x });
  });
  useLayoutEffect(() => show(index * width), [index, width]);

  const follow = (x: number) => {
    if (frame.isWaiting()) return;
    // With pages 400 wide, an offset of 250 is nearest to page 1 and 150 away from it, so the page
    // is turning. onTurn is called once, until the offset comes within a pixel of a page again.
    const nearest = Math.round(x / width);
    const isBetweenPages = Math.abs(x - nearest * width) > 1;
    if (isBetweenPages && !isTurning.current) onTurn();
    isTurning.current = isBetweenPages;
    if (nearest === shown.current) return;
    // Set before the parent is told, so that show finds the index settled when it returns.
    shown.current = nearest;
    onIndexChange(nearest);
  };

  const { onScroll, onReturn } = useScrollPlace(({ x }) => follow(x));

  // The first and last pages have one neighbour: of 5 pages, index 0 gives 0 and 1, and index 4
  // gives 3 and 4. A count of zero gives none.
  const first = Math.max(0, index - 1);
  const pages = Array.from({ length: Math.min(count, index + 2) - first }, (_, at) => first + at);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled={!isWebBased}
      contentOffset={start}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={onScroll}
      onLayout={() => {
        frame.onReturn();
        onReturn();
      }}
      style={SNAPPING}
      contentContainerStyle={{ width: count * width }}
    >
      {pages.map((page) => (
        <View key={page} style={[styles.page, SNAP_POINT, { left: page * width, width }]}>
          {renderPage(page)}
        </View>
      ))}
    </ScrollView>
  );
}
