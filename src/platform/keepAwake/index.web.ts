import { standIns } from '../face';
import type { KeepAwake } from './types';

export const keepAwake: KeepAwake = standIns?.keepAwake ?? {
  activate: () => {},
  deactivate: () => {},
};
