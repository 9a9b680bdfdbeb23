/*
 * Never active here: entering and leaving do nothing, and listeners hear nothing.
 */
import type { FullScreen } from './types';

export const fullScreen: FullScreen = {
  isActive: () => false,
  enter: () => {},
  leave: () => {},
  subscribe: () => () => {},
};
