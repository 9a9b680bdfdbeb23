import type { TimeRange } from '../../core/types';

// The bar shows either the programme (P, epochs `ps` to `pe`) or the window of the stream (W, stream
// times `ws` to `we`). `windowEndInstant` is the epoch of `we`, which joins the two scales.

const toFraction = (value: number, start: number, end: number) => (value - start) / (end - start);
const fromFraction = (fraction: number, start: number, end: number) =>
  start + fraction * (end - start);
const hold = (value: number, max: number) => Math.max(0, Math.min(max, value));

export function isWithinInterval(moment: number, { start, end }: TimeRange): boolean {
  return start <= moment && moment <= end;
}

export function areProgramMetadataValid(ps: number | undefined, pe: number | undefined): boolean {
  return Boolean(ps && pe && ps < pe);
}

/** The part of the bar, in percent, that the stream's window covers. */
export function getDVRWindowLocationInProgramWindow(
  isLive: boolean,
  ps: number,
  pe: number,
  ws: number,
  we: number,
  windowEndInstant: number,
): TimeRange {
  if (!isLive || !areProgramMetadataValid(ps, pe)) return { start: 0, end: 100 };
  const locate = (instant: number) => hold(toFraction(instant, ps, pe) * 100, 100);
  return { start: locate(windowEndInstant - (we - ws)), end: locate(windowEndInstant) };
}

/** Despite its name a fraction from 0 to 1: where the stream time t + offset lies on the bar. */
export function getLiveProgressPercentageBasedOnCurrentTime(
  ps: number,
  pe: number,
  ws: number,
  we: number,
  t: number,
  offset: number | null | undefined,
  windowEndInstant: number,
): number {
  const time = t + (offset ?? 0);
  return areProgramMetadataValid(ps, pe)
    ? hold(toFraction(windowEndInstant - (we - time), ps, pe), 1)
    : hold(toFraction(time, ws, we), 1);
}

/** The stream time at a fraction of the bar. */
export function getLiveProgressFromPercentage(
  ps: number,
  pe: number,
  ws: number,
  we: number,
  fraction: number,
  windowEndInstant: number,
): number {
  return areProgramMetadataValid(ps, pe)
    ? we - (windowEndInstant - fromFraction(fraction, ps, pe))
    : fromFraction(fraction, ws, we);
}

export const getLiveProgressFromPercentageWithinDVRWindow = (
  ws: number,
  we: number,
  fraction: number,
): number => fromFraction(fraction, ws, we);

export const getLiveDateStringFromPercentageWithinProgramWindow = (
  ps: number,
  pe: number,
  fraction: number,
): number => fromFraction(fraction, ps, pe);

/** The epoch at a fraction of a window that ends now. */
export const getLiveDateStringFromPercentageWithinDVRWindow = (
  ws: number,
  we: number,
  fraction: number,
  now: number,
): number => now - (1 - fraction) * (we - ws);
