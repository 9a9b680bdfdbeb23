import { ConnectorError, createErrorResponse } from './connectorError';
import { getErrorMessage, getStartErrorMessage } from './errorMessage';
import {
  createNoNetworkError,
  isAccountSuspended,
  isExpiredToken,
  isLoginHeldUp,
  isLoginRefused,
  isNoNetwork,
  isTokenError,
  isUpdateDemanded,
} from './failureKinds';

const QUESTIONS = {
  isExpiredToken,
  isTokenError,
  isLoginRefused,
  isLoginHeldUp,
  isNoNetwork,
  isUpdateDemanded,
  isAccountSuspended,
};

const refusal = (errorCode: string, status = 200) => new ConnectorError({ status, errorCode });
const unreadable = (status: number, text: string) =>
  createErrorResponse(status, String(status), '', text, new SyntaxError());

test.each<[string, unknown, (keyof typeof QUESTIONS)[]]>([
  ['an expired token', { errorCode: 'TOKEN_EXPIRED' }, ['isExpiredToken']],
  ['an outdated token', { errorCode: 'INVALID_TOKEN' }, ['isExpiredToken']],
  ['a forbidden request', { errorCode: 'Forbidden' }, ['isTokenError']],
  ['a refused refresh', refusal('INVALID_TOKEN_REFRESH'), ['isTokenError', 'isLoginRefused']],
  ['another refusal', refusal('NO_SUCH_USER', 401), []],
  ['a gateway that bans', unreadable(403, 'Forbidden'), []],
  ['a ban, whatever the status', refusal('403', 0), ['isLoginRefused']],
  ['a suspended account', refusal('NO_ACTIVE_ACCOUNTS'), ['isAccountSuspended']],
  [
    'a ban that the running app hears of',
    new ConnectorError({ status: 200, errorCode: '403', isTokenRefresh: true }),
    ['isTokenError', 'isLoginRefused'],
  ],
  [
    'a login whose account was suspended',
    new ConnectorError({ errorCode: 'NO_ACTIVE_ACCOUNTS', isTokenRefresh: true }),
    ['isLoginHeldUp', 'isAccountSuspended'],
  ],
  [
    'a login that needs a newer app',
    new ConnectorError({ errorCode: '417', isTokenRefresh: true }),
    ['isUpdateDemanded'],
  ],
  [
    'a login that met a busy gateway',
    new ConnectorError({ errorCode: '429', isTokenRefresh: true, entireErrorMessage: {} }),
    [],
  ],
  ['a demanded update', refusal('417'), ['isUpdateDemanded']],
  ['a demanded update as a number', { errorCode: 417 }, ['isUpdateDemanded']],
  ['no network', createNoNetworkError(), ['isNoNetwork']],
  ['no network for a token', unreadable(504, 'NO_NETWORK'), ['isNoNetwork']],
  ['a time-out', unreadable(504, 'Request timed out client side.'), []],
  ['a broken server', refusal('X', 500), []],
  ['the page of a hotel network', unreadable(200, 'OK'), []],
  ['a fault of the app', new TypeError('x'), []],
  ['nothing', undefined, []],
])('what follows from %s', (_case, failure, expected) => {
  const answers = Object.entries(QUESTIONS).filter(([, ask]) => ask(failure));
  expect(answers.map(([name]) => name)).toEqual(expected);
});

const START_FAILED = 'Could not load app, please try again later';
const IN_MAINTENANCE = 'The service is under maintenance, please try again later';
const OFFLINE = 'You are offline. Check your connection and try again.';

test.each<[unknown, string, string]>([
  [{ errorCode: 'NO_NETWORK', errorMessage: 'x' }, 'COMMON.NETWORK_DISCONNECTED_MSG', OFFLINE],
  [unreadable(504, 'NO_NETWORK'), 'COMMON.NETWORK_DISCONNECTED_MSG', OFFLINE],
  [{ errorCode: 'NO_ACTIVE_ACCOUNTS', localizedMessage: 'x' }, 'NO_ACTIVE_ACCOUNTS', 'x'],
  [{ localizedMessage: '', errorMessage: 'one<br/>two' }, 'one\ntwo', START_FAILED],
  [{ status: 200, errorCode: '', errorMessage: 'OK' }, 'ERROR.UNKNOWN', START_FAILED],
  [unreadable(429, 'Too Many Requests'), 'ERROR.UNKNOWN', START_FAILED],
  [{ status: 555, errorCode: 'MAINTENANCE' }, IN_MAINTENANCE, IN_MAINTENANCE],
  [{ errorCode: 417, message: 'x' }, '417', START_FAILED],
  [new Error('broken'), 'broken', START_FAILED],
  [new TypeError('x is null'), 'ERROR.UNKNOWN', START_FAILED],
  ['thrown text', 'thrown text', START_FAILED],
  [undefined, 'ERROR.UNKNOWN', START_FAILED],
])('%j is told as %j, at the start as %j', (failure, text, atStart) => {
  expect(getErrorMessage(failure)).toBe(text);
  expect(getStartErrorMessage(failure)).toBe(atStart);
});
