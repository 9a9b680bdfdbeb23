/*
 * Draws a menu entry as a row with a label and, when selected, a checkmark. A press reports value
 * and index to the picker's owner and then runs the second handler. The only state is the focus,
 * which dims the row.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { Text } from '@/kit/primitives';
import type { ItemProps } from '@/kit/utilities/pickerParts';
import { DROPDOWN_PICKER_ITEM_TEST_ID } from '@/kit/utilities/pickerTestIds';
import { Icon } from '../icon/Icon';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';

const FOCUSED_OPACITY = 0.6;

/**
 * The label takes the free width, which pushes the checkmark to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Theme.BU,
  },
  focused: { opacity: FOCUSED_OPACITY },
  label: { flex: 1, color: '#85adea', fontFamily: Theme.regularFont, fontSize: 18 },
  selectedLabel: { color: Theme.primaryTextColor },
  mark: { width: 18, height: 18, marginLeft: 8 },
});

/** One entry of the menu. */
export function Item({
  label = '',
  value = '',
  index = 0,
  isSelected = false,
  onValueChange,
  onPress,
}: ItemProps) {
  // Kept here and not in the menu, so moving the focus redraws just the two rows concerned.
  const [isFocused, setFocused] = useState(false);
  return (
    <PressArea
      testID={DROPDOWN_PICKER_ITEM_TEST_ID}
      accessibilityRole="menuitem"
      aria-selected={isSelected}
      hasTVPreferredFocus={index === 0}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onPress={() => {
        // The choice goes out before `onPress`. An entry drawn without an index reports 0 and also
        // asks for the first focus on a TV.
        onValueChange?.(value, index);
        onPress?.();
      }}
      style={[styles.row, isFocused && styles.focused]}
      hoverStyle={hoverStyles.row}
    >
      <Text numberOfLines={1} style={[styles.label, isSelected && styles.selectedLabel]}>
        {label}
      </Text>
      {isSelected ? <Icon name="checkmark" style={styles.mark} /> : null}
    </PressArea>
  );
}
