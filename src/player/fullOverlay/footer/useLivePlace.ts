import { useEffect, useEffectEvent, useRef } from 'react';
import { DVR_POINTS } from '@/kit/constants/sharedConstants';
import { useOnActiveState } from '@/kit/utilities/useOnActiveState';
import { appState } from '@/platform/appState';
import { SeekType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import type { TimeRange } from '../../core/types';
import { areProgramMetadataValid, isWithinInterval } from '../../hooks/times/windows';
import { absoluteSeek, PlayerUIState, usePlayerUIContext } from '../../overlayState/overlayState';

/** The ways to both ends of a live stream, and back to it when the viewer returns to the app. */
export function useLivePlace(player: PlayerInstance, range: TimeRange, isBlocked: boolean) {
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const left = useRef<{ isOnEdge: boolean; time: number }>(null);
  const readPlace = () => ({
    isOnEdge: state.isOnLiveEdge ?? player.isOnLiveEdge(),
    time: player.currentTime,
  });

  const goToLive = () => {
    dispatch?.(absoluteSeek(DVR_POINTS.END));
    // The archive of what is on air has no present of its own: past its end the application opens it.
    if (player.growing) player.seek(player.seekableRange.end + 1, SeekType.CURRENT_TIME);
    else player.seek(0, SeekType.TIMESHIFT);
  };
  const restart = () => {
    dispatch?.(absoluteSeek(DVR_POINTS.START));
    const { start, end } = range;
    if (!player.live) player.seek(0, SeekType.CURRENT_TIME);
    else if (player.timeshiftRange && !areProgramMetadataValid(start, end)) {
      player.seek(player.timeshiftRange.start, SeekType.CURRENT_TIME);
    } else if (Number.isFinite(start)) player.seek(start, SeekType.UTC);
  };

  const rememberFirst = useEffectEvent(() => {
    left.current = readPlace();
  });
  const follow = useEffectEvent((name: string) => {
    const { live, currentTime, isMetadataLoaded, timeshiftRange } = player;
    if (!live || !currentTime || !isMetadataLoaded) return;
    if (name !== 'active') left.current = readPlace();
    else if (
      left.current &&
      !(timeshiftRange && isWithinInterval(left.current.time, timeshiftRange))
    )
      goToLive();
  });
  useEffect(() => {
    rememberFirst();
    return appState.subscribe((name) => follow(name));
  }, []);
  // Reads whether it is live when the app becomes active: that changes without a drawing.
  useOnActiveState(!isBlocked, () => {
    if (!player.live) return;
    if (left.current?.isOnEdge) goToLive();
    player.play();
  });

  return { goToLive, restart };
}
