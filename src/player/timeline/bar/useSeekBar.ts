import { useEffect, useRef, useState } from 'react';
import { isFactorTv } from '@/kit/runtime/flags';
import { SeekType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import { useAdsData } from '../../hooks/useAdsData';
import { useAutoUpdate } from '../../hooks/useAutoUpdate';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import {
  PlayerUIState,
  seekingEnded,
  seekingStarted,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import {
  clampPercent,
  getBarGeometry,
  getProgress,
  getTarget,
  type ProgramRange,
} from './geometry';
import { getProgressTimeString } from './progressText';
import { useSeekStartTime } from './useSeekStartTime';

export interface SeekReport {
  /** The shown progress, in percent. */
  progress: number;
  /** Right edge of the stream's window, in percent. */
  end: number;
  timeString: string;
}

export interface SeekBarInputs {
  playerInstance: PlayerInstance;
  programRange?: ProgramRange | null;
  dvrWindowOverride?: number;
  shouldShowProgressTime?: boolean;
  showHours?: boolean | 'auto';
  forceLiveTime?: boolean;
  /** Told of each seek, before it is made. */
  seekTo?: (report: SeekReport) => void;
  /** Set to false whenever the shown time changes. */
  progressInfo?: { current: unknown };
  /** A channel made of on-demand content, drawn like live. */
  isSyntheticChannel?: boolean;
}

/** Where the seek bar stands, and what a touch on it does. All places are in percent of the bar. */
export function useSeekBar({
  playerInstance,
  programRange = null,
  dvrWindowOverride,
  shouldShowProgressTime = false,
  showHours = true,
  forceLiveTime = false,
  seekTo,
  progressInfo,
  isSyntheticChannel = false,
}: SeekBarInputs) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const { isSeeking, isDragSeeking, relativeSeekValue } = state;
  const { durationTime } = usePlayerTimes(playerInstance);
  const { isPlayingClientAd, isSeekingBackwardDisabled, isSeekingForwardDisabled } =
    useAdsData(playerInstance);
  const seekStartTime = useSeekStartTime(playerInstance, isSeeking);
  const [dragged, setDragged] = useState<number | null>(null);
  /** The last move, which may not be drawn yet when the finger lifts. */
  const latestDrag = useRef<number | null>(null);

  const geometry = getBarGeometry({
    playerInstance,
    programRange,
    dvrWindowOverride,
    isSyntheticChannel,
  });
  const { isOnAir } = geometry;
  useAutoUpdate(isOnAir);

  const base =
    relativeSeekValue && seekStartTime !== null ? seekStartTime : playerInstance.currentTime;
  const followed = getProgress(geometry, base, relativeSeekValue, durationTime);
  const isHeld = isDragSeeking && !isFactorTv && dragged !== null;
  const { start, end } = geometry.location;
  const progress = clampPercent(isHeld ? dragged : followed, geometry.location);

  const isActive = isSeeking || relativeSeekValue !== null;
  const target = getTarget(geometry, progress, durationTime);
  // The overlay knows of live streams only.
  const knownEdge = playerInstance.growing ? null : state.isOnLiveEdge;
  const isLiveEdge = isOnAir && (knownEdge ?? playerInstance.isOnLiveEdge(target));

  const timeInputs = {
    duration: durationTime,
    playerInstance,
    programRange,
    showHours,
    forceLiveTime,
  };
  const getTimeString = (percent: number) =>
    getProgressTimeString({ ...timeInputs, progress: percent });
  const isTimeShown = isActive || shouldShowProgressTime;
  const timeString = getTimeString(isTimeShown ? progress : 0);

  useEffect(() => {
    void timeString;
    if (progressInfo) progressInfo.current = false;
  }, [timeString, progressInfo]);
  useEffect(
    () => () => {
      if (progressInfo) progressInfo.current = false;
    },
    [progressInfo],
  );

  const onSeekingStart = () => {
    latestDrag.current = null;
    setDragged(null);
    dispatch?.(seekingStarted());
  };
  const onSeekingProgress = (percent: number) => {
    if (!isSeeking) return;
    latestDrag.current = Number(percent.toFixed(3));
    setDragged(latestDrag.current);
  };
  const onSeekingEnd = () => {
    const chosen = clampPercent(latestDrag.current ?? progress, geometry.location);
    if (!isSyntheticChannel) {
      seekTo?.({ progress: chosen, end, timeString: getTimeString(chosen) });
    }
    // While a stream loads, no place on the bar stands for a time.
    if (playerInstance.isMetadataLoaded) {
      playerInstance.seek(getTarget(geometry, chosen, durationTime), SeekType.CURRENT_TIME);
    }
    dispatch?.(seekingEnded());
  };

  return {
    progress,
    /** The part of the bar that the stream's window covers. */
    start,
    end,
    isActive,
    isOnAir,
    isLiveEdge,
    isTimeShown,
    isPlayingClientAd,
    /** What the text of a time on the bar is made from. */
    timeInputs,
    /** For the layer that takes the touches. */
    seeking: {
      isDragSeeking,
      isSeekingDisabled: isSeekingBackwardDisabled && isSeekingForwardDisabled,
      onSeekingStart,
      onSeekingProgress,
      onSeekingEnd,
      onSeekingCancel: () => dispatch?.(seekingEnded()),
    },
  };
}
