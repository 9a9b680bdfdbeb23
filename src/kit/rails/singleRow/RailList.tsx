import { isValidElement, memo, type ReactNode, useRef } from 'react';
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';
import { FlatList } from '../../primitives';
import { View } from '../../primitives/View';
import { isWebBased } from '../../runtime/buildValues';
import { isPlatformWeb } from '../../runtime/flags';
import { useMouseDrag } from '../../scrolling/useMouseDrag';
import { RailArrows } from './RailArrows';
import { getRailKeys, type RailItem } from './railItem';
import type { RailEntry } from './useSingleRowItem';

interface RailListProps {
  items: readonly RailItem[];
  renderItem: (entry: RailEntry) => ReactNode;
  contentStyle: StyleProp<ViewStyle>;
  /** Of the tiles' pictures, between which the arrows stand. */
  pictureHeight?: number;
  flatListProps?: Partial<FlatListProps<RailItem>>;
}

interface CellProps extends RailEntry {
  draw: RailListProps['renderItem'];
}

/** The list of browsers asks for all its cells again whenever one comes into view. */
const Cell = memo(({ draw, ...entry }: CellProps) => {
  const tile = draw(entry);
  return isValidElement(tile) ? tile : <View />;
});

/** In lengths of the rail: what is in view, and as much on each side. */
const WINDOW_SIZE = 3;
const FIRST_TILES = 8;
/** Few at a time: a tile takes a good part of a frame on a slow device. */
const TILES_AT_ONCE = 2;

/** Room for the ring around a tile, which the list would cut off. */
const FOCUS_RING = 4;

const LIST_STYLE: object | undefined = isWebBased
  ? {
      paddingTop: FOCUS_RING,
      marginTop: -FOCUS_RING,
      // Browsers would take a swipe past the end for "back".
      overscrollBehaviorX: 'contain',
    }
  : undefined;

export function RailList({
  items,
  renderItem,
  contentStyle,
  pictureHeight,
  flatListProps,
}: RailListProps) {
  const scroller = useRef<HTMLElement | null>(null);
  useMouseDrag(scroller);
  const keys = getRailKeys(items);
  return (
    <View>
      <FlatList
        ref={(list) => {
          scroller.current = isWebBased ? (list?.getScrollableNode() as HTMLElement | null) : null;
        }}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={LIST_STYLE}
        contentContainerStyle={contentStyle}
        data={items}
        keyExtractor={(_item, index) => keys[index] ?? String(index)}
        renderItem={({ item, index }) => <Cell item={item} index={index} draw={renderItem} />}
        initialNumToRender={FIRST_TILES}
        windowSize={WINDOW_SIZE}
        maxToRenderPerBatch={TILES_AT_ONCE}
        {...flatListProps}
      />
      {isPlatformWeb ? <RailArrows scroller={scroller} height={pictureHeight} /> : null}
    </View>
  );
}
