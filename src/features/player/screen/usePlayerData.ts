import { useState } from 'react';
import { type ItemModel, ProgramModel } from '@/models/items';
import { ON_DEMAND_CHANNEL } from '@/models/items/programMetaData';
import type { PlayerInstance } from '@/player/core';
import { useEventListener } from '@/player/ui/useEventListener';
import { type PlayerModalType, playerModalsEnum } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { useBingeWatching } from '../binge/useBingeWatching';
import { type ChangeItem, useLivePlayer } from '../live/useLivePlayer';
import { usePlaybackReports } from '../reports/usePlaybackReports';
import type { GetStreamData } from '../session/streamSession';
import type { PlayerSession } from '../session/types';
import { useTimeshift } from './useTimeshift';

export interface PlayerDataInputs {
  /** What the viewer wants to see; its stream may still be on the way. */
  item: ItemModel;
  session: PlayerSession;
  player: PlayerInstance | null;
  /** The viewer has gone on to another item. */
  isOutgoing: boolean;
  getStreamData: GetStreamData;
  onClose: () => void;
}

/** All that the player does with its item: what follows, how far it was seen, and what lies over it. */
export function usePlayerData({
  item,
  session,
  player,
  isOutgoing,
  getStreamData,
  onClose,
}: PlayerDataInputs) {
  const store = useStoreApi();
  const [modalType, setModalType] = useState<PlayerModalType | null>(null);
  const { streamType } = session.stream;

  const changeItem: ChangeItem = (next, { shouldRewindToStart, isLiveRecording } = {}) => {
    const { playerData, setPlayerData } = store.getState();
    // Nothing else of the old record fits another item.
    setPlayerData(
      isLiveRecording
        ? { ...playerData, item: next, isLiveRecording }
        : { item: next, shouldRewindToStart },
    );
  };

  const live = useLivePlayer({ item, session, player, changeItem, onClose });
  const { archiveAvailable } = live;
  const timeshift = useTimeshift({ session, player, archiveAvailable, getStreamData });
  const { reportLeaving } = usePlaybackReports(session, isOutgoing ? null : player);

  const isLiveVOD =
    streamType === 'LIVE' &&
    item instanceof ProgramModel &&
    item.getChannelType() === ON_DEMAND_CHANNEL;
  const { isMoving } = live;
  const nextBingeItem = useBingeWatching({
    session,
    player,
    isLiveVOD,
    isMoving,
    modalType,
    setModalType,
  });

  useEventListener(
    'ended',
    async () => {
      if (!player) return;
      // The panel's countdown goes on to the next item, also where the end came before the panel.
      if (nextBingeItem) {
        setModalType(playerModalsEnum.bingeWatching);
        return;
      }
      // A channel of on-demand titles goes on with the next one by itself.
      if (streamType === 'LIVE' && !player.live) return;
      if (streamType === 'ARCHIVE' && (await live.playFollowingItem())) return;
      live.onBack();
    },
    player,
  );

  return {
    ...live,
    ...timeshift,
    modalType,
    setModalType,
    changeItem,
    reportLeaving,
    isLiveVOD,
    nextBingeItem,
    playNextBingeItem(): void {
      setModalType(null);
      // Such a channel goes on by itself.
      if (!nextBingeItem || isLiveVOD) return;
      if (live.playNextItem) live.playNextItem();
      else live.playItem(nextBingeItem, { shouldRewindToStart: true });
    },
  };
}

export type PlayerOperations = ReturnType<typeof usePlayerData>;
