import type { Unsubscribe } from '../listeners';

/** "inactive": iOS while the app switcher or a call lies over the app. */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateService {
  getCurrent(): AppStateName;
  subscribe(listener: (state: AppStateName) => void): Unsubscribe;
}
