/*
 * Words the subtitle and the running time of a rail item from its kind and fields. Where a field
 * is missing, the subtitle falls back to the one passed in, and the time to undefined.
 */
import { SECOND } from '@/base/time/units';
import {
  getIsPodcastEpisode,
  isBroadcast,
  isChannel,
  isClip,
  isEpisode,
  isLiveEvent,
} from '../../guards/assetKinds';
import { getDurationString, type Translate, timeDateText } from '../../utilities/timeTexts';
import type { RailItem } from './railItem';

export function getSubtitle(
  item: RailItem,
  subtitle: string | null | undefined,
  t: Translate,
): string {
  const { podcastName, seasonNumber, episodeNumber, duration } = item;
  const given = subtitle ?? '';
  // Comes first, so the name of a podcast wins over season and episode numbers.
  if (getIsPodcastEpisode(item)) return podcastName ?? given;
  // A number of 0 counts as missing and leads on to the line below.
  if (isEpisode(item) && seasonNumber && episodeNumber)
    return t('asset.series.episode.numberShort', { seasonNumber, episodeNumber });
  // `||` rather than `??`, so that an empty duration text also gives way to the given subtitle.
  return isClip(item) ? getDurationString(duration, t) || given : given;
}

const readTime = (milliseconds?: number | null, seconds?: number | null) =>
  milliseconds || (seconds ? seconds * SECOND : undefined);

/** When the item runs; nothing where one end is not known. */
export function getTimeTextForAsset(
  item: RailItem,
  is12HourClock = false,
  showOnlyHours = false,
): string | undefined {
  // Each end is read by itself: milliseconds win, seconds are multiplied by `SECOND`, and 0 counts
  // as not known.
  const start = readTime(item.start, item.startsAt);
  const end = readTime(item.end, item.endsAt);
  if (!start || !end) return undefined;
  return timeDateText(
    new Date(start),
    new Date(end),
    is12HourClock,
    isLiveEvent(item),
    Boolean(item.isLive),
    true,
    showOnlyHours,
  );
}

/** For those that run at a time of their own. */
export const hasTimeText = (item: RailItem): boolean =>
  isBroadcast(item) || isLiveEvent(item) || isChannel(item);
