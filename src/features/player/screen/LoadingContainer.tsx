/*
 * Covers its parent in black, centres its children from top to bottom, and lays a strip with a
 * back button over them. Without `showHeader` the strip turns transparent but stays mounted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Icon } from '@/ui';
import { useSideInsets } from '../overlay/useSideInsets';

interface LoadingContainerProps {
  onBack: () => void;
  /** Its place is kept when it isn't shown. */
  showHeader?: boolean;
  children?: ReactNode;
}

/**
 * The least distance of the header from the top edge: an inset of 0 gives 20, one of 44 gives 44.
 */
const TOP = 20;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'black', justifyContent: 'center' },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: Device.isPhone ? Theme.playerHeaderHeight : 50,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  hidden: { opacity: 0 },
  icon: { width: 29, height: 29 },
});

/** Stands where the picture will be. */
export function LoadingContainer({ onBack, showHeader = true, children }: LoadingContainerProps) {
  // `sides` comes after the header's own style, so its values win over `left: 0` and `right: 0`.
  const { sides, top } = useSideInsets();
  return (
    <View style={styles.cover}>
      {children}
      <View
        style={[styles.header, sides, { top: Math.max(TOP, top) }, !showHeader && styles.hidden]}
      >
        <Icon name="arrow_left" testID="back_button" onPress={onBack} style={styles.icon} />
      </View>
    </View>
  );
}
