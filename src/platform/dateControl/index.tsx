import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import type { DateControlProps } from './types';

export type { DateControlProps } from './types';

/** Android brings a dialog of its own; elsewhere the control stands in one that the caller draws. */
export const isDateControlDialog = Platform.OS === 'android';

/** Opened by hand: drawn as a component, the dialog would open anew with each new handler. */
function AndroidDialog({
  mode,
  isSpinner,
  is24Hours,
  onChange,
  onDismiss,
  ...rest
}: DateControlProps) {
  const choose = useEffectEvent((_event: unknown, date: Date) => onChange(date));
  const dismiss = useEffectEvent(() => onDismiss?.());
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...rest,
      mode,
      is24Hour: is24Hours,
      display: isSpinner ? 'spinner' : 'default',
      onValueChange: choose,
      onDismiss: dismiss,
      // Only while the app isn't on the screen. The next press tries again.
      onError: dismiss,
    }),
  );
  useEffect(() => {
    open();
    return () => {
      // Refused when the app has left the screen, and its dialogs with it.
      DateTimePickerAndroid.dismiss(mode).catch(() => {});
    };
  }, [mode]);
  return null;
}

/** A phone on its side has no room for a calendar and the buttons of its dialog. */
const CALENDAR_NEEDS = 480;

function InlineControl({ mode, value, minimumDate, maximumDate, onChange }: DateControlProps) {
  const hasRoom = useWindowDimensions().height >= CALENDAR_NEEDS;
  return (
    <DateTimePicker
      mode={mode}
      // A time has no inline form but a small field that opens wheels.
      display={mode === 'date' && hasRoom ? 'inline' : 'spinner'}
      themeVariant="dark"
      value={value}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}

export const DateControl = isDateControlDialog ? AndroidDialog : InlineControl;
