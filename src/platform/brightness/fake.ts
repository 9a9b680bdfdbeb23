import { createListeners } from '../listeners';
import type { Brightness } from './types';

const INITIAL_LEVEL = 1;

export function createFakeBrightness() {
  const levels = createListeners<number>();
  let system = INITIAL_LEVEL;
  let app: number | undefined;
  let isAutomatic = false;
  const getShownLevel = () => app ?? system;

  const service: Brightness = {
    getSystemLevel: async () => (isAutomatic ? undefined : system),
    async setAppLevel(level) {
      app = Math.min(Math.max(level, 0), 1);
      levels.emit(app);
    },
    save: () => {},
    async restore() {
      app = undefined;
      levels.emit(system);
    },
  };
  return {
    ...service,
    getShownLevel,
    /** The system then keeps its level to itself. */
    setAutomatic(next: boolean) {
      isAutomatic = next;
    },
    setSystemLevel(level: number) {
      system = level;
      levels.emit(getShownLevel());
    },
    subscribe: levels.add,
  };
}
