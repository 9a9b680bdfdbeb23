import type { ReactNode } from 'react';
import { KitButton } from '../KitButton';
import { DROPDOWN_PICKER_ITEM_TEST_ID } from './testIds';

export type PickerValue = string | number;

export interface ItemProps {
  label?: string;
  value?: PickerValue;
  index?: number;
  isSelected?: boolean;
  onValueChange?: (value: PickerValue, index: number) => void;
  onPress?: () => void;
  /** The picker draws the first one in place of the item. */
  children?: ReactNode;
}

/** The usual one is hardly readable on dark pages. */
export const LABEL_COLOR = '#FFFFFF';

export const Item = ({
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
      onValueChange?.(value, index);
      onPress?.();
    }}
  />
);
