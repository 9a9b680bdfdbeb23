import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import type { GestureResponderEvent, View } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';
import { dragSeekingEnded, dragSeekingStarted, usePlayerUIContext } from '../../ui/overlayState';
import { dataTest } from '../../ui/webMarks';
import { SeekingContainer } from './barParts';
import { clampPercent } from './geometry';

interface SeekingManagerProps {
  /** Percent of the bar. */
  onSeekingProgress: (percent: number) => void;
  onSeekingStart: () => void;
  onSeekingEnd: () => void;
  /** The bar goes away in the middle of a drag: nothing is sought. */
  onSeekingCancel: () => void;
  isSeekingDisabled: boolean;
  isDragSeeking: boolean;
}

/** The invisible layer over the bar that turns touches into seeking. */
export function SeekingManager({
  onSeekingProgress,
  onSeekingStart,
  onSeekingEnd,
  onSeekingCancel,
  isSeekingDisabled,
  isDragSeeking,
}: SeekingManagerProps) {
  const dispatch = usePlayerUIContext()?.dispatch;
  const layer = useRef<ComponentRef<typeof View>>(null);
  const place = useRef({ left: 0, width: 0 });
  const gesture = useRef({ isActive: false, startX: 0 });

  const measure = () => {
    layer.current?.measure((_x, _y, width, _height, pageX) => {
      place.current = { left: pageX, width };
    });
  };
  const report = (pageX: number) => {
    const { left, width } = place.current;
    if (width > 0) onSeekingProgress(clampPercent(((pageX - left) / width) * 100));
  };
  const grant = ({ nativeEvent }: GestureResponderEvent) => {
    gesture.current = { isActive: true, startX: nativeEvent.pageX };
    onSeekingStart();
    dispatch?.(dragSeekingStarted());
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    if (gesture.current.isActive) report(nativeEvent.pageX);
  };
  const end = () => {
    if (!gesture.current.isActive) return;
    gesture.current.isActive = false;
    onSeekingEnd();
    dispatch?.(dragSeekingEnded());
  };

  const jumpToTouch = useEffectEvent(() => report(gesture.current.startX));
  useEffect(() => {
    if (isDragSeeking && !isFactorTv) jumpToTouch();
  }, [isDragSeeking]);

  const endNow = useEffectEvent(end);
  useEffect(() => {
    if (isSeekingDisabled) endNow();
  }, [isSeekingDisabled]);

  const cancel = useEffectEvent(() => {
    if (!gesture.current.isActive) return;
    gesture.current.isActive = false;
    onSeekingCancel();
    dispatch?.(dragSeekingEnded());
  });
  useEffect(() => () => cancel(), []);

  return (
    <SeekingContainer
      {...dataTest('SeekingManager-Container')}
      ref={layer}
      onLayout={measure}
      onStartShouldSetResponder={() => true}
      // A list or drawer around the player must not take a drag over.
      onResponderTerminationRequest={() => false}
      onResponderGrant={grant}
      onResponderMove={move}
      onResponderRelease={end}
      onResponderTerminate={end}
    />
  );
}
