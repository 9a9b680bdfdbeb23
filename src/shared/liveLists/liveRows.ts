import { ProgramModel } from '@/models/items';
import type { EpgCategory } from '@/models/records/home';
import type { ChannelItem } from '@/models/records/television';
import {
  filterOutAdultItemsByCategories,
  isContentHidden,
  type ParentalLockConfig,
} from '@/models/rules/parentalControlRules';

export interface LiveRow extends Omit<ChannelItem, 'live' | 'next'> {
  live: ProgramModel;
  next: ProgramModel;
  getChannelId(): number;
}

const toRow = ({ live, next, ...item }: ChannelItem): LiveRow => ({
  ...item,
  live: new ProgramModel(live),
  next: new ProgramModel(next),
  getChannelId: () => item.channel.channelId,
});

/** The channels that the viewer may see now. */
export function createLiveRows(
  channels: readonly ChannelItem[],
  categories: readonly EpgCategory[],
  parentalLockConfig: ParentalLockConfig,
): LiveRow[] {
  const rows = channels.map(toRow);
  return filterOutAdultItemsByCategories(rows, categories, parentalLockConfig).filter(
    ({ live }) => !isContentHidden(live.isAdult(), parentalLockConfig),
  );
}

/** Nothing plays without an id, nor does a channel without a programme on air. */
export const isPlaying = ({ live }: LiveRow, id: number | undefined): boolean =>
  id !== undefined && live.getId() === id;
