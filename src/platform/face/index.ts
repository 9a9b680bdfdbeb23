import type { StandIns } from './standIns';
import type { Television } from './television';
import type { Face } from './types';

// A phone is itself. The browser's variant of this file may play one.
export const face = null as Face | null;
export const standIns = null as StandIns | null;
export const storagePrefix: string = '';
export const television = null as Television | null;
