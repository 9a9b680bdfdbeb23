/*
 * Shows its children above other content, through the platform's modal or, where `Device.isWeb` is
 * set, through an absolutely placed layer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Modal } from '@/kit/primitives';

export const MODAL_THEME_TYPE = { DARK: 'dark', LIGHT: 'light' } as const;

interface ThemedModalProps {
  animationType: 'none' | 'slide' | 'fade';
  visible: boolean;
  onRequestClose: () => void;
  children: ReactNode;
  transparent?: boolean;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 100 },
  hidden: { display: 'none' },
});

/** A modal of the platform; the web layout has a layer over the parent, which keeps its children. */
export function ThemedModal({
  animationType,
  visible,
  onRequestClose,
  children,
  transparent = false,
}: ThemedModalProps) {
  // In this branch `animationType`, `transparent` and `onRequestClose` have no effect. Only a
  // style hides the layer, so the children stay mounted and their state and effects live on while
  // `visible` is false.
  if (Device.isWeb) {
    return <View style={[styles.overlay, !visible && styles.hidden]}>{children}</View>;
  }
  return (
    <Modal
      animationType={animationType}
      transparent={transparent}
      visible={visible}
      onRequestClose={onRequestClose}
    >
      {children}
    </Modal>
  );
}
