/*
 * Draws a button with the label of the present choice and, while open, a menu of the others. The
 * children are read into parts, from which the label, the button and the rows are made. A dialog
 * needs no measuring, but a dropdown is placed by two measurements: that of the button, and that
 * of the menu, known only once the menu has been laid out.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import type { ColorValue, LayoutRectangle, StyleProp, ViewStyle } from 'react-native';
import { View } from '../../primitives/View';
import type { OptionInputs } from '../../utilities/pickerParts';
import { getPosition, getRoomForMenu, type MenuDimensions } from './getPosition';
import { KitPickerButton } from './KitPickerButton';
import { KitPickerItem } from './KitPickerItem';
import { DropDownMenuWrapper, ModalWrapper, PickerMenuContent } from './menus';
import {
  createButtonComponent,
  getDefaultLabel,
  getLabelValueMap,
  getTransformedChildren,
  readChildren,
} from './options';
import { useNotifyOnOpen, useSetMenuButtonDimensionsOnMount } from './usePickerState';

export interface PickerProps extends OptionInputs {
  /** `Picker.Item`s, and a `Picker.Button` in place of the usual one. */
  children?: ReactNode;
  /** "dialog": across the window; "dropdown": beside the button. */
  mode?: 'dialog' | 'dropdown';
  /** Of the dropdown. */
  backgroundColor?: ColorValue;
  menuContainerStyle?: StyleProp<ViewStyle>;
  withArrow?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
}

/**
 * One function for all renders, so that the default callbacks don't change from one to the next.
 */
const noop = () => {};

/** A button that shows the present choice and opens a menu of others. */
export function KitPicker({
  selectedValue = '',
  data,
  children,
  mode = 'dialog',
  backgroundColor = '#1260d7',
  menuContainerStyle,
  withArrow = false,
  onOpen = noop,
  onClose = noop,
  ...options
}: PickerProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [layout, setLayout] = useState<LayoutRectangle>();
  const [isOpen, setOpen] = useState(false);
  const [menuDimensions, setMenuDimensions] = useState<MenuDimensions>();
  const buttonDimensions = useSetMenuButtonDimensionsOnMount(view, layout, isOpen);
  // Forgets the size of the menu along with the closing, so that the next one is placed by its own
  // measurement and not by an old one.
  useNotifyOnOpen(isOpen, onOpen, () => {
    setMenuDimensions(undefined);
    onClose();
  });

  const parts = readChildren(children);
  // The keys are strings, so 1 and "1" find the same label. An unknown value and an empty label
  // both lead to the default.
  const label =
    getLabelValueMap(data, parts).get(String(selectedValue)) || getDefaultLabel(data, parts);
  const close = () => setOpen(false);

  function drawMenu() {
    // The rows get `setOpen`, so that a choice can close the menu.
    const rows = getTransformedChildren({ selectedValue, data, ...options }, parts, setOpen);
    const content = <PickerMenuContent transformedChildren={rows} />;
    if (mode === 'dialog') {
      return (
        <ModalWrapper menuContainerStyle={menuContainerStyle} closeDropDown={close}>
          {content}
        </ModalWrapper>
      );
    }
    // Until both measurements are there, `getPosition` gives an empty position. Then, for a button
    // 40 high at 700 in a window of 800, a menu of 200 would end at 940, so it is moved up from
    // 740 by 240 and ends at the button's upper edge. Its room is the larger of 700 above and 60
    // below.
    return (
      <DropDownMenuWrapper
        backgroundColor={backgroundColor}
        menuContainerStyle={menuContainerStyle}
        withArrow={withArrow}
        menuPosition={getPosition({ buttonDimensions, menuDimensions })}
        minWidth={layout?.width}
        maxHeight={buttonDimensions && getRoomForMenu(buttonDimensions)}
        onLayout={setMenuDimensions}
        closeDropDown={close}
      >
        {content}
      </DropDownMenuWrapper>
    );
  }
  // `collapsable` is off because Android may otherwise drop the plain view, and the ref would have
  // nothing to measure.
  return (
    <View
      ref={view}
      collapsable={false}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
    >
      {createButtonComponent(parts, label, setOpen)}
      {isOpen ? drawMenu() : null}
    </View>
  );
}

KitPicker.Item = KitPickerItem;
KitPicker.Button = KitPickerButton;
