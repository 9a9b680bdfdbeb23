/*
 * Opens the picker's menu from the caller's own child, or from a labelled `KitButton` if there is
 * none.
 */
import { cloneElement } from 'react';
import type { ButtonProps } from '../../utilities/pickerParts';
import { DROPDOWN_PICKER_TEST_ID } from '../../utilities/pickerTestIds';
import { KitButton } from '../KitButton';
import { LABEL_COLOR } from './KitPickerItem';

export function KitPickerButton({ selectedLabel = '', setDropdownOpen, children }: ButtonProps) {
  const open = () => setDropdownOpen?.(true);
  // The child has to pass `onPress` on to something that can be pressed, or the menu can't be
  // opened.
  if (children) return cloneElement(children, { onPress: open });
  return (
    <KitButton
      title={selectedLabel}
      color={LABEL_COLOR}
      testID={DROPDOWN_PICKER_TEST_ID}
      onPress={open}
    />
  );
}
