import { t } from '@/app/translations';
import type { ConnectorSession } from '../types/session';
import {
  ConnectorError,
  createErrorResponse,
  errorResponseMock,
  successResponseMock,
} from './connectorError';
import { MAINTENANCE_STATUS, MAINTENANCE_STATUSTEXT, NO_NETWORK_STATUSTEXT } from './constants';
import type { HttpAnswer } from './fetchWithTimeout';

export type AnswerBody = Record<string, unknown>;

export interface SentRequest {
  /** The session's identity when the request was sent. */
  identity: number;
  /** Sends the request once more with a new token; absent when it was a replay already. */
  replay?: () => Promise<AnswerBody>;
}

const TOKEN_ERRORS = new Set<unknown>(['TOKEN_EXPIRED', 'INVALID_TOKEN']);

/** The middleware also writes the text "false". */
export const isSuccess = (body: { success?: unknown }) =>
  Boolean(body.success) && body.success !== 'false';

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

async function handleFailure(
  session: ConnectorSession,
  body: AnswerBody,
  sent: SentRequest,
): Promise<AnswerBody> {
  const replay = sent.identity === session.identity ? sent.replay : undefined;
  if (replay && TOKEN_ERRORS.has(body.errorCode) && (await session.refreshToken())) return replay();
  throw report(session, sent, new ConnectorError(body));
}

/** Gives the body of a successful answer and fails for every other. */
export async function judgeAnswer(
  session: ConnectorSession,
  answer: HttpAnswer,
  sent: SentRequest,
): Promise<AnswerBody> {
  if (answer.statusText === NO_NETWORK_STATUSTEXT) {
    throw report(
      session,
      sent,
      new ConnectorError({
        ...errorResponseMock,
        errorCode: NO_NETWORK_STATUSTEXT,
        errorMessage: '',
        localizedMessage: '',
      }),
    );
  }
  if (answer.status === MAINTENANCE_STATUS) {
    throw report(
      session,
      sent,
      createErrorResponse(
        MAINTENANCE_STATUS,
        MAINTENANCE_STATUSTEXT,
        answer.url,
        MAINTENANCE_STATUSTEXT,
      ),
    );
  }

  const body = await readBody(answer);
  // The ad schedule comes without the flag.
  if (body.schedule) body.success = true;
  if (!isSuccess(body)) return handleFailure(session, { ...body, url: answer.url }, sent);

  const consentId = answer.headers.get('x-consentid');
  if (consentId) body.consentId = consentId;
  return body;
}
