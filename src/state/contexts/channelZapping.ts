import type { ChannelItem } from '@/models/records/television';

interface ZapInputs {
  /** How many places to go on; negative: back. */
  step: number;
  rows: readonly ChannelItem[];
  /** No further rows can be loaded. */
  isWhole: boolean;
  /** Asked again after loading: the viewer may have changed the channel meanwhile. */
  getCurrentId: () => number | undefined;
  /** Gives the longer list, or nothing when it can't be had. */
  loadMore: () => Promise<readonly ChannelItem[]>;
}

/** Before the first row comes the last; after the last one the first, once all rows are there. */
function findNeighbour(
  rows: readonly ChannelItem[],
  currentId: number | undefined,
  step: number,
  isWhole: boolean,
): ChannelItem | undefined {
  const index = rows.findIndex(({ channel }) => channel.channelId === currentId);
  const target = index < 0 ? 0 : index + step;
  if (target < 0) return rows.at(-1);
  return rows[target] ?? (isWhole ? rows[0] : undefined);
}

/** The channel to go to from the current one; loads on where the known rows end. */
export async function zap({
  step,
  rows,
  isWhole,
  getCurrentId,
  loadMore,
}: ZapInputs): Promise<ChannelItem | undefined> {
  const neighbour = findNeighbour(rows, getCurrentId(), step, isWhole);
  if (neighbour || isWhole) return neighbour;
  const more = await loadMore();
  return findNeighbour(more.length > 0 ? more : rows, getCurrentId(), step, true);
}
