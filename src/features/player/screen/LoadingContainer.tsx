import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Icon } from '@/ui';

interface LoadingContainerProps {
  onBack: () => void;
  /** Its place is kept when it isn't shown. */
  showHeader?: boolean;
  children?: ReactNode;
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'black', justifyContent: 'center' },
  header: {
    position: 'absolute',
    top: 20,
    left: 0,
    right: 0,
    height: Device.isPhone ? Theme.playerHeaderHeight : 50,
    justifyContent: 'center',
    paddingHorizontal: Device.isIos ? 15 : 30,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  hidden: { opacity: 0 },
  icon: { width: 29, height: 29 },
});

/** Stands where the picture will be. */
export const LoadingContainer = ({
  onBack,
  showHeader = true,
  children,
}: LoadingContainerProps) => (
  <View style={styles.cover}>
    {children}
    <View style={[styles.header, !showHeader && styles.hidden]}>
      <Icon name="arrow_left" testID="back_button" onPress={onBack} style={styles.icon} />
    </View>
  </View>
);
