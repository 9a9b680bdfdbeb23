import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { Interactable } from '@/kit/primitives/Interactable';
import { Text } from '@/kit/primitives/Text';
import { DROPDOWN_PICKER_ITEM_TEST_ID } from './dropdownTestIds';

export type PickerValue = string | number;

export interface ItemProps {
  label?: string;
  value?: PickerValue;
  index?: number;
  onValueChange?: (value: PickerValue, index: number) => void;
  onPress?: () => void;
}

const FOCUSED_OPACITY = 0.6;

const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Theme.BU },
  focused: { opacity: FOCUSED_OPACITY },
  label: { color: '#85adea', alignSelf: 'flex-start', fontFamily: Theme.regularFont, fontSize: 18 },
});

/** One entry of the menu. */
export function Item({ label = '', value = '', index = 0, onValueChange, onPress }: ItemProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <Interactable
      testID={DROPDOWN_PICKER_ITEM_TEST_ID}
      accessibilityRole="menuitem"
      hasTVPreferredFocus={index === 0}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onPress={() => {
        onValueChange?.(value, index);
        onPress?.();
      }}
      style={[styles.row, isFocused && styles.focused]}
    >
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Interactable>
  );
}
