import { HOUR } from '@/base/time/units';
import type { Api } from '@/data/api';
import type { AnyProgramModel, ProgramModel } from '@/models/items';
import { isSameId, isSameItem } from '../rules/playerHelpers';

const WINDOW_EACH_SIDE = 6 * HOUR;
const WINDOW_LIMIT = 1000;

export interface Neighbours {
  archiveAvailable: boolean;
  /** Missing when it can't be played any more. */
  previous?: ProgramModel;
  /** What came before on the channel, whether or not it can still be had. */
  before?: ProgramModel;
  /** What comes after on a channel with an archive: to be played once the item has ended. */
  following?: ProgramModel;
}

type EpgResult = Awaited<ReturnType<Api['fetchEpg']>>;

export const fetchWindow = (
  item: AnyProgramModel,
  api: Pick<Api, 'fetchEpg'>,
): Promise<EpgResult> =>
  api.fetchEpg({
    from: item.getStartTime() - WINDOW_EACH_SIDE,
    to: item.getEndTime() + WINDOW_EACH_SIDE,
    limit: WINDOW_LIMIT,
    channelIds: String(item.getChannelId()),
  });

/** The programmes around the item on its channel. */
export function findNeighbours({ items }: EpgResult, item: AnyProgramModel): Neighbours {
  const row = items.find(({ channel }) => isSameId(channel.channelId, item.getChannelId()));
  const place = row?.programs.findIndex((program) => isSameItem(program, item)) ?? -1;
  const before = place > 0 ? row?.programs[place - 1] : undefined;
  if (!row?.channel.hasArchive) return { archiveAvailable: false, before };

  const after = place >= 0 ? row.programs[place + 1] : undefined;
  // It begins where the item ends, whatever the clock of the device says. After a gap only that can tell.
  const hasBegun =
    after && (after.getStartTime() <= item.getEndTime() || after.getScheduleStatus() !== 'future');
  const isPreviousThere = before?.getScheduleStatus() === 'archive' || before?.hasArchive();
  return {
    archiveAvailable: true,
    previous: isPreviousThere ? before : undefined,
    before,
    following: hasBegun ? after : undefined,
  };
}
