import { SECOND } from '@/base/time/units';
import { NO_NETWORK } from '@/models/failures/failureKinds';

export const DEFAULT_REQUEST_TIMEOUT = 30 * SECOND;
export const NO_NETWORK_REQUEST_COUNT = 3;
export const NO_NETWORK_REQUEST_DELAY = 10 * SECOND;

export const TOKEN_REQUEST_TIMEOUT = 7 * SECOND;
export const TOKEN_REQUEST_DELAY = 1.5 * SECOND;

/** For services beside the middleware whose answer nobody should wait for. */
export const SIDE_REQUEST_TIMEOUT = 2 * SECOND;

/** A token with less time than this is renewed before a request. */
export const REFRESH_MARGIN = 5 * SECOND;
export const ERROR_THROTTLE = 5 * SECOND;

export const MAINTENANCE_STATUSTEXT = 'MAINTENANCE';

export const TIMEOUT_NO_NETWORK_STATUS = 504;
export const TIMEOUT_STATUSTEXT = 'Request timed out client side.';
export const NO_NETWORK_STATUSTEXT = NO_NETWORK;
export const API_INTERNAL_ERROR_STATUS = 500;
export const API_INTERNAL_ERROR = 'API_INTERNAL_ERROR';

/** The times in force for the process; a session sets them from its configuration. */
export const requestTimes = {
  timeout: DEFAULT_REQUEST_TIMEOUT,
  retryDelay: NO_NETWORK_REQUEST_DELAY,
  tokenRetryDelay: TOKEN_REQUEST_DELAY,
};
