import { t } from '@/base/translations';
import { MAINTENANCE_STATUS } from '@/data/connector/request/constants';
import type { FailureRecord } from '@/models/failures/errorMessage';

const DEFAULT_MESSAGE = 'Could not load app, please try again later';
const MAINTENANCE_MESSAGE = 'The service is under maintenance, please try again later';
const OFFLINE_MESSAGE = 'You are offline. Check your connection and try again.';
const OFFLINE_KEY = 'COMMON.NETWORK_DISCONNECTED_MSG';

export const OFFLINE: FailureRecord = { errorCode: 'NO_NETWORK' };

function findMessage(failure: FailureRecord & { status?: number }): string {
  if (failure.localizedMessage) return failure.localizedMessage;
  if (failure.status === MAINTENANCE_STATUS) return MAINTENANCE_MESSAGE;
  if (failure.errorCode !== OFFLINE.errorCode && failure.errorMessage !== OFFLINE.errorCode) {
    return DEFAULT_MESSAGE;
  }
  // The first start may fail before there are any texts.
  const text = t(OFFLINE_KEY);
  return text === OFFLINE_KEY ? OFFLINE_MESSAGE : text;
}

/** The failure of a start as the error page shows it. What no viewer can use stays out. */
export function describeFailure(error: unknown): FailureRecord {
  const failure: FailureRecord = typeof error === 'object' && error !== null ? error : {};
  return { errorCode: failure.errorCode, localizedMessage: findMessage(failure) };
}
