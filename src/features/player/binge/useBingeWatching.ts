import { APP_CONSTANTS } from '@/base/constants';
import type { ItemModel } from '@/models/items';
import { isLiveTv } from '@/models/rules/assetHelpers';
import type { PlayerInstance } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { useLookUp } from '@/shared/form';
import { type PlayerModalType, playerModalsEnum } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { getProgramTimes } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';
import { findNextItem } from './nextItem';

interface BingeInputs {
  session: PlayerSession;
  /** None while the viewer is on the way to something else. */
  player: PlayerInstance | null;
  /** A channel made of on-demand content. */
  isLiveVOD: boolean;
  modalType: PlayerModalType | null;
  setModalType: (type: PlayerModalType | null) => void;
}

const { bingeWatching, miniEpg } = playerModalsEnum;

/** On a channel the programme ends, not the stream. */
function getRemainingTime({ item }: PlayerSession, player: PlayerInstance, isLiveVOD: boolean) {
  if (!isLiveVOD) return player.duration - player.currentTime;
  const instant = player.getUTCTimestamp(player.currentTime)?.getTime() ?? Number.NaN;
  return (getProgramTimes(item)?.end ?? Number.NaN) - instant;
}

/** Looks up what follows the item, and offers it in the last seconds. */
export function useBingeWatching({
  session,
  player,
  isLiveVOD,
  modalType,
  setModalType,
}: BingeInputs): ItemModel | undefined {
  const store = useStoreApi();
  const { item, playerData, stream } = session;
  // A channel goes on by itself, also when its programme is over by the clock of the device.
  const isOnChannel = stream.streamType === 'LIVE' && !isLiveVOD;
  const { answer: next } = useLookUp(
    [item.getId(), stream.streamType, isLiveVOD],
    () => findNextItem(item, isLiveVOD, store.getState().appManager.getApi()),
    !playerData.isTrailer && !isOnChannel,
  );

  useEventListener(
    'timeupdate',
    () => {
      if (!next || !player?.currentTime || modalType === bingeWatching) return;
      // After a seek of a paused player.
      if (player.paused) return;
      // A viewer who is looking for another channel is not to be disturbed by the next programme.
      if (isLiveTv(next) && modalType === miniEpg) return;
      const remaining = getRemainingTime(session, player, isLiveVOD);
      if (remaining <= APP_CONSTANTS.BINGE_WATCHING_LOADING_DURATION) setModalType(bingeWatching);
    },
    player,
  );
  // It is offered anew once the viewer plays on.
  useEventListener(
    'pause',
    () => (modalType === bingeWatching ? setModalType(null) : undefined),
    player,
  );
  // The countdown would take away what the viewer has gone back to.
  useEventListener(
    'seeked',
    () => {
      if (!player || modalType !== bingeWatching) return;
      const remaining = getRemainingTime(session, player, isLiveVOD);
      if (remaining > APP_CONSTANTS.BINGE_WATCHING_LOADING_DURATION) setModalType(null);
    },
    player,
  );

  return next;
}
