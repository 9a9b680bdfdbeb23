import { StyleSheet, Text } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { formatDay, formatMonth } from '@/base/time';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { PressArea } from '@/ui';
import { toggleDatePicker, useGuideDatePicker } from './useGuideDatePicker';

// In a browser it stands on the page's picture.
const OPEN = Device.isWeb ? '#fff' : '#4b4b4b';
const CLOSED = '#fff';
const SHORT_DAY = 2;
const SHORT_MONTH = 3;

const styles = StyleSheet.create({
  toggler: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 4,
    backgroundColor: Device.isWeb ? undefined : 'black',
    marginLeft: Device.isTablet ? 20 : 0,
  },
  day: { flexShrink: 1, fontFamily: Theme.regularFont, fontSize: 22, letterSpacing: 0.7 },
  caret: { width: 17, marginLeft: 10 },
});

export function describeDay(date: Date): string {
  const weekday = date.getDay();
  const day = date.getDate();
  const month = date.getMonth();
  return Device.isTabletOrWeb
    ? `${formatDay(weekday)}, ${day}. ${formatMonth(month, SHORT_MONTH)}`
    : `${formatDay(weekday, SHORT_DAY)}., ${day}.${month + 1}.`;
}

/** The guide's day in its header; a press opens the day picker. */
export function DatePickerToggler() {
  const { isOpen, selectedDate } = useGuideDatePicker('date-pick-toggler-component');
  const color = isOpen ? OPEN : CLOSED;
  return (
    <PressArea
      onPress={toggleDatePicker}
      testID="date_picker"
      aria-expanded={isOpen}
      style={styles.toggler}
    >
      <Text numberOfLines={1} style={[styles.day, { color }]}>
        {describeDay(selectedDate)}
      </Text>
      <IconComponent
        iconFont="fontAwesome"
        iconName={isOpen ? 'caret-up' : 'caret-down'}
        iconColor={color}
        style={styles.caret}
      />
    </PressArea>
  );
}
