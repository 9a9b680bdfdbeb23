import { createListeners } from '../listeners';
import type { Brightness } from './types';

const INITIAL_LEVEL = 1;

export function createFakeBrightness() {
  const levels = createListeners<number>();
  let system = INITIAL_LEVEL;
  let app: number | undefined;
  const getShownLevel = () => app ?? system;

  const service: Brightness = {
    getSystemLevel: async () => system,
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
    setSystemLevel(level: number) {
      system = level;
      levels.emit(getShownLevel());
    },
    subscribe: levels.add,
  };
}
