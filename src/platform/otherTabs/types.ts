import type { Unsubscribe } from '../listeners';

/** The other tabs of this browser that show the app. */
export interface OtherTabsService {
  /** To call after a change of what all tabs share. */
  tell(): void;
  /**
   * Runs after such a change, and where one may have gone unheard: at once, and when this tab shows
   * again after a sleep.
   */
  subscribe(listener: () => void): Unsubscribe;
}
