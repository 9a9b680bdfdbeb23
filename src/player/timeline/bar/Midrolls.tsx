import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerInstance } from '../../core/playerInstance';
import { classNames, dataTest } from '../../overlayState/webMarks';
import { getAdMarkers } from './geometry';

/** Width of ads whose length is unknown or too small to see. */
const SMALLEST_WIDTH = 6;

const styles = StyleSheet.create({
  box: { position: 'absolute', width: '100%', height: '100%', overflow: 'hidden' },
  marker: { position: 'absolute', height: '100%', maxWidth: '100%', backgroundColor: '#ffdb1c' },
});

interface MidrollsProps {
  playerInstance: PlayerInstance;
  className?: string;
  style?: StyleProp<ViewStyle>;
}

/** Marks where the ads are. */
export function Midrolls({ playerInstance, className = '', style = null }: MidrollsProps) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  return (
    <View style={[styles.box, { pointerEvents: 'none' }]}>
      {getAdMarkers(playerInstance).map(({ start, left, width }) => (
        <View
          key={`Midroll-${start}`}
          {...dataTest('Midroll')}
          style={[
            styles.marker,
            { left: `${left}%`, width: width === undefined ? SMALLEST_WIDTH : `${width}%` },
            style,
            classNames(className, 'Midroll'),
          ]}
        />
      ))}
    </View>
  );
}
