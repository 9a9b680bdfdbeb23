import { useState } from 'react';
import { type ItemModel, ProgramModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import { useLookUp } from '@/shared/form';
import { useStoreApi } from '@/state/store';
import { fetchWindow, findNeighbours, type Neighbours } from './neighbours';

interface Found extends Neighbours {
  channelId?: number;
}

/**
 * Asked for beside the stream. Of another programme on the channel only the archive is known. After a
 * failure the programme plays on without a way to its neighbours.
 */
export function useNeighbours(item: ItemModel, streamType: StreamService): Neighbours {
  const store = useStoreApi();
  const [last, setLast] = useState<Found>();
  const isOnChannel = streamType === 'LIVE' || streamType === 'ARCHIVE';

  const { answer: found } = useLookUp(
    [item.getId(), streamType],
    async (): Promise<Found | undefined> => {
      if (!(item instanceof ProgramModel) || !isOnChannel || !item.getStartTime()) return undefined;
      const answer = await fetchWindow(item, store.getState().appManager.getApi());
      return { channelId: item.getChannelId(), ...findNeighbours(answer, item) };
    },
  );
  if (found && found !== last) setLast(found);

  if (found) return found;
  const isSameChannel = last?.channelId !== undefined && last.channelId === item.getChannelId();
  return { archiveAvailable: isSameChannel && last.archiveAvailable };
}
