/*
 * Sorts assets into kinds, first by `type` and then, for broadcasts, by comparing `start` and
 * `end` with the clock. Every test takes null or undefined for an asset and answers false. The
 * announced kinds depend on the reasons in `blocked`, not on times.
 */
import { ASSET_TYPE, BLOCKING_REASON_TYPES } from '../constants/modelEnums';
import type { Asset } from './asset';
import type { Episode } from './episode';

/** The fields that sort assets into kinds; a record from outside may lack any of them. */
type Candidate =
  | (Partial<Pick<Asset, 'type' | 'start' | 'end' | 'blocked'>> &
      Partial<Pick<Episode, 'seriesType' | 'podcastName'>>)
  | null
  | undefined;

const makeTypeTest = (type: Asset['type']) => (asset: Candidate) => asset?.type === type;

export const isBroadcast = makeTypeTest(ASSET_TYPE.BROADCAST);
export const isChannel = makeTypeTest(ASSET_TYPE.CHANNEL);
export const isClip = makeTypeTest(ASSET_TYPE.CLIP);
export const isLiveEvent = makeTypeTest(ASSET_TYPE.LIVE_EVENT);
export const isMovie = makeTypeTest(ASSET_TYPE.MOVIE);
export const isEpisode = makeTypeTest(ASSET_TYPE.EPISODE);
export const isSeries = makeTypeTest(ASSET_TYPE.SERIES);
export const getIsPodcastSeries = makeTypeTest(ASSET_TYPE.PODCAST_SERIES);

/**
 * The name must be a string, though an empty one counts.
 */
export const getIsPodcastEpisode = (asset: Candidate): boolean =>
  isEpisode(asset) && asset?.seriesType === 'podcast' && typeof asset.podcastName === 'string';

// A time that is not known compares as false with any other, which null would not.
const readStart = (asset: Candidate) => asset?.start ?? Number.NaN;
const readEnd = (asset: Candidate) => asset?.end ?? Number.NaN;

export const isFuture = (asset: Candidate): boolean =>
  isBroadcast(asset) && readStart(asset) > Date.now();

/**
 * Both ends belong to the broadcast. With `start` 1000 and `end` 2000 it is future at 999, live
 * from 1000 to 2000 and catch-up from 2001. Without an `end`, a broadcast that has begun is
 * neither live nor catch-up.
 */
export function isLive(asset: Candidate): boolean {
  // Read once, so that both comparisons use the same instant.
  const now = Date.now();
  return isBroadcast(asset) && readStart(asset) <= now && readEnd(asset) >= now;
}

export function isCatchUp(asset: Candidate): boolean {
  const now = Date.now();
  return isBroadcast(asset) && readStart(asset) < now && readEnd(asset) < now;
}

/**
 * One matching entry is enough; a missing or empty list gives false.
 */
const isAnnounced = (asset: Candidate) =>
  Boolean(asset?.blocked?.some(({ reason }) => reason === BLOCKING_REASON_TYPES.BLOCKED_WINDOW));

export const isAnnouncedMovie = (asset: Candidate): boolean => isMovie(asset) && isAnnounced(asset);
export const isAnnouncedEpisode = (asset: Candidate): boolean =>
  isEpisode(asset) && isAnnounced(asset);
export const isAnnouncedSeries = (asset: Candidate): boolean =>
  isSeries(asset) && isAnnounced(asset);
