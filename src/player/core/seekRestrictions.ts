import { SeekingRestriction } from './constants';
import type { SeekingRestrictions } from './types';

export interface ViewerPlace {
  inAd: boolean;
  canSkipAd: boolean;
}

export interface SeekFlags {
  seekingRestricted?: true;
  unskippableAdvertisement?: true;
}

/**
 * Whether a forward seek is held back where the viewer is now. Going back is always allowed here,
 * also for a paused viewer whom the live window has left behind.
 */
export function restrictSeek(
  from: number,
  wanted: number,
  { inAd, canSkipAd }: ViewerPlace,
  restrictions: SeekingRestrictions = {},
): SeekFlags {
  const { contentSeek, skippableSeek, unskippableSeek } = restrictions;
  const adSeek = canSkipAd ? skippableSeek : unskippableSeek;
  const rule = inAd ? adSeek : contentSeek;
  if (rule !== SeekingRestriction.NO_FORWARD || wanted <= from) return {};
  return inAd && !canSkipAd
    ? { seekingRestricted: true, unskippableAdvertisement: true }
    : { seekingRestricted: true };
}
