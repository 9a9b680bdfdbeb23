import type { Unsubscribe } from '../listeners';

/** What keys do, by their name ("ArrowLeft"); letters in lower case. */
export type KeyActions = Readonly<Record<string, () => void>>;

/** Keys that a page as a whole answers to. Only browsers have them. */
export interface Keyboard {
  /**
   * Asked for its actions with each key; who was added last comes first. An action runs when the key
   * is released, and only if the key is meant for the page: not for a focused control, nor for a
   * dialog, nor for the browser (Ctrl, Alt, Cmd).
   */
  add(getActions: () => KeyActions): Unsubscribe;
}
