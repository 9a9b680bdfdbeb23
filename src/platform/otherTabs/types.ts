import type { Unsubscribe } from '../listeners';

/** The other tabs of this browser that show the app. */
export interface OtherTabsService {
  /** To call after a change of what all tabs share. */
  tell(): void;
  /** Runs after such a change, and when this tab shows again: one that slept has heard nothing. */
  subscribe(listener: () => void): Unsubscribe;
}
