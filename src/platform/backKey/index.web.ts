import { standIns } from '../face';
import type { BackKey } from './types';

export const backKey: BackKey = standIns?.backKey ?? {
  addHandler: () => () => {},
  setDefault: () => {},
  leaveApp: () => {},
};
