import { standIns } from '../face';
import type { ScreenKeyboard } from './types';

export const screenKeyboard: ScreenKeyboard = standIns?.screenKeyboard ?? {
  getTop: () => Number.POSITIVE_INFINITY,
  subscribe: () => () => {},
};
