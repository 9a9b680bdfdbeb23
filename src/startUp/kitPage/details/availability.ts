import { getDayAndMonth } from '@/base/time/digits';
import { SECOND } from '@/base/time/units';
import type { Asset } from '@/kit/guards/asset';
import {
  getIsPodcastSeries,
  isAnnouncedMovie,
  isBroadcast,
  isChannel,
  isFuture,
  isLive,
  isLiveEvent,
  isSeries,
} from '@/kit/guards/assetKinds';
import { dateTimeText } from '@/kit/utilities/timeTexts';

/** Key of the text on the button that plays the asset; nothing while it can't be played yet. */
export function getPlayText(asset: Asset): string | undefined {
  if (isFuture(asset) || isAnnouncedMovie(asset)) return undefined;
  if (isLive(asset) || isChannel(asset) || isLiveEvent(asset)) return 'watchLiveButton';
  if (getIsPodcastSeries(asset)) return 'playLatestEpisodeButton';
  if (isSeries(asset)) return 'playSeriesButton';
  return asset.continueWatchingOffset ? 'continueButton' : 'playButton';
}

/** When it runs, or from when on it is to be had; nothing for what is there at any time. */
export function getTimeText(asset: Asset): string | undefined {
  const { start, end, startsAt } = asset;
  if (isBroadcast(asset) && start && end) {
    return dateTimeText(new Date(start), new Date(end), false);
  }
  return isAnnouncedMovie(asset) && startsAt
    ? getDayAndMonth(new Date(startsAt * SECOND))
    : undefined;
}
