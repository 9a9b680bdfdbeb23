import { standIns } from '../face';
import type { OrientationService } from './types';

const nothing = async () => {};
const noListener = () => () => {};

export const orientation: OrientationService = standIns?.orientation ?? {
  lockToPortrait: nothing,
  lockToLandscape: nothing,
  unlockAllOrientations: nothing,
  getOrientation: async () => 'LANDSCAPE-LEFT',
  addOrientationListener: noListener,
  removeOrientationListener: () => {},
};
