/*
 * Draws grey shapes for a title and a row of tiles while the items of a rail are not there yet.
 * Sizes come from the same helpers that measure real rails, so the content below should not jump
 * when the items arrive. The row is filled to the window's width and whatever sticks out is cut
 * off.
 */
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { getPictureSize, getRailHeight, RAIL_HEADER_HEIGHT } from './railSize';

interface RailPlaceholderProps {
  /** Kind of the items to come. */
  modelType: string;
  inset?: number;
  fitPortrait?: boolean;
  /**
   * Applied last, so it can override the height and the padding worked out here.
   */
  style?: StyleProp<ViewStyle>;
}

const COLOR = 'rgba(255, 255, 255, 0.06)';

const styles = StyleSheet.create({
  rail: { overflow: 'hidden' },
  header: { height: RAIL_HEADER_HEIGHT, justifyContent: 'center' },
  title: { width: 180, height: 16, borderRadius: 4, backgroundColor: COLOR },
  tiles: { flexDirection: 'row', gap: 10 },
  tile: { borderRadius: Theme.BU / 4, backgroundColor: COLOR },
});

/** Keeps the place of a rail that is still loading, in its shape. */
export function RailPlaceholder({
  modelType,
  inset = 0,
  fitPortrait = Device.isPhone,
  style,
}: RailPlaceholderProps) {
  const { width } = useWindowDimensions();
  const tile = getPictureSize([modelType], fitPortrait);
  // Gaps and inset are left out of the sum, which can only give too many tiles, never too few.
  // With a window of 400 and tiles of 108 this is 4, and with three gaps of 10 they take 462;
  // `overflow: 'hidden'` cuts the rest. The tile's width must be above zero.
  const count = Math.ceil(width / tile.width);
  return (
    <View
      aria-hidden
      style={[
        styles.rail,
        { height: getRailHeight(modelType, fitPortrait), paddingHorizontal: inset },
        style,
      ]}
    >
      <View style={styles.header}>
        <View style={styles.title} />
      </View>
      <View style={styles.tiles}>
        {Array.from({ length: count }, (_, index) => (
          <View key={String(index)} style={[styles.tile, tile]} />
        ))}
      </View>
    </View>
  );
}
