import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from '@/kit/primitives/SafeAreaView';
import { View } from '@/kit/primitives/View';
import { useInsets } from '@/platform/safeArea/useInsets';
import { useSideRoom } from './boxes';

/** The seek bar with the buttons below it, which what is permanent must not cover. */
export const FOOTER_HEIGHT = 116;

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill },
  blocked: { backgroundColor: '#000' },
  permanent: { position: 'absolute', width: '100%', height: '100%', zIndex: 3 },
  safe: { width: '100%', height: '100%' },
  // Above the controls, so that their layer takes no touch meant for it.
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 3,
  },
  footerRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  hidden: { display: 'none' },
});

interface BackgroundProps {
  blockingReason?: string | null;
  children?: ReactNode;
}

/** Hides the picture while it may not be watched. */
export const Background = ({ blockingReason, children }: BackgroundProps) => (
  <View pointerEvents="box-none" style={[styles.fill, Boolean(blockingReason) && styles.blocked]}>
    {children}
  </View>
);

interface PermanentContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Lies over the picture and never takes a touch. */
export const PermanentContainer = ({ children, style }: PermanentContainerProps) => (
  <View pointerEvents="none" style={[styles.permanent, style]}>
    <SafeAreaView style={styles.safe}>{children}</SafeAreaView>
  </View>
);

interface PermanentFooterProps {
  hidden?: boolean;
  children?: ReactNode;
}

/** Stays over the picture when the controls have gone. */
export function PermanentFooter({ hidden, children }: PermanentFooterProps) {
  const sideRoom = useSideRoom();
  const { bottom, left, right } = useInsets();
  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.footer,
        {
          bottom: FOOTER_HEIGHT + bottom,
          paddingLeft: sideRoom + left,
          paddingRight: sideRoom + right,
        },
        hidden && styles.hidden,
      ]}
    >
      <View pointerEvents="box-none" style={styles.footerRow}>
        {children}
      </View>
    </View>
  );
}

Background.displayName = 'Background';
PermanentContainer.displayName = 'PermanentContainer';
PermanentFooter.displayName = 'PermanentFooter';
