import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { type ItemModel, ProgramModel } from '@/models/items';
import type { ChannelItem } from '@/models/records/television';
import { playLive } from '@/models/rules/assetHelpers';
import type { PlayerInstance } from '@/player/core';
import { DEFAULT_LIMIT, DEFAULT_WEB_LIMIT } from '@/shared/liveLists';
import { createLiveRows } from '@/shared/liveLists/liveRows';
import { ChannelsServiceContext } from '@/state/contexts';
import { logEvent, useStoreApi } from '@/state/store';
import { isSameItem } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';
import { findChannel } from './findChannel';
import { fetchWindow, findNeighbours } from './neighbours';
import { useNeighbours } from './useNeighbours';
import { useParentalGate } from './useParentalGate';
import { useProgramEnd } from './useProgramEnd';

const SWIPE_DELAY = 400;
const CHANNELS_DELAY = 1000;

export interface ChangeOptions {
  shouldRewindToStart?: boolean;
  /** The item has only been asked for again; its stream goes on. */
  isLiveRecording?: boolean;
}

export type ChangeItem = (item: ItemModel, options?: ChangeOptions) => void;

interface LivePlayerInputs {
  /** What the viewer wants to see; its stream may still be on the way. */
  item: ItemModel;
  session: PlayerSession;
  player: PlayerInstance | null;
  changeItem: ChangeItem;
  onClose: () => void;
}

/** The television side of the player: its channels and programmes, and the PIN in front of them. */
export function useLivePlayer({ item, session, player, changeItem, onClose }: LivePlayerInputs) {
  const store = useStoreApi();
  const channels = use(ChannelsServiceContext);
  const { isGateOpen, passGate } = useParentalGate(onClose);
  const neighbours = useNeighbours(item, session.stream.streamType);
  const [isMoving, setMoving] = useState(false);
  /** A later move makes the ones before it pointless. */
  const latestMove = useRef(0);
  const swipe = useRef<ReturnType<typeof setTimeout>>(undefined);
  const getApi = () => store.getState().appManager.getApi();

  /**
   * Looks a programme up and plays it. When there is none, or the look-up fails, everything stays as
   * it is: the answer is false, or the failure. A later move has its own answer.
   */
  async function move(
    find: () => Promise<ItemModel | undefined>,
    options?: ChangeOptions,
  ): Promise<boolean> {
    latestMove.current += 1;
    const number = latestMove.current;
    setMoving(true);
    const [found] = await Promise.allSettled([find()]);
    if (number !== latestMove.current) return true;
    setMoving(false);
    if (found.status === 'rejected') throw found.reason;
    const program = found.value;
    if (!program) return false;
    passGate(program, (passed) => changeItem(passed, options));
    return true;
  }

  function play(program: ItemModel, options?: ChangeOptions) {
    store.getState().setContinueWatchingEnabled(false);
    void move(async () => program, options);
  }

  const isHidden = (channel: ChannelItem) => {
    const { categories, parentalLockConfig } = store.getState();
    return !channel.live || createLiveRows([channel], categories, parentalLockConfig).length === 0;
  };

  async function zap(step: number) {
    if (channels.getState().channelsAreLoading) return;
    const find = async () => {
      const program = await findChannel(step, channels.getState, isHidden);
      if (!program || program.getChannelId() === item.getChannelId()) return undefined;
      logEvent({
        type: 'navigation',
        subtype: 'channelChange',
        content1: item.getChannelId(),
        content2: program.getChannelId(),
      });
      return program;
    };
    // The channel that plays stays.
    await move(find).catch(() => {});
  }

  const refreshDetailItem = async () => {
    const detail = await getApi()
      .fetchProgramDetail({ scheduleId: item.getId() })
      .catch(() => undefined);
    // By now the viewer may have gone on to another one.
    const current = store.getState().playerData?.item;
    if (detail && isSameItem(detail, current)) changeItem(detail, { isLiveRecording: true });
  };

  const followItem = useEffectEvent(() => {
    if (!(item instanceof ProgramModel) || !item.getStartTime()) return;
    channels.getState().setChannelData(item.getChannelId(), item.getStartTime());
    // Lists tell less of a programme than the player wants to know.
    if (item.isSeekingForbidden() === undefined) void refreshDetailItem();
  });
  const id = item.getId();
  useEffect(() => {
    void id;
    followItem();
  }, [id]);

  // Needed with the first swipe, and long: the first picture comes before it.
  const loadChannels = useEffectEvent(() => {
    if (!(item instanceof ProgramModel)) return;
    void channels.getState().initialize({
      list: APP_CONSTANTS.DEFAULT_MINI_EPG_LIST_MODE,
      limit: Device.isWeb ? DEFAULT_WEB_LIMIT : DEFAULT_LIMIT,
    });
  });
  useEffect(() => {
    void id;
    const timer = setTimeout(() => loadChannels(), CHANNELS_DELAY);
    return () => clearTimeout(timer);
  }, [id]);

  const leave = useEffectEvent(() => {
    latestMove.current += 1;
    clearTimeout(swipe.current);
    // The next opening of the player is to know what is on by then.
    channels.getState().reset();
  });
  useEffect(() => () => leave(), []);

  const isLeaving = isGateOpen || !isSameItem(item, session.item);
  useProgramEnd(session, player, isLeaving, (program) =>
    passGate(program, (passed) => changeItem(passed)),
  );

  const { archiveAvailable, next, previous, before } = neighbours;
  return {
    archiveAvailable,
    /** The programme that a jump back from the start of this one would enter. */
    before,
    isGateOpen,
    isMoving,
    refreshDetailItem,
    playNextItem: next && (() => play(next, { shouldRewindToStart: true })),
    playPreviousItem: previous && (() => play(previous)),
    playItem: play,

    /** What comes after an archived programme that has been seen to its end. */
    playFollowingItem: () =>
      move(
        async () => {
          if (!(item instanceof ProgramModel)) return undefined;
          return findNeighbours(await fetchWindow(item, getApi()), item, 'ARCHIVE').following;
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

    onHorizontalGesture(step: number): void {
      clearTimeout(swipe.current);
      swipe.current = setTimeout(() => zap(step), SWIPE_DELAY);
    },

    onBack: onClose,
  };
}
