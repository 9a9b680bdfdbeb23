import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { useFixedWindow } from '@/kit/scrolling/useFixedWindow';
import type { RowDrag } from './DragHandle';
import { HeldRow } from './heldRow';
import { clamp, findSlot, type Lift } from './slots';
import { useRowPlace } from './useRowPlace';

type RowKey = string | number;

interface RowState {
  /** The place in the list, that of the drag included. */
  slot: number;
  /** For the row's `DragHandle`. */
  drag: RowDrag;
}

interface DraggableListProps<Row> {
  rows: readonly Row[];
  getKey: (row: Row) => RowKey;
  /** All rows are of this height. */
  rowHeight: number;
  renderRow: (row: Row, state: RowState) => ReactNode;
  /** Both places count within `rows`. */
  onMove: (from: number, to: number) => void;
  /** A pointer holds a row, or has let it go: what else moves by swiping must keep still. */
  onHold?: (isHeld: boolean) => void;
  /** Of the column of rows. */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

interface LiftedRow extends Lift {
  key: RowKey;
  /** By pointer; else by keyboard. */
  isHeld: boolean;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { position: 'absolute', top: 0, left: 0, right: 0 },
  lifted: { zIndex: 1 },
});

interface PlacedRowProps {
  slot: number;
  rowHeight: number;
  lift?: LiftedRow;
  /** Draws the row; `moveTo` has it follow a pointer. */
  children: (moveTo: (top: number) => void) => ReactNode;
}

function PlacedRow({ slot, rowHeight, lift, children }: PlacedRowProps) {
  const { row, moveTo, style } = useRowPlace(rowHeight);
  const isHeld = lift?.isHeld ?? false;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new place moves the row
  useLayoutEffect(() => {
    if (!isHeld) moveTo(slot * rowHeight);
  }, [slot, rowHeight, isHeld]);
  return (
    <Animated.View
      ref={row}
      style={[styles.row, { height: rowHeight }, lift && styles.lifted, style]}
    >
      {children((top) => moveTo(top, true))}
    </Animated.View>
  );
}

/** A long list whose rows can be put in another order, by pointer or by keyboard. */
export function DraggableList<Row>({
  rows,
  getKey,
  rowHeight,
  renderRow,
  onMove,
  onHold,
  contentStyle,
  testID,
}: DraggableListProps<Row>) {
  const window = useFixedWindow({ count: rows.length, itemSize: rowHeight });
  const view = useRef({ offset: 0, size: 0 });
  const held = useRef<HeldRow>(undefined);
  const [lifted, setLifted] = useState<LiftedRow>();
  useEffect(() => () => held.current?.release(), []);

  // The list may have changed under the row.
  const liftedRow = lifted && rows[lifted.from];
  const lift = liftedRow && getKey(liftedRow) === lifted.key ? lifted : undefined;

  const isHeld = lift?.isHeld ?? false;
  const tellHold = useEffectEvent((next: boolean) => onHold?.(next));
  useEffect(() => {
    if (!isHeld) return;
    tellHold(true);
    return () => tellHold(false);
  }, [isHeld]);

  const scrollTo = (offset: number) => window.scrollToIndex(offset / rowHeight, false);

  const end = () => {
    held.current?.release();
    held.current = undefined;
    setLifted(undefined);
  };
  const drop = () => {
    const to = held.current?.slot ?? lift?.to;
    end();
    if (lift && to !== undefined && lift.from !== to) onMove(lift.from, to);
  };

  function step(by: number) {
    if (!lift) return;
    const to = clamp(lift.to + by, 0, rows.length - 1);
    setLifted({ ...lift, to });
    const { offset, size } = view.current;
    const seen = clamp(offset, (to + 1) * rowHeight - size, to * rowHeight);
    if (seen !== offset) scrollTo(seen);
  }

  const makeDrag = (key: RowKey, from: number, moveTo: (top: number) => void): RowDrag => ({
    isLifted: lift?.key === key,
    lift(pageY) {
      const onSlot = (to: number) => setLifted({ key, from, to, isHeld: true });
      const top = from * rowHeight;
      const place = { top, pageY, rowHeight, count: rows.length, view: view.current };
      held.current = new HeldRow({ ...place, scrollTo, moveRow: moveTo, onSlot });
      onSlot(from);
    },
    follow: (pageY) => held.current?.follow(pageY),
    pressKey(name) {
      if (name === ' ') {
        if (lift) drop();
        else setLifted({ key, from, to: from, isHeld: false });
        return true;
      }
      if (!lift) return false;
      if (name === 'ArrowUp') step(-1);
      else if (name === 'ArrowDown') step(1);
      else if (name === 'Escape') end();
      else return false;
      return true;
    },
    drop,
    cancel: end,
  });

  // Rows next to the window may come into it as they make room.
  const first = Math.max(window.drawn.first - 1, 0);
  const drawn = rows.slice(first, window.drawn.last + 1).map((row, index) => ({
    row,
    index: first + index,
  }));
  if (lift && liftedRow) {
    // It stays drawn however far the list scrolls: a finger holds it.
    if (lift.from < first) drawn.unshift({ row: liftedRow, index: lift.from });
    if (lift.from > window.drawn.last) drawn.push({ row: liftedRow, index: lift.from });
  }

  return (
    <ScrollView
      {...window.props}
      testID={testID}
      // Browsers would take away the scroll bar; there the handle keeps the list from scrolling.
      scrollEnabled={isWebBased || !isHeld}
      onScroll={(event) => {
        window.props.onScroll?.(event);
        view.current.offset = event.nativeEvent.contentOffset.y;
      }}
      onLayout={(event) => {
        window.props.onLayout?.(event);
        const { height } = event.nativeEvent.layout;
        if (height > 0) view.current.size = height;
      }}
      style={styles.list}
    >
      <View style={[contentStyle, { height: window.length }]}>
        {drawn.map(({ row, index }) => {
          const key = getKey(row);
          const slot = findSlot(index, lift);
          return (
            <PlacedRow
              key={key}
              slot={slot}
              rowHeight={rowHeight}
              lift={lift?.key === key ? lift : undefined}
            >
              {(moveTo) => renderRow(row, { slot, drag: makeDrag(key, index, moveTo) })}
            </PlacedRow>
          );
        })}
      </View>
    </ScrollView>
  );
}
