import { t } from '@/base/translations';
import {
  ConnectorError,
  createErrorResponse,
  successResponseMock,
} from '@/models/failures/connectorError';
import {
  createNoNetworkError,
  isExpiredToken,
  MAINTENANCE_STATUS,
} from '@/models/failures/failureKinds';
import type { ConnectorSession } from '@/models/records/session';
import { MAINTENANCE_STATUSTEXT, NO_NETWORK_STATUSTEXT } from './constants';
import type { HttpAnswer } from './fetchWithTimeout';

export type AnswerBody = Record<string, unknown>;

export interface SentRequest {
  /** The session's identity when the request was sent. */
  identity: number;
  /** The access token at that time, where a newer one may have come since. */
  accessToken?: string;
  /** Sends the request once more with a new token; absent when it was a replay already. */
  replay?: () => Promise<AnswerBody>;
}

/** The middleware also writes the text "false". */
export const isSuccess = (body: { success?: unknown }) =>
  Boolean(body.success) && body.success !== 'false';

/** Whether the middleware itself says no; a gateway's answer has another form. */
export const isRefusal = (body: { success?: unknown }) =>
  body.success === false || body.success === 'false';

/** Phones and HTTP/2 give no status text. */
function unreadableAnswer(answer: HttpAnswer): ConnectorError {
  return createErrorResponse(
    answer.status,
    '',
    answer.url,
    answer.statusText || t('ERROR.UNKNOWN'),
  );
}

function report(
  session: ConnectorSession,
  sent: SentRequest,
  error: ConnectorError,
): ConnectorError {
  // What an ended session still hears must not end the one that follows it.
  if (sent.identity === session.identity) session.raiseError(error);
  return error;
}

async function readBody(answer: HttpAnswer): Promise<AnswerBody> {
  let body: unknown;
  try {
    body = await answer.json();
  } catch {
    if (answer.status === 204) return { ...successResponseMock };
    throw unreadableAnswer(answer);
  }
  if (!body || typeof body !== 'object') throw unreadableAnswer(answer);
  const judged = body as AnswerBody;
  judged.status = answer.status;
  return judged;
}

/** What a failed answer leads to: the outcome of the replay after a token error, else its failure. */
export async function handleError(
  session: ConnectorSession,
  body: AnswerBody,
  sent: SentRequest,
): Promise<AnswerBody> {
  const replay = sent.identity === session.identity ? sent.replay : undefined;
  if (replay && isExpiredToken(body)) {
    // Another request may have brought a new token while this one was under way.
    const { accessToken = session.token.accessToken } = sent;
    const isRenewed = accessToken !== session.token.accessToken;
    if (isRenewed || (await session.refreshToken())) return replay();
  }
  throw report(session, sent, new ConnectorError(body));
}

/** Gives the body of a successful answer and fails for every other. */
export async function parseResponse(
  session: ConnectorSession,
  answer: HttpAnswer,
  sent: SentRequest,
): Promise<AnswerBody> {
  const { status, statusText, url, isRepeated } = answer;
  if (statusText === NO_NETWORK_STATUSTEXT) throw report(session, sent, createNoNetworkError());
  if (status === MAINTENANCE_STATUS) {
    const text = MAINTENANCE_STATUSTEXT;
    throw report(session, sent, createErrorResponse(status, text, url, text));
  }

  const body = await readBody(answer);
  // The detail of a programme comes without the flag.
  if (body.schedule) body.success = true;
  if (!isSuccess(body)) return handleError(session, { ...body, url, isRepeated }, sent);

  const consentId = answer.headers.get('x-consentid');
  if (consentId) body.consentId = consentId;
  return body;
}
