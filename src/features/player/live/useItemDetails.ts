import { useEffect, useEffectEvent } from 'react';
import { type ItemModel, ProgramModel } from '@/models/items';
import { useStoreApi } from '@/state/store';
import { isSameItem } from '../rules/playerHelpers';
import type { ChangeItem } from './useMoves';

/** Gives the function that asks for the item again, as after it was recorded. */
export function useItemDetails(item: ItemModel, changeItem: ChangeItem): () => Promise<void> {
  const store = useStoreApi();

  const refreshDetailItem = async () => {
    const { appManager } = store.getState();
    const detail = await appManager
      .getApi()
      .fetchProgramDetail({ scheduleId: item.getId() })
      .catch(() => undefined);
    // By now the viewer may have gone on to another one.
    const current = store.getState().playerData?.item;
    if (detail && isSameItem(detail, current)) changeItem(detail, { isLiveRecording: true });
  };

  const complete = useEffectEvent(() => {
    if (!(item instanceof ProgramModel) || !item.getStartTime()) return;
    // Lists tell less of a programme than the player wants to know.
    if (item.isSeekingForbidden() === undefined) void refreshDetailItem();
  });
  const id = item.getId();
  useEffect(() => {
    void id;
    complete();
  }, [id]);

  return refreshDetailItem;
}
