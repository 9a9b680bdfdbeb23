import { useEffect, useEffectEvent, useState } from 'react';
import { type ItemModel, ProgramModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import { useStoreApi } from '@/state/store';
import { fetchWindow, findNeighbours, type Neighbours } from './neighbours';

interface Found extends Neighbours {
  key: string;
  channelId?: number;
}

const NOTHING: Found = { key: '', archiveAvailable: false };

/** Asked for beside the stream. Of another programme on the channel only the archive is known. */
export function useNeighbours(item: ItemModel, streamType: StreamService): Neighbours {
  const store = useStoreApi();
  const [found, setFound] = useState(NOTHING);
  const key = `${item.getId()} ${streamType}`;

  const look = useEffectEvent(async (isCurrent: () => boolean) => {
    const isOnChannel = streamType === 'LIVE' || streamType === 'ARCHIVE';
    if (!(item instanceof ProgramModel) || !isOnChannel || !item.getStartTime()) return;
    try {
      const answer = await fetchWindow(item, store.getState().appManager.getApi());
      if (!isCurrent()) return;
      const channelId = item.getChannelId();
      setFound({ key, channelId, ...findNeighbours(answer, item, streamType) });
    } catch {
      // The programme plays on without a way to its neighbours.
    }
  });
  useEffect(() => {
    void key;
    let isCurrent = true;
    void look(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [key]);

  if (found.key === key) return found;
  const isSameChannel = found.channelId !== undefined && found.channelId === item.getChannelId();
  return { archiveAvailable: isSameChannel && found.archiveAvailable };
}
