import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon, PressArea } from '@/ui';
import type { VolumeControl } from '../types';

const BARS = Array.from({ length: 10 }, (_, index) => index);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  icon: { width: 24, height: 24, marginHorizontal: 12 },
  cell: { width: 16, height: 40, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 6, height: 36, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  filled: { backgroundColor: Theme.primaryActiveColor },
});

/** In whole percent: sums of tenths are a little off, and a bar would go dark for it. */
const toLevel = (volume: number) => Math.max(0, Math.min(1, Math.round(volume * 100) / 100));

export function VolumeControls({ volume, setVolume }: VolumeControl) {
  const filledBars = Math.floor(toLevel(volume) * BARS.length);
  return (
    <View style={styles.row}>
      <Icon
        name="volume_mute"
        testID="volume_mute_button"
        onPress={() => setVolume(toLevel(volume - 0.1))}
        style={styles.icon}
      />
      {BARS.map((bar) => (
        <PressArea
          key={bar}
          testID="volume_bar_button"
          // The icons do the same for those who use the keyboard or a screen reader.
          tabIndex={-1}
          aria-hidden
          onPress={() => setVolume((bar + 1) / BARS.length)}
          style={styles.cell}
        >
          <View style={[styles.bar, bar < filledBars && styles.filled]} />
        </PressArea>
      ))}
      <Icon
        name="volume"
        testID="volume_up_button"
        onPress={() => setVolume(toLevel(volume + 0.1))}
        style={styles.icon}
      />
    </View>
  );
}
