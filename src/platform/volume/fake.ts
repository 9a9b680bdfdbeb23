import { createListeners } from '../listeners';
import type { Volume } from './types';

const INITIAL_LEVEL = 0.5;

export function createFakeVolume() {
  const levels = createListeners<number>();
  let level = INITIAL_LEVEL;
  const service: Volume = {
    getLevel: async () => level,
    async setLevel(next) {
      level = Math.min(Math.max(next, 0), 1);
      levels.emit(level);
    },
    subscribe: levels.add,
  };
  return { ...service, getShownLevel: () => level };
}
