import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Interactable } from '../../primitives/Interactable';
import { logWarn } from '../../runtime/log';
import { Button, type ButtonProps } from './Button';
import { Item, type ItemProps, type PickerValue } from './Item';

export interface DataEntry {
  label: string;
  value: PickerValue;
}

export interface OptionInputs {
  selectedValue?: PickerValue;
  onValueChange: (value: PickerValue, index: number) => void;
  /** The options; without it they are the `Picker.Item` children. */
  data?: readonly DataEntry[];
  /** Draws an entry of `data`, and decides what a press on it does. */
  renderItem?: (entry: DataEntry) => ReactElement;
}

type SetOpen = (isOpen: boolean) => void;

const isItem = (child: ReactNode): child is ReactElement<ItemProps> =>
  isValidElement(child) && child.type === Item;

const isButton = (child: ReactNode): child is ReactElement<ButtonProps> =>
  isValidElement(child) && child.type === Button;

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

/** By the text of each value, so that 1 finds "1". Of equal ones the last counts. */
export function getLabelValueMap(
  data: readonly DataEntry[] | undefined,
  children: readonly ReactNode[],
): Map<string, string> {
  const entries: readonly Partial<DataEntry>[] =
    data ?? children.filter(isItem).map(({ props }) => props);
  return new Map(entries.map(({ label = '', value = '' }) => [String(value), label]));
}

export function getDefaultLabel(
  data: readonly DataEntry[] | undefined,
  children: readonly ReactNode[],
): string {
  return (data ? data[0] : children.find(isItem)?.props)?.label ?? '';
}

export function createButtonComponent(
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
export function getTransformedChildren(
  { selectedValue, onValueChange, data, renderItem }: OptionInputs,
  children: readonly ReactNode[],
  setOpen: SetOpen,
): ReactElement[] {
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
          isSelected={isSelected(entry.value)}
          onPress={() => choose(entry.value, index)}
        />
      ),
    );
  }
  return children.filter(isItem).map(({ props }, index) => {
    const { value = '', children: content } = props;
    const own = Children.toArray(content).find((child) => isValidElement<PressInputs>(child));
    const press = () => choose(value, index);
    if (!own) {
      return (
        <Item
          {...props}
          index={index}
          isSelected={isSelected(value)}
          onValueChange={onValueChange}
          onPress={() => setOpen(false)}
        />
      );
    }
    const { onPress } = own.props;
    if (!onPress) return <Interactable onPress={press}>{own}</Interactable>;
    return cloneElement(own, {
      onPress: () => {
        onPress();
        press();
      },
    });
  });
}

interface PressInputs {
  onPress?: () => void;
}
