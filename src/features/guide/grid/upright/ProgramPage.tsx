import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { EpgItem } from '@/models/items/collections';
import { NoDataText, useFixedWindow } from '@/ui';
import type { TimeSpan } from '../geometry';
import { countRows, findRow, useMoreRows } from '../gridMemory';
import { RowsToCome } from '../RowsToCome';
import type { EpgGridProps } from '../types';
import { type ListEntry, listPrograms } from './entries';
import { ProgramRow } from './ProgramRow';

interface ProgramPageProps {
  grid: EpgGridProps;
  /** The channels of the page. */
  rows: readonly EpgItem[];
  /** The time that it tells about. */
  span: TimeSpan;
  /** Where the viewer is to begin. */
  findStart: (entries: readonly ListEntry[]) => number;
  /** Told of the topmost programme as the viewer scrolls. */
  onMove: (entry: ListEntry) => void;
  isCurrent: boolean;
  /** A page turn begins with each new value: pages beside the current one take up its place. */
  turn: number;
}

/** Programmes one below the other: an hour of all channels, or a day of one. */
export function ProgramPage({
  grid,
  rows,
  span,
  findStart,
  onMove,
  isCurrent,
  turn,
}: ProgramPageProps) {
  const { portraitTheme: theme, data, lockedContentTitle, onPressCell } = grid;
  const rowHeight = theme.row.container.height;
  const entries = listPrograms(rows, span);
  const isOfAllChannels = rows === data;
  const count = entries.length + (isOfAllChannels ? countRows(grid) - data.length : 0);

  const [initialIndex] = useState(() => Math.max(0, findStart(entries)));
  const { drawn, length, props, scrollToIndex } = useFixedWindow({
    count,
    itemSize: rowHeight,
    initialIndex,
    onMove: (index) => {
      const entry = entries[index];
      if (isCurrent && entry) onMove(entry);
    },
  });
  const takePlace = useEffectEvent(() => {
    if (!isCurrent) scrollToIndex(Math.max(0, findStart(entries)));
  });
  useLayoutEffect(() => {
    if (turn > 0) takePlace();
  }, [turn]);

  const lastEntry = entries[Math.min(drawn.last, entries.length) - 1];
  useMoreRows(grid, isCurrent ? findRow(data, lastEntry?.channel.channelId) : undefined);

  if (count === 0) return <NoDataText />;
  return (
    <ScrollView {...props}>
      <View style={{ height: length }}>
        {entries.slice(drawn.first, drawn.last).map((entry, position) => (
          <ProgramRow
            key={entry.program.getId()}
            entry={entry}
            top={(drawn.first + position) * rowHeight}
            hasLogo={isOfAllChannels}
            theme={theme}
            lockedContentTitle={lockedContentTitle}
            onPress={onPressCell}
          />
        ))}
        <RowsToCome
          rows={{ first: Math.max(drawn.first, entries.length), last: drawn.last }}
          rowHeight={rowHeight}
        />
      </View>
    </ScrollView>
  );
}
