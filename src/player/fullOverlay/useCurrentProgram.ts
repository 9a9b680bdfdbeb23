/*
 * Follows which programme of the playing channel lies at the player's place in a live stream, and
 * reports each change. The state is read when first rendered, again with new guide data, and
 * during playback at most once a second, when the place has left the known programme. While
 * watching is blocked, a programme once found is kept.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { SECOND } from '@/base/time/units';
import type { Broadcast } from '@/kit/guards/broadcast';
import { useThrottleFn } from '@/kit/utilities/useThrottleFn';
import { useUpdateEffect } from '@/kit/utilities/useUpdateEffect';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEpgData } from '../data/types';
import { isWithinInterval } from '../hooks/times/windows';
import { useEventListener } from '../hooks/useEventListener';

interface CurrentProgramInputs {
  playerInstance: PlayerInstance;
  epgData?: PlayerEpgData;
  isBlocked: boolean;
  onChange?: (program: Broadcast | null) => void;
}

/**
 * The place in the stream counts, not the clock: an hour behind the present, the programme of an
 * hour ago is found. The clock serves only when the player gives no time.
 */
const getMoment = (player: PlayerInstance) =>
  player.getUTCTimestamp(player.currentTime)?.getTime() ?? Date.now();

const findPlaying = (epgData: PlayerEpgData | undefined) =>
  epgData?.channels.find(({ isCurrentlyPlaying }) => isCurrentlyPlaying);

/** What the viewer sees of the playing channel: the programme at the player's place in the stream. */
export function getCurrentProgram(
  player: PlayerInstance,
  epgData: PlayerEpgData | undefined,
): Broadcast | null {
  if (!player.live) return null;
  const moment = getMoment(player);
  // A programme without a start or an end can't be placed and is passed over.
  const program = findPlaying(epgData)?.channel.programs?.find(
    ({ start, end }) => start && end && isWithinInterval(moment, { start, end }),
  );
  return program ?? null;
}

const readPrograms = (player: PlayerInstance, epgData: PlayerEpgData | undefined) => ({
  program: getCurrentProgram(player, epgData),
  /** To be seen once the stream of the channel is there. */
  awaited: player.isMetadataLoaded ? undefined : findPlaying(epgData)?.currentProgram,
});

export function useCurrentProgram({
  playerInstance,
  epgData,
  isBlocked,
  onChange,
}: CurrentProgramInputs) {
  const [programs, setPrograms] = useState(() => readPrograms(playerInstance, epgData));
  const { program, awaited } = programs;

  // Blocked with no programme found yet, it still reads, so that there is a name to show.
  const renew = () => {
    // What is blocked goes on being told by the name under which it was blocked.
    if (!isBlocked || !program) setPrograms(readPrograms(playerInstance, epgData));
  };
  useUpdateEffect(renew, [epgData]);
  const check = () => {
    if (!playerInstance.live) return;
    // Inside the known programme nothing is set, which spares a render each second.
    if (!program || !isWithinInterval(getMoment(playerInstance), program)) renew();
  };
  const { run } = useThrottleFn(check, { wait: SECOND });
  useEventListener('timeupdate', run, playerInstance);

  // Runs after mounting too, with null if nothing was found; a new callback alone brings no
  // report.
  const report = useEffectEvent(() => onChange?.(program));
  useEffect(() => {
    void program;
    report();
  }, [program]);
  return { currentProgram: program, titledProgram: program ?? awaited };
}
