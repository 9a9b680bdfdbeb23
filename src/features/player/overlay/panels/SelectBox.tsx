/*
 * Draws a framed list of pressable rows under an optional heading and reports each press to the
 * caller. It keeps no state: the marks come in with the items, a press works out how they would
 * stand afterwards, and the caller has to hand in new items before the picture changes. A choice
 * of one and a choice of many share this path and differ by `multipleSelection`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import { hoverStyles, Icon, PressArea } from '@/ui';

/**
 * `id` is the React key of the row, so it has to be unique within a list. An empty `language` or
 * `icon` counts as missing, because both are tested for truth.
 */
export interface SelectBoxItem {
  id: string;
  label: string;
  icon?: string;
  isSelected: boolean;
  testID?: string;
  /** Shown in place of the label. */
  language?: string;
}

interface SelectBoxProps<Item> {
  heading?: string;
  items: readonly Item[];
  multipleSelection?: boolean;
  /** Gets the pressed item and all of them, marked as they are now. */
  onSelect: (item: Item, index: number, items: Item[]) => void;
}

const styles = StyleSheet.create({
  heading: { marginBottom: 12, color: Theme.secondaryTextColor },
  list: {
    minWidth: 180,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Theme.secondaryButtonBorderColor,
    overflow: 'hidden',
    // The picture below may be bright.
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Theme.BU,
    gap: 12,
    // The list cuts off what stands out.
    outlineOffset: -2,
  },
  divided: { borderBottomWidth: 1, borderColor: Theme.secondaryButtonBorderColor },
  icon: { width: 22, height: 22 },
  label: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: 18,
    color: Theme.primaryTextColor,
  },
});

/** A list to choose from, over the picture. */
export function SelectBox<Item extends SelectBoxItem>({
  heading,
  items,
  multipleSelection = false,
  onSelect,
}: SelectBoxProps<Item>) {
  // Works on copies, so the caller's items keep their marks. With a marked and b not, a press on b
  // gives false, true in a choice of one and true, true in a choice of many.
  const select = (pressed: Item, index: number) => {
    const marked = items.map((item) => {
      if (item === pressed) return { ...item, isSelected: !item.isSelected };
      return multipleSelection ? item : { ...item, isSelected: false };
    });
    // `marked` has the order and length of `items`, so the index of the row finds its copy with
    // the new mark.
    onSelect(marked[index] ?? pressed, index, marked);
  };
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={heading}>
      {heading ? (
        <Text accessibilityRole="header" style={[fontStyles.settingsHeading, styles.heading]}>
          {heading}
        </Text>
      ) : null}
      <View style={styles.list}>
        {items.map((item, index) => (
          <PressArea
            key={item.id}
            testID={item.testID}
            accessibilityRole={multipleSelection ? 'checkbox' : 'radio'}
            aria-checked={item.isSelected}
            onPress={() => select(item, index)}
            style={[styles.row, index < items.length - 1 && styles.divided]}
            hoverStyle={hoverStyles.row}
          >
            {item.icon ? <Icon name={item.icon} style={styles.icon} /> : null}
            <Text style={styles.label}>{item.language || item.label}</Text>
            {item.isSelected ? <Icon name="confirm" style={styles.icon} /> : null}
          </PressArea>
        ))}
      </View>
    </View>
  );
}
