/*
 * Draws one choice of a picker's menu as a `KitButton`, which reports its value and position when
 * pressed.
 */
import type { ItemProps } from '../../utilities/pickerParts';
import { DROPDOWN_PICKER_ITEM_TEST_ID } from '../../utilities/pickerTestIds';
import { KitButton } from '../KitButton';

/** The usual one is hardly readable on dark pages. */
export const LABEL_COLOR = '#FFFFFF';

export const KitPickerItem = ({
  label = '',
  value = '',
  index = 0,
  isSelected,
  onValueChange,
  onPress,
}: ItemProps) => (
  <KitButton
    title={label}
    color={LABEL_COLOR}
    isActive={isSelected}
    testID={DROPDOWN_PICKER_ITEM_TEST_ID}
    onPress={() => {
      // The choice is told first; `onPress` follows for whatever comes after it.
      onValueChange?.(value, index);
      onPress?.();
    }}
  />
);
