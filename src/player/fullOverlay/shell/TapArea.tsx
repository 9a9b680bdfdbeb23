import { useEffect, useEffectEvent, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, type ViewStyle } from 'react-native';
import { SECOND } from '@/base/time/units';
import { View } from '@/kit/primitives/View';
import { dataTest } from '../../overlayState/webMarks';

/** A second tap within this time belongs to the first. */
const DOUBLE_TAP = 250;
const STEP = 10 * SECOND;
/** Percent of the width; between the two a double tap only shows the controls. */
const BACK_ZONE = 40;
const FORWARD_ZONE = 60;
/** A finger is never quite still. */
const TAP_TOLERANCE = 10;

interface TapAreaProps {
  isShown: boolean;
  isBusy: boolean;
  onShow: () => void;
  onHide: () => void;
  onBackward: (time: number) => void;
  onForward: (time: number) => void;
}

const styles = StyleSheet.create({
  area: StyleSheet.absoluteFill,
  // Phones don't know the value.
  hiddenPointer: { cursor: 'none' as ViewStyle['cursor'] },
});

/** The picture as something to tap on. It lies behind the controls, which keep their own taps. */
export function TapArea({ isShown, isBusy, onShow, onHide, onBackward, onForward }: TapAreaProps) {
  const width = useRef(0);
  const touch = useRef({ x: 0, y: 0, hides: false });
  /** Runs while a first tap waits for a second. */
  const firstTap = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showAfterTap = useEffectEvent(() => {
    firstTap.current = undefined;
    if (!isBusy) onShow();
  });
  useEffect(() => () => clearTimeout(firstTap.current), []);

  const tapHidden = (x: number) => {
    if (isBusy) return;
    if (firstTap.current === undefined) {
      firstTap.current = setTimeout(() => showAfterTap(), DOUBLE_TAP);
      return;
    }
    clearTimeout(firstTap.current);
    firstTap.current = undefined;
    const place = (x / width.current) * 100;
    if (place <= BACK_ZONE) onBackward(STEP);
    else if (place >= FORWARD_ZONE) onForward(STEP);
    else onShow();
  };
  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX: x, pageY: y, locationX } = nativeEvent;
    touch.current = { x, y, hides: isShown };
    if (!isShown) tapHidden(locationX);
  };
  const end = (event: GestureResponderEvent) => {
    // A browser sends a click after the touch, which would press the control that has just come.
    event.preventDefault();
    const { pageX, pageY } = event.nativeEvent;
    const { x, y, hides } = touch.current;
    if (hides && Math.hypot(pageX - x, pageY - y) <= TAP_TOLERANCE) onHide();
  };

  return (
    <View
      testID="tap_area"
      {...dataTest('TapArea')}
      style={[styles.area, !isShown && styles.hiddenPointer]}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => true}
      onResponderGrant={begin}
      onResponderRelease={end}
    />
  );
}
