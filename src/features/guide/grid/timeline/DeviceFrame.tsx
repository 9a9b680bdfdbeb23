/*
 * Draws the timeline on devices with two nested scroll views: the outer one moves logos and cells
 * up and down, the inner one moves the cells sideways. The inner offset feeds an animated value
 * that shifts the axis the opposite way and reaches the cells through context. Each view reports
 * one coordinate, and a small store joins it with the other's last value, so that onMove receives
 * a whole offset.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { Animated, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { Offset, TimelineFrameProps } from './frameTypes';
import { ScrollXContext } from './HeldInView';

const styles = StyleSheet.create({
  frame: { flex: 1 },
  axisWindow: { flex: 1, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cells: { flex: 1 },
});

/** Each of the two frames tells its own axis only. */
function createPlace(start: Offset) {
  // Starting at x 0, y 120, a change of x to 300 gives 300, 120; a change of y to 180 then gives
  // 300, 180.
  let offset = start;
  return {
    change(part: Partial<Offset>) {
      offset = { ...offset, ...part };
      return offset;
    },
  };
}

/**
 * Phones scroll a view on one axis only. The channels scroll as a whole, logos included, and the
 * cells in them by time; the axis follows the cells without passing through this program.
 */
export function DeviceFrame({
  ref,
  initialOffset,
  theme,
  contentSize: { width, height },
  axis,
  sidebar,
  children,
  onMove,
  onResize,
}: TimelineFrameProps) {
  const { width: sidebarWidth } = theme.sidebar.container;
  const { height: axisHeight } = theme.timeline.container;
  const channels = useRef<ScrollViewInstance>(null);
  const times = useRef<ScrollViewInstance>(null);
  // Starts at the initial offset, so that the axis matches the cells before the first scroll
  // event. The state keeps one value for the life of the frame, as the scroll event and the cells'
  // transforms are tied to it.
  const [scrollX] = useState(() => new Animated.Value(initialOffset.x));
  const [place] = useState(() => createPlace(initialOffset));
  const move = (change: Partial<Offset>) => onMove(place.change(change));

  useImperativeHandle(ref, () => ({
    // Moves the two views separately, so onMove may hear of one axis before the other.
    scrollTo: ({ x, y }, animated = false) => {
      times.current?.scrollTo({ x, animated });
      channels.current?.scrollTo({ y, animated });
    },
    // Completes the handle that both frames offer; here it does nothing.
    focus: () => {},
  }));

  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) =>
        onResize({ width: layout.width - sidebarWidth, height: layout.height - axisHeight })
      }
    >
      <View style={[theme.timeline.container, styles.row]}>
        <View style={theme.sidebar.container} />
        <View style={styles.axisWindow}>
          <Animated.View
            style={{ width, transform: [{ translateX: Animated.multiply(scrollX, -1) }] }}
          >
            {axis}
          </Animated.View>
        </View>
      </View>
      <ScrollView
        ref={channels}
        contentOffset={{ x: 0, y: initialOffset.y }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => move({ y: nativeEvent.contentOffset.y })}
      >
        <View style={[styles.row, { height }]}>
          <View style={theme.sidebar.container}>{sidebar}</View>
          <Animated.ScrollView
            ref={times}
            horizontal
            bounces={false}
            contentOffset={{ x: initialOffset.x, y: 0 }}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={1}
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
              useNativeDriver: true,
              // The native driver moves the axis by itself; this listener only passes the offset
              // on to onMove, so a delay here does not hold the axis back.
              listener: ({ nativeEvent }: { nativeEvent: { contentOffset: Offset } }) =>
                move({ x: nativeEvent.contentOffset.x }),
            })}
            style={styles.cells}
          >
            <View style={{ width, height }}>
              <ScrollXContext value={scrollX}>{children}</ScrollXContext>
            </View>
          </Animated.ScrollView>
        </View>
      </ScrollView>
    </View>
  );
}
