/*
 * Keeps the entered digits in pinInputReducer and lets the focus follow them. A typed text or a
 * Backspace is dispatched, the new length gives a new position, and an effect focuses the field
 * there. A full entry goes to onFinish, and the cells then wait until refusals grows.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { NUMBER_OF_PIN_INPUTS } from '../../../../constants/sharedConstants';
import { INITIAL_STATE, pinInputReducer } from '../../../../utilities/pinInputReducer';
import type { Field, SequentialInputProps } from './SequentialInput';

export const KEYBOARD_KEYS = { BACKSPACE: 'Backspace' } as const;

/** The keyboard opens only once the dialog has come. */
const FIRST_FOCUS_DELAY = 100;

export interface SequentialInputMainProps extends SequentialInputProps {
  /** Grows whenever what was entered is refused: the viewer begins anew. */
  refusals?: number;
  onFinish?: (entry: { value: string }) => void;
}

/** Digits fill the cells from the left, whichever cell has the focus. */
export function useSequentialInput({ refusals = 0, onFinish, ...rest }: SequentialInputMainProps) {
  const [{ pinArray }, dispatch] = useReducer(pinInputReducer, INITIAL_STATE);
  const fields = useRef<(Field | null)[]>([]);
  // With four cells, two digits give index 2, and four digits stay at 3, the last cell.
  const position = Math.min(pinArray.length, NUMBER_OF_PIN_INPUTS - 1);
  const isFull = pinArray.length === NUMBER_OF_PIN_INPUTS;

  useEffect(() => {
    const timer = setTimeout(() => fields.current[0]?.focus(), FIRST_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // At position 0 the timer above or the refusal below sets the focus.
    if (position > 0) fields.current[position]?.focus();
  }, [position]);

  const finish = useEffectEvent(() => {
    // Nothing may change until the answer has come.
    dispatch({ type: 'changeLoading', value: true });
    onFinish?.({ value: pinArray.join('') });
  });
  // Depends on isFull alone: finish reads the latest digits and onFinish, so a new onFinish at a
  // later render does not send the PIN again.
  useEffect(() => {
    if (isFull) finish();
  }, [isFull]);
  useEffect(() => {
    // The count is 0 at the start, when there is nothing to empty.
    if (refusals === 0) return;
    dispatch({ type: 'pinInvalid', value: null });
    fields.current[0]?.focus();
  }, [refusals]);

  return {
    ...rest,
    values: pinArray,
    indexOfFocusedInput: position,
    setInputRef: (field: Field | null, index: number) => {
      fields.current[index] = field;
    },
    setIndexOfFocusedInput: () => fields.current[position]?.focus(),
    onChangeHandler: (value: string, index: number) => dispatch({ type: 'addValue', value, index }),
    handleBack: (key: string) => {
      if (key === KEYBOARD_KEYS.BACKSPACE) dispatch({ type: 'delete' });
    },
  };
}
