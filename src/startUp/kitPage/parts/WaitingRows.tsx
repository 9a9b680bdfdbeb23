import { StyleSheet } from 'react-native';
import { View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { getHeroHeight } from './Hero';
import { getInset, getPageStyles } from './pageStyles';

const ROWS = [0, 1, 2];
const TILES = [0, 1, 2, 3, 4, 5, 6, 7];

const styles = StyleSheet.create({
  row: { marginTop: 25, gap: 14, overflow: 'hidden' },
  title: { width: 140, height: 20 },
  tiles: { flexDirection: 'row', gap: 14 },
  tile: { width: 156, height: 88, flexShrink: 0 },
});

/** Quiet blocks in the place of rails that are on their way. */
export function WaitingRows({ hasHero = false }) {
  const { waiting } = getPageStyles(useTheme().theme);
  return (
    <View aria-busy>
      {hasHero ? <View style={[waiting, { height: getHeroHeight(), borderRadius: 0 }]} /> : null}
      {ROWS.map((row) => (
        <View key={row} style={[styles.row, { paddingLeft: getInset() }]}>
          <View style={[waiting, styles.title]} />
          <View style={styles.tiles}>
            {TILES.map((tile) => (
              <View key={tile} style={[waiting, styles.tile]} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}
