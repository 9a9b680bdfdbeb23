/*
 * Turns a place on the bar into the text shown for it. The place first becomes a number of
 * milliseconds, which is an instant for live and a position in the stream otherwise, and that
 * number is then formatted to match. For live, a valid programme decides the scale, and the
 * stream's window does so when there is none.
 */
import { formTimeString } from '@/base/time/digits';
import { HOUR } from '@/base/time/units';
import type { PlayerInstance } from '../../core/playerInstance';
import {
  areProgramMetadataValid,
  getLiveDateStringFromPercentageWithinDVRWindow,
  getLiveDateStringFromPercentageWithinProgramWindow,
  getLiveProgressFromPercentageWithinDVRWindow,
} from '../../hooks/times/windows';
import { getProgram, type ProgramRange } from './geometry';

export interface ProgressTextInputs {
  /** Percent of the bar. */
  progress?: number;
  /**
   * Read only when the text is a position; live times come from the programme or the window.
   */
  duration: number;
  playerInstance: PlayerInstance;
  programRange?: ProgramRange | null;
  /** "auto": from one hour on. */
  showHours?: boolean | 'auto';
  forceLiveTime?: boolean;
}

function getValue(inputs: ProgressTextInputs, isLive: boolean): number {
  const { progress, duration, playerInstance, programRange = null } = inputs;
  // A missing or NaN progress counts as 0, the beginning of the bar.
  const fraction = (Number.isFinite(progress) ? (progress ?? 0) : 0) / 100;
  if (!isLive) return fraction * duration;
  const { start, end } = getProgram(playerInstance, programRange);
  if (areProgramMetadataValid(start, end)) {
    return getLiveDateStringFromPercentageWithinProgramWindow(start, end, fraction);
  }
  const window = playerInstance.timeshiftRange ?? { start: 0, end: 0 };
  // The place is first turned into a stream time, which the player maps to an instant. If the
  // player has no instant for it, the current time serves as the reference instead.
  const time = getLiveProgressFromPercentageWithinDVRWindow(window.start, window.end, fraction);
  return (
    playerInstance.getUTCTimestamp(time)?.getTime() ??
    getLiveDateStringFromPercentageWithinDVRWindow(window.start, window.end, fraction, Date.now())
  );
}

/** The time at a place of the bar: a clock time when live, else a position. */
export function getProgressTimeString(inputs: ProgressTextInputs): string {
  const { showHours = true, forceLiveTime, playerInstance } = inputs;
  const isLive = forceLiveTime || playerInstance.live || false;
  const value = getValue(inputs, isLive);
  // A live value is a timestamp, far above one hour, so "auto" keeps the hours there.
  return formTimeString(value, showHours === 'auto' ? value > HOUR : showHours, isLive);
}
