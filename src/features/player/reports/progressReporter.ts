import { MINUTE } from '@/base/time/units';
import type { ItemModel } from '@/models/items';
import type { ContinueWatchingEvent } from '@/models/records/notices';
import { makeProgressEvent, makeWatchedEvent } from './watchEvents';

const REPORT_INTERVAL = MINUTE;
/** At both ends of an item, in milliseconds. */
const END_WINDOW = 60;

export interface PlayedTimes {
  /** Milliseconds from the beginning of the item. */
  position: number;
  duration: number;
}

const getPercent = ({ position, duration }: PlayedTimes) => Math.floor((position / duration) * 100);
const isInMiddle = (percent: number) => percent > 0 && percent < 99;

/**
 * Tells the middleware how far the viewer got, so that they can go on there later. One for as long
 * as the player is open.
 */
export function createProgressReporter(send: (event: ContinueWatchingEvent) => void) {
  let isWatched = false;
  /** 0: the next report from the middle of the item goes out at once. */
  let lastSent = 0;

  const sendProgress = (item: ItemModel, { position }: PlayedTimes, percent: number) =>
    send(makeProgressEvent(item.modelType, percent, position, item.getId()));

  const markWatched = (item: ItemModel) => {
    if (isWatched) return;
    isWatched = true;
    send(makeWatchedEvent(item.modelType, item.getId()));
  };

  return {
    onProgress(item: ItemModel, times: PlayedTimes): void {
      const { position, duration } = times;
      if (!duration) return;
      const isAtEnd = duration > END_WINDOW && position >= duration - END_WINDOW;
      if (position <= END_WINDOW || isAtEnd) {
        markWatched(item);
        return;
      }
      const percent = getPercent(times);
      if (!isInMiddle(percent)) return;
      isWatched = false;
      const now = Date.now();
      if (lastSent + REPORT_INTERVAL >= now) return;
      lastSent = now;
      sendProgress(item, times, percent);
    },

    /** Playback stops here for a while, or for good. */
    onPause(item: ItemModel, times: PlayedTimes): void {
      if (times.duration <= 0 || isWatched) return;
      const percent = getPercent(times);
      if (isInMiddle(percent)) sendProgress(item, times, percent);
    },

    onVideoSeek(): void {
      lastSent = 0;
    },

    /** The last report often comes too early to see the end. */
    onEnded: markWatched,
  };
}

export type ProgressReporter = ReturnType<typeof createProgressReporter>;
