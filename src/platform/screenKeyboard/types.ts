import type { Unsubscribe } from '../listeners';

/** The keyboard that the system lays over the app. */
export interface ScreenKeyboard {
  /** How far below the upper edge of the screen it begins; infinite while it is closed. */
  getTop(): number;
  subscribe(listener: () => void): Unsubscribe;
}
