import type { GestureResponderEvent } from 'react-native';
import type { PickerMode } from './constants';
import type { DateTimePickerEvent } from './NativeDateTimePicker';

/** What both forms take. Neither keeps a value: the new one shows when it comes back as `value`. */
export interface DatePickerInputs {
  mode?: PickerMode;
  value: Date;
  /** Gets the dialog's event, or on televisions that of the press. */
  onChange?: (event: DateTimePickerEvent | GestureResponderEvent, date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
}
