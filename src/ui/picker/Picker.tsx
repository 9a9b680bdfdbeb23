import { Children, type ComponentRef, type ReactNode, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { getDeviceSize } from '@/base/device';
import type { OptionInputs } from '@/kit/utilities/pickerParts';
import { DropDownMenuWrapper, DropdownContent } from './DropDownMenuWrapper';
import { DropdownButton } from './DropdownButton';
import {
  createButtonComponent,
  getDefaultLabel,
  getLabelValueMap,
  getTransformedChildren,
} from './dropdownHelpers';
import { getPosition, type TriggerLayout } from './getPosition';
import { Item } from './Item';
import { ModalWrapper } from './ModalWrapper';

export interface PickerProps extends OptionInputs {
  /** "dropdown": the menu opens next to the trigger; "dialog": across the screen. */
  mode?: 'dropdown' | 'dialog';
  onOpen?: () => void;
  onClose?: () => void;
  menuContainerStyle?: StyleProp<ViewStyle>;
  /** Width of the trigger and so of the menu; measured when not given. */
  buttonWidth?: number;
  withArrow?: boolean;
  /** Draws the menu in the layer above all pages. */
  portal?: boolean;
  /** At most one `Picker.Button`, and `Picker.Item`s. */
  children?: ReactNode;
}

const styles = StyleSheet.create({ trigger: { alignSelf: 'flex-start' } });

/** A trigger that opens a small menu of choices. */
export function Picker({
  mode = 'dropdown',
  selectedValue,
  onValueChange,
  onOpen,
  onClose,
  menuContainerStyle,
  buttonWidth,
  withArrow = false,
  portal = false,
  data,
  renderItem,
  children,
}: PickerProps) {
  // No ref: the parts are made while drawing, and what they are given may not read one.
  const [trigger, setTrigger] = useState<ComponentRef<typeof View> | null>(null);
  const [layout, setLayout] = useState<TriggerLayout | null>(null);

  const frame = use(SafeAreaFrameContext);

  function open() {
    // Android leaves its bars out of the window's size, and menus lie on the whole screen.
    const { width, height } = frame?.height ? frame : getDeviceSize();
    trigger?.measure((_x, _y, measuredWidth, buttonHeight, pageX, pageY) => {
      setLayout({
        width,
        height,
        pageX,
        pageY,
        buttonWidth: buttonWidth ?? measuredWidth,
        buttonHeight,
      });
      onOpen?.();
    });
  }
  function close() {
    setLayout(null);
    onClose?.();
  }
  const setOpen = (isOpen: boolean) => (isOpen ? open() : close());

  const parts = Children.toArray(children);
  const label =
    getLabelValueMap(data, parts).get(String(selectedValue)) || getDefaultLabel(data, parts);

  function drawMenu(place: TriggerLayout) {
    const entries = getTransformedChildren(
      { selectedValue, onValueChange, data, renderItem },
      parts,
      setOpen,
    );
    if (mode === 'dialog') {
      return (
        <ModalWrapper menuContainerStyle={menuContainerStyle} closeDropDown={close}>
          {entries}
        </ModalWrapper>
      );
    }
    return (
      <DropDownMenuWrapper
        menuContainerStyle={menuContainerStyle}
        menuPosition={getPosition(place, true)}
        withArrow={withArrow}
        closeDropDown={close}
        portal={portal}
      >
        {entries}
      </DropDownMenuWrapper>
    );
  }
  return (
    <View ref={setTrigger} collapsable={false} style={[styles.trigger, { width: buttonWidth }]}>
      {createButtonComponent(parts, label, setOpen)}
      {layout ? drawMenu(layout) : null}
    </View>
  );
}

Picker.Button = DropdownButton;
Picker.Item = Item;
Picker.DropdownContent = DropdownContent;
