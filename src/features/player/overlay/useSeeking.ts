import { useEffect, useState } from 'react';
import { SECOND } from '@/base/time/units';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { type AnyProgramModel, type ItemModel, ProgramModel } from '@/models/items';
import { needsPin } from '@/models/rules/parentalControlRules';
import { type PlayerInstance, SeekType } from '@/player/core';
import type { SeekReport } from '@/player/timeline/bar/useSeekBar';
import { useStoreApi } from '@/state/store';
import type { PlayerOperations } from '../screen/usePlayerData';
import type { PlayerSession } from '../session/types';
import { isBehindLive, SEEK_STEP, useCanSeek } from './seekState';

/** A finger this close to the end of what has been sent means the present. */
const END_TOLERANCE = 5 * SECOND;
/** How long the chosen place stays on the bar after the new stream plays. */
const REPLACEMENT = SECOND;
const FAILURE_ALERT = 10 * SECOND;

interface SeekingInputs {
  item: ItemModel;
  session: PlayerSession;
  player: PlayerInstance | null;
  isPlaying: boolean;
  data: PlayerOperations;
  setAlertMessage: (text: string, duration: number) => void;
  showAlertForSeekingForbiden: () => void;
}

function isNearEnd({ progress, end }: SeekReport, item: AnyProgramModel): boolean {
  const distance = ((end - progress) / 100) * item.getDuration();
  return end !== 100 && distance <= END_TOLERANCE;
}

/** Every way in which the viewer moves through the stream, and what happens at its borders. */
export function useSeeking({
  item,
  session,
  player,
  isPlaying,
  data,
  setAlertMessage,
  showAlertForSeekingForbiden,
}: SeekingInputs) {
  const store = useStoreApi();
  const [progress, setProgress] = useState<SeekReport | false>(false);
  const { streamType } = session.stream;
  const { canSeekForwards } = useCanSeek(player, streamType);
  const { before, canSwitchToTimeshift, switchToLive, switchToTimeshift } = data;
  const isOffline = session.playerData.offline;
  const isSeekingForbidden = item instanceof ProgramModel && item.isSeekingForbidden();

  useEffect(() => {
    if (!progress || !isPlaying) return;
    const timer = setTimeout(() => setProgress(false), REPLACEMENT);
    return () => clearTimeout(timer);
  }, [progress, isPlaying]);

  /**
   * How far a jump back may go on a channel: not into a programme that asks for a PIN. One that isn't
   * known counts as such.
   */
  function getLongestStepBack(): number {
    const { parentalLockConfig } = store.getState();
    const { enabled, unlocked } = parentalLockConfig;
    const instant = player?.getUTCTimestamp(player.currentTime)?.getTime();
    if (!enabled || unlocked || streamType !== 'LIVE' || !instant) return SEEK_STEP;
    if (!(item instanceof ProgramModel)) return SEEK_STEP;
    const first = before && !needsPin(before, parentalLockConfig) ? before : item;
    return Math.min(SEEK_STEP, Math.max(0, instant - first.getStartTime()));
  }

  const goLive = () =>
    void switchToLive().catch((error) => setAlertMessage(getErrorMessage(error), FAILURE_ALERT));

  return {
    progress,
    onSeekBackward: () => player?.backward(getLongestStepBack()),

    onSeekForward() {
      if (canSeekForwards || isBehindLive(player, streamType)) player?.forward(SEEK_STEP);
      else if (player?.currentAd) showAlertForSeekingForbiden();
    },

    onLiveTvPress() {
      if (isBehindLive(player, streamType)) player?.seek(0, SeekType.TIMESHIFT);
      else goLive();
    },

    /** The label at the start of the bar. */
    onCurrentTimePress() {
      if (canSwitchToTimeshift()) switchToTimeshift(0, SeekType.UTC);
      else if (streamType === 'ARCHIVE') player?.seek(player.seekableRange.start);
    },

    /** The label at its end. */
    onDurationPress() {
      if (streamType !== 'ARCHIVE' || isOffline) return;
      if (isSeekingForbidden) player?.seek(player.seekableRange.end);
      else goLive();
    },

    onSeekerDragEnd(report: SeekReport) {
      if (!(item instanceof ProgramModel)) return;
      if (!isNearEnd(report, item)) {
        if (streamType === 'LIVE') setProgress(report);
        return;
      }
      if (streamType === 'LIVE' || isSeekingForbidden) return;
      setProgress(report);
      goLive();
    },
  };
}
