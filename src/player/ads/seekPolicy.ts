/*
 * Works out where a seek may land, given the ads between its two ends and the player's
 * restrictions. `adjustSeek` treats backward seeks apart; for the others it first looks for an ad
 * that must be watched, and only without one does the mode decide about a target inside an ad.
 * Nothing is stored or played here: the caller gets a point and carries out the seek.
 */
import { AdvertisementSeek, AdvertisementSelection, ITimelineEventPlayed } from '../core/constants';
import type { SeekingRestrictions, SeekOptions } from '../core/types';
import { applyAdvertisementFilter, applyAdvertisementSelection } from './contentTime';
import { endOf, type SsaiAdvertisement } from './types';

export interface SeekPoint {
  time: number;
  /** The ad that holds the time. */
  advertisement?: SsaiAdvertisement;
}

export interface PlannedSeek {
  from: SeekPoint;
  to: SeekPoint;
  ads: SsaiAdvertisement[];
  options: SeekOptions;
  restrictions: SeekingRestrictions;
}

/** An ad that ends exactly where the viewer is still counts as passed. */
const findPassedAds = ({ from, to, ads }: PlannedSeek) =>
  ads.filter((ad) => ad.start < to.time && endOf(ad) >= from.time);

/** A target in content stays; inside an ad it depends on the mode. */
function mayStay(to: SeekPoint, mode: AdvertisementSeek): boolean {
  const { advertisement, time } = to;
  if (!advertisement || mode === AdvertisementSeek.UNRESTRICTED) return true;
  // NaN stands for an ad without a skip point, so it fails the finite check. With a skip point at
  // 65, a target at 64 is refused and one at 66 may stay.
  const skipPoint = advertisement.skipOffset ?? Number.NaN;
  return mode === AdvertisementSeek.SKIPPABLE && Number.isFinite(skipPoint) && skipPoint <= time;
}

function adjustBackwardSeek({ from, to, options }: PlannedSeek, mode: AdvertisementSeek) {
  if (options.suppressAdvertisements) return to;
  // Comes before any look at the target: an ad that does not allow a restart holds the viewer at
  // the present position.
  if (from.advertisement && !from.advertisement.canRestart) return from;
  return !to.advertisement || mayStay(to, mode)
    ? to
    : { time: to.advertisement.start, advertisement: to.advertisement };
}

function resolveAdvertisementSelection(
  options: SeekOptions,
  configured: AdvertisementSelection = AdvertisementSelection.LAST,
): AdvertisementSelection {
  // The order matters: suppressed ads win over the startup position, which asks for all ads, and
  // both win over the configured selection.
  if (options.suppressAdvertisements) return AdvertisementSelection.NONE;
  if (options.startupPosition) return AdvertisementSelection.ALL;
  const isReturn = options.advertisementSnapback && configured !== AdvertisementSelection.ALL;
  return isReturn ? AdvertisementSelection.NONE : configured;
}

function resolveAdvertisementToForce(seek: PlannedSeek): SsaiAdvertisement | undefined {
  const { from, to, options, restrictions } = seek;
  const filter = restrictions.advertisementFilter ?? ITimelineEventPlayed.UNPLAYED;
  const candidates = [from.advertisement, ...findPassedAds(seek), to.advertisement].filter(
    (ad): ad is SsaiAdvertisement =>
      ad !== undefined && applyAdvertisementFilter(filter, ad.played),
  );
  const selection = resolveAdvertisementSelection(options, restrictions.advertisementSelection);
  return applyAdvertisementSelection(selection, candidates);
}

/** Where a seek really goes, so that no ad that has to be watched is jumped over. */
export function adjustSeek(seek: PlannedSeek): SeekPoint {
  const { from, to, options, restrictions } = seek;
  const mode = restrictions.advertisementSeek ?? AdvertisementSeek.STRICT;
  if (to.time < from.time) return adjustBackwardSeek(seek, mode);

  const force = resolveAdvertisementToForce(seek);
  const target = to.advertisement;
  if (options.advertisementSnapback && target && (!force || force === target)) {
    return { time: target.end, advertisement: target };
  }
  if (force) {
    // If the ad being watched is the forced one, the seek stays put instead of starting that ad
    // over.
    return force === from.advertisement ? from : { time: force.start, advertisement: force };
  }
  // Reached when no ad is forced. For an ad at 60–68 already played, a strict seek from 10 to 64
  // lands on 68.
  return !target || mayStay(to, mode) ? to : { time: target.end, advertisement: target };
}
