import type { ChannelBrief, ChannelBriefMap } from '@/models/rules/favoriteDevices';

/** A group of channels to choose from. */
export interface FavoriteCategory {
  title: string;
  value: string;
  /** That of all channels names one for each category that it is in. */
  channelIds: readonly number[];
}

/** What the viewer ticks; the row itself looks up whether it is ticked. */
export interface FavoriteChannelRow extends ChannelBrief {
  channelId: number;
}

/** The first category is that of all channels. It is the only one to offer those of no category. */
export function addChannelsWithoutCategory(
  [all, ...others]: readonly FavoriteCategory[],
  channelMap: ChannelBriefMap,
): readonly FavoriteCategory[] {
  if (!all) return [];
  const known = new Set(all.channelIds);
  const missing = [...channelMap.keys()].filter((id) => !known.has(id));
  return [{ ...all, channelIds: [...all.channelIds, ...missing] }, ...others];
}

const compareNames = (a: ChannelBrief, b: ChannelBrief) =>
  a.name === b.name ? 0 : a.name < b.name ? -1 : 1;

/** By name. Channels that the device doesn't have are left out. */
export const listChannelRows = (
  channelIds: readonly number[],
  channelMap: ChannelBriefMap,
): FavoriteChannelRow[] =>
  channelIds
    .flatMap((channelId) => {
      const channel = channelMap.get(channelId);
      return channel ? [{ ...channel, channelId }] : [];
    })
    .sort(compareNames);

export const countFavorites = (
  channelIds: readonly number[],
  favorites: ReadonlySet<number>,
): number => channelIds.reduce((count, id) => count + (favorites.has(id) ? 1 : 0), 0);

export const areAllFavorites = (
  rows: readonly FavoriteChannelRow[],
  favorites: ReadonlySet<number>,
): boolean => rows.every(({ channelId }) => favorites.has(channelId));

export const toggleFavorite = (list: readonly number[], channelId: number): number[] =>
  list.includes(channelId) ? list.filter((id) => id !== channelId) : [...list, channelId];

export const selectAll = (
  list: readonly number[],
  rows: readonly FavoriteChannelRow[],
): number[] => [...new Set([...list, ...rows.map(({ channelId }) => channelId)])];

export function deselectAll(
  list: readonly number[],
  rows: readonly FavoriteChannelRow[],
): number[] {
  const shown = new Set(rows.map(({ channelId }) => channelId));
  return list.filter((id) => !shown.has(id));
}
