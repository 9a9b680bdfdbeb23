import { type RefObject, useState } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';
import { ScrollView } from '../../primitives';
import { View } from '../../primitives/View';
import { isPlatformWeb } from '../../runtime/flags';
import { useFixedWindow } from '../../scrolling/useFixedWindow';
import { RailArrows } from './RailArrows';
import { RailCell } from './RailCell';
import { getRailKeys } from './railItem';
import { FOCUS_RING, LIST_STYLE, type RailListProps } from './railListProps';

/** Until a tile has told. */
const LIKELY_WIDTH = 160;
/** Drawn beyond each end of the view. */
const EXTRA_TILES = 3;

/** What changes in one tile is measured and painted without the others. */
const CELL = {
  contain: 'layout paint style',
  // Its edge would cut off the ring.
  margin: -FOCUS_RING,
  marginRight: 0,
  padding: FOCUS_RING,
  paddingRight: 0,
} as ViewStyle;

/**
 * The list of browsers, where scripts and scrolling share one thread: a tile takes a good part of a
 * frame on a slow device. It is drawn in pieces between the frames, while it is still out of view.
 */
export function TileWindow({ items, renderItem, contentStyle, pictureHeight }: RailListProps) {
  const [width, setWidth] = useState(LIKELY_WIDTH);
  const [focused, setFocused] = useState<number>();
  const {
    drawn: { first, last },
    props,
  } = useFixedWindow({
    count: items.length,
    itemSize: width,
    horizontal: true,
    extra: EXTRA_TILES,
    isInBackground: true,
  });
  const scroller = props.ref as RefObject<HTMLElement | null>;
  const keys = getRailKeys(items);
  // Keys go on from the tile that has the focus, wherever the view is, and may outrun the background.
  const shown = items
    .map((item, index) => ({ item, index }))
    .filter(
      ({ index }) =>
        (index >= first && index < last) ||
        (focused !== undefined && Math.abs(index - focused) <= 1),
    );
  // For every tile: browsers only watch those that had a handler when they were first drawn.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A page that another one covers has no size.
    if (layout.width > FOCUS_RING) setWidth(layout.width - FOCUS_RING);
  };
  return (
    <View>
      <ScrollView
        {...props}
        showsHorizontalScrollIndicator={false}
        style={LIST_STYLE}
        contentContainerStyle={contentStyle}
      >
        {shown.map(({ item, index }, place) => {
          const gap = index - (shown[place - 1]?.index ?? -1) - 1;
          const isLast = place === shown.length - 1;
          return (
            <View
              key={keys[index]}
              onFocus={() => setFocused(index)}
              onLayout={measure}
              style={[
                CELL,
                gap > 0 && { marginLeft: gap * width - FOCUS_RING },
                isLast && { marginRight: (items.length - 1 - index) * width },
              ]}
            >
              <RailCell item={item} index={index} draw={renderItem} />
            </View>
          );
        })}
      </ScrollView>
      {isPlatformWeb ? <RailArrows scroller={scroller} height={pictureHeight} /> : null}
    </View>
  );
}
