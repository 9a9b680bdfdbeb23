/**
 * Prints diagnostics to the console in development builds, the fixed ones chosen by a number that
 * is a position in this list of texts.
 */
const MESSAGES = [
  'You have not provided config values required at runtime: software statement, requestor id, redirect URL or Corvane tier one mvpd list',
  'Native SDK configuration phase failed',
  'MVPDs could not be retrieved from Adobe servers',
  'Tier 1 MVPDs could not be retrieved from Corvane config',
  'User authenticated successfully',
  'User logged out successfully',
  'The authentication flow failed due to reasons such as network unavailability or the user canceled the authentication flow explicitly - can be ignored during sign out workflow.',
] as const;

/**
 * Each number is an index into MESSAGES, so both must keep the same order: 4 gives 'User
 * authenticated successfully'. A text inserted in the middle would shift the meaning of those
 * after it.
 */
export const DEBUG_MESSAGE = {
  INCOMPLETE: 0,
  NOT_INITIALISED: 1,
  NO_MVPDS: 2,
  NO_TIER_ONE: 3,
  SIGNED_IN: 4,
  SIGNED_OUT: 5,
  FAILED: 6,
} as const;

/** For those who build the application; silent for viewers. */
export function writeToDeveloperLog(...values: unknown[]): void {
  if (__DEV__) console.debug(...values);
}

export function adobePrimetimeJSDevDebugLogger(
  message: (typeof DEBUG_MESSAGE)[keyof typeof DEBUG_MESSAGE],
): void {
  writeToDeveloperLog('ADOBE PRIMETIME JS DEV DEBUG LOGGER ------------>', MESSAGES[message]);
}
