import { createContext, type ReactNode, use, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { LightView } from '@/platform/lightViews';
import { clamp } from '../geometry';
import { RestingPlaceContext } from './restingPlace';

/** How far the cells are scrolled, where the platform does not hold views at an edge by itself. */
export const ScrollXContext = createContext<Animated.Value | null>(null);

interface HeldInViewProps {
  /** Left edge of the cell among all cells, and its width. */
  left: number;
  width: number;
  /** Of the column that covers the left side of browsers' cells. */
  sidebarWidth: number;
  children: ReactNode;
}

/** Room that the text keeps when its cell goes out at the left. */
const LEAST_WIDTH = 72;

// The platform's types know no browser styles.
const styles = StyleSheet.create({
  box: { paddingHorizontal: 8 },
  held: { position: 'sticky' } as unknown as ViewStyle,
});

/** Keeps what a cell says beside the logos while the cell itself is partly behind them. */
export function HeldInView({ left, width, sidebarWidth, children }: HeldInViewProps) {
  const scrollX = use(ScrollXContext);
  const way = width - LEAST_WIDTH;
  const place = use(RestingPlaceContext);
  // What is left of the cell's width decides where its texts end in an ellipsis.
  const getHidden = () => clamp(place.get() - left, 0, Math.max(0, way));
  const hidden = useSyncExternalStore(place.subscribe, getHidden, getHidden);
  const shown = { width: width - hidden };
  if (way <= 0) return <LightView style={styles.box}>{children}</LightView>;
  // The margin lets the browser move the text on until only the least width of it is in the cell.
  if (!scrollX) {
    return (
      <LightView
        style={[styles.box, styles.held, shown, { left: sidebarWidth, marginRight: hidden - way }]}
      >
        {children}
      </LightView>
    );
  }
  const translateX = scrollX.interpolate({
    inputRange: [left, left + way],
    outputRange: [0, way],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.box, shown, { transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
