import { standIns } from '../face';
import type { Brightness } from './types';

export const brightness: Brightness = standIns?.brightness ?? {
  getSystemLevel: async () => 1,
  setAppLevel: async () => {},
  save: () => {},
  restore: async () => {},
};
