/*
 * Draws a pressable row with a one-line label and a caret, and keeps no state itself. Whether the
 * list is open comes in as a prop, which sets the colour, the caret's direction and the expanded
 * state for screen readers. A press is only reported, so nothing here changes until the owner
 * passes the new value back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { PressArea } from '../pressArea/PressArea';

interface NavigationPickerHeaderProps {
  /** The list is open. */
  isToggled?: boolean;
  selectedItemLabel: ReactNode;
  /**
   * Gets no press event; the owner works out the next state itself.
   */
  onToggle: () => void;
  testID?: string;
}

/**
 * The label may shrink, so a long one is cut and the caret keeps its place in the row.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // Its neighbours would cover a focus ring around it.
    outlineOffset: -2,
  },
  label: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 22,
    marginLeft: 20,
    textAlign: Device.isWeb ? 'auto' : 'center',
  },
  caret: {
    width: Device.isWeb ? 20 : 17,
    marginLeft: 10,
  },
});

/** Shows the current choice and opens or closes the list of choices. */
export function NavigationPickerHeader({
  isToggled = false,
  selectedItemLabel,
  onToggle,
  testID,
}: NavigationPickerHeaderProps) {
  const color = isToggled ? Theme.secondaryTextColor : Theme.primaryTextColor;
  return (
    <PressArea
      testID={testID}
      onPress={() => onToggle()}
      aria-expanded={isToggled}
      style={styles.row}
    >
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {selectedItemLabel}
      </Text>
      <IconComponent
        iconFont="fontAwesome"
        iconName={isToggled ? 'caret-up' : 'caret-down'}
        iconColor={color}
        style={styles.caret}
      />
    </PressArea>
  );
}
