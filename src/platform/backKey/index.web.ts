import { standIns, television } from '../face';
import type { BackKey } from './types';

export const backKey: BackKey = standIns?.backKey ??
  television?.backKey ?? {
    addHandler: () => () => {},
    setDefault: () => {},
    leaveApp: () => {},
  };
