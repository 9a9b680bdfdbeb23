/*
 * Draws the seek bar as layers in one container, from the track at the bottom to the invisible
 * touch layer, with the fill, ad marks, dot, thumbnail and time text between them. The places come
 * from useSeekBar in percent of the bar. The touch layer gets that hook's handlers, so a drag
 * changes the hook's state and comes back as the next drawing. A replacement given by the caller
 * changes only what is drawn: the hook goes on computing the real position, and a seek uses that
 * one.
 */
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme/ThemeContext';
import { PlayerUIState, usePlayerUIContext } from '../../overlayState/overlayState';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { classNames, dataTest } from '../../overlayState/webMarks';
import { Thumbnail } from '../thumbnail/Thumbnail';
import { Buffered } from './Buffered';
import {
  AbsoluteContainer,
  AnimatedProgressDot,
  Container,
  DVRWindow,
  useBarHeight,
} from './barParts';
import { Midrolls } from './Midrolls';
import { ProgressTime } from './ProgressTime';
import { SeekingManager } from './SeekingManager';
import { getDefaultTimelineStyles, getFillColor, type TimelineStyles } from './timelineStyles';
import { type SeekBarInputs, type SeekReport, useSeekBar } from './useSeekBar';

export type { SeekReport };

/**
 * What is not taken out by name in the component goes on to useSeekBar as it is, so a new input of
 * the hook needs no change here.
 */
export interface TimelineProps extends SeekBarInputs {
  className?: string;
  /** Laid over the defaults entry by entry. */
  styles?: TimelineStyles;
  shouldShowBufferedRanges?: boolean;
  /** Shown in place of the playing position. */
  progressReplace?: SeekReport | false;
}

const TRACK_COLOR = 'rgba(255, 255, 255, 0.3)';

/** The seek bar. It alone is redrawn with the position, so nothing above it should read that. */
export function Timeline({
  className = '',
  styles: ownStyles,
  shouldShowBufferedRanges = true,
  progressReplace = false,
  ...inputs
}: TimelineProps) {
  // The parts read the player, which changes without React knowing: each must be drawn anew.
  'use no memo';
  const { theme } = useTheme();
  // Without a provider the initial overlay state stands in, so the bar can be drawn outside the
  // overlay. An open volume control hides the bar but leaves it mounted.
  const { isVolumeOpened = false } = usePlayerUIContext()?.state ?? PlayerUIState;
  const bar = useSeekBar(inputs);
  const { playerInstance } = inputs;
  const { progress, start, end, isActive, isLiveEdge, isPlayingClientAd, isTimeShown } = bar;
  // The merge is shallow. An own progressDot without a backgroundColor drops the default accent
  // with the rest of that record, and the dot then falls back to white.
  const styles = { ...getDefaultTimelineStyles(theme, isLiveEdge), ...ownStyles };
  // One animated value goes to the container, track, window, fill and dot, so they grow and shrink
  // together.
  const height = useBarHeight(isActive);

  // Turns false into undefined, so that the optional reads below fall back to the hook's values.
  const replacement = progressReplace || undefined;
  // A replacement at 0 is a real position, so the fallback is for null and undefined only.
  const shown = replacement?.progress ?? progress;
  // A replacement is its own right edge, or the stream's window would cut it: with a window ending
  // at 30, a replacement at 40 would be filled only to 30. Its separate end, say 70, goes to the
  // window layer alone.
  const right = replacement?.progress ?? end;
  return (
    <Container
      height={height}
      isHidden={isVolumeOpened}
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
          duration={bar.timeInputs.duration}
          style={styles.buffered}
        />
      ) : null}
      {(bar.isOnAir && !isPlayingClientAd) || replacement ? (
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
        {...bar.timeInputs}
        className="Timeline-ProgressTime"
        isVisible={isTimeShown}
        progress={isTimeShown ? shown : undefined}
        styles={styles.progressTime}
        overrideTime={replacement?.timeString}
      />
      <SeekingManager {...bar.seeking} />
    </Container>
  );
}
