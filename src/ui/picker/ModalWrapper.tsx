/*
 * Shows the entries in a transparent modal that slides in over the screen, scrolling within the
 * safe area; the caller's style covers the area beyond it as well.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Modal, SafeAreaView, ScrollView } from '@/kit/primitives';
import { DROPDOWN_MENU_TEST_ID } from '@/kit/utilities/pickerTestIds';

interface ModalWrapperProps {
  children: ReactNode;
  menuContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Called when the platform asks to close the modal, as Android does for its back key.
   */
  closeDropDown?: () => void;
}

const styles = StyleSheet.create({ filling: StyleSheet.absoluteFill });

/** The menu across the whole screen. */
export const ModalWrapper = ({
  children,
  menuContainerStyle,
  closeDropDown,
}: ModalWrapperProps) => (
  <Modal
    visible
    transparent
    animationType="slide"
    testID={DROPDOWN_MENU_TEST_ID}
    onRequestClose={closeDropDown}
  >
    <View style={[styles.filling, menuContainerStyle]}>
      <SafeAreaView>
        <ScrollView>{children}</ScrollView>
      </SafeAreaView>
    </View>
  </Modal>
);
