/*
 * Draws the picker's trigger, either as a plain label or as the caller's own element, and asks for
 * the menu to open when pressed. It never asks to close it.
 */
import { cloneElement } from 'react';
import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { Interactable, Text } from '@/kit/primitives';
import type { ButtonProps } from '@/kit/utilities/pickerParts';
import { DROPDOWN_PICKER_TEST_ID } from '@/kit/utilities/pickerTestIds';

const styles = StyleSheet.create({
  trigger: { minHeight: 44, justifyContent: 'center' },
  label: { color: Theme.primaryTextColor, fontFamily: Theme.regularFont, fontSize: 18 },
});

export function DropdownButton({ selectedLabel = '', setDropdownOpen, children }: ButtonProps) {
  const open = () => setDropdownOpen?.(true);
  // Cloning replaces an `onPress` that the child already had. It must be a single element.
  if (children) return cloneElement(children, { onPress: open });
  return (
    <Interactable hasTVPreferredFocus onPress={open} style={styles.trigger}>
      <Text testID={DROPDOWN_PICKER_TEST_ID} style={styles.label}>
        {selectedLabel}
      </Text>
    </Interactable>
  );
}
