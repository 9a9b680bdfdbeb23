import { useState } from 'react';
import { type ItemModel, ProgramModel } from '@/models/items';
import { ON_DEMAND_CHANNEL } from '@/models/items/programMetaData';
import type { PlayerInstance } from '@/player/core';
import { type PlayerModalType, playerModalsEnum } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { useBingeWatching } from '../binge/useBingeWatching';
import { useLivePlayer } from '../live/useLivePlayer';
import type { ChangeItem } from '../live/useMoves';
import { usePlaybackReports } from '../reports/usePlaybackReports';
import type { GetStreamData } from '../session/itemSession';
import type { PlayerSession } from '../session/types';
import { useStreamEnd } from './useStreamEnd';
import { useTimeshift } from './useTimeshift';

interface PlayerDataInputs {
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
  // From the viewer's choice on, the end of the old picture leads nowhere any more.
  const isLeaving = isOutgoing || live.isMoving || live.isGateOpen;
  const staying = isLeaving ? null : player;
  // Its countdown would take away what the viewer has chosen.
  if (isLeaving && modalType === playerModalsEnum.bingeWatching) setModalType(null);
  const nextBingeItem = useBingeWatching({
    session,
    player: staying,
    isLiveVOD,
    modalType,
    setModalType,
  });

  useStreamEnd({ session, player: staying, nextBingeItem, setModalType, live });

  function playNextBingeItem(): void {
    setModalType(null);
    // Such a channel goes on by itself.
    if (!nextBingeItem || isLiveVOD) return;
    if (live.playNextItem) live.playNextItem();
    else live.playItem(nextBingeItem, { shouldRewindToStart: true });
  }

  return {
    ...live,
    ...timeshift,
    modalType,
    setModalType,
    changeItem,
    reportLeaving,
    isLiveVOD,
    nextBingeItem,
    playNextBingeItem,
    /** The viewer presses play. */
    playOn(): void {
      // The picture has ended: it would begin anew, until the countdown takes it away.
      if (modalType === playerModalsEnum.bingeWatching && player?.paused) playNextBingeItem();
      else timeshift.resume();
    },
  };
}

export type PlayerOperations = ReturnType<typeof usePlayerData>;
