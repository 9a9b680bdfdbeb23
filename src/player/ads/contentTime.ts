/*
 * Decides which ads still have to be watched, and converts between stream time and content time.
 * The filter judges one ad by its played state, and the selection then picks the first or last
 * from a list. The functions keep no state, so times and ads must share one unit.
 */
import {
  AdvertisementSelection,
  ISourceTimelineEventType,
  ITimelineEventPlayed,
} from '../core/constants';

interface TimedEvent {
  type: string;
  start: number;
  end: number;
}

const { UNPLAYED, PLAYING_UNSKIPPABLE, PLAYING_SKIPPABLE, SKIPPED, PLAYED } = ITimelineEventPlayed;

/** By filter: the played states in which an ad still has to be watched. */
const FORCED_STATES: Record<ITimelineEventPlayed, ITimelineEventPlayed[]> = {
  [UNPLAYED]: [UNPLAYED, PLAYING_UNSKIPPABLE],
  [PLAYING_UNSKIPPABLE]: [PLAYING_UNSKIPPABLE],
  [PLAYING_SKIPPABLE]: [UNPLAYED, PLAYING_UNSKIPPABLE, PLAYING_SKIPPABLE, SKIPPED, PLAYED],
  [SKIPPED]: [UNPLAYED, PLAYING_UNSKIPPABLE, SKIPPED],
  [PLAYED]: [UNPLAYED, PLAYING_UNSKIPPABLE, SKIPPED, PLAYED],
};

export function applyAdvertisementFilter(
  filter: ITimelineEventPlayed,
  played: ITimelineEventPlayed | undefined,
): boolean {
  return played !== undefined && FORCED_STATES[filter].includes(played);
}

export function applyAdvertisementSelection<Ad>(
  selection: AdvertisementSelection,
  ads: Ad[],
): Ad | undefined {
  if (selection === AdvertisementSelection.NONE) return undefined;
  return selection === AdvertisementSelection.ALL ? ads[0] : ads.at(-1);
}

const isAd = ({ type }: TimedEvent) => type === ISourceTimelineEventType.ADVERTISEMENT;

/** Stream time with the ads taken out. */
export function getContentTime(ads: TimedEvent[], mediaTime: number): number {
  let contentTime = mediaTime;
  for (const { start, end } of ads.filter(isAd)) {
    // Inside an ad only the elapsed part comes off: with ads at 0–8 and 60–68, stream time 64
    // gives 64 - 8 - 4 = 52.
    if (start <= mediaTime) contentTime -= Math.min(end, mediaTime) - start;
  }
  return contentTime;
}

/** The ads must be in the order of their starts. */
export function getMediaTime(ads: TimedEvent[], contentTime: number): number {
  let mediaTime = contentTime;
  for (const { start, end } of ads.filter(isAd)) {
    // Compares with the time already grown by earlier ads, hence the required order. With ads at
    // 0–8 and 60–68, content time 52 becomes 60, which meets the second start and ends at 68,
    // behind that ad.
    if (start <= mediaTime) mediaTime += end - start;
  }
  return mediaTime;
}
