import type { Keyboard } from './types';

export const keyboard: Keyboard = { add: () => () => {} };
