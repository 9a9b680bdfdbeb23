/*
 * Finds what can play after an item. findNextItem chooses the way: archived programmes and
 * on-demand channels look through the show times of their channel, items with a series id load the
 * series and leave the choice to findNextEpisode, and the rest get nothing. findNextEpisode makes
 * no requests itself.
 */
import type { Api } from '@/data/api';
import type {
  EpisodeModel,
  ItemModel,
  ProgramModel,
  SeasonModel,
  SeriesModel,
} from '@/models/items';
import { isArchive, isLiveTv } from '@/models/rules/assetHelpers';
import { isSameId, isSameItem } from '../rules/playerHelpers';

/** Of the record behind an episode. */
interface EpisodeDetail {
  serieId?: number;
  serieSeasonId?: number;
  seasonNumber?: number;
}

/**
 * Metadata without a detail gives an empty object, so the fields read as undefined.
 */
const getDetail = (item: ItemModel): EpisodeDetail =>
  'detail' in item.getMetaData() ? (item.getMetaData() as { detail: EpisodeDetail }).detail : {};

const getNumber = (episode: EpisodeModel) => episode.getRawData().episodeNumber ?? 0;

/**
 * Sorts a copy, since sort works in place and would reorder the season's own list.
 */
export const getSortedEpisodes = ({ episodes }: SeasonModel): EpisodeModel[] =>
  [...episodes].sort((one, other) => getNumber(one) - getNumber(other));

/** The next one of its season, else the first of the season that follows by number. */
export function findNextEpisode(
  { seasons }: Pick<SeriesModel, 'seasons'>,
  item: ItemModel,
): EpisodeModel | undefined {
  // NaN plus one equals no season number, so an item without one never moves on to another season.
  const { serieSeasonId, seasonNumber = Number.NaN } = getDetail(item);
  const current =
    seasons.length === 1 ? seasons[0] : seasons.find(({ season }) => season.id === serieSeasonId);
  if (!current) return undefined;
  const episodes = getSortedEpisodes(current);
  const place = episodes.findIndex((episode) => isSameItem(episode, item));
  // Without this, -1 would pass the next check and offer the first episode.
  if (place < 0) return undefined;
  if (place < episodes.length - 1) return episodes[place + 1];
  // Only the number directly above counts: after season 2, a season 4 is not taken.
  const next = seasons.find(({ season }) => season.seasonNumber === seasonNumber + 1);
  return next && getSortedEpisodes(next)[0];
}

async function findNextProgramme(
  item: ProgramModel,
  api: Pick<Api, 'fetchShowTimes'>,
): Promise<ProgramModel | undefined> {
  const channelId = item.getChannelId();
  const programmes = await api.fetchShowTimes({ channelId, endTime: item.getStartTime() });
  // The first match wins without sorting, so this counts on an answer in order of time.
  return programmes.find(
    (programme) =>
      isSameId(programme.getChannelId(), channelId) &&
      programme.getStartTime() >= item.getEndTime(),
  );
}

/** What may follow the item by itself. Never fails: without an answer nothing is offered. */
export async function findNextItem(
  item: ItemModel,
  isLiveVOD: boolean,
  api: Pick<Api, 'fetchShowTimes' | 'fetchSeries'>,
): Promise<ItemModel | undefined> {
  try {
    // The await keeps a rejected request inside this try.
    if (isArchive(item) || isLiveVOD) return await findNextProgramme(item as ProgramModel, api);
    const { serieId } = getDetail(item);
    if (isLiveTv(item) || !serieId) return undefined;
    return findNextEpisode(await api.fetchSeries(serieId), item);
  } catch (error) {
    console.warn('Could not find what follows', error instanceof Error ? error.name : '');
    return undefined;
  }
}
