import type { StreamService } from '@/models/records/television';
import type { PlayerEventName, PlayerInstance } from '@/player/core';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';

/** What the buttons jump by. */
export const SEEK_STEP = 30_000;
/** One jump back from the present counts, and engines play up to a few segments before or after it. */
const BEHIND_LIVE = SEEK_STEP - 10_000;

type Player = PlayerInstance | null | undefined;

const EVENTS: PlayerEventName[] = [
  'timeupdate',
  'seeked',
  'loadedmetadata',
  'durationchange',
  'waiting',
  'adstarted',
  'adskippable',
  'adbreakended',
];

/** Told by the stream's own edge, since the clock of the device may be wrong. */
export function isBehindLive(player: Player, streamType: StreamService | undefined): boolean {
  if (streamType !== 'LIVE' || !player?.live) return false;
  return player.seekableRange.end - player.currentTime > BEHIND_LIVE;
}

function readSeekState(player: Player, streamType: StreamService | undefined) {
  const isLive = streamType === 'LIVE';
  const position = player?.currentTime ?? 0;
  // A programme on air is planned to be longer than what has been sent of it.
  const end = player?.growing ? player.seekableRange.end : (player?.duration ?? 0);
  const mayLeaveAd = !player?.currentAd || player.canSkipAd;
  return {
    canSeekBackwards: isLive || position >= SEEK_STEP,
    canSeekForwards: !isLive && end - position >= SEEK_STEP && mayLeaveAd,
    isBehindLive: isBehindLive(player, streamType),
    // Nothing is known yet of a stream without a length.
    mayBeOnAir: !player?.duration || player.live || player.growing,
  };
}

/** Whether a jump makes sense from here. Redraws the caller only when an answer changes. */
export const useCanSeek = (player: Player, streamType: StreamService | undefined) =>
  usePlayerSnapshot(player, EVENTS, (current) => readSeekState(current, streamType));
