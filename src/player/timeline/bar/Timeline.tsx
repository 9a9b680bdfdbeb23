import { useEffect, useRef, useState } from 'react';
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme/ThemeContext';
import { SeekType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import {
  PlayerUIState,
  seekingEnded,
  seekingStarted,
  usePlayerUIContext,
} from '../../ui/overlayState';
import { PLAYER_UI_TEST_IDS } from '../../ui/testIds';
import { useAdsData } from '../../ui/useAdsData';
import { useAutoUpdate } from '../../ui/useAutoUpdate';
import { usePlayerTimes } from '../../ui/usePlayerTimes';
import { classNames, dataTest } from '../../ui/webMarks';
import { Thumbnail } from '../thumbnail/Thumbnail';
import { Buffered } from './Buffered';
import {
  AbsoluteContainer,
  AnimatedProgressDot,
  Container,
  DVRWindow,
  useBarHeight,
} from './barParts';
import {
  clampPercent,
  getBarGeometry,
  getProgress,
  getTarget,
  type ProgramRange,
} from './geometry';
import { Midrolls } from './Midrolls';
import { ProgressTime } from './ProgressTime';
import { getProgressTimeString } from './progressText';
import { SeekingManager } from './SeekingManager';
import { getDefaultTimelineStyles, getFillColor, type TimelineStyles } from './timelineStyles';
import { useSeekStartTime } from './useSeekStartTime';

export interface SeekReport {
  /** The shown progress, in percent. */
  progress: number;
  /** Right edge of the stream's window, in percent. */
  end: number;
  timeString: string;
}

export interface TimelineProps {
  playerInstance: PlayerInstance;
  programRange?: ProgramRange | null;
  className?: string;
  /** Laid over the defaults entry by entry. */
  styles?: TimelineStyles;
  dvrWindowOverride?: number;
  shouldShowBufferedRanges?: boolean;
  shouldShowProgressTime?: boolean;
  showHours?: boolean | 'auto';
  forceLiveTime?: boolean;
  /** Shown in place of the playing position. */
  progressReplace?: SeekReport | false;
  /** Told of each seek, before it is made. */
  seekTo?: (report: SeekReport) => void;
  /** Set to false whenever the shown time changes. */
  progressInfo?: { current: unknown };
  /** A channel made of on-demand content, drawn like live. */
  isSyntheticChannel?: boolean;
}

const TRACK_COLOR = 'rgba(255, 255, 255, 0.3)';

/** The seek bar. It alone is redrawn with the position, so nothing above it should read that. */
export function Timeline({
  playerInstance,
  programRange = null,
  className = '',
  styles: ownStyles,
  dvrWindowOverride,
  shouldShowBufferedRanges = true,
  shouldShowProgressTime = false,
  showHours = true,
  forceLiveTime = false,
  progressReplace = false,
  seekTo,
  progressInfo,
  isSyntheticChannel = false,
}: TimelineProps) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  const { theme } = useTheme();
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
  const isLiveLike = geometry.live || isSyntheticChannel;
  useAutoUpdate(isLiveLike);

  const base =
    relativeSeekValue && seekStartTime !== null ? seekStartTime : playerInstance.currentTime;
  const followed = getProgress(geometry, base, relativeSeekValue, durationTime);
  const isHeld = isDragSeeking && !isFactorTv && dragged !== null;
  const { start, end } = geometry.location;
  const progress = clampPercent(isHeld ? dragged : followed, geometry.location);

  const isActive = isSeeking || relativeSeekValue !== null;
  const target = getTarget(geometry, progress, durationTime);
  const isLiveEdge = isLiveLike && (state.isOnLiveEdge ?? playerInstance.isOnLiveEdge(target));
  const styles = { ...getDefaultTimelineStyles(theme, isLiveEdge), ...ownStyles };
  const height = useBarHeight(isActive);

  const getTimeString = (percent: number) =>
    getProgressTimeString({
      progress: percent,
      duration: durationTime,
      playerInstance,
      programRange,
      showHours,
      forceLiveTime,
    });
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

  const replacement = progressReplace || undefined;
  const shown = replacement?.progress ?? progress;
  const right = replacement?.progress ?? end;
  return (
    <Container
      height={height}
      isHidden={state.isVolumeOpened ?? false}
      style={[styles.container, classNames(className, 'Timeline')]}
    >
      <AbsoluteContainer
        testID={PLAYER_UI_TEST_IDS.TIMELINE_SEEKER}
        {...dataTest('Timeline-Container')}
        height={height}
        color={theme?.color?.progressBarBackground ?? TRACK_COLOR}
        style={[styles.backgroundContainer, classNames('Timeline-Container')]}
      />
      {shouldShowBufferedRanges ? (
        <Buffered
          playerInstance={playerInstance}
          className="Timeline-Buffered"
          duration={durationTime}
          style={styles.buffered}
        />
      ) : null}
      {(isLiveLike && !isPlayingClientAd) || replacement ? (
        <DVRWindow
          {...dataTest('Timeline-DVRWindow')}
          height={height}
          start={start}
          end={replacement?.end ?? end}
          color={theme?.color?.progressBarLive ?? 'red'}
          style={[styles.dvrWindow, classNames('Timeline-DVRWindow')]}
        />
      ) : null}
      <AbsoluteContainer
        {...dataTest('Timeline-Progress')}
        height={height}
        leftEdge={start}
        rightEdge={right}
        progress={shown}
        style={[
          styles.progressBar,
          { backgroundColor: getFillColor(styles, isLiveEdge) },
          classNames('Timeline-Progress'),
        ]}
      />
      {isPlayingClientAd ? null : (
        <Midrolls
          playerInstance={playerInstance}
          className="Timeline-Midrolls"
          style={styles.midrolls}
        />
      )}
      {isPlayingClientAd || isFactorTv ? null : (
        <AnimatedProgressDot
          testID={PLAYER_UI_TEST_IDS.TIMELINE_SEEKER_POINT}
          {...dataTest('Timeline-ProgressDot')}
          leftEdge={start}
          rightEdge={right}
          progress={shown}
          isActive={isActive}
          containerHeight={height}
          styles={styles.progressDot}
        />
      )}
      <Thumbnail
        className="Timeline-Thumbnail"
        isVisible
        progress={isActive ? progress : undefined}
        playerInstance={playerInstance}
        styles={styles.thumbnail}
      />
      <ProgressTime
        className="Timeline-ProgressTime"
        isVisible={isTimeShown}
        progress={isTimeShown ? shown : undefined}
        duration={durationTime}
        playerInstance={playerInstance}
        programRange={programRange}
        showHours={showHours}
        forceLiveTime={forceLiveTime}
        styles={styles.progressTime}
        overrideTime={replacement?.timeString}
      />
      <SeekingManager
        isDragSeeking={isDragSeeking}
        isSeekingDisabled={isSeekingBackwardDisabled && isSeekingForwardDisabled}
        onSeekingStart={onSeekingStart}
        onSeekingProgress={onSeekingProgress}
        onSeekingEnd={onSeekingEnd}
        onSeekingCancel={() => dispatch?.(seekingEnded())}
      />
    </Container>
  );
}
