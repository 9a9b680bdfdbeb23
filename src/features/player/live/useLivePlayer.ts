import { type ItemModel, ProgramModel } from '@/models/items';
import { playLive } from '@/models/rules/assetHelpers';
import type { PlayerEventName, PlayerInstance } from '@/player/core';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';
import { useStoreApi } from '@/state/store';
import { isSameItem } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';
import { fetchWindow, findNeighbours } from './neighbours';
import { useChannelList } from './useChannelList';
import { useItemDetails } from './useItemDetails';
import { type ChangeItem, useMoves } from './useMoves';
import { useNeighbours } from './useNeighbours';
import { useParentalGate } from './useParentalGate';
import { useProgramEnd } from './useProgramEnd';
import { useZapping } from './useZapping';

interface LivePlayerInputs {
  /** What the viewer wants to see; its stream may still be on the way. */
  item: ItemModel;
  session: PlayerSession;
  player: PlayerInstance | null;
  changeItem: ChangeItem;
  onClose: () => void;
}

const GROWTH_EVENTS: PlayerEventName[] = ['loadedmetadata', 'timeupdate', 'ended'];

const readGrowth = (player: PlayerInstance | null | undefined) => ({
  isGrowing: player?.growing ?? false,
});

/** The television side of the player: its channels and programmes, and the PIN in front of them. */
export function useLivePlayer({ item, session, player, changeItem, onClose }: LivePlayerInputs) {
  const store = useStoreApi();
  const getApi = () => store.getState().appManager.getApi();
  const { isGateOpen, passGate } = useParentalGate(onClose);
  const { streamType } = session.stream;
  const { archiveAvailable, previous, before, following } = useNeighbours(item, streamType);
  // The stream tells when its programme is over; the clock of the device may be wrong.
  const { isGrowing } = usePlayerSnapshot(player, GROWTH_EVENTS, readGrowth);
  const next = streamType === 'ARCHIVE' && !isGrowing ? following : undefined;
  const { isMoving, move, play } = useMoves(passGate, changeItem);
  const onHorizontalGesture = useZapping(item, move);
  useChannelList(item);
  const refreshDetailItem = useItemDetails(item, changeItem);

  const isLeaving = isGateOpen || !isSameItem(item, session.item);
  useProgramEnd(session, player, isLeaving, (program) =>
    passGate(program, (passed) => changeItem(passed)),
  );

  return {
    archiveAvailable,
    /** The programme that a jump back from the start of this one would enter. */
    before,
    isGateOpen,
    isMoving,
    refreshDetailItem,
    playNextItem: next && (() => play(next, { shouldRewindToStart: true })),
    // By a clock that is behind it may still be on air, and the channel would just go on.
    playPreviousItem: previous && (() => play(previous, { shouldRewindToStart: true })),
    playItem: play,

    /** What comes after an archived programme that has been seen to its end. */
    playFollowingItem: () =>
      move(
        async () => {
          if (!(item instanceof ProgramModel)) return undefined;
          return findNeighbours(await fetchWindow(item, getApi()), item).following;
        },
        { shouldRewindToStart: true },
      ),

    async switchToLive(): Promise<void> {
      store.getState().setContinueWatchingEnabled(false);
      await move(async () => {
        const onAir = await getApi().fetchProgramDetail({ channelId: item.getChannelId() });
        return onAir && playLive(onAir);
      });
    },

    onHorizontalGesture,
    onBack: onClose,
  };
}
