import { ProgramModel } from '@/models/items';
import type { ChannelItem } from '@/models/records/television';
import { itemHasEnded, playLive } from '@/models/rules/assetHelpers';
import type { ChannelsServiceValue } from '@/state/contexts';

type Service = Pick<ChannelsServiceValue, 'channels' | 'getChannel' | 'refreshChannels'>;

/** The known rows may end before the first channel that is not hidden. */
const MOST_PAGES = 5;

const hasEnded = ({ live }: ChannelItem) => Boolean(live && itemHasEnded(new ProgramModel(live)));

/**
 * What is on air so many channels further on. The list tells it, so that the stream can be asked for
 * at once; channels that the parental settings hide count as not there.
 */
export async function findChannel(
  step: number,
  getService: () => Service,
  isHidden: (channel: ChannelItem) => boolean,
): Promise<ProgramModel | undefined> {
  const look = async (rows: readonly ChannelItem[]) => {
    const shown = rows.filter((row) => !isHidden(row));
    return getService().getChannel(Math.round(step), shown);
  };
  let row = await look(getService().channels);
  for (let page = 1; row && isHidden(row) && page < MOST_PAGES; page++) {
    row = await look(getService().channels);
  }
  if (row && hasEnded(row)) row = await look(await getService().refreshChannels());
  return row?.live && !isHidden(row) ? playLive(new ProgramModel(row.live)) : undefined;
}
