import { formTimeString } from '@/base/time/digits';
import { HOUR } from '@/base/time/units';
import type { PlayerInstance } from '../../core/playerInstance';
import { areProgramMetadataValid } from '../../hooks/times/windows';
import { getProgram, type ProgramRange } from '../bar/geometry';

export interface LabelInputs {
  playerInstance: PlayerInstance;
  programRange: ProgramRange | null;
  /** "auto": from one hour on, and always when live. */
  showHours: boolean | 'auto';
}

/** Stands for the badge that says "Live". */
export const LIVE = Symbol('live');
export type LabelText = string | typeof LIVE;

/** Closer to the end of the live window there is nothing left to count. */
const LIVE_EDGE = 1500;

const write = (time: number, showHours: boolean | 'auto', isLong: boolean, isClock = false) =>
  formTimeString(time, showHours === 'auto' ? isLong : showHours, isClock);

/** How far the position lies behind the live edge. */
const getDelay = ({ timeshiftRange, currentTime }: PlayerInstance) =>
  (timeshiftRange?.end ?? 0) - currentTime;

/** The length, or when the programme on air ends. */
export function getDurationText(inputs: LabelInputs, showIsLive: boolean): LabelText {
  const { playerInstance, programRange, showHours } = inputs;
  const { live, duration } = playerInstance;
  if (!live) return write(duration, showHours, duration > HOUR);
  const { end } = getProgram(playerInstance, programRange);
  if (showIsLive && !end) return LIVE;
  return write(end || Date.now(), showHours, true, true);
}

function getLiveStart({ playerInstance, programRange }: LabelInputs): number {
  const { start, end } = getProgram(playerInstance, programRange);
  if (areProgramMetadataValid(start, end)) return start;
  const { currentTime } = playerInstance;
  const instant = playerInstance.getUTCTimestamp(currentTime)?.getTime();
  return instant ?? Date.now() - getDelay(playerInstance);
}

/** The position, or when the programme on air began. */
export function getElapsedText(inputs: LabelInputs): string {
  const { playerInstance, showHours } = inputs;
  if (!playerInstance.isMetadataLoaded) return '';
  const { live, currentTime } = playerInstance;
  const time = live ? getLiveStart(inputs) : currentTime;
  return write(time, showHours, live || currentTime > HOUR, live);
}

function getLiveRest({ playerInstance, programRange }: LabelInputs): number {
  const { start, end } = getProgram(playerInstance, programRange);
  const delay = getDelay(playerInstance);
  if (!areProgramMetadataValid(start, end)) return delay;
  const instant = playerInstance.getUTCTimestamp(playerInstance.currentTime)?.getTime();
  return end - (instant ?? Date.now() - delay);
}

/** What is left of the film or of the programme on air. */
export function getRemainingText(inputs: LabelInputs): LabelText {
  const { playerInstance, showHours } = inputs;
  if (!playerInstance.isMetadataLoaded) return '';
  const { live, duration, currentTime } = playerInstance;
  if (live) {
    const isOnEdge = getDelay(playerInstance) <= LIVE_EDGE;
    return isOnEdge ? LIVE : write(getLiveRest(inputs), showHours, true);
  }
  const rest = duration - currentTime;
  return write(rest, showHours, rest > HOUR);
}
