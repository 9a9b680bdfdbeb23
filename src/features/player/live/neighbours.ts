import { HOUR } from '@/base/time/units';
import type { Api } from '@/data/api';
import type { AnyProgramModel, ProgramModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import { isSameId, isSameItem } from '../rules/playerHelpers';

const WINDOW_EACH_SIDE = 6 * HOUR;
const WINDOW_LIMIT = 1000;

export interface Neighbours {
  archiveAvailable: boolean;
  /** Those that can be played. */
  next?: ProgramModel;
  previous?: ProgramModel;
  /** What came before on the channel, whether or not it can still be had. */
  before?: ProgramModel;
  /**
   * What comes after on a channel with an archive. Once the item has ended this one is on air, even if
   * the clock of the device is behind.
   */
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
export function findNeighbours(
  { items }: EpgResult,
  item: AnyProgramModel,
  streamType: StreamService,
): Neighbours {
  const row = items.find(({ channel }) => isSameId(channel.channelId, item.getChannelId()));
  const place = row?.programs.findIndex((program) => isSameItem(program, item)) ?? -1;
  const before = place > 0 ? row?.programs[place - 1] : undefined;
  if (!row?.channel.hasArchive) return { archiveAvailable: false, before };

  const after = place >= 0 ? row.programs[place + 1] : undefined;
  const isNextThere = streamType === 'ARCHIVE' && after?.getScheduleStatus() !== 'future';
  const isPreviousThere = before?.getScheduleStatus() === 'archive' || before?.hasArchive();
  return {
    archiveAvailable: true,
    next: isNextThere ? after : undefined,
    previous: isPreviousThere ? before : undefined,
    before,
    following: after,
  };
}
