import { walk } from './walk.ts';

walk('iPhone');
