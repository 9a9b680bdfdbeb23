import { standIns } from '../face';
import { browserKeyboard } from './browserKeyboard';
import type { Keyboard } from './types';

export const keyboard: Keyboard = standIns ? { add: () => () => {} } : browserKeyboard;
