import type { Unsubscribe } from '../listeners';

/** The browser shows the app without its own frame. Phones and tablets always do. */
export interface FullScreen {
  isActive(): boolean;
  enter(): void;
  leave(): void;
  /** The viewer can leave it by the browser's own means too. */
  subscribe(listener: () => void): Unsubscribe;
}
