import { standIns } from '../face';
import type { SystemBars } from './types';

const nothing = () => {};

export const systemBars: SystemBars = standIns?.systemBars ?? {
  hide: nothing,
  show: nothing,
  paint: nothing,
};
