import { replaceBrWithNewline, t } from '@/base/translations';

/** A request's failure, or anything else that was thrown. */
export interface FailureRecord {
  errorCode?: string | number;
  localizedMessage?: string;
  errorMessage?: string;
  message?: string;
  errorString?: string;
  /** Of the HTTP answer. */
  status?: number;
}

/** A broken server or a stranger in between: all there is to tell is the answer's status text. */
const isUnreadableAnswer = ({ status, errorCode, localizedMessage }: FailureRecord) =>
  Boolean(status) && !errorCode && !localizedMessage;

/** The text that the viewer sees for a failure. There always is one. */
export function getErrorMessage(failure?: FailureRecord | null): string {
  const { errorCode, localizedMessage, errorMessage, message, errorString } = failure ?? {};
  if (errorCode === 'NO_NETWORK') return t('COMMON.NETWORK_DISCONNECTED_MSG');
  // The sign-in page recognises this one by its code.
  if (errorCode === 'NO_ACTIVE_ACCOUNTS') return errorCode;
  if (failure && isUnreadableAnswer(failure)) return t('ERROR.UNKNOWN');
  const text =
    localizedMessage || errorMessage || errorCode || message || errorString || t('ERROR.UNKNOWN');
  return replaceBrWithNewline(String(text));
}
