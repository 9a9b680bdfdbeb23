import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ItemModel } from '@/models/items';
import { useStoreApi } from '@/state/store';
import type { useParentalGate } from './useParentalGate';

interface ChangeOptions {
  shouldRewindToStart?: boolean;
  /** The item has only been asked for again; its stream goes on. */
  isLiveRecording?: boolean;
}

export type ChangeItem = (item: ItemModel, options?: ChangeOptions) => void;

/** Resolves with whether there was something to play. */
export type Move = (
  find: () => Promise<ItemModel | undefined>,
  options?: ChangeOptions,
) => Promise<boolean>;

/** The way to another programme, past the PIN. */
export function useMoves(
  passGate: ReturnType<typeof useParentalGate>['passGate'],
  changeItem: ChangeItem,
) {
  const store = useStoreApi();
  const [isMoving, setMoving] = useState(false);
  /** A later move makes the ones before it pointless. */
  const latestMove = useRef(0);

  const leave = useEffectEvent(() => {
    latestMove.current += 1;
  });
  useEffect(() => () => leave(), []);

  /**
   * Looks a programme up and plays it. When there is none, or the look-up fails, everything stays as
   * it is: the answer is false, or the failure. A later move has its own answer.
   */
  const move: Move = async (find, options) => {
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
  };

  function play(program: ItemModel, options?: ChangeOptions): void {
    store.getState().setContinueWatchingEnabled(false);
    void move(async () => program, options);
  }

  return { isMoving, move, play };
}
