import { ConnectorError, errorResponseMock } from './connectorError';
import { toFailure } from './failureRecord';

/** Code of the failure, and status text of an answer that never came. */
export const NO_NETWORK = 'NO_NETWORK';
export const MAINTENANCE_STATUS = 555;

const EXPIRED_TOKEN = new Set(['TOKEN_EXPIRED', 'INVALID_TOKEN']);
const REFUSED_REFRESH = 'INVALID_TOKEN_REFRESH';
const LOST_SESSION = new Set(['Forbidden', REFUSED_REFRESH]);
const BANNED = '403';
export const UPDATE_DEMANDED = '417';
const SUSPENDED = 'NO_ACTIVE_ACCOUNTS';

const getCode = (error: unknown): string => String(toFailure(error).errorCode ?? '');

/** Told where a request found no network, or would find none. */
export const createNoNetworkError = () =>
  new ConnectorError({
    ...errorResponseMock,
    errorCode: NO_NETWORK,
    errorMessage: '',
    localizedMessage: '',
  });

// A token request has the status of the missing answer as its code.
export const isNoNetwork = (error: unknown): boolean =>
  getCode(error) === NO_NETWORK || toFailure(error).errorMessage === NO_NETWORK;

export const isMaintenance = (error: unknown): boolean =>
  toFailure(error).status === MAINTENANCE_STATUS;

/** The session is fine but for its access token: a new one, and the request is sent once more. */
export const isExpiredToken = (error: unknown): boolean => EXPIRED_TOKEN.has(getCode(error));

/** The session is lost: the viewer is sent to sign in, and no dialog tells about it. */
export const isTokenError = (error: unknown): boolean =>
  LOST_SESSION.has(getCode(error)) ||
  (toFailure(error).isTokenRefresh === true && isLoginRefused(error));

/** The middleware demands a newer app. */
export const isUpdateDemanded = (error: unknown): boolean => getCode(error) === UPDATE_DEMANDED;

/** The viewer's account is suspended: sign-in shows a page in place of a text. */
export const isAccountSuspended = (error: unknown): boolean => getCode(error) === SUSPENDED;

const REFUSED_REFRESH_TEXT = 'invalid refresh token';

/** The middleware's own words, not those of a gateway on the way to it. */
const isOwnAnswer = (error: unknown): error is ConnectorError =>
  error instanceof ConnectorError && error.entireErrorMessage === undefined;

/**
 * For a failed token refresh: whether the middleware itself refused the login, which is of no more
 * use then. It says so in one of three ways. Whatever else comes may be the word of a gateway that
 * has too much to do, and says nothing about the login.
 */
export function isLoginRefused(error: unknown): boolean {
  if (!isOwnAnswer(error)) return false;
  const { errorCode, errorMessage } = error;
  return (
    errorCode === BANNED ||
    errorCode === REFUSED_REFRESH ||
    errorMessage === REFUSED_REFRESH ||
    errorMessage.toLowerCase() === REFUSED_REFRESH_TEXT
  );
}

/**
 * The middleware has refused the stored login for a reason of its own, which may pass: a suspended
 * account, say. Another try may help, and so may going on without that login.
 */
export const isLoginHeldUp = (error: unknown): boolean =>
  isOwnAnswer(error) &&
  toFailure(error).isTokenRefresh === true &&
  !isLoginRefused(error) &&
  !isUpdateDemanded(error);
