import type { PageHistory } from './types';

/** Phones have a back key of their own. */
export const pageHistory: PageHistory = {
  holdBack: () => () => {},
  whenFree: async () => {},
  stepBackBy: async (goBack) => goBack(),
  guardApp: () => () => {},
};
