/** As plain enums do, the tables also give the name of each number. */
export const SPLASH_SCREEN_STATES = {
  SPLASH: 0,
  LOADING: 1,
  FINISHED: 2,
  ERROR: 3,
  0: 'SPLASH',
  1: 'LOADING',
  2: 'FINISHED',
  3: 'ERROR',
} as const;

export const SPLASH_PROMISE_STATE = {
  INITIAL: 0,
  RESOLVED: 1,
  REJECTED: 2,
  0: 'INITIAL',
  1: 'RESOLVED',
  2: 'REJECTED',
} as const;

export type SplashState = 0 | 1 | 2 | 3;
export type TaskState = 0 | 1 | 2;

export const APP_TEST_IDS = { SPLASH_SCREEN: 'splash_screen' } as const;
