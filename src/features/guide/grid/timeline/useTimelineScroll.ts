import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { MINUTE } from '@/base/time/units';
import { hasLessMotion } from '@/platform/motion';
import { usePageWidth } from '@/platform/safeArea/usePageWidth';
import { getItemsInWindow, type IndexRange, useDrawnRange } from '@/ui';
import {
  clamp,
  cutSpan,
  findProgramAt,
  findTime,
  type GridPlace,
  getAirTime,
  getDayTime,
  isInSpan,
  revealPart,
  type TimeSpan,
  toWidth,
} from '../geometry';
import { findRow, type GridMemory, getPresentDayTime, useReturnToNow } from '../gridMemory';
import type { EpgTimelineTheme } from '../themes';
import type { EpgGridProps } from '../types';
import type { Offset, Size, TimelineFrameHandle } from './frameTypes';
import { LEAST_WIDTH_WITH_KEYBOARD } from './ProgramCell';
import { createRestingPlace } from './restingPlace';

/** What is drawn changes by blocks of this length. */
const BLOCK = 30 * MINUTE;
/** One more row above and below, and some time on both sides, are ready before they come into view. */
const EXTRA_ROWS = 1;
const EXTRA_WIDTH = 100;
/** The time that the viewer looks at stands this far from the left, so that what runs shows its beginning. */
const LOOK_FROM_LEFT = 0.2;

interface DrawnPart {
  rows: IndexRange;
  blocks: IndexRange;
}

/**
 * Follows the scrolled frame. Its place changes in every frame and stays out of the state; what is
 * drawn changes by whole rows and blocks, and only that draws the grid again.
 */
export function useTimelineScroll(
  { data, selectedDate, dateSelection }: EpgGridProps,
  theme: EpgTimelineTheme,
  day: TimeSpan,
  memory: GridMemory,
) {
  const { PIXELS_PER_MIN } = theme;
  const rowHeight = theme.cell.container.height;
  const frame = useRef<TimelineFrameHandle>(null);

  const toX = (time: number) => toWidth({ start: day.start, end: time }, PIXELS_PER_MIN);
  const toTime = (x: number) => day.start + (x / PIXELS_PER_MIN) * MINUTE;
  const getOffsetX = (dayTime: number, width: number, dayStart?: number) =>
    Math.max(0, toX(findTime(dayTime, dayStart ?? day.start)) - width * LOOK_FROM_LEFT);

  // The first drawing takes the whole screen for the grid, which is a little too much and no gap.
  const screen = { ...useWindowDimensions(), width: usePageWidth() };
  const [start] = useState<{ offset: Offset; size: Size }>(() => {
    const { channelId, dayTime } = memory.get();
    const size = {
      width: screen.width - theme.sidebar.container.width,
      height: screen.height - theme.timeline.container.height,
    };
    const y = Math.max(0, findRow(data, channelId)) * rowHeight;
    return { offset: { x: getOffsetX(dayTime, size.width), y }, size };
  });
  const place = useRef(start);
  const [restingPlace] = useState(() => createRestingPlace(start.offset.x));

  const getDrawnPart = ({ offset, size }: typeof start): DrawnPart => ({
    rows: getItemsInWindow(offset.y, size.height, rowHeight, Number.POSITIVE_INFINITY, EXTRA_ROWS),
    blocks: getItemsInWindow(
      offset.x - EXTRA_WIDTH,
      size.width + 2 * EXTRA_WIDTH,
      toX(day.start + BLOCK),
      Number.POSITIVE_INFINITY,
    ),
  });
  // Two states, for the rows that stay are drawn again only when the time does not.
  const [rows, drawRows] = useDrawnRange(() => getDrawnPart(start).rows);
  const [blocks, drawBlocks] = useDrawnRange(() => getDrawnPart(start).blocks);
  const drawnTime = cutSpan(
    { start: day.start + blocks.first * BLOCK, end: day.start + blocks.last * BLOCK },
    day,
  );

  const follow = (change: Partial<typeof start>) => {
    place.current = { ...place.current, ...change };
    const part = getDrawnPart(place.current);
    drawRows(part.rows);
    drawBlocks(part.blocks);
  };

  const onMove = (offset: Offset) => {
    follow({ offset });
    restingPlace.move(offset.x);
    const time = toTime(offset.x + place.current.size.width * LOOK_FROM_LEFT);
    // Browsers scroll by whole pixels, which would end in the hour before.
    memory.set({ dayTime: getDayTime(Math.round(time / MINUTE) * MINUTE, day.start) });
    // Without rows the view is at the top, which is not where the viewer went.
    const topRow = data[Math.round(offset.y / rowHeight)];
    if (topRow) memory.set({ channelId: topRow.channel.channelId });
  };

  const scrollTo = (offset: Partial<Offset>, animated = false) =>
    frame.current?.scrollTo({ ...place.current.offset, ...offset }, animated && !hasLessMotion());

  // Rows that come back, or new ones above, leave the viewer at the same channel.
  const stay = useEffectEvent((rows: typeof data) => {
    const row = findRow(rows, memory.get().channelId);
    if (row >= 0 && row !== Math.round(place.current.offset.y / rowHeight)) {
      scrollTo({ y: row * rowHeight });
    }
  });
  useLayoutEffect(() => stay(data), [data]);

  // Where the clocks change, the same time of day lies elsewhere.
  const keepTime = useEffectEvent((dayStart: number) => {
    const { offset, size } = place.current;
    const x = getOffsetX(memory.get().dayTime, size.width, dayStart);
    if (Math.abs(x - offset.x) > PIXELS_PER_MIN) scrollTo({ x });
  });
  useLayoutEffect(() => keepTime(day.start), [day.start]);

  useReturnToNow({ selectedDate, dateSelection }, () =>
    scrollTo({ x: getOffsetX(getPresentDayTime(), place.current.size.width) }, true),
  );

  /** The first whole row on view, now or else at the left edge. */
  const findStart = (): GridPlace => {
    const { offset, size } = place.current;
    const view = { start: toTime(offset.x), end: toTime(offset.x + size.width) };
    const now = Date.now();
    return {
      row: Math.min(Math.ceil(offset.y / rowHeight), data.length - 1),
      time: isInSpan(now, view) ? now : view.start,
    };
  };

  /**
   * Brings the cell at a place into view, with as little movement as possible. Who only changes the
   * channel keeps the times in view: a long cell need not be there as a whole.
   */
  const reveal = ({ row, time }: GridPlace, isSameTime: boolean) => {
    const { offset, size } = place.current;
    const programs = data[row]?.programs ?? [];
    const cell = cutSpan(getAirTime(programs, findProgramAt(programs, time)), day);
    const left = toX(clamp(time, cell.start, cell.end));
    const right = Math.max(isSameTime ? left : toX(cell.end), left + LEAST_WIDTH_WITH_KEYBOARD);
    scrollTo({
      x: revealPart(offset.x, size.width, left, right),
      y: revealPart(offset.y, size.height, row * rowHeight, (row + 1) * rowHeight),
    });
  };

  return {
    frame,
    rows,
    drawnTime,
    restingPlace,
    initialOffset: start.offset,
    onMove,
    onResize: (size: Size) => follow({ size }),
    findStart,
    reveal,
  };
}
