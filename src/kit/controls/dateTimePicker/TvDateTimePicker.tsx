/*
 * Picks a date or time with arrow buttons around the value, for use with a remote control. The
 * panel reports presses and focus changes; a press on an arrow becomes a new date, held to the
 * bounds and handed to `onChange`, while the value itself stays with the parent. Whether the
 * arrows are open is the one state kept here, and a pair of timers closes them once the focus has
 * left.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Arrow, type ArrowProps } from './Arrow';
import { DATE, noop, TIME, TIME_DIFFS } from './constants';
import { getDiffedDate } from './dates';
import { TvDateTimePanel } from './TvDateTimePanel';
import type { DatePickerInputs } from './types';

export interface TvDateTimePickerProps extends DatePickerInputs {
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Draws one step button. */
  tvArrow?: ComponentType<ArrowProps>;
}

/** The focus passes through nothing on its way from one arrow to the next. */
const FOCUS_DELAY = 100;
/**
 * Has to stay longer than FOCUS_DELAY, or the close would come before the next arrow can call it
 * off.
 */
const LEAVE_DELAY = 250;

function useLeaveTimer(leave: () => void) {
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const staying = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      // Without this a pending close would still fire after the picker has gone.
      clearTimeout(leaving.current);
      clearTimeout(staying.current);
    },
    [],
  );
  return {
    stay() {
      clearTimeout(staying.current);
      // The focus must rest for 100 ms before the close is called off. The ref is read when the
      // timer fires, so it cancels whichever close is pending then.
      staying.current = setTimeout(() => clearTimeout(leaving.current), FOCUS_DELAY);
    },
    leaveSoon() {
      // An arrow that the focus only passed must not keep the picker open.
      clearTimeout(staying.current);
      clearTimeout(leaving.current);
      leaving.current = setTimeout(leave, LEAVE_DELAY);
    },
  };
}

/** Entered with the select key; arrows around the value change it by steps. */
export function TvDateTimePicker({
  mode = DATE,
  value,
  onChange = noop,
  onFocus = noop,
  onBlur = noop,
  minimumDate,
  maximumDate,
  style,
  tvArrow = Arrow,
}: TvDateTimePickerProps) {
  const [isEntered, setEntered] = useState(false);
  const { stay, leaveSoon } = useLeaveTimer(() => setEntered(false));

  function handleArrowPress(event: GestureResponderEvent, diff: number) {
    // A step past a bound lands on the bound itself, so `onChange` is called even when the value
    // is already there.
    const candidate = getDiffedDate(value, diff);
    if (maximumDate && candidate > maximumDate) onChange(event, maximumDate);
    else if (minimumDate && candidate < minimumDate) onChange(event, minimumDate);
    else onChange(event, candidate);
  }
  return (
    <TvDateTimePanel
      mode={mode}
      value={value}
      style={style}
      isEntered={isEntered}
      onEnter={() => {
        setEntered(true);
        // For the parent, entering already counts as a blur, though the picker stays open.
        onBlur();
      }}
      onArrowPress={handleArrowPress}
      onFocus={onFocus}
      onBlur={onBlur}
      onArrowFocus={stay}
      onArrowBlur={leaveSoon}
      Arrow={tvArrow}
    />
  );
}

TvDateTimePicker.DATE = DATE;
TvDateTimePicker.TIME = TIME;
TvDateTimePicker.TIME_DIFFS = TIME_DIFFS;
