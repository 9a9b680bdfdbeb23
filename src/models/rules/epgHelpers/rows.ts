import { DAY } from '@/base/time/units';
import type { EpgItem } from '../../items/collections';
import type { ArchiveConfig, ProgramModel } from '../../items/programModel';
import { getTvTitle } from '../assetHelpers/tvTitle';
import { orderByChannelMap } from '../channelOrder';

interface ListedChannel {
  channelId: number;
}

/** Depth of the archive in whole days. */
export const getEpgMaxDaysBack = (config?: ArchiveConfig): number =>
  Math.round((config?.archiveSchedulesValidInMillis ?? 0) / DAY);

/** The favourites' rows first, in the favourites' order, then the others unless only those are asked for. */
export function orderItemsByFavChannelOrder<Row extends { channel: ListedChannel }>(
  rows: readonly Row[] = [],
  favorites: readonly ListedChannel[] = [],
  onlyFavorites = false,
): Row[] {
  const order = favorites.map(({ channelId }) => channelId);
  const isFavorite = ({ channel }: Row) => order.includes(channel.channelId);
  return orderByChannelMap(
    onlyFavorites ? rows.filter(isFavorite) : rows,
    order,
    ({ channel }) => channel.channelId,
  );
}

export function areFavoritesEqual(
  a: readonly ListedChannel[],
  b: readonly ListedChannel[],
  sameOrder = true,
): boolean {
  if (a.length !== b.length) return false;
  if (sameOrder) return a.every(({ channelId }, index) => channelId === b[index]?.channelId);
  const ids = new Set(b.map(({ channelId }) => channelId));
  return a.every(({ channelId }) => ids.has(channelId));
}

export interface EpgFilter {
  /** Name of a channel attribute that is a set of values; "date" is no such filter. */
  key: string;
  value: readonly unknown[];
}

/** A filter that no row passes changes nothing. */
export function customFilterAdapter<Row extends { channel: object }>(
  filters: readonly EpgFilter[],
  rows: Row[],
): Row[] {
  return filters.reduce((remaining, { key, value }) => {
    if (key === 'date') return remaining;
    const passing = remaining.filter(({ channel }) => {
      const attribute: unknown = Object.hasOwn(channel, key)
        ? Reflect.get(channel, key)
        : undefined;
      return attribute instanceof Set && value.some((entry) => attribute.has(entry));
    });
    return passing.length > 0 ? passing : remaining;
  }, rows);
}

/**
 * Names the programmes by their short show titles, "News (5)". The rows given stay as they are, for
 * the guide's cache shares and stores them; programmes that are renamed already pass unchanged.
 */
export const replaceEpgNames = <Row extends Pick<EpgItem, 'programs'>>(
  rows: readonly Row[],
): Row[] =>
  rows.map((row) => ({
    ...row,
    programs: row.programs.map((program) =>
      program.data.ownName === undefined
        ? program.copyWith({ name: getTvTitle(program), ownName: program.data.name ?? '' })
        : program,
    ),
  }));

/** The programme under its own name, for pages that add the episode number themselves. */
export const restoreOwnName = (program: ProgramModel): ProgramModel =>
  program.data.ownName === undefined
    ? program
    : program.copyWith({ name: program.data.ownName, ownName: undefined });

/** Leaves in each category only the channels in view. */
export function filterCategoriesChannelsByChannels<
  Category extends { channels: readonly ListedChannel[] },
>(
  categories: Category[] | undefined,
  channels: readonly ListedChannel[] | undefined,
): Category[] | undefined {
  if (!channels?.length) return categories;
  const ids = new Set(channels.map(({ channelId }) => channelId));
  return categories?.map((category) => ({
    ...category,
    channels: category.channels.filter(({ channelId }) => ids.has(channelId)),
  }));
}
