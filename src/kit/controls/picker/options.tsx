import { Children, isValidElement, type ReactNode } from 'react';
import { Interactable } from '../../primitives/Interactable';
import { logWarn } from '../../runtime/log';
import { createPickerParts } from '../../utilities/pickerParts';
import { KitPickerButton } from './KitPickerButton';
import { KitPickerItem } from './KitPickerItem';

const { isItem, isButton, ...parts } = createPickerParts({
  Item: KitPickerItem,
  Button: KitPickerButton,
  Area: ({ onPress, children }) => <Interactable onPress={onPress}>{children}</Interactable>,
});
export const { getLabelValueMap, getDefaultLabel, createButtonComponent, getTransformedChildren } =
  parts;

function describeType(child: ReactNode): string {
  if (!isValidElement(child)) return typeof child;
  const { type } = child;
  return typeof type === 'string' ? type : type.name;
}

/** The children as one list. Those that the picker doesn't know give no rows. */
export function readChildren(children: ReactNode): ReactNode[] {
  const list = Children.toArray(children);
  for (const child of list) {
    if (!isItem(child) && !isButton(child)) {
      logWarn(`Invalid child component of type ${describeType(child)} provided`);
    }
  }
  return list;
}
