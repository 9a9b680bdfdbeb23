/*
 * Lays out tiles of one size by absolute position and draws just the rows that the window hook
 * names. Page width and item type give the columns and the picture size, from which row height and
 * total length follow. While more items may come, a page of blank places follows the loaded ones.
 * As soon as the drawn rows reach the end of the items, the parent is told, which is its cue to
 * load on.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import type { ItemModel } from '@/models/items';
import { usePageWidth } from '@/platform/safeArea/usePageWidth';
import { getTileHeight, ItemContainer, PAGE_BY } from '@/shared/browse';
import { useFixedWindow } from '@/ui';
import { GRID_GAP, getGridSize } from './gridSize';

interface TileGridProps {
  items: readonly ItemModel[];
  /** Kind of the items, until there are some. */
  expectedType?: string;
  /** More items may follow: places are kept for them. */
  hasMore: boolean;
  showMetadata?: boolean;
  onItemPress: (item: ItemModel) => void;
  /** Told whenever the viewer comes near the last item, or leaves it. */
  onEndNear: (isNear: boolean) => void;
  /** Below the last row. */
  children?: ReactNode;
}

const styles = StyleSheet.create({
  content: {
    paddingTop: 11,
    paddingHorizontal: Theme.primaryMargin,
    paddingBottom: 2 * Theme.BU,
  },
  place: { position: 'absolute' },
  placeToCome: {
    position: 'absolute',
    borderRadius: Theme.BU / 4,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
});

/** Tiles in rows, of which only those in view are drawn. */
export function TileGrid({
  items,
  expectedType,
  hasMore,
  showMetadata = false,
  onItemPress,
  onEndNear,
  children,
}: TileGridProps) {
  const rowWidth = usePageWidth() - 2 * Theme.primaryMargin;
  // One type sets the size for the whole grid, as the window needs rows of equal height. The last
  // item decides, and `expectedType` stands in while the list is empty.
  const { columns, ...picture } = getGridSize(rowWidth, items.at(-1)?.modelType ?? expectedType);
  const rowHeight = getTileHeight(picture, showMetadata) + GRID_GAP / 2;
  const count = items.length + (hasMore ? PAGE_BY : 0);
  const { drawn, length, props } = useFixedWindow({
    count: Math.ceil(count / columns),
    itemSize: rowHeight,
  });

  // `drawn.last` is the row after the last drawn one. With 5 columns and 20 items, 4 gives 20 >=
  // 20 and is near, 3 gives 15 and is not. An empty grid is near at once, which sets off the first
  // page.
  const isEndNear = drawn.last * columns >= items.length;
  const tell = useEffectEvent(onEndNear);
  // Runs on mount and when the value flips; a new `onEndNear` function alone does not call it
  // again.
  useEffect(() => tell(isEndNear), [isEndNear]);

  const first = drawn.first * columns;
  // The last row may be part-filled: with 23 places in 5 columns and `drawn.last` at 5, the list
  // stops at 23, not 25.
  const places = Array.from(
    { length: Math.min(drawn.last * columns, count) - first },
    (_, position) => first + position,
  );
  return (
    <ScrollView {...props} contentContainerStyle={styles.content}>
      <View role="list" style={{ height: length }}>
        {places.map((index) => {
          // Undefined past the loaded items, where a blank place is drawn instead.
          const item = items[index];
          // Index 7 in 5 columns lands in column 2 of row 1, both counted from 0.
          const place = {
            left: (index % columns) * (picture.width + GRID_GAP),
            top: Math.floor(index / columns) * rowHeight,
          };
          return item ? (
            <ItemContainer
              key={index}
              item={{ data: item, index, onItemPress }}
              imageDimensions={picture}
              showMetadata={showMetadata}
              style={[styles.place, place]}
            />
          ) : (
            <View key={index} style={[styles.placeToCome, picture, place]} />
          );
        })}
      </View>
      {children}
    </ScrollView>
  );
}
