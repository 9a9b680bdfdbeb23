import { createContext, use } from 'react';
import type { PreparedMenu } from '../menu/types';

/** The prepared menu, for the route "Main", which is built anew after a lost session. */
export const SectionsContext = createContext<PreparedMenu>({ items: [], routes: new Map() });

export const useSections = () => use(SectionsContext);
