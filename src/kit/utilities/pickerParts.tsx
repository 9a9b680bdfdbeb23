import {
  Children,
  type ComponentType,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';

export type PickerValue = string | number;

export interface DataEntry {
  label: string;
  value: PickerValue;
}

export interface ItemProps {
  label?: string;
  value?: PickerValue;
  index?: number;
  /** The picker's value is this one. */
  isSelected?: boolean;
  onValueChange?: (value: PickerValue, index: number) => void;
  onPress?: () => void;
  /** The picker draws the first one in place of the item. */
  children?: ReactNode;
}

interface PressInputs {
  onPress?: () => void;
}

export interface ButtonProps {
  selectedLabel?: string;
  setDropdownOpen?: (isOpen: boolean) => void;
  /** Drawn as the button; its own press gives way. */
  children?: ReactElement<PressInputs>;
}

export interface OptionInputs {
  selectedValue?: PickerValue | null;
  onValueChange: (value: PickerValue, index: number) => void;
  /** The options; without it they are the items among the children. */
  data?: readonly DataEntry[];
  /** Draws an entry of `data`, and decides what a press on it does. */
  renderItem?: (entry: DataEntry) => ReactNode;
}

interface PickerLook {
  Item: ComponentType<ItemProps>;
  Button: ComponentType<ButtonProps>;
  /** Takes the press for what an item has in its place. */
  Area: ComponentType<{ isSelected: boolean; onPress: () => void; children: ReactNode }>;
}

type SetOpen = (isOpen: boolean) => void;

/** What a picker makes of its inputs. The kit's picker and that of the app differ in their look. */
export function createPickerParts({ Item, Button, Area }: PickerLook) {
  const isItem = (child: ReactNode): child is ReactElement<ItemProps> =>
    isValidElement(child) && child.type === Item;
  const isButton = (child: ReactNode): child is ReactElement<ButtonProps> =>
    isValidElement(child) && child.type === Button;

  /** By the text of each value, so that 1 finds "1". Of equal ones the last counts. */
  function getLabelValueMap(
    data: readonly DataEntry[] | undefined,
    children: readonly ReactNode[],
  ): Map<string, string> {
    const entries: readonly Partial<DataEntry>[] =
      data ?? children.filter(isItem).map(({ props }) => props);
    return new Map(entries.map(({ label = '', value = '' }) => [String(value), label]));
  }

  const getDefaultLabel = (
    data: readonly DataEntry[] | undefined,
    children: readonly ReactNode[],
  ): string => (data ? data[0] : children.find(isItem)?.props)?.label ?? '';

  function createButtonComponent(
    children: readonly ReactNode[],
    label: string,
    setOpen: SetOpen,
  ): ReactElement {
    const own = children.find(isButton);
    return own ? (
      cloneElement(own, { setDropdownOpen: setOpen })
    ) : (
      <Button selectedLabel={label} setDropdownOpen={setOpen} />
    );
  }

  /** The rows of the menu, each of which reports its value and closes the menu. */
  function getTransformedChildren(
    { selectedValue, onValueChange, data, renderItem }: OptionInputs,
    children: readonly ReactNode[],
    setOpen: SetOpen,
  ): ReactNode[] {
    const choose = (value: PickerValue, index: number) => {
      onValueChange(value, index);
      setOpen(false);
    };
    const isSelected = (value: PickerValue) => String(value) === String(selectedValue);
    if (data) {
      return data.map((entry, index) =>
        renderItem ? (
          renderItem(entry)
        ) : (
          <Item
            key={entry.value}
            {...entry}
            index={index}
            isSelected={isSelected(entry.value)}
            onPress={() => choose(entry.value, index)}
          />
        ),
      );
    }
    return children.filter(isItem).map(({ props }, index) => {
      const { value = '', children: content } = props;
      const key = `item-${index}`;
      const own = Children.toArray(content).find((child) => isValidElement<PressInputs>(child));
      const press = () => choose(value, index);
      if (!own) {
        return (
          <Item
            key={key}
            {...props}
            index={index}
            isSelected={isSelected(value)}
            onValueChange={onValueChange}
            onPress={() => setOpen(false)}
          />
        );
      }
      const { onPress } = own.props;
      if (!onPress) {
        return (
          <Area key={key} isSelected={isSelected(value)} onPress={press}>
            {own}
          </Area>
        );
      }
      return cloneElement(own, {
        key,
        onPress: () => {
          onPress();
          press();
        },
      });
    });
  }

  return {
    isItem,
    isButton,
    getLabelValueMap,
    getDefaultLabel,
    createButtonComponent,
    getTransformedChildren,
  };
}
