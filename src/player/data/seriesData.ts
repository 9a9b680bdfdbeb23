/*
 * Works out which series an asset belongs to and where it stands among the episodes. getSeriesId
 * decides whether there is anything to look up, and createSeriesData puts together whatever has
 * arrived, first without seasons and then with them. Seasons are marked before the next episode is
 * sought, because that search starts from the marked one.
 */
import type { SeasonOfEpisodes } from '@/kit/clients/clientTypes';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import type { Episode } from '@/kit/guards/episode';
import type { PlayerSeason, PlayerSeriesData } from './types';

const NOTHING: PlayerSeriesData = {};

const isEpisode = ({ type }: Asset) => type === ASSET_TYPE.EPISODE;

/** Of the series that an asset is or belongs to. */
export function getSeriesId(asset: Asset | undefined): string | undefined {
  if (!asset || asset.isTrailer) return undefined;
  if (asset.type === ASSET_TYPE.SERIES) return asset.id;
  // An empty seriesId falls through to series as well, and an empty result counts as none.
  return isEpisode(asset) ? asset.seriesId || asset.series || undefined : undefined;
}

/**
 * Without an id no season is marked, as long as the episodes have ids of their own.
 */
const markSeasons = (seasons: SeasonOfEpisodes[], episodeId: string | undefined): PlayerSeason[] =>
  seasons.map((season) => ({
    ...season,
    isCurrent: season.episodes.some(({ id }) => id === episodeId),
  }));

/** The last episode of a season leads to the first of the next one. */
function findNext(seasons: PlayerSeason[], { episodeNumber }: Asset): Episode | undefined {
  // The caller has made sure that a season is marked, so the index is never -1 here.
  const current = seasons.findIndex(({ isCurrent }) => isCurrent);
  const episodes = seasons[current]?.episodes ?? [];
  // With episodes 1, 2 and 4, number 4 leads to the next season, while 2 looks for 3 and finds
  // nothing. A missing number becomes NaN, which equals no episode number.
  return episodeNumber === episodes.at(-1)?.episodeNumber
    ? seasons[current + 1]?.episodes[0]
    : episodes.find((one) => one.episodeNumber === (episodeNumber ?? Number.NaN) + 1);
}

/** What is known so far of the series around an asset. */
export function createSeriesData(
  asset: Asset | undefined,
  series: Asset | undefined,
  seasons: SeasonOfEpisodes[] | undefined,
): PlayerSeriesData {
  if (!asset || getSeriesId(asset) === undefined) return NOTHING;
  if (!seasons) return { series };
  if (isEpisode(asset)) {
    const marked = markSeasons(seasons, asset.id);
    // An episode that no season holds has no known place, so neither it nor a next one is named.
    if (!marked.some(({ isCurrent }) => isCurrent)) return { series, seasons: marked };
    const nextEpisode = findNext(marked, asset);
    return { series, seasons: marked, currentEpisode: asset, nextEpisode };
  }
  // For the series itself, the first two episodes of its first season stand for the current and
  // the next one; a season of one episode leaves the next undefined.
  const [currentEpisode, nextEpisode] = seasons[0]?.episodes ?? [];
  return { series, seasons: markSeasons(seasons, currentEpisode?.id), currentEpisode, nextEpisode };
}
