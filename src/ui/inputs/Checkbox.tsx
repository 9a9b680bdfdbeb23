/*
 * Draws a pressable box that holds its own checked state, so it works without a caller that stores
 * the value. `useFollowingState` starts that state from `checked` and resets it when the prop
 * changes; a press flips it and then reports the result.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { PressArea, type PressAreaProps } from '../pressArea/PressArea';
import { useFollowingState } from './useFollowingState';

interface CheckboxProps {
  /** The state it starts with. */
  checked?: boolean;
  onPress?: (checked: boolean) => void;
  /** Widen it across a label that stands beside the box. */
  hitSlop?: PressAreaProps['hitSlop'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

const EXTRA_PRESS_AREA = 12;

const styles = StyleSheet.create({
  box: {
    width: 21,
    height: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.secondaryButtonBackgroundColor,
    borderWidth: 1,
    borderColor: Theme.secondaryButtonBorderColor,
    borderRadius: 3,
  },
  hovered: { borderColor: Theme.primaryTextColor },
  tick: { width: '85%', height: '85%' },
});

export function Checkbox({
  checked = false,
  onPress,
  hitSlop = EXTRA_PRESS_AREA,
  style,
  testID,
  accessibilityLabel,
}: CheckboxProps) {
  // A press holds until `checked` itself changes: a box pressed to true stays ticked when the
  // parent renders again with the same false.
  const [isChecked, setChecked] = useFollowingState(checked);

  // Both calls use the value of this render, so the caller hears the state after the press: from
  // false, `onPress` gets true.
  function toggle() {
    setChecked(!isChecked);
    onPress?.(!isChecked);
  }
  return (
    <PressArea
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={accessibilityLabel}
      onPress={toggle}
      hitSlop={hitSlop}
      testID={testID}
      style={[styles.box, style]}
      hoverStyle={styles.hovered}
    >
      {isChecked ? <Icon name="checkmark" style={styles.tick} /> : null}
    </PressArea>
  );
}
