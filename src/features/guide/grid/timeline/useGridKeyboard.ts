import { type RefObject, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { ProgramModel } from '@/models/items';
import type { EpgItem } from '@/models/items/collections';
import {
  type Direction,
  findProgramAt,
  type GridPlace,
  movePlace,
  type TimeSpan,
} from '../geometry';
import { findRow } from '../gridMemory';
import type { TimelineFrameHandle } from './frameTypes';
import { getCellId } from './ProgramCell';

interface GridKeyboardInput {
  data: readonly EpgItem[];
  day: TimeSpan;
  idPrefix: string;
  frame: RefObject<TimelineFrameHandle | null>;
  /** Where a viewer without a place begins: in what is on view. */
  findStart: () => GridPlace;
  reveal: (place: GridPlace, isSameTime: boolean) => void;
  onOpen: (program: ProgramModel) => void;
}

const DIRECTIONS: Record<string, Direction | undefined> = {
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
};

const isKeyboardFocus = (target: unknown) => (target as HTMLElement).matches(':focus-visible');

/**
 * Browsers' keyboard. The grid takes the focus as a whole and marks one cell in it, for a cell that
 * had the focus itself would lose it when it is scrolled out of view.
 */
export function useGridKeyboard({
  data,
  day,
  idPrefix,
  frame,
  findStart,
  reveal,
  onOpen,
}: GridKeyboardInput) {
  // Since midnight, so that it stays the same time on another day.
  const [stand, setStand] = useState<{ row: number; dayTime: number }>();
  const [isMarked, setIsMarked] = useState(false);
  /** Set while the details of a programme have the viewer: whether the keyboard opened them. */
  const [away, setAway] = useState<{ isMarked: boolean }>();

  const place = stand && data[stand.row] && { row: stand.row, time: day.start + stand.dayTime };
  const programs = (place && data[place.row]?.programs) ?? [];
  const index = place ? findProgramAt(programs, place.time) : -1;
  const program = programs[index];

  const standAt = ({ row, time }: GridPlace) => setStand({ row, dayTime: time - day.start });
  const goTo = (next: GridPlace) => {
    if (!data[next.row]) return;
    standAt(next);
    setIsMarked(true);
    reveal(next, next.time === (place ?? next).time);
  };

  const open = (opened: ProgramModel) => {
    setAway({ isMarked });
    onOpen(opened);
  };

  const props: ScrollViewProps = {
    role: 'grid',
    tabIndex: 0,
    // Unknown to the platform's types.
    ...{ 'aria-activedescendant': isMarked && program ? getCellId(idPrefix, program) : undefined },
    onFocus: ({ target }) => {
      if (!isKeyboardFocus(target)) return;
      if (place) setIsMarked(true);
      else goTo(findStart());
    },
    onBlur: () => setIsMarked(false),
    onKeyDown: (event) => {
      const { key } = event.nativeEvent;
      const direction = DIRECTIONS[key];
      if (direction) {
        event.preventDefault();
        goTo(place ? movePlace(data, place, direction, day) : findStart());
      } else if (isMarked && program && (key === 'Enter' || key === ' ')) {
        event.preventDefault();
        open(program);
      }
    },
  };

  /** The keyboard goes on where the viewer opened a programme, by whatever means. */
  const takeBack = () => {
    if (!away) return;
    setAway(undefined);
    setIsMarked(away.isMarked);
    frame.current?.focus();
  };

  const press = (pressed: ProgramModel) => {
    const { channelId, start } = pressed.data;
    standAt({ row: findRow(data, channelId), time: Math.max(start, day.start) });
    open(pressed);
  };

  return { props, markedRow: isMarked ? place?.row : undefined, index, press, takeBack };
}
