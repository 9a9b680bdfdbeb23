/*
 * Shows a date or time as text and opens a dialog on press. The value belongs to the caller; only
 * whether the dialog is open is kept here. A choice travels from NativeDateTimePicker through
 * onChange to the caller, who must pass the new value back for the text to change.
 */
import { useState } from 'react';
import { Interactable, type InteractableProps } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';
import {
  type AndroidDisplay,
  CALENDAR,
  CLOCK,
  DATE,
  DEFAULT,
  noop,
  SPINNER,
  TIME,
} from './constants';
import { writeValue } from './dates';
import { NativeDateTimePicker } from './NativeDateTimePicker';
import type { DatePickerInputs } from './types';
import { useValueStyle } from './useValueStyle';

export interface MobileDateTimePickerProps
  extends DatePickerInputs,
    Omit<InteractableProps, 'children'> {
  androidDisplay?: AndroidDisplay;
  androidIs24Hours?: boolean;
}

/** Shows the value; a press opens the platform's dialog. */
export function MobileDateTimePicker({
  mode = DATE,
  value,
  onChange = noop,
  minimumDate,
  maximumDate,
  androidDisplay = DEFAULT,
  androidIs24Hours = true,
  ...rest
}: MobileDateTimePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const textStyle = useValueStyle();
  return (
    <>
      <Interactable onPress={() => setOpen(true)} {...rest}>
        <Text style={textStyle}>{writeValue(value, mode)}</Text>
      </Interactable>
      {/* Beside the area: inside, each press in the dialog would press the area, too. */}
      {isOpen ? (
        <NativeDateTimePicker
          mode={mode}
          value={value}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          display={androidDisplay}
          is24Hours={androidIs24Hours}
          onChange={(event, date) => {
            // Closes on either event, since the dialog is open as long as it is drawn. When the
            // viewer leaves it, there is no date and the caller hears nothing.
            setOpen(false);
            if (date) onChange(event, date);
          }}
        />
      ) : null}
    </>
  );
}

// Lets callers name modes and displays through the component, without importing the constants.
MobileDateTimePicker.DATE = DATE;
MobileDateTimePicker.TIME = TIME;
MobileDateTimePicker.DEFAULT = DEFAULT;
MobileDateTimePicker.SPINNER = SPINNER;
MobileDateTimePicker.CALENDAR = CALENDAR;
MobileDateTimePicker.CLOCK = CLOCK;
