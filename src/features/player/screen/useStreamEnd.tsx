import { useEffect, useEffectEvent, useRef } from 'react';
import { getOrientation } from '@/base/device';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { ItemModel } from '@/models/items';
import type { PlayerInstance } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { type PlayerModalType, playerModalsEnum } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { ConfirmationModal, useConfirmationModal } from '@/ui';
import type { useLivePlayer } from '../live/useLivePlayer';
import { isSameItem } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';

interface StreamEndInputs {
  session: PlayerSession;
  player: PlayerInstance | null;
  /** The viewer is choosing something else, or on the way to it. */
  isBusy: boolean;
  nextBingeItem: ItemModel | undefined;
  setModalType: (type: PlayerModalType | null) => void;
  live: Pick<ReturnType<typeof useLivePlayer>, 'playFollowingItem' | 'onBack'>;
}

interface Ending extends Pick<StreamEndInputs, 'session' | 'live'> {
  store: ReturnType<typeof useStoreApi>;
  dialogs: ReturnType<typeof useConfirmationModal>;
}

async function tellFailure(ending: Ending, error: unknown) {
  const { live, session, store, dialogs } = ending;
  const { setModalContent, whenFree } = dialogs;
  const isLandscape = (await getOrientation()).includes('LANDSCAPE');
  await whenFree();
  // By now the viewer may have gone on to something else.
  if (!isSameItem(store.getState().playerData?.item, session.item)) return;
  const closeThen = (next: () => void) => () => {
    setModalContent(null);
    next();
  };
  const leave = closeThen(live.onBack);
  setModalContent(
    <ConfirmationModal
      icon="warning_yellow_black"
      mode={isLandscape ? 'landscape' : 'portrait'}
      header={t('COMMON.INFORMATION_MSG')}
      message={getErrorMessage(error)}
      confirmLabel={t('COMMON.RETRY')}
      cancelLabel={t('COMMON.BACK')}
      onConfirm={closeThen(() => goOn(ending))}
      onCancel={leave}
      onClose={leave}
    />,
    leave,
  );
}

/** An archived programme leads to the one after it. */
function goOn(ending: Ending) {
  const { live } = ending;
  live.playFollowingItem().then(
    (isThere) => {
      if (!isThere) live.onBack();
    },
    (error) => tellFailure(ending, error),
  );
}

/** What the end of a stream leads to, unless the viewer finds something else. */
export function useStreamEnd({
  session,
  player,
  isBusy,
  nextBingeItem,
  setModalType,
  live,
}: StreamEndInputs): void {
  const store = useStoreApi();
  const dialogs = useConfirmationModal();
  const { streamType } = session.stream;
  /** Stands at its end. */
  const ended = useRef<PlayerInstance | null>(null);

  const lead = () => {
    if (isBusy || !player || ended.current !== player) return;
    // The panel's countdown goes on to the next item, also where the end came before the panel.
    if (nextBingeItem) {
      setModalType(playerModalsEnum.bingeWatching);
      return;
    }
    ended.current = null;
    if (streamType === 'ARCHIVE') goOn({ session, live, store, dialogs });
    // A channel of on-demand titles goes on with the next one by itself.
    else if (streamType !== 'LIVE' || player.live) live.onBack();
  };
  const leadLate = useEffectEvent(lead);
  useEffect(() => {
    if (!isBusy) leadLate();
  }, [isBusy]);

  const forget = () => {
    ended.current = null;
  };
  useEventListener('seeking', forget, player);
  useEventListener('playing', forget, player);
  useEventListener(
    'ended',
    () => {
      ended.current = player;
      lead();
    },
    player,
  );
}
