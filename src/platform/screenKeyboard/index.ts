import { Dimensions, Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { createListeners } from '../listeners';
import type { ScreenKeyboard } from './types';

const CLOSED = Number.POSITIVE_INFINITY;
const changes = createListeners<void>();
let top = CLOSED;

function setTop(next: number) {
  if (next === top) return;
  top = next;
  changes.emit();
}

function findTop({ endCoordinates: { screenY, height } }: KeyboardEvent): number {
  // An iPhone whose keyboard fades in and out reports it as gone with a place of 0.
  if (Platform.OS === 'ios') return screenY === 0 ? CLOSED : screenY;
  // Android tells where the visible part of the window ends. Should that leave out the buttons alone,
  // the keyboard stands on them.
  const isLeftOut = Dimensions.get('screen').height - screenY >= height;
  return isLeftOut ? screenY : screenY - height;
}

if (Platform.OS === 'ios') {
  // Told before the keyboard moves, so that the page can move along with it.
  Keyboard.addListener('keyboardWillShow', (event) => {
    Keyboard.scheduleLayoutAnimation(event);
    setTop(findTop(event));
  });
  Keyboard.addListener('keyboardWillHide', (event) => {
    Keyboard.scheduleLayoutAnimation(event);
    setTop(CLOSED);
  });
} else {
  Keyboard.addListener('keyboardDidShow', (event) => setTop(findTop(event)));
  Keyboard.addListener('keyboardDidHide', () => setTop(CLOSED));
}

export const screenKeyboard: ScreenKeyboard = { getTop: () => top, subscribe: changes.add };
