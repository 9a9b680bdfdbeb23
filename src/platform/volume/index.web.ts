import { standIns } from '../face';
import type { Volume } from './types';

export const volume: Volume = standIns?.volume ?? {
  getLevel: async () => 1,
  setLevel: async () => {},
  subscribe: () => () => {},
};
