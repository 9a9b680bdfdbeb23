/*
 * Shows the guide's day with a caret and opens or closes the day picker on a press. The press sets
 * no state here: it dispatches an event, which useGuideDatePicker hears and turns into a new
 * isOpen, and a chosen date comes back the same way.
 */
import { StyleSheet, Text } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { getPlainDayAndMonth } from '@/base/time/digits';
import { formatDay, formatDayOfMonth, formatShortDay } from '@/base/time/words';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { PressArea } from '@/ui';
import { toggleDatePicker, useGuideDatePicker } from './useGuideDatePicker';

// In a browser it stands on the page's picture.
const OPEN = Device.isWeb ? '#fff' : '#4b4b4b';
/**
 * In a browser this equals OPEN, so there the caret alone tells whether the picker is open.
 */
const CLOSED = '#fff';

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

/**
 * Tablets and browsers get the day from formatDay, which takes the weekday number (0 is Sunday);
 * phones get the short forms.
 */
const describeDay = (date: Date): string =>
  Device.isTabletOrWeb
    ? `${formatDay(date.getDay())}, ${formatDayOfMonth(date)}`
    : `${formatShortDay(date)}, ${getPlainDayAndMonth(date)}`;

/** The guide's day in its header; a press opens the day picker. */
export function DatePickerToggler() {
  // The state is this component's own copy. EpgBackHandler holds another, moved by the same event
  // under a different subscriber id.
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
