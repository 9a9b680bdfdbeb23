/*
 * Describes how far playback moved within one ad and derives from it which quartile events are due
 * and which played state follows. `measureProgress` makes the stretch that the other two functions
 * read; they change nothing themselves and leave it to the caller to apply the result.
 */
import { ITimelineEventPlayed } from '../core/constants';
import { AdTrackingEventName, endOf, type SsaiAdvertisement } from './types';

/** A stretch of one ad: offsets from its start. */
export interface AdProgress {
  ad: SsaiAdvertisement;
  /**
   * Held at 0 when the previous position lay before the ad, as `now` is held at the length behind
   * it.
   */
  before: number;
  now: number;
  length: number;
  /** The viewer left the ad by a seek. */
  isLeft: boolean;
}

export function measureProgress(
  ad: SsaiAdvertisement,
  previousTime: number,
  time: number,
): AdProgress {
  const length = endOf(ad) - ad.start;
  return {
    ad,
    before: Math.max(0, previousTime - ad.start),
    now: Math.min(length, time - ad.start),
    length,
    isLeft: false,
  };
}

const QUARTILES = [
  [0.25, AdTrackingEventName.FIRST_QUARTILE],
  [0.5, AdTrackingEventName.MIDPOINT],
  [0.75, AdTrackingEventName.THIRD_QUARTILE],
  [1, AdTrackingEventName.COMPLETE],
] as const;

/**
 * The lower bound is exclusive and the upper inclusive, so adjoining stretches report a quartile
 * once. In an ad of 100, going from 30 to 80 gives midpoint and third quartile.
 */
export const findCrossedQuartiles = ({ before, now, length }: AdProgress): AdTrackingEventName[] =>
  QUARTILES.filter(([share]) => before / length < share && share <= now / length).map(
    ([, name]) => name,
  );

interface PlayedChange {
  played: ITimelineEventPlayed;
  /** The ad has been seen past its skip point. */
  isSeen?: boolean;
  becomesSkippable?: boolean;
}

const { UNPLAYED, PLAYING_UNSKIPPABLE, PLAYING_SKIPPABLE, SKIPPED, PLAYED } = ITimelineEventPlayed;

export function findPlayedState(
  { ad, before, now, length, isLeft }: AdProgress,
  isContinuous: boolean,
): PlayedChange {
  // Without a skip offset the skip point is the end, so such an ad doesn't become skippable here.
  const skipPoint = Number.isFinite(ad.skipOffset) ? (ad.skipOffset ?? 0) - ad.start : length;
  // The skip button leaves by a seek too.
  if (isLeft) return { played: ad.played === SKIPPED ? SKIPPED : UNPLAYED };
  if (now < skipPoint) return { played: ad.canSkip ? PLAYING_SKIPPABLE : PLAYING_UNSKIPPABLE };
  // Reaching the end after a jump counts as skipped, not as played.
  if (now >= length) return { played: isContinuous ? PLAYED : SKIPPED, isSeen: true };
  if (before < skipPoint || ad.played !== PLAYING_SKIPPABLE) {
    return { played: PLAYING_SKIPPABLE, isSeen: true, becomesSkippable: true };
  }
  return { played: ad.played };
}
