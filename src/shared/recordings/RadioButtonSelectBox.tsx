import { StyleSheet, Text, View } from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import { hoverStyles, PressArea } from '@/ui';

export interface RadioButtonItem {
  id: string;
  label: string;
  icon?: string;
  isSelected: boolean;
  testID: string;
  key?: string;
}

interface RadioButtonSelectBoxProps {
  items: readonly RadioButtonItem[];
  /** Gets the pressed item and all of them, marked as they are now. */
  onSelect: (item: RadioButtonItem, index: number, items: RadioButtonItem[]) => void;
  multipleSelection?: boolean;
  heading?: string;
}

const styles = StyleSheet.create({
  heading: { marginBottom: 8 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  circle: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Theme.secondaryButtonBorderColor,
    backgroundColor: Theme.secondaryButtonBackgroundColor,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Theme.primaryActiveColor },
  label: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryTextColor,
  },
});

export function RadioButtonSelectBox({
  items,
  onSelect,
  multipleSelection = false,
  heading,
}: RadioButtonSelectBoxProps) {
  const select = (pressed: RadioButtonItem, index: number) => {
    const marked = items.map((item) => {
      if (item === pressed) return { ...item, isSelected: !multipleSelection || !item.isSelected };
      return multipleSelection ? item : { ...item, isSelected: false };
    });
    onSelect(marked[index] ?? pressed, index, marked);
  };
  return (
    <View
      accessibilityRole={multipleSelection ? undefined : 'radiogroup'}
      accessibilityLabel={heading}
    >
      {heading ? <Text style={[fontStyles.settingsHeading, styles.heading]}>{heading}</Text> : null}
      {items.map((item, index) => (
        <PressArea
          key={item.key ?? `${item.label}_checkbox`}
          testID={`${item.testID}_checkbox`}
          accessibilityRole={multipleSelection ? 'checkbox' : 'radio'}
          aria-checked={item.isSelected}
          onPress={() => select(item, index)}
          style={styles.row}
          hoverStyle={hoverStyles.row}
        >
          <View style={styles.circle}>{item.isSelected ? <View style={styles.dot} /> : null}</View>
          <Text numberOfLines={2} style={styles.label}>
            {item.label}
          </Text>
        </PressArea>
      ))}
    </View>
  );
}
