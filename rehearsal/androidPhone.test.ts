import { walk } from './walk.ts';

walk('Android phone');
