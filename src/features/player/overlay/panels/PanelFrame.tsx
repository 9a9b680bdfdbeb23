import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useInsets } from '@/platform/safeArea/useInsets';
import { ALL_EDGES, FadeView, Icon, SafeArea } from '@/ui';

interface PanelFrameProps {
  onClose: () => void;
  /** Where it lies, if not over the whole picture. */
  style?: StyleProp<ViewStyle>;
  closeStyle?: StyleProp<ViewStyle>;
  closeTestID?: string;
  children: ReactNode;
}

const FADE_DURATION = 150;

const styles = StyleSheet.create({
  // Where the panel leaves room, the controls below stay in use.
  frame: { pointerEvents: 'box-none' },
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  close: { position: 'absolute', top: '3%', right: '3%', width: 31, height: 31 },
});

/** A dark ground over the picture, with a cross to close it. */
export function PanelFrame({
  onClose,
  style,
  closeStyle,
  closeTestID = 'close_button',
  children,
}: PanelFrameProps) {
  const { top, right } = useInsets();
  return (
    <FadeView duration={FADE_DURATION} style={styles.frame}>
      <SafeArea edges={ALL_EDGES} style={[styles.backdrop, style]}>
        {children}
        <Icon
          name="close"
          testID={closeTestID}
          onPress={() => onClose()}
          style={[styles.close, closeStyle, { marginTop: top, marginRight: right }]}
        />
      </SafeArea>
    </FadeView>
  );
}
