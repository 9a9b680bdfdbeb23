import { replaceBrWithNewline, t, translateOr } from '@/base/translations';
import { isAccountSuspended, isMaintenance, isNoNetwork } from './failureKinds';
import { type FailureRecord, toFailure } from './failureRecord';

const OFFLINE_KEY = 'COMMON.NETWORK_DISCONNECTED_MSG';
const MAINTENANCE_KEY = 'ERROR.MAINTENANCE';
const IN_MAINTENANCE = 'The service is under maintenance, please try again later';

/** A broken server or a stranger in between: all there is to tell is the answer's status text. */
const isUnreadableAnswer = (failure: FailureRecord) =>
  Boolean(failure.status) &&
  !failure.localizedMessage &&
  // A token request has the status as its code.
  (!failure.errorCode || failure.entireErrorMessage !== undefined);

/** The text that the viewer sees for whatever was caught. There always is one. */
export function getErrorMessage(error?: unknown): string {
  const failure = toFailure(error);
  const { errorCode, localizedMessage, errorMessage, message, errorString } = failure;
  if (isNoNetwork(failure)) return t(OFFLINE_KEY);
  if (isMaintenance(failure)) return translateOr(MAINTENANCE_KEY, IN_MAINTENANCE);
  // Only sign-in meets this one, and it shows a page in place of a text.
  if (isAccountSuspended(failure)) return String(errorCode);
  // The words of a fault in the app, or in a record that it can't read, help no viewer.
  if (isUnreadableAnswer(failure) || error instanceof TypeError) return t('ERROR.UNKNOWN');
  const text =
    localizedMessage || errorMessage || errorCode || message || errorString || t('ERROR.UNKNOWN');
  return replaceBrWithNewline(String(text));
}

const START_FAILED = 'Could not load app, please try again later';
const START_OFFLINE = 'You are offline. Check your connection and try again.';

/** The text for a start that failed, maybe before there were any texts. What no viewer can use stays out. */
export function getStartErrorMessage(error: unknown): string {
  const failure = toFailure(error);
  if (failure.localizedMessage) return failure.localizedMessage;
  if (isMaintenance(failure)) return translateOr(MAINTENANCE_KEY, IN_MAINTENANCE);
  if (!isNoNetwork(failure)) return START_FAILED;
  return translateOr(OFFLINE_KEY, START_OFFLINE);
}
