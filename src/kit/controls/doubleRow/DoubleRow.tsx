/*
 * Draws items in two lines that scroll sideways. Normally the items are cut into columns of two,
 * so that one FlatList moves both lines; with independent scrolling, alternate items go to a
 * FlatList each. Either way `renderItem` is given single items and never sees a pair.
 */
import type { ReactNode } from 'react';
import { type FlatListProps, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { FlatList } from '../../primitives';
import { View } from '../../primitives/View';
import {
  getEvenData,
  getOddData,
  highlightAndPairUpData,
  type ItemPair,
  type KeyedItem,
  pairUpData,
} from './pairs';

type Info<Item> = Pick<ListRenderItemInfo<Item>, 'item' | 'index' | 'separators'>;

/** Lists take pairs of items where two lines scroll as one, and single items otherwise. */
type ListInputs = Omit<FlatListProps<never>, 'data' | 'renderItem' | 'horizontal'>;

export interface DoubleRowProps<Item extends KeyedItem> extends ListInputs {
  data?: readonly Item[];
  renderItem: (info: Info<Item>) => ReactNode;
  /** Draws the first item in a column of its own; there may be none. */
  renderHighlight?: (info: Info<Item | undefined>) => ReactNode;
  /** Each line scrolls by itself. */
  independentScrolling?: boolean;
}

const styles = StyleSheet.create({ lines: { flex: 1 } });

/** A horizontal list of items in two lines. */
export function DoubleRow<Item extends KeyedItem>({
  data = [],
  renderItem,
  renderHighlight,
  independentScrolling,
  ...rest
}: DoubleRowProps<Item>) {
  // A highlight fills a column across both lines, which two lists that scroll apart cannot share.
  if (independentScrolling && renderHighlight) {
    throw new Error('DoubleRow cannot have highlight and independent scrolling at the same time');
  }
  if (independentScrolling) {
    // Both lists get the same props, so a callback such as `onScroll` hears from either.
    const list = rest as Partial<FlatListProps<Item>>;
    // The index counts within one line, not in `data`: the third item, at place 2 in `data`, gets
    // 1 in the upper line.
    const draw = (info: Info<Item>) => <>{renderItem(info)}</>;
    return (
      <View style={styles.lines}>
        <FlatList {...list} horizontal data={getOddData(data)} renderItem={draw} />
        <FlatList {...list} horizontal data={getEvenData(data)} renderItem={draw} />
      </View>
    );
  }

  // Separators belong to the column, so both items of a pair get the same ones.
  const drawColumn = ({ item: pair, index: column, separators }: Info<ItemPair<Item>>) => {
    const [first, second] = pair.items;
    if (renderHighlight && column === 0) {
      return <View>{renderHighlight({ item: first, index: 0, separators })}</View>;
    }
    // Turns the column back into a place in `data`. After a highlight, column 1 starts at 2 * 1 -
    // 1 = 1 and column 2 at 3; without one, column 1 starts at 2.
    const index = renderHighlight ? 2 * column - 1 : 2 * column;
    return (
      <View>
        {renderItem({ item: first as Item, index, separators })}
        {second ? renderItem({ item: second, index: index + 1, separators }) : null}
      </View>
    );
  };
  return (
    <FlatList
      {...(rest as Partial<FlatListProps<ItemPair<Item>>>)}
      horizontal
      data={renderHighlight ? highlightAndPairUpData(data) : pairUpData(data)}
      renderItem={drawColumn}
    />
  );
}
