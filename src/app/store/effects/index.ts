/*
 * Leaves the given store untouched and returns a function that does nothing.
 */
import type { AppStore } from '../createAppStore';

export function startStoreEffects(_store: AppStore): () => void {
  return () => {};
}
