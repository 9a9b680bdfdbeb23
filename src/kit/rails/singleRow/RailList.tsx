/*
 * Chooses between two lists for a rail and holds the one built on `FlatList`. `TileWindow` gets
 * web-based rails whose tiles are equally wide, as it works out the room for undrawn tiles from a
 * single width. It takes no `FlatList` inputs, so a rail that has them goes to `PlatformList`.
 */
import { useRef } from 'react';
import { FlatList } from '../../primitives';
import { View } from '../../primitives/View';
import { isWebBased } from '../../runtime/buildValues';
import { isPlatformWeb } from '../../runtime/flags';
import { useMouseDrag } from '../../scrolling/useMouseDrag';
import { RailArrows } from './RailArrows';
import { RailCell } from './RailCell';
import { getRailKeys } from './railItem';
import { LIST_STYLE, type RailListProps } from './railListProps';
import { TileWindow } from './TileWindow';

/** In lengths of the rail: what is in view, and as much on each side. */
const WINDOW_SIZE = 3;
const FIRST_TILES = 8;
/** Few at a time: a tile takes a good part of a frame on a slow device. */
const TILES_AT_ONCE = 2;

function PlatformList({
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
          // React calls this with null when it detaches the list, hence the `?.`. Where the build
          // is not web-based the ref holds null, so there is no element to drag.
          scroller.current = isWebBased ? (list?.getScrollableNode() as HTMLElement | null) : null;
        }}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={LIST_STYLE}
        contentContainerStyle={contentStyle}
        data={items}
        keyExtractor={(_item, index) => keys[index] ?? String(index)}
        renderItem={({ item, index }) => <RailCell item={item} index={index} draw={renderItem} />}
        initialNumToRender={FIRST_TILES}
        windowSize={WINDOW_SIZE}
        maxToRenderPerBatch={TILES_AT_ONCE}
        {...flatListProps}
      />
      {isPlatformWeb ? <RailArrows scroller={scroller} height={pictureHeight} /> : null}
    </View>
  );
}

export function RailList(props: RailListProps) {
  // The two are different components, so a rail that changes from one to the other is mounted anew
  // and loses its scroll position.
  const List =
    isWebBased && props.hasEqualTiles && !props.flatListProps ? TileWindow : PlatformList;
  return <List {...props} />;
}
