import { useEffect, useEffectEvent, useRef } from 'react';
import type { EpgItem } from '@/models/items/collections';
import { getDaySpan, getDayTime, isInSpan } from './geometry';
import type { EpgGridProps } from './types';

/** What the viewer looks at; it outlives a change of day and a turn of the phone. */
interface Viewed {
  /** The topmost channel. */
  channelId?: number;
  /** As clocks show it, so that it stands for the same time on each day. */
  dayTime: number;
  /** A phone held upright shows channels one by one. */
  isByChannel: boolean;
}

export interface GridMemory {
  get(): Viewed;
  set(change: Partial<Viewed>): void;
}

export const getPresentDayTime = () => getDayTime(Date.now(), getDaySpan(new Date()).start);

/** Not a state: it changes with each step of a scroll, and nothing is drawn from it meanwhile. */
export function createGridMemory(): GridMemory {
  let viewed: Viewed = { dayTime: getPresentDayTime(), isByChannel: false };
  return {
    get: () => viewed,
    set: (change) => {
      viewed = { ...viewed, ...change };
    },
  };
}

/** Choosing the present day while it is on show leads back to the present time. */
export function useReturnToNow(
  { dateSelection, selectedDate }: Pick<EpgGridProps, 'dateSelection' | 'selectedDate'>,
  returnToNow: () => void,
) {
  const day = getDaySpan(selectedDate);
  const shown = useRef({ selection: dateSelection, start: day.start });
  const onSelect = useEffectEvent((selection: number) => {
    const before = shown.current;
    shown.current = { selection, start: day.start };
    const isAgain = before.selection !== selection && before.start === day.start;
    if (isAgain && isInSpan(Date.now(), day)) returnToNow();
  });
  useEffect(() => onSelect(dateSelection), [dateSelection]);
}

/** Rows ahead of the viewer at which the next page is asked for. */
const ROWS_AHEAD = 5;

export const findRow = (data: readonly EpgItem[], channelId?: number) =>
  data.findIndex(({ channel }) => channel.channelId === channelId);

/**
 * Asks for channels until the view is full, and again as the viewer comes to the last ones. Without a
 * last row in view it asks for none.
 */
export function useMoreRows(
  { data, isLoading, isFetchingDone, failure, onVerticalEndReached }: EpgGridProps,
  lastRow: number | undefined,
) {
  const isAsking = lastRow !== undefined && !isLoading && !isFetchingDone && !failure;
  const needed = isAsking ? Math.max(0, lastRow + ROWS_AHEAD - data.length) : 0;
  const ask = useEffectEvent(onVerticalEndReached);
  useEffect(() => {
    if (needed > 0) ask(needed);
  }, [needed]);
}

/** Rows that the next page brings at least, where nobody knows how many there are. */
const LEAST_ROWS_TO_COME = 3;

/** Rows held and rows on their way. */
export function countRows({ data, totalCount = 0, isFetchingDone, failure }: EpgGridProps): number {
  if (data.length === 0 || isFetchingDone || failure) return data.length;
  return Math.max(totalCount, data.length + LEAST_ROWS_TO_COME);
}
