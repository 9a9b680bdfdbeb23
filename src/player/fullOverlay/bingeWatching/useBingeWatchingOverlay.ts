import { useEffect, useEffectEvent, useRef } from 'react';
import { millisecondsToSeconds, SECOND } from '@/base/time/units';
import type { Asset } from '@/kit/guards/asset';
import { ISourceTimelineEventType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import { useEventListener } from '../../hooks/useEventListener';
import {
  bingeWatchingOverlayHide,
  bingeWatchingOverlaySetRemainingTime,
  bingeWatchingOverlayShow,
  PlayerUIState,
  showUI,
  usePlayerUIContext,
} from '../../overlayState/overlayState';

export interface BingeWatchingInputs {
  playerInstance?: PlayerInstance | null;
  asset?: Asset;
  hasNextEpisode: boolean;
  onGoToNextEpisode?: (asset?: Asset) => void;
}

/** The offer comes at the latest this long before the end, and never counts longer. */
const LONGEST_OFFER = 15 * SECOND;
/** Credits may begin between two whole seconds. */
const TOLERANCE = SECOND / 2;

const toWholeSecond = (time: number) => Math.floor(time / SECOND) * SECOND;

/** When the credits begin: as the timeline says, unless that is too late for an offer. */
function findCredits({ timeline = [] }: PlayerInstance, end: number): number {
  const starts = timeline
    .filter(
      ({ type, start }) => type === ISourceTimelineEventType.CREDITS && start < end - LONGEST_OFFER,
    )
    .map(({ start }) => start);
  if (starts.length > 0) return Math.min(...starts);
  return end ? end - LONGEST_OFFER : Infinity;
}

/** Offers the next episode during the credits, and goes there when nobody says otherwise. */
export function useBingeWatchingOverlay({
  playerInstance,
  asset,
  hasNextEpisode,
  onGoToNextEpisode,
}: BingeWatchingInputs) {
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const { isOpen, isDismissed, remainingTime } = state.bingeWatchingOverlay;
  const isInCredits = useRef(false);
  /** The viewer is on the way there, with an advertisement in between. */
  const isNextWanted = useRef(false);

  const startAnew = useEffectEvent(() => {
    isInCredits.current = false;
    isNextWanted.current = false;
    dispatch?.(bingeWatchingOverlayHide(false));
  });
  const assetId = asset?.id;
  useEffect(() => {
    void assetId;
    startAnew();
  }, [assetId]);

  const follow = ({ currentTime }: { currentTime: number }) => {
    if (!playerInstance) return;
    const end = toWholeSecond(playerInstance.duration);
    const now = toWholeSecond(currentTime);
    const isIn = now >= findCredits(playerInstance, end) - TOLERANCE;
    if (isIn === isInCredits.current) return;
    isInCredits.current = isIn;
    isNextWanted.current = false;
    const rest = Math.floor(millisecondsToSeconds(Math.min(LONGEST_OFFER, end - now)));
    dispatch?.(isIn ? bingeWatchingOverlayShow(rest) : bingeWatchingOverlayHide(false));
  };
  useEventListener('timeupdate', hasNextEpisode ? follow : undefined, playerInstance);

  const onNext = () => {
    dispatch?.(bingeWatchingOverlayHide(false));
    const { adBreaks = [], currentTime = 0 } = playerInstance ?? {};
    const nextBreak = adBreaks.find((start) => start > currentTime);
    if (nextBreak !== undefined) {
      isNextWanted.current = true;
      playerInstance?.seek(nextBreak);
    } else if (onGoToNextEpisode) {
      playerInstance?.pause();
      onGoToNextEpisode(asset);
    }
  };
  const end = () => {
    if (isNextWanted.current) onGoToNextEpisode?.(asset);
  };
  useEventListener('ended', end, playerInstance);
  const goOn = useEffectEvent(onNext);
  useEffect(() => {
    if (remainingTime === 0) goOn();
    if (!isOpen || remainingTime <= 0) return;
    const countDown = () => dispatch?.(bingeWatchingOverlaySetRemainingTime(remainingTime - 1));
    const timer = setTimeout(countDown, SECOND);
    return () => clearTimeout(timer);
  }, [isOpen, remainingTime, dispatch]);

  const onHide = () => {
    dispatch?.(bingeWatchingOverlayHide(true));
    dispatch?.(showUI());
  };
  return { isOpen, isDismissed, remainingTime, onHide, onNext };
}
