/*
 * Draws the programmes of one channel as cells placed side by side in an absolutely positioned
 * row. It first narrows the list to those in the drawn time, then cuts each air time to the day
 * and turns it into a left edge and a width.
 */
import { StyleSheet, View } from 'react-native';
import { useMinute } from '@/base/time/minuteClock';
import { isWebBased } from '@/kit/runtime/buildValues';
import type { EpgItem } from '@/models/items/collections';
import {
  cutSpan,
  getAirTime,
  getLastChange,
  getPhase,
  getProgramsInSpan,
  type TimeSpan,
  toWidth,
} from '../geometry';
import { type CellSettings, ProgramCell } from './ProgramCell';

interface TimelineRowProps {
  item: EpgItem;
  top: number;
  day: TimeSpan;
  /** The part to draw. */
  drawn: TimeSpan;
  settings: CellSettings;
  selectedId?: number;
  /** The programme where the keyboard stands. */
  keyboardIndex?: number;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderBottomWidth: 1,
    borderBottomColor: '#ffffff33',
  },
});

const ROW = isWebBased ? ({ role: 'row' } as const) : null;

export function TimelineRow({
  item: { programs },
  top,
  day,
  drawn,
  settings,
  selectedId,
  keyboardIndex,
}: TimelineRowProps) {
  // The phases of the cells are worked out from this value and not from the minute itself.
  const lastChange = useMinute((now) => getLastChange(programs, now));
  const { PIXELS_PER_MIN, cell } = settings.theme;
  const { first, last } = getProgramsInSpan(programs, drawn);
  return (
    <View {...ROW} style={[styles.row, { top, height: cell.container.height }]}>
      {programs.slice(first, last).map((program, position) => {
        // getAirTime and keyboardIndex count in the whole list: with first at 4, the third cell
        // drawn is programme 6.
        const index = first + position;
        const airTime = getAirTime(programs, index);
        // A programme from 23:30 to 00:30 gets 30 minutes of width at the left edge of the new
        // day. Its phase still comes from the uncut air time.
        const span = cutSpan(airTime, day);
        const width = toWidth(span, PIXELS_PER_MIN);
        // Nothing of the programme lies within this day, so it gets no cell.
        if (width === 0) return null;
        return (
          <ProgramCell
            key={program.getId()}
            program={program}
            settings={settings}
            left={toWidth({ start: day.start, end: span.start }, PIXELS_PER_MIN)}
            width={width}
            phase={getPhase(airTime, lastChange)}
            isSelected={program.getId() === selectedId}
            hasKeyboard={index === keyboardIndex}
          />
        );
      })}
    </View>
  );
}
