import type { OtherTabsService } from './types';

/** Phones have none. */
export const otherTabs: OtherTabsService = { tell: () => {}, subscribe: () => () => {} };
