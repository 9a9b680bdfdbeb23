import type { AppStore } from '../createAppStore';
import { informAnalytics } from './analytics';
import { followParentalSettings, relockAfterInterval } from './parentalLock';
import { followSession } from './session';
import { followLanguage, keepDataSaver, keepListMode } from './settings';

const EFFECTS = [
  relockAfterInterval,
  followParentalSettings,
  informAnalytics,
  followLanguage,
  keepListMode,
  followSession,
  keepDataSaver,
];

/** What the store does by itself while the app runs. */
export function startStoreEffects(store: AppStore): () => void {
  const ends = EFFECTS.map((start) => start(store));
  return () => {
    for (const end of ends) end();
  };
}
