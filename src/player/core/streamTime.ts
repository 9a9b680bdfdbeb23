import { SeekType } from './constants';
import type { StreamOutline, StreamState } from './engineDriver';
import type { SourceMetadata, TimeRange } from './types';

/** How far behind the live edge a viewer still counts as being on it: engines keep a reserve. */
const LIVE_EDGE_TOLERANCE = 10_000;

export interface TimeScale {
  outline: StreamOutline;
  metadata: SourceMetadata;
  /** Stream time of a content time, the ads put back in. */
  getMediaTime?: (contentTime: number) => number;
}

export const clampTime = (time: number, { start, end }: TimeRange): number =>
  Math.max(start, Math.min(end, time));

/**
 * Without a wall clock a stream begins with its programme. When that is unknown too, the time can
 * only be an offset.
 */
function fromInstant(instant: number, { outline, metadata }: TimeScale): number {
  return instant - (outline.zeroInstant ?? (metadata.programStart || 0));
}

/** Any time as stream time, not yet held within the window. */
export function toStreamTime(
  time: number,
  type: SeekType,
  window: TimeRange,
  scale: TimeScale,
): number {
  switch (type) {
    case SeekType.TIMESHIFT:
      return time < 0 || scale.outline.live ? window.end + time : window.start + time;
    case SeekType.UTC:
      return fromInstant(time, scale);
    case SeekType.CONTENT_TIME:
      return scale.getMediaTime?.(time) ?? time;
    case SeekType.CURRENT_TIME:
      return time;
  }
}

/**
 * The start position as far as it can be told before the window is known. Nothing means: where the
 * engine begins by itself, which on a live stream is the live edge.
 */
export function chooseEarlyStart(
  time: number,
  type: SeekType,
  scale: TimeScale,
): number | undefined {
  const { live } = scale.outline;
  if (type === SeekType.TIMESHIFT && (live || time < 0)) return undefined;
  const start = toStreamTime(time, type, { start: 0, end: 0 }, scale);
  return Number.isFinite(start) ? Math.max(0, start) : undefined;
}

export function isNearEdge(time: number, { end }: TimeRange): boolean {
  return end - time <= LIVE_EDGE_TOLERANCE;
}

/**
 * A programme on air is as long as its plan says, although the stream has only its beginning: so
 * the seek bar and the watched share stay right while the stream grows.
 */
export function getDuration(stream: StreamState, { programStart, programEnd }: SourceMetadata) {
  if (stream.live) return stream.seekable.end;
  if (!stream.growing) return stream.duration;
  const planned = (programEnd || 0) - (stream.zeroInstant ?? (programStart || 0));
  return Math.max(stream.seekable.end, programEnd ? planned : 0);
}
