/*
 * Turns the scroll offset into the place of a thin bar whose length shows how much of the content
 * is in view.
 */
import { Animated } from 'react-native';
import { View } from '../../primitives/View';
import type { DropdownMenuSheet } from './dropdownMenuStyles';

interface ScrollIndicatorProps {
  offset: Animated.Value;
  /**
   * Must be greater than `visibleHeight`; were they equal, the bar would have no way to travel and
   * the input range no width.
   */
  contentHeight: number;
  visibleHeight: number;
  sheet: DropdownMenuSheet;
}

/** Follows the list without being drawn again. */
export function ScrollIndicator({
  offset,
  contentHeight,
  visibleHeight,
  sheet,
}: ScrollIndicatorProps) {
  // With 200 of 800 in view the share is 0.25, the bar 50 high and its travel 150. The offset then
  // runs to 150 / 0.25 = 600, which is just 800 - 200.
  const share = visibleHeight / contentHeight;
  const height = visibleHeight * share;
  const travel = visibleHeight - height;
  const translateY = offset.interpolate({
    inputRange: [0, travel / share],
    outputRange: [0, travel],
    extrapolate: 'clamp',
  });
  return (
    <View style={sheet.scrollTrack}>
      <Animated.View style={[sheet.scrollIndicator, { height, transform: [{ translateY }] }]} />
    </View>
  );
}
