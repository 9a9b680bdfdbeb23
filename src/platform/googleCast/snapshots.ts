import { createListeners } from '../listeners';
import { type CastMediaStatus, type CastSnapshot, MediaPlayerState } from './types';

const SECOND = 1000;

/** Receivers report a change, not each second: until the next one the clock tells. */
function moveOn(status: CastMediaStatus, passed: number): CastMediaStatus {
  const { playerState, streamPosition, liveSeekableRange: range } = status;
  return {
    ...status,
    streamPosition: streamPosition + (playerState === MediaPlayerState.PLAYING ? passed : 0),
    liveSeekableRange: range && { ...range, endTime: range.endTime + passed },
  };
}

/** Holds the present snapshot and tells of each new one. */
export function createSnapshots() {
  const listeners = createListeners<void>();
  let snapshot: CastSnapshot = {
    castState: null,
    devices: [],
    isConnected: false,
    castDevice: null,
    mediaStatus: null,
  };
  let last: CastMediaStatus | null = null;
  /** When `last` was reported, while it goes on. */
  let lastTime: number | null = null;

  const getLastStatus = () =>
    last && lastTime !== null ? moveOn(last, (Date.now() - lastTime) / SECOND) : last;

  function keepStatus(status: CastMediaStatus | null) {
    // What has stopped is reported at position 0.
    const isOver = !status || status.playerState === MediaPlayerState.IDLE;
    last = isOver ? getLastStatus() : status;
    lastTime = isOver ? null : Date.now();
  }

  return {
    getSnapshot: () => snapshot,
    getLastStatus,
    subscribe: (listener: () => void) => listeners.add(listener),
    change(changes: Partial<CastSnapshot>) {
      if (changes.isConnected && !snapshot.isConnected) last = null;
      if (changes.mediaStatus !== undefined) keepStatus(changes.mediaStatus);
      snapshot = { ...snapshot, ...changes };
      listeners.emit();
    },
  };
}
