import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import type { PlayerInstance } from '@/player/core';
import { useAdsData } from '@/player/hooks/useAdsData';
import { usePlayerTimes } from '@/player/hooks/usePlayerTimes';
import { usePlayerUIContext } from '@/player/overlayState/overlayState';
import type { ProgramRange } from '@/player/timeline/bar/geometry';
import { Timeline } from '@/player/timeline/bar/Timeline';
import { useStore } from '@/state/store';
import type { PlayerFooterProps } from '../types';
import { Duration } from './Duration';
import { describeBar, getLabel, getProgramRange, isSynthetic } from './progressLabels';
import { timelineStyles } from './timelineStyles';

const { timelineColor } = Theme;
const LABEL_SIZE = 21;
const DIGIT_WIDTH = 0.57 * LABEL_SIZE;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { color: Theme.primaryTextColor, fontSize: LABEL_SIZE },
});

interface LabelProps {
  playerInstance: PlayerInstance;
  clockTimes: ProgramRange | null;
  onPress: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
}

function useLabels({ playerInstance, clockTimes }: LabelProps) {
  const { elapsedTime, durationTime } = usePlayerTimes(playerInstance);
  const start = getLabel(elapsedTime, clockTimes?.start);
  const end = getLabel(durationTime, clockTimes?.end);
  // Room for the hours that the position will have later, so that the bar keeps its length.
  const style = [styles.label, { minWidth: Math.max(start.length, end.length) * DIGIT_WIDTH }];
  return { start, end, style };
}

function StartLabel(props: LabelProps) {
  const { start, style } = useLabels(props);
  return <Duration {...props} value={start} style={style} testID="current_time" />;
}

function EndLabel(props: LabelProps) {
  const { end, style } = useLabels(props);
  return <Duration {...props} value={end} style={style} testID="duration" />;
}

type ProgressBarProps = Omit<PlayerFooterProps, 'leftIcons' | 'rightIcons' | 'playerInstance'> & {
  playerInstance: PlayerInstance;
  style?: StyleProp<ViewStyle>;
};

/** The seek bar between the two times of what plays. */
export function ProgressBar({
  playerInstance,
  item,
  streamType,
  onSeekerDragStart,
  onSeekerTouchEnd,
  onSeekerDragEnd,
  onCurrentTimePress,
  onDurationPress,
  progressReplace,
  adSkipPolicy,
  style,
}: ProgressBarProps) {
  const isGracePeriod = useStore((store) => store.isGracePeriod);
  const progressInfo = useStore((store) => store.progressInfo);
  const { isAdBreakActive, canSkipAd } = useAdsData(playerInstance);
  const { isRunning, hasClockLabels } = describeBar(item, streamType);
  const programRange = getProgramRange(item);

  const isDragged = usePlayerUIContext()?.state.isDragSeeking ?? false;
  const wasDragged = useRef(false);
  const tellOfDrag = useEffectEvent(() => {
    if (isDragged) onSeekerDragStart();
    else if (wasDragged.current) onSeekerTouchEnd();
    wasDragged.current = isDragged;
  });
  useEffect(() => {
    void isDragged;
    tellOfDrag();
  }, [isDragged]);
  // Nobody hears a finger lift from a bar that has gone, as it does with its stream.
  const letGo = useEffectEvent(onSeekerTouchEnd);
  useEffect(() => () => letGo(), []);

  const getDotColor = () => {
    if (!isAdBreakActive || isGracePeriod) return timelineColor.noRestriction;
    const maySkip = canSkipAd && adSkipPolicy !== 'NOT_SKIPPABLE';
    return maySkip ? timelineColor.adSkippable : timelineColor.adUnskippable;
  };
  const label = {
    playerInstance,
    clockTimes: hasClockLabels ? programRange : null,
    onPressIn: onSeekerDragStart,
    onPressOut: onSeekerTouchEnd,
  };

  return (
    <View testID="seeker" style={[styles.row, style]}>
      <StartLabel {...label} onPress={onCurrentTimePress} />
      <Timeline
        playerInstance={playerInstance}
        programRange={programRange}
        dvrWindowOverride={programRange?.start ?? undefined}
        forceLiveTime={hasClockLabels}
        shouldShowProgressTime
        progressReplace={progressReplace}
        isSyntheticChannel={isSynthetic(item)}
        progressInfo={progressInfo}
        seekTo={onSeekerDragEnd}
        styles={{
          ...timelineStyles,
          progressDot: { backgroundColor: getDotColor() },
          backgroundContainer: {
            backgroundColor: isRunning
              ? timelineColor.backgroundInactive
              : timelineColor.background,
          },
        }}
      />
      <EndLabel {...label} onPress={onDurationPress} />
    </View>
  );
}
