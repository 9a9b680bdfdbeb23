import { useRef } from 'react';
import { Device } from '@/base/device';
import { SECOND } from '@/base/time/units';
import { ErrorCodes, type PlayerInstance, SeekType } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { useStoreApi } from '@/state/store';
import { shouldSwitchToTimeshift } from '../rules/playerHelpers';
import type { GetStreamData } from '../session/itemSession';
import type { PlayerSession } from '../session/types';

/** How far the picture of a live stream is behind its clock there. */
const CLOCK_LAG = Device.isIos ? 46 * SECOND : 0;

interface TimeshiftInputs {
  session: PlayerSession;
  player: PlayerInstance | null;
  archiveAvailable: boolean;
  getStreamData: GetStreamData;
}

/** Only a stream that has moved was paused at some place. */
interface Place {
  player: PlayerInstance | null;
  /** Epoch milliseconds, of a live stream that stands. */
  pausedAt?: number;
}

/** The roads from a live channel into its archive, and the one road back from any pause. */
export function useTimeshift({
  session,
  player,
  archiveAvailable,
  getStreamData,
}: TimeshiftInputs) {
  const store = useStoreApi();
  const place = useRef<Place>({ player: null });
  const { streamType, startTime, startPositionType } = session.stream;
  const { offline } = session.playerData;

  /** Guests, and channels without an archive, have nothing but the live stream. */
  const canSwitchToTimeshift = () =>
    archiveAvailable &&
    Boolean(store.getState().userData) &&
    shouldSwitchToTimeshift(session.item, streamType, offline);
  const switchToTimeshift = (position: number, type: SeekType) =>
    void getStreamData(position, 'ARCHIVE', type);

  useEventListener(
    'timeupdate',
    () => {
      const pausedAt = player?.paused ? place.current.pausedAt : undefined;
      place.current = { player, pausedAt };
    },
    player,
  );
  // Whoever paused it: the button, a key, the mini player or the system.
  useEventListener(
    'pause',
    () => {
      if (!player?.live || place.current.player !== player) return;
      place.current.pausedAt = player.getUTCTimestamp(player.currentTime)?.getTime();
    },
    player,
  );
  useEventListener(
    'seekingoutofdvr',
    ({ time, seekableRange }) => {
      if (!player || time > seekableRange.end || !canSwitchToTimeshift()) return;
      const instant = player.getUTCTimestamp(time)?.getTime();
      if (instant) switchToTimeshift(instant, SeekType.UTC);
      else switchToTimeshift(time - seekableRange.end, SeekType.TIMESHIFT);
    },
    player,
  );

  return {
    canSwitchToTimeshift,
    switchToTimeshift,

    resume(): void {
      if (!player) return;
      const pausedAt = place.current.player === player ? place.current.pausedAt : undefined;
      // After a failure as well: the place that the viewer had chosen last.
      const position = player.currentTime;
      // The address is valid for a while only.
      if (player.failure?.errorCode === ErrorCodes.PLAYER_SOURCE_UNAVAILABLE) {
        if (streamType === 'LIVE') void getStreamData(0, streamType, SeekType.TIMESHIFT);
        else if (position) void getStreamData(position, streamType, SeekType.CURRENT_TIME);
        else void getStreamData(startTime, streamType, startPositionType);
      } else if (player.live && player.paused && pausedAt && canSwitchToTimeshift()) {
        switchToTimeshift(pausedAt - CLOCK_LAG, SeekType.UTC);
      } else {
        player.play();
      }
    },
  };
}
