import { APP_CONSTANTS } from '@/base/constants';

const { PIN_LENGTH } = APP_CONSTANTS;

export interface PinInputState {
  /** The digits entered, in typing order. */
  pinArray: readonly string[];
  invalidPinMessage: string | null;
  /** The PIN is being checked. Until the answer comes the entry takes no changes. */
  loading: boolean;
}

export type PinInputAction =
  /** `value` is the whole text of the box at `index`. */
  | { type: 'addValue'; value: string; index: number }
  | { type: 'delete' }
  /** Clears the digits; without a text nothing is said about it. */
  | { type: 'pinInvalid'; value: string | null }
  | { type: 'changeLoading'; value: boolean }
  | { type: 'removePinInvalidMessage' }
  | { type: 'pinBlocked' };

export const INITIAL_STATE: PinInputState = {
  pinArray: [],
  invalidPinMessage: null,
  loading: false,
};

function commonLength(one: string, other: string): number {
  let length = 0;
  while (length < one.length && one[length] === other[length]) length += 1;
  return length;
}

/**
 * The digits of a box's text that the entry doesn't have yet. The focus moves on only after a
 * digit was drawn, so a fast second and third digit arrive in the same box: "1", "12", "123".
 */
function findNewDigits(text: string, pinArray: readonly string[], index: number): string {
  const known = pinArray.slice(index).join('');
  const shown = pinArray[index] ?? '';
  return text.slice(commonLength(text, known)) || text.slice(shown.length);
}

export function pinInputReducer(state: PinInputState, action: PinInputAction): PinInputState {
  switch (action.type) {
    case 'addValue': {
      const isFull = state.pinArray.length >= PIN_LENGTH;
      if (state.loading || isFull || !/^[0-9]+$/.test(action.value)) return state;
      const digits = findNewDigits(action.value, state.pinArray, action.index);
      return {
        ...state,
        invalidPinMessage: null,
        pinArray: [...state.pinArray, ...digits].slice(0, PIN_LENGTH),
      };
    }
    case 'delete':
      if (state.loading) return state;
      return { ...state, invalidPinMessage: null, pinArray: state.pinArray.slice(0, -1) };
    case 'pinInvalid':
      return { ...INITIAL_STATE, invalidPinMessage: action.value || null };
    case 'changeLoading':
      return { ...state, loading: action.value };
    case 'removePinInvalidMessage':
      return { ...state, invalidPinMessage: null };
    case 'pinBlocked':
      return INITIAL_STATE;
  }
}
