/*
 * Draws the timeline in browsers as a single element that scrolls both ways, with axis, corner and
 * sidebar held by sticky positions. Their z-indexes keep the axis above the sidebar and the
 * sidebar above the cells. Each offset reported by the scroll hook goes first to the pace, which
 * the sidebar can read from context, and then to the owner through onMove. Layout changes report
 * the room left for cells.
 */
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useMouseDrag, useScrollPlace, useScrollTo } from '@/ui';
import type { TimelineFrameProps } from './frameTypes';
import { createScrollPace, ScrollPaceContext } from './scrollPace';

interface BrowserFrameProps extends TimelineFrameProps {
  /** Lies on the element that scrolls, which is the one that has the focus. */
  keyboard: ScrollViewProps;
}

/** The platform's types know no browser styles. */
const inBrowsers = (style: object) => style as ViewStyle;

const styles = StyleSheet.create({
  scroller: inBrowsers({
    flex: 1,
    overflowX: 'auto',
    overflowY: 'auto',
    overscrollBehavior: 'contain',
    userSelect: 'none',
    outlineStyle: 'none',
  }),
  axis: inBrowsers({ position: 'sticky', top: 0, zIndex: 3, flexDirection: 'row' }),
  corner: inBrowsers({ position: 'sticky', left: 0, zIndex: 1 }),
  sidebar: inBrowsers({ position: 'sticky', left: 0, zIndex: 2 }),
  cells: { position: 'absolute' },
});

/**
 * One element scrolls on both axes, and the browser itself holds axis and logos at their edges. It
 * moves all of it without asking this program, however busy that is.
 */
export function BrowserFrame({
  ref,
  initialOffset,
  theme,
  contentSize: { width, height },
  axis,
  sidebar,
  children,
  onMove,
  onResize,
  keyboard,
}: BrowserFrameProps) {
  // Both edges lie inside the scrolled content, so they are added to its size and taken off the
  // visible one: with edges of 125 and 52, a layout of 800 by 400 leaves 675 by 348 for cells.
  const { width: sidebarWidth } = theme.sidebar.container;
  const { height: axisHeight } = theme.timeline.container;
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller);
  const frame = useScrollTo(scroller);
  const [pace] = useState(createScrollPace);
  const { onScroll, onReturn } = useScrollPlace((offset) => {
    pace.move(offset.y);
    onMove(offset);
  });

  useImperativeHandle(ref, () => ({
    scrollTo: frame.scrollTo,
    // Without preventScroll the browser could scroll to bring the focused element into view.
    focus: () =>
      (scroller.current as unknown as HTMLElement | null)?.focus({ preventScroll: true }),
  }));

  // Runs once, before the first paint, so the grid does not flash at its origin. Later changes of
  // initialOffset have no effect.
  const begin = useEffectEvent(() => frame.scrollTo(initialOffset));
  useLayoutEffect(() => begin(), []);

  return (
    <ScrollView
      ref={scroller}
      {...keyboard}
      scrollEventThrottle={1}
      onScroll={onScroll}
      onLayout={({ nativeEvent: { layout } }) => {
        // An element that is not displayed measures zero. Going on would report a negative width,
        // so the size and both onReturn calls wait for a real layout.
        if (layout.width === 0) return;
        onResize({ width: layout.width - sidebarWidth, height: layout.height - axisHeight });
        frame.onReturn();
        onReturn();
      }}
      style={styles.scroller}
      contentContainerStyle={{ width: sidebarWidth + width, height: axisHeight + height }}
    >
      <View style={[theme.timeline.container, styles.axis]}>
        <View style={[theme.sidebar.container, styles.corner]} />
        {axis}
      </View>
      <View style={[theme.sidebar.container, styles.sidebar, { height }]}>
        <ScrollPaceContext value={pace}>{sidebar}</ScrollPaceContext>
      </View>
      <View style={[styles.cells, { top: axisHeight, left: sidebarWidth, width, height }]}>
        {children}
      </View>
    </ScrollView>
  );
}
