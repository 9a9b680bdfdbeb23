import { useEffect, useEffectEvent } from 'react';
import { Device } from '@/base/device';
import { SECOND } from '@/base/time/units';
import { type ItemModel, ProgramModel } from '@/models/items';
import { playLive } from '@/models/rules/assetHelpers';
import type { PlayerInstance } from '@/player/core';
import { useStoreApi } from '@/state/store';
import { isSameItem } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';

const FIRST_DELAY = Device.isIos ? 1500 : 100;
const QUICK_TRIES = 10;
const LONGEST_DELAY = 15 * SECOND;

/** About every second, then slower: the middleware may be a while behind its own plan. */
const getDelay = (tries: number) =>
  Math.min(SECOND * 2 ** Math.max(0, tries - QUICK_TRIES), LONGEST_DELAY);

function hasPlayedToEnd(item: ItemModel, player: PlayerInstance): boolean {
  const instant = player.getUTCTimestamp(player.currentTime);
  return item instanceof ProgramModel && instant !== undefined && +instant >= item.getEndTime();
}

/**
 * Finds the programme that follows on a live channel, once the viewer has reached its beginning.
 * Only an answer with another programme counts, whatever the clock of the device says.
 */
export function useProgramEnd(
  session: PlayerSession,
  player: PlayerInstance | null,
  /** The viewer is on the way to something else. */
  isLeaving: boolean,
  onNext: (program: ProgramModel) => void,
): void {
  const store = useStoreApi();
  const { item, stream } = session;
  const isFollowed = !isLeaving && stream.streamType === 'LIVE' && item instanceof ProgramModel;
  const id = item.getId();

  const hasEnded = useEffectEvent(() => player !== null && hasPlayedToEnd(item, player));
  const findNext = useEffectEvent(async () => {
    const api = store.getState().appManager.getApi();
    const onAir = await api
      .fetchProgramDetail({ channelId: item.getChannelId() })
      .catch(() => undefined);
    return onAir && !isSameItem(onAir, item) ? playLive(onAir) : undefined;
  });
  const goOn = useEffectEvent(onNext);

  useEffect(() => {
    void id;
    if (!player || !isFollowed) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const ask = async (tries: number) => {
      const next = await findNext();
      if (isOver) return;
      if (next) goOn(next);
      else timer = setTimeout(() => ask(tries + 1), getDelay(tries));
    };
    const begin = () => {
      if (!timer) timer = setTimeout(() => ask(1), FIRST_DELAY);
    };
    const look = () => {
      if (hasEnded()) begin();
    };
    player.addEventListener('timeupdate', look);
    // Channels made of on-demand titles send one stream for each.
    player.addEventListener('ended', begin);
    return () => {
      isOver = true;
      clearTimeout(timer);
      player.removeEventListener('timeupdate', look);
      player.removeEventListener('ended', begin);
    };
  }, [player, isFollowed, id]);
}
