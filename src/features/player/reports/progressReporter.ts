import { MINUTE } from '@/base/time/units';
import type { ItemModel } from '@/models/items';
import type { ContinueWatchingEvent } from '@/models/records/notices';
import { isSameItem } from '../rules/playerHelpers';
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
  /** The item that counts as seen until it is played in its middle. */
  let watched: ItemModel | undefined;
  /** 0: the next report from the middle of the item goes out at once. */
  let lastSent = 0;

  const sendProgress = (item: ItemModel, { position }: PlayedTimes, percent: number) =>
    send(makeProgressEvent(item.modelType, percent, position, item.getId()));

  const markWatched = (item: ItemModel) => {
    if (isSameItem(watched, item)) return;
    watched = item;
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
      watched = undefined;
      const now = Date.now();
      if (lastSent + REPORT_INTERVAL >= now) return;
      lastSent = now;
      sendProgress(item, times, percent);
    },

    /** Playback stops here for a while, or for good. */
    onPause(item: ItemModel, times: PlayedTimes): void {
      if (times.duration <= 0 || isSameItem(watched, item)) return;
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
