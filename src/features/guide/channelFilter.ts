import { APP_CONSTANTS } from '@/base/constants';
import type { EpgCategory } from '@/models/records/home';
import { DEFAULT_LIST_MODE, filterCategoriesChannelsByChannels } from '@/models/rules/epgHelpers';

const { ALL, LIVE } = APP_CONSTANTS.EPG_LIST_TYPES;

interface ListedChannel {
  channelId: number;
}

/** A category with the viewer's tick. */
export interface GuideCategory extends EpgCategory {
  selected: boolean;
}

/** Leaves in each category only what the chosen list holds. */
export function filterCategoriesByListMode(
  categories: EpgCategory[],
  listMode: string,
  liveChannels: readonly ListedChannel[],
  favoriteChannels: readonly ListedChannel[],
): EpgCategory[] {
  if (listMode === ALL) return categories;
  const channels = listMode === LIVE ? liveChannels : favoriteChannels;
  return filterCategoriesChannelsByChannels(categories, channels) ?? [];
}

const listIds = ({ channels }: EpgCategory) => channels.map(({ channelId }) => channelId);

export interface ChannelFilter {
  channelIds: readonly number[];
  /** Ids of the ticked categories. */
  ticked: readonly number[];
}

export const NO_FILTER: ChannelFilter = { channelIds: [], ticked: [] };

/**
 * Ticks the category at this place, or takes its tick away. Its channels then go even if another
 * ticked category holds them; only when that would leave none, those of the others stay.
 */
export function toggleCategory(
  categories: readonly GuideCategory[],
  index: number,
  channelIds: readonly number[],
): ChannelFilter | undefined {
  const category = categories[index];
  if (!category) return undefined;
  const own = listIds(category);
  const others = categories.filter((other) => other.selected && other !== category);
  const ticked = others.map(({ id }) => id);
  if (!category.selected) {
    return { channelIds: [...new Set([...channelIds, ...own])], ticked: [...ticked, category.id] };
  }
  if (ticked.length === 0) return NO_FILTER;
  const rest = channelIds.filter((channelId) => !own.includes(channelId));
  return { channelIds: rest.length > 0 ? rest : [...new Set(others.flatMap(listIds))], ticked };
}

/** Whether the guide shows something else than it does by itself. */
export const isFilterUsed = (listMode: string, channelIds: readonly number[]): boolean =>
  channelIds.length > 0 || listMode !== DEFAULT_LIST_MODE;
