import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import type { PosterSize } from '@/models/rules/assetHelpers';
import { ItemContainer, type ItemContainerProps, type RailEntry } from '../tiles/ItemContainer';
import { RailArrow } from './RailArrow';
import { getTileKeys } from './tileKeys';
import { useRailPages } from './useRailPages';

interface TileRowProps extends Omit<ItemContainerProps, 'item' | 'style'> {
  entries: readonly RailEntry[];
  /** Of the largest picture. */
  pictureSize: PosterSize;
  /** Of the tiles, with their texts. */
  height: number;
  inset: number;
  scrollIndex: number;
  /** Keeps the place and draws nothing in it. */
  isFarAway: boolean;
  onScroll: () => void;
}

const GAP = 10;

/** Room for the ring around a tile, which the scroll view would cut off. */
const FOCUS_RING = 5;

const styles = StyleSheet.create({
  // Browsers would take a swipe past the end for "back".
  scroller: {
    flexGrow: 0,
    marginVertical: -FOCUS_RING,
    overscrollBehaviorX: 'contain',
  } as ViewStyle,
  tile: { position: 'absolute', top: 0 },
});

/** Of all tiles, only those near the view are drawn. */
export function TileRow({
  entries,
  pictureSize,
  height,
  inset,
  scrollIndex,
  isFarAway,
  onScroll,
  ...looks
}: TileRowProps) {
  const itemSize = pictureSize.width + GAP;
  const { drawn, length, props, turn, followFocus, hasBefore, hasAfter } = useRailPages({
    count: entries.length,
    itemSize,
    gap: GAP,
    inset,
    scrollIndex,
  });
  const keys = getTileKeys(entries.map(({ data }) => data));
  const near = isFarAway ? [] : entries.slice(drawn.first, drawn.last);
  return (
    <View>
      <ScrollView
        {...props}
        onScroll={(event) => {
          props.onScroll?.(event);
          onScroll();
        }}
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={{ paddingHorizontal: inset, paddingVertical: FOCUS_RING }}
      >
        <View role="list" onFocus={followFocus} style={{ width: length, height }}>
          {near.map((entry) => (
            <ItemContainer
              key={keys[entry.index]}
              item={entry}
              {...looks}
              style={[styles.tile, { left: entry.index * itemSize }]}
            />
          ))}
        </View>
      </ScrollView>
      {Device.isWeb && hasBefore ? (
        <RailArrow direction={-1} height={pictureSize.height} onPress={() => turn(-1)} />
      ) : null}
      {Device.isWeb && hasAfter ? (
        <RailArrow direction={1} height={pictureSize.height} onPress={() => turn(1)} />
      ) : null}
    </View>
  );
}
