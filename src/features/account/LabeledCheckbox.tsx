/*
 * A checkbox and its label in one row, where the box's press area is stretched to the right across
 * the label. It holds no state: the caller passes `checked` in and has to store what `onPress`
 * reports.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getActualWidth } from '@/base/device';
import { Theme } from '@/base/theme';
import { Checkbox } from '@/ui';

interface LabeledCheckboxProps {
  label: string;
  checked?: boolean;
  onPress: (checked: boolean) => void;
  /**
   * Goes to the box, which is what a test presses; `labelTestID` marks the text alone.
   */
  testID?: string;
  labelTestID?: string;
}

/**
 * Added above, below and to the left of the box. The right side gets a whole screen width instead,
 * so that the label is covered however long it is.
 */
const EXTRA_PRESS_AREA = 10;

const styles = StyleSheet.create({
  // Cuts off what the box's press area has beyond the row.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingLeft: 2,
    marginBottom: 10,
    overflow: 'hidden',
  },
  label: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: 18,
    color: Theme.secondaryTextColor,
  },
});

/** A press on the label counts as one on the box. */
export const LabeledCheckbox = ({
  label,
  checked,
  onPress,
  testID,
  labelTestID,
}: LabeledCheckboxProps) => (
  <View style={styles.row}>
    <Checkbox
      checked={checked}
      onPress={onPress}
      hitSlop={{
        top: EXTRA_PRESS_AREA,
        bottom: EXTRA_PRESS_AREA,
        left: EXTRA_PRESS_AREA,
        right: getActualWidth(),
      }}
      accessibilityLabel={label}
      testID={testID}
    />
    <Text numberOfLines={2} style={styles.label} testID={labelTestID}>
      {label}
    </Text>
  </View>
);
