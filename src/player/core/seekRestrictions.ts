import { SeekingRestriction } from './constants';
import type { SeekingRestrictions } from './types';

export interface ViewerPlace {
  inAd: boolean;
  canSkipAd: boolean;
}

export interface RestrictedSeek {
  target: number;
  seekingRestricted?: true;
  unskippableAdvertisement?: true;
}

/** Holds a forward seek back where the viewer is now. Going back is always allowed here. */
export function restrictSeek(
  from: number,
  target: number,
  { inAd, canSkipAd }: ViewerPlace,
  restrictions: SeekingRestrictions = {},
): RestrictedSeek {
  const { contentSeek, skippableSeek, unskippableSeek } = restrictions;
  const adSeek = canSkipAd ? skippableSeek : unskippableSeek;
  const rule = inAd ? adSeek : contentSeek;
  if (rule !== SeekingRestriction.NO_FORWARD || target <= from) return { target };
  return inAd && !canSkipAd
    ? { target: from, seekingRestricted: true, unskippableAdvertisement: true }
    : { target: from, seekingRestricted: true };
}
