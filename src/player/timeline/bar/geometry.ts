import { ISourceTimelineEventType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import type { TimeRange } from '../../core/types';
import {
  getDVRWindowLocationInProgramWindow,
  getLiveProgressFromPercentage,
  getLiveProgressPercentageBasedOnCurrentTime,
} from '../../hooks/times/windows';

export interface ProgramRange {
  start?: number | null;
  end?: number | null;
}

export interface BarInputs {
  playerInstance: PlayerInstance;
  programRange: ProgramRange | null;
  dvrWindowOverride?: number;
  isSyntheticChannel: boolean;
}

export interface BarGeometry {
  live: boolean;
  /** The bar is longer than what has been sent so far. */
  isOnAir: boolean;
  program: TimeRange;
  /** Stream times. */
  window: TimeRange;
  windowEndInstant: number;
  /** The part of the bar that the window covers, in percent. */
  location: TimeRange;
}

const NO_RANGE: TimeRange = { start: 0, end: 0 };

export const clampPercent = (percent: number, { start, end }: TimeRange = { start: 0, end: 100 }) =>
  Math.max(start, Math.min(end, percent));

const instantOf = (player: PlayerInstance, streamTime: number): number =>
  player.getUTCTimestamp(streamTime)?.getTime() ?? Date.now();

export function getProgram(player: PlayerInstance, range: ProgramRange | null): TimeRange {
  const { programStart, programEnd } = player.getMetadata() ?? {};
  return { start: range?.start ?? programStart ?? 0, end: range?.end ?? programEnd ?? 0 };
}

/**
 * `dvrWindowOverride` is taken as a length, yet the player screen passes the programme's start. The
 * window then begins long before the programme, so the viewer can drag back to its beginning.
 */
function getBarWindow({
  playerInstance,
  dvrWindowOverride,
  isSyntheticChannel,
}: BarInputs): TimeRange {
  const seekable = playerInstance.seekableRange ?? NO_RANGE;
  if (isSyntheticChannel) {
    const ahead = instantOf(playerInstance, seekable.end) - Date.now();
    return { start: seekable.start, end: seekable.end - ahead };
  }
  if (!playerInstance.live) return seekable;
  const { start, end } = playerInstance.timeshiftRange ?? NO_RANGE;
  return { start: dvrWindowOverride ? end - dvrWindowOverride : start, end };
}

export function getBarGeometry(inputs: BarInputs): BarGeometry {
  const { playerInstance, programRange, isSyntheticChannel } = inputs;
  const live = playerInstance.live ?? false;
  const program = getProgram(playerInstance, programRange);
  const window = getBarWindow(inputs);
  const windowEndInstant = instantOf(playerInstance, window.end);
  // Watched from its beginning, a programme on air comes as a film that grows.
  const isGrowing = !live && !isSyntheticChannel && playerInstance.growing;
  const location = isGrowing
    ? { start: 0, end: clampPercent((window.end / playerInstance.duration) * 100 || 0) }
    : getDVRWindowLocationInProgramWindow(
        live || isSyntheticChannel,
        program.start,
        program.end,
        window.start,
        window.end,
        windowEndInstant,
      );
  const isOnAir = live || isSyntheticChannel || isGrowing;
  return { live, isOnAir, program, window, windowEndInstant, location };
}

/** Where a stream time lies on the bar, in percent with at most 3 decimals. */
export function getProgress(
  { live, program, window, windowEndInstant }: BarGeometry,
  time: number,
  offset: number | null,
  duration: number,
): number {
  const fraction = live
    ? getLiveProgressPercentageBasedOnCurrentTime(
        program.start,
        program.end,
        window.start,
        window.end,
        time,
        offset,
        windowEndInstant,
      )
    : (time + (offset ?? 0)) / duration;
  const percent = clampPercent(fraction * 100);
  return Number.isNaN(percent) ? 0 : Number(percent.toFixed(3));
}

/** The stream time at a percentage of the bar. */
export function getTarget(
  { live, program, window, windowEndInstant }: BarGeometry,
  progress: number,
  duration: number,
): number {
  const fraction = progress / 100;
  const time = live
    ? getLiveProgressFromPercentage(
        program.start,
        program.end,
        window.start,
        window.end,
        fraction,
        windowEndInstant,
      )
    : fraction * duration;
  return Math.round(time);
}

/** Percentages of what lies on the bar by stream time, as buffered ranges and ads do. */
export function locateOnBar(player: PlayerInstance, duration: number): (time: number) => number {
  if (!player.live) return (time) => (time / duration) * 100;
  const range = player.timeshiftRange ?? NO_RANGE;
  const program = getProgram(player, null);
  const endInstant = instantOf(player, range.end);
  return (time) =>
    100 *
    getLiveProgressPercentageBasedOnCurrentTime(
      program.start,
      program.end,
      range.start,
      range.end,
      time,
      undefined,
      endInstant,
    );
}

export interface AdMarker {
  start: number;
  left: number;
  /** Absent: too short to be seen by its own width. */
  width?: number;
}

export function getAdMarkers(player: PlayerInstance): AdMarker[] {
  const range = player.live ? player.timeshiftRange : player.seekableRange;
  if (!range?.end) return [];
  const entries: TimeRange[] =
    player.timeline?.filter(({ type }) => type === ISourceTimelineEventType.ADVERTISEMENT) ??
    player.adBreaks?.map((start) => ({ start, end: start })) ??
    [];
  const locate = locateOnBar(player, player.duration);
  return entries.flatMap(({ start, end }) => {
    const left = locate(start);
    const width = locate(end) - left;
    // An ad outside the bar would otherwise stand as a small mark at its end.
    const isOutside = start !== end && width === 0 && (left === 0 || left === 100);
    return isOutside ? [] : [{ start, left, width: width || undefined }];
  });
}
