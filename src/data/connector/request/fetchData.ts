import { sessionChanged } from '@/models/failures/connectorError';
import type { ConnectorSession, Headers } from '@/models/records/session';
import { requestTimes, SIDE_REQUEST_TIMEOUT } from './constants';
import { fetchWithTimeout, type HttpAnswer, type HttpRequest } from './fetchWithTimeout';
import { type AnswerBody, parseResponse } from './parseResponse';

/** A judged answer: the middleware's body and the HTTP status. */
export type Answer<T> = T & { status: number; success?: boolean | string };

const SESSION_HEADERS = ['authorization', 'x-clientid'];

function withoutSession(headers: Headers): Headers {
  return Object.fromEntries(
    Object.entries(headers).filter(([name]) => !SESSION_HEADERS.includes(name.toLowerCase())),
  );
}

/**
 * Renews a token that is about to expire, then sends. Only the middleware and the log address get to see
 * the session's headers, whatever the caller passes.
 */
export async function fetchWithTimeoutAndRefresh(
  url: string,
  session: ConnectorSession,
  request: HttpRequest = {},
  timeout: number = requestTimes.timeout,
  oneAttempt = false,
): Promise<HttpAnswer> {
  let { headers } = request;
  if (headers && !session.maySendToken(url)) {
    headers = withoutSession(headers);
  } else if (headers && session.needsNewToken()) {
    const { identity } = session;
    await session.refreshToken();
    if (identity !== session.identity) throw sessionChanged();
    headers = { ...headers, ...session.getHeaders() };
  }
  return fetchWithTimeout(url, { ...request, headers }, timeout, oneAttempt);
}

interface Sending {
  request: HttpRequest & { headers: Headers };
  send(request: HttpRequest): Promise<HttpAnswer>;
  /** Later sending of the same request after a token error. */
  sendAgain?(request: HttpRequest): Promise<HttpAnswer>;
}

async function sendAndJudge(session: ConnectorSession, sending: Sending): Promise<AnswerBody> {
  const { identity } = session;
  const { accessToken } = session.token;
  const { request, send, sendAgain } = sending;
  const replay =
    sendAgain &&
    (() => {
      const headers = { ...request.headers, ...session.getHeaders() };
      return sendAndJudge(session, {
        ...sending,
        request: { ...request, headers },
        send: sendAgain,
        sendAgain: undefined,
      });
    });
  return parseResponse(session, await send(request), { identity, accessToken, replay });
}

/** The way to every middleware endpoint: refresh, time-out, retries, judging, one replay after a token error. */
export function fetchData<T = AnswerBody>(
  session: ConnectorSession,
  url: string,
  body?: string,
  method = 'GET',
  headers: Headers = session.getHeaders(),
): Promise<Answer<T>> {
  const send = (request: HttpRequest) => fetchWithTimeoutAndRefresh(url, session, request);
  const request = { method, headers, body };
  return sendAndJudge(session, { request, send, sendAgain: send }) as Promise<Answer<T>>;
}

/** One attempt with a time-out of its own, for answers that nobody should wait for. */
export function fetchDataOnce<T = AnswerBody>(
  session: ConnectorSession,
  url: string,
  body?: string,
  method = 'GET',
  headers: Headers = session.getHeaders(),
  timeout: number = requestTimes.timeout,
): Promise<Answer<T>> {
  return sendAndJudge(session, {
    request: { method, headers, body },
    send: (request) => fetchWithTimeoutAndRefresh(url, session, request, timeout, true),
    sendAgain: (request) => fetchWithTimeoutAndRefresh(url, session, request),
  }) as Promise<Answer<T>>;
}

/** For services beside the middleware: no token, no refresh, a short time-out. */
export function fetchDataWithoutRefresh<T = AnswerBody>(
  session: ConnectorSession,
  url: string,
  body?: string,
  method = 'GET',
  headers: Headers = {},
): Promise<Answer<T>> {
  const send = (request: HttpRequest) => fetchWithTimeout(url, request, SIDE_REQUEST_TIMEOUT);
  const request = { method, headers, body };
  return sendAndJudge(session, { request, send }) as Promise<Answer<T>>;
}
