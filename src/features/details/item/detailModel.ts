import {
  EpisodeModel,
  ITEM_TYPES,
  type ItemModel,
  ProgramModel,
  type SeasonModel,
  type SeriesModel,
} from '@/models/items';
import { isArchive } from '@/models/rules/assetHelpers';
import { getFirstEpisode, itemCanBePlayed } from '@/models/rules/recordingHelpers';

/** What the details of an item are drawn from, worked out for one moment. */
export interface DetailModel {
  item: ItemModel;
  /** What a press on play leads to. */
  itemToPlay: ItemModel | undefined;
  canBePlayed: boolean;
  /** Seasons, episodes, recordings or showings below the item, in their order. */
  list: { titleKey: string; items: readonly ItemModel[] } | undefined;
  hasTrailer: boolean;
}

const getOrder = (item: ItemModel): number => {
  if (item instanceof EpisodeModel) return item.getEpisodeNumber() ?? 0;
  return 'getStartTime' in item ? item.getStartTime() : 0;
};

export const sortEpisodes = (a: ItemModel, b: ItemModel): number => getOrder(a) - getOrder(b);

/** A copy in ascending order: the list itself is shared with other pages. */
export const getEpisodes = (item: ItemModel): readonly ItemModel[] | undefined =>
  'episodes' in item ? [...item.episodes].sort(sortEpisodes) : undefined;

/** Extras without a number, or with 0, stand after the seasons. */
const getSeasonOrder = (season: SeasonModel) => season.getSeasonNumber() || Number.MAX_SAFE_INTEGER;

/** The middleware gives them in any order. */
export const getSeasons = ({ seasons }: SeriesModel): readonly SeasonModel[] =>
  [...seasons].sort((a, b) => getSeasonOrder(a) - getSeasonOrder(b));

function getList(item: ItemModel): DetailModel['list'] {
  if (item.modelType === ITEM_TYPES.SERIES) {
    return { titleKey: 'COMMON.SEASONS', items: getSeasons(item) };
  }
  const items = getEpisodes(item);
  return items && { titleKey: 'COMMON.EPISODES', items };
}

const getSeasonOpener = (season: SeasonModel | undefined) => getFirstEpisode(season?.episodes);

function getItemToPlay(item: ItemModel): ItemModel | undefined {
  switch (item.modelType) {
    case ITEM_TYPES.SERIES:
      return getSeasonOpener(getSeasons(item)[0]);
    case ITEM_TYPES.SEASON:
      return getSeasonOpener(item);
    case ITEM_TYPES.TV_SERIES:
      return item.episodes[0];
    case ITEM_TYPES.RECORDING:
      // As long as the archive has it, the programme plays from there.
      return item instanceof ProgramModel && item.getScheduleStatus() === 'archive'
        ? item.copyWith({})
        : item;
    default:
      return item;
  }
}

function canBePlayed(item: ItemModel, now: number): boolean {
  const target = item.modelType === ITEM_TYPES.TV_SERIES ? item.episodes[0] : item;
  if (!target) return false;
  if (target instanceof ProgramModel && isArchive(target)) return target.isArchivePlayable(now);
  return itemCanBePlayed(target);
}

export function getDetailModel(item: ItemModel, now: number): DetailModel {
  const itemToPlay = getItemToPlay(item);
  const isPlayable = itemToPlay !== undefined && canBePlayed(item, now);
  const { trailer } = ('data' in item && item.data ? item.data : {}) as { trailer?: unknown };
  return {
    item,
    itemToPlay,
    canBePlayed: isPlayable,
    list: getList(item),
    // Without something to play there is no stream to ask the trailer of.
    hasTrailer: Boolean(trailer) && isPlayable,
  };
}

/** What a row of a list plays; nothing where it only leads to its details. */
export function getRowItemToPlay(item: ItemModel, now: number): ItemModel | undefined {
  switch (item.modelType) {
    case ITEM_TYPES.EPISODE:
      return item;
    case ITEM_TYPES.SEASON:
      return getSeasonOpener(item);
    case ITEM_TYPES.TV:
      return item.getStartTime() <= now ? item : undefined;
    default:
      return undefined;
  }
}
