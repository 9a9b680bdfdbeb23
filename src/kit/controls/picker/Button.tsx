/*
 * Draws what opens a picker's menu: the given child, or a `KitButton` with the selected label.
 */
import { cloneElement, type ReactElement } from 'react';
import { KitButton } from '../KitButton';
import { LABEL_COLOR } from './Item';
import { DROPDOWN_PICKER_TEST_ID } from './testIds';

export interface ButtonProps {
  selectedLabel?: string;
  setDropdownOpen?: (isOpen: boolean) => void;
  /** Drawn as the button; its own press gives way. */
  children?: ReactElement<{ onPress?: () => void }>;
}

export function Button({ selectedLabel = '', setDropdownOpen, children }: ButtonProps) {
  const open = () => setDropdownOpen?.(true);
  // Cloning keeps the child's other props and replaces `onPress`, so a handler of the child's own
  // isn't called.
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
