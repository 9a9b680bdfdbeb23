import { createListeners } from '../listeners';
import type { AppStateName, AppStateService } from './types';

export function createFakeAppState() {
  const states = createListeners<AppStateName>();
  let current: AppStateName = 'active';
  const service: AppStateService = {
    getCurrent: () => current,
    subscribe: states.add,
  };
  return {
    ...service,
    set(next: AppStateName) {
      if (next === current) return;
      current = next;
      states.emit(next);
    },
  };
}
