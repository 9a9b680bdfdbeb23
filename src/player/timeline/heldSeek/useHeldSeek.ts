import { useEffect, useEffectEvent, useRef } from 'react';
import type { PlayerInstance } from '../../core/playerInstance';
import {
  relativeSeek,
  relativeSeekCompleted,
  seekingEnded,
  seekingStarted,
  usePlayerUIContext,
} from '../../overlayState/overlayState';

const STEP_INTERVAL = 200;
/** Steps that follow each other sooner make one seek. */
const COLLECTING_TIME = 500;

export const Sign = { Positive: 0, Negative: 1, 0: 'Positive', 1: 'Negative' } as const;
export type Sign = 0 | 1;

interface HeldSeekInputs {
  player: PlayerInstance | null | undefined;
  /** Milliseconds of one step. */
  amount: number;
  sign: Sign;
  isRestricted: boolean;
}

/**
 * Steps while a button is held. All buttons of an overlay add to one sum; when no step has come for
 * a moment, the button of the sum's sign seeks, and the one that paused the player lets it go on.
 */
export function useHeldSeek({ player, amount, sign, isRestricted }: HeldSeekInputs) {
  const { state, dispatch } = usePlayerUIContext() ?? {};
  const pending = state?.relativeSeekValue ?? null;
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const hasPaused = useRef(false);
  const isForward = sign === Sign.Positive;

  const stopSteps = () => clearInterval(timer.current);

  const startSteps = () => {
    if (isRestricted || !player) return;
    if (!player.paused) {
      hasPaused.current = true;
      player.pause();
    }
    stopSteps();
    const step = () => dispatch?.(relativeSeek(isForward ? amount : -amount));
    dispatch?.(seekingStarted());
    step();
    timer.current = setInterval(step, STEP_INTERVAL);
  };

  const commit = useEffectEvent(() => {
    if (pending === null) return;
    if (isForward && pending > 0) player?.forward(pending);
    if (!isForward && pending < 0) player?.backward(-pending);
    const isOwn = isForward ? pending >= 0 : pending <= 0;
    if (isOwn) dispatch?.(relativeSeekCompleted());
    dispatch?.(seekingEnded());
    if (!hasPaused.current) return;
    hasPaused.current = false;
    player?.play();
  });

  useEffect(() => {
    if (pending === null) return;
    const wait = setTimeout(() => commit(), COLLECTING_TIME);
    return () => clearTimeout(wait);
  }, [pending]);

  // Without its buttons the sum would wait for their return, and the player stay paused.
  useEffect(
    () => () => {
      clearInterval(timer.current);
      commit();
    },
    [],
  );

  return { startSteps, stopSteps };
}
