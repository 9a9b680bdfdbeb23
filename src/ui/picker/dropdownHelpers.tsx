import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { DropdownButton, type DropdownButtonProps } from './DropdownButton';
import { Item, type ItemProps, type PickerValue } from './Item';

export interface DataEntry {
  label: string;
  value: PickerValue;
}

export interface EntrySource {
  selectedValue?: PickerValue | null;
  onValueChange: (value: PickerValue, index: number) => void;
  data?: readonly DataEntry[];
  /** Draws the entries of `data` and what a press on them does. */
  renderItem?: (entry: DataEntry) => ReactNode;
}

type SetOpen = (isOpen: boolean) => void;

/** A child of the picker's `Item` is drawn in its place. */
export type ItemElementProps = ItemProps & { children?: ReactNode };

const isItem = (child: ReactNode): child is ReactElement<ItemElementProps> =>
  isValidElement(child) && child.type === Item;

const isTrigger = (child: ReactNode): child is ReactElement<DropdownButtonProps> =>
  isValidElement(child) && child.type === DropdownButton;

const isPressable = (child: ReactNode): child is ReactElement<{ onPress: () => void }> =>
  isValidElement<{ onPress?: unknown }>(child) && typeof child.props.onPress === 'function';

/** The menu's entries, each of which reports its value and closes the menu. */
export function getTransformedChildren(
  { selectedValue, onValueChange, data, renderItem }: EntrySource,
  children: readonly ReactNode[],
  setOpen: SetOpen,
): ReactNode[] {
  const choose = (value: PickerValue, index: number) => {
    onValueChange(value, index);
    setOpen(false);
  };
  if (data) {
    return data.map((entry, index) =>
      renderItem ? (
        renderItem(entry)
      ) : (
        <Item
          key={entry.value}
          {...entry}
          index={index}
          isSelected={entry.value === selectedValue}
          onPress={() => choose(entry.value, index)}
        />
      ),
    );
  }
  return children.filter(isItem).map(({ props }, index) => {
    const { value = '', children: content } = props;
    const drawn = Array.isArray(content) ? content[0] : content;
    const key = `item-${index}`;
    const isSelected = value === selectedValue;
    if (!drawn) {
      return (
        <Item
          key={key}
          {...props}
          index={index}
          isSelected={isSelected}
          onPress={() => choose(value, index)}
        />
      );
    }
    if (isPressable(drawn)) {
      const press = () => {
        drawn.props.onPress();
        choose(value, index);
      };
      return cloneElement(drawn, { key, onPress: press });
    }
    return (
      <PressArea
        key={key}
        accessibilityRole="menuitem"
        aria-selected={isSelected}
        onPress={() => choose(value, index)}
        hoverStyle={hoverStyles.lightRow}
      >
        {drawn}
      </PressArea>
    );
  });
}

function getEntries(
  data: readonly DataEntry[] | undefined,
  children: readonly ReactNode[],
): readonly Partial<DataEntry>[] {
  return data ?? children.filter(isItem).map(({ props }) => props);
}

/** The label of the selected value, or else the first one. */
export function getSelectedLabel(
  selectedValue: PickerValue | null | undefined,
  data: readonly DataEntry[] | undefined,
  children: readonly ReactNode[],
): string {
  const entries = getEntries(data, children);
  const selected = entries.findLast(({ value }) => value === selectedValue);
  return (selected ?? entries[0])?.label ?? '';
}

export function createButtonComponent(
  children: readonly ReactNode[],
  label: string,
  setOpen: SetOpen,
): ReactElement {
  const trigger = children.find(isTrigger);
  return trigger ? (
    cloneElement(trigger, { setDropdownOpen: setOpen })
  ) : (
    <DropdownButton selectedLabel={label} setDropdownOpen={setOpen} />
  );
}
