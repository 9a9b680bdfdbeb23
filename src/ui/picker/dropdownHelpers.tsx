/*
 * Binds the shared picker logic to this folder's button and row, so that the picker gets helpers
 * that already draw them.
 */
import { createPickerParts } from '@/kit/utilities/pickerParts';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { DropdownButton } from './DropdownButton';
import { Item } from './Item';

export const { getLabelValueMap, getDefaultLabel, createButtonComponent, getTransformedChildren } =
  createPickerParts({
    Item,
    Button: DropdownButton,
    // Wraps any content, where `Item` draws only a label.
    Area: ({ isSelected, onPress, children }) => (
      <PressArea
        accessibilityRole="menuitem"
        aria-selected={isSelected}
        onPress={onPress}
        hoverStyle={hoverStyles.lightRow}
      >
        {children}
      </PressArea>
    ),
  });
