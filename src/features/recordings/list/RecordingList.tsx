import { type ReactElement, type ReactNode, useMemo, useState } from 'react';
import {
  type LayoutChangeEvent,
  type RefreshControlProps,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { Theme } from '@/base/theme';
import type { RecordingModel } from '@/models/items';
import { useFixedWindow } from '@/ui';
import { RecordingGroup } from './RecordingGroup';
import { RecordingItem } from './RecordingItem';
import { ROW_HEIGHT, ROW_HEIGHT_WITH_NOTE } from './RowFrame';
import {
  type GetRealId,
  getRecordingsOf,
  getSeriesKey,
  type ListRow,
  type RecordingListItem,
  toListRows,
} from './recordingRows';

interface RecordingListProps {
  items: readonly RecordingListItem[];
  /** They are still to be recorded: those for the set-top box have a note. */
  planned: boolean;
  getRealId: GetRealId;
  onSelect: (item: RecordingModel) => void;
  isEditing: boolean;
  editedIds: ReadonlySet<string>;
  /** `seriesKey`: the box of a whole series was pressed. */
  onCheckbox: (ids: readonly string[], isSelected: boolean, seriesKey?: string) => void;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Above the first row. */
  children?: ReactNode;
}

const NOTHING: ReadonlySet<string> = new Set();

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: Theme.primaryMargin, paddingBottom: 2 * Theme.BU },
  row: { position: 'absolute', left: 0, right: 0 },
});

/** Single recordings and series that open. Only the rows in view are drawn. */
export function RecordingList({
  items,
  planned,
  getRealId,
  onSelect,
  isEditing,
  editedIds,
  onCheckbox,
  refreshControl,
  children,
}: RecordingListProps) {
  const [openSeries, setOpenSeries] = useState(NOTHING);
  const [headHeight, setHeadHeight] = useState(0);
  // By hand: the compiler would build all of them anew for each tick.
  const rows = useMemo(
    () => toListRows(items, openSeries, getRealId),
    [items, openSeries, getRealId],
  );
  const hasSeries = items.some((item) => item.modelType === 'recordingSeries');
  const hasNote = ({ ids }: RecordingModel) => planned && Boolean(ids.iptv);
  // Those of closed series count, too: rows that grew as one opens would move all others.
  const rowHeight = items.some((item) => getRecordingsOf(item).some(hasNote))
    ? ROW_HEIGHT_WITH_NOTE
    : ROW_HEIGHT;
  const { drawn, length, props } = useFixedWindow({
    count: rows.length,
    itemSize: rowHeight,
    before: headHeight,
  });

  const toggle = (key: string) => {
    const next = new Set(openSeries);
    if (!next.delete(key)) next.add(key);
    setOpenSeries(next);
  };
  const drawRow = (row: ListRow) => {
    const selection = { isEditing, isSelected: row.ids.every((id) => editedIds.has(id)) };
    if ('item' in row) {
      return (
        <RecordingItem
          {...selection}
          item={row.item}
          index={row.index}
          isEpisode={row.isEpisode}
          isIndented={hasSeries}
          hasIptvNote={hasNote(row.item)}
          onPress={onSelect}
          onCheckbox={(isSelected) => onCheckbox(row.ids, isSelected)}
        />
      );
    }
    const key = getSeriesKey(row.series);
    return (
      <RecordingGroup
        {...selection}
        series={row.series}
        index={row.index}
        isOpen={row.isOpen}
        onToggle={() => toggle(key)}
        onCheckbox={(isSelected) => onCheckbox(row.ids, isSelected, key)}
      />
    );
  };
  const measureHead = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A page that another one covers has no size in browsers.
    if (layout.width > 0) setHeadHeight(layout.height);
  };
  return (
    <ScrollView
      {...props}
      testID="recording_list"
      refreshControl={refreshControl}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      <View onLayout={measureHead}>{children}</View>
      <View role="list" style={{ height: length }}>
        {rows.slice(drawn.first, drawn.last).map((row, position) => (
          <View
            key={row.key}
            role="listitem"
            style={[styles.row, { top: (drawn.first + position) * rowHeight, height: rowHeight }]}
          >
            {drawRow(row)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}
