import { useState } from 'react';
import { ProgramModel } from '@/models/items';
import { ON_DEMAND_CHANNEL } from '@/models/items/programMetaData';
import type { PlayerInstance } from '@/player/core';
import { type PlayerModalType, type PlayRequest, playerModalsEnum } from '@/shared/player';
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
  playerData: PlayRequest;
  session: PlayerSession;
  player: PlayerInstance | null;
  /** The viewer has gone on to another item. */
  isOutgoing: boolean;
  getStreamData: GetStreamData;
  onClose: () => void;
}

/** All that the player does with its item: what follows, how far it was seen, and what lies over it. */
export function usePlayerData({
  playerData,
  session,
  player,
  isOutgoing,
  getStreamData,
  onClose,
}: PlayerDataInputs) {
  const store = useStoreApi();
  const { item } = playerData;
  const [isBarHeld, setBarHeld] = useState(false);
  const [modalType, setModalType] = useState<PlayerModalType | null>(null);
  const { streamType } = session.stream;

  const changeItem: ChangeItem = (next, { shouldRewindToStart, isLiveRecording } = {}) => {
    const { playerData: last, setPlayerData } = store.getState();
    // Nothing else of the old record fits another item.
    setPlayerData(
      isLiveRecording
        ? { ...last, item: next, isLiveRecording }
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
  // From the viewer's choice on, the end of the old picture leads nowhere any more. The same programme
  // may have been chosen again, as live television.
  const isLeaving = playerData !== session.playerData || live.isMoving || live.isGateOpen;
  const isBusy = isLeaving || isBarHeld;
  // Its countdown would take away what the viewer has chosen.
  if (isBusy && modalType === playerModalsEnum.bingeWatching) setModalType(null);
  const nextBingeItem = useBingeWatching({
    session,
    player: isBusy ? null : player,
    isLiveVOD,
    modalType,
    setModalType,
  });

  useStreamEnd({
    session,
    player,
    isBusy: isBusy || modalType === playerModalsEnum.miniEpg,
    nextBingeItem,
    setModalType,
    live,
  });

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
    isBarHeld,
    setBarHeld,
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
