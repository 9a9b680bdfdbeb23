import { useEffect, useEffectEvent, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';
import {
  dragSeekingEnded,
  dragSeekingStarted,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { dataTest } from '../../overlayState/webMarks';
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
  const width = useRef(0);
  const gesture = useRef({ isActive: false, startX: 0, left: 0 });

  const report = (pageX: number) => {
    const distance = pageX - gesture.current.left;
    if (width.current > 0) onSeekingProgress(clampPercent((distance / width.current) * 100));
  };
  const grant = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, locationX } = nativeEvent;
    // A bar can move without a layout of its own, so each touch tells where it lies.
    gesture.current = { isActive: true, startX: pageX, left: pageX - locationX };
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
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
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
