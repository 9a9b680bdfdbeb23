import { type RefObject, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { ScrollView } from '../../primitives';
import { View } from '../../primitives/View';
import { isPlatformWeb } from '../../runtime/flags';
import { useFixedWindow } from '../../scrolling/useFixedWindow';
import { RailArrows } from './RailArrows';
import { RailCell } from './RailCell';
import { getRailKeys } from './railItem';
import { FOCUS_RING, LIST_STYLE, type RailListProps } from './railListProps';

/** Until the first tile has told. */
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
  const shown = items.slice(first, last);
  return (
    <View>
      <ScrollView
        {...props}
        showsHorizontalScrollIndicator={false}
        style={LIST_STYLE}
        contentContainerStyle={contentStyle}
      >
        {shown.map((item, place) => {
          const index = first + place;
          const isFirst = place === 0;
          const isLast = place === shown.length - 1;
          return (
            <View
              key={keys[index]}
              onLayout={
                isFirst
                  ? ({ nativeEvent: { layout } }) => {
                      // A page that another one covers has no size.
                      if (layout.width > FOCUS_RING) setWidth(layout.width - FOCUS_RING);
                    }
                  : undefined
              }
              style={[
                CELL,
                isFirst && { marginLeft: first * width - FOCUS_RING },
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
