import { APP_CONSTANTS } from '@/base/constants';

export const INITIAL_EPG_OFFSET = 0;
/** Channels on a guide page. */
export const DEFAULT_EPG_LIMIT = 20;
/** The most channels that one guide request asks for. */
export const SAFE_EPG_LIMIT = 100;
/** The guide's list when the viewer has chosen none. */
export const DEFAULT_LIST_MODE = APP_CONSTANTS.DEFAULT_LIST_MODE;
export const EPG_FETCH_STATE = Object.freeze({
  LOADING: 0,
  DONE: 1,
  ERROR: 2,
  END_REACHED: 3,
} as const);
