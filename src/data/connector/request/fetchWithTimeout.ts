import {
  API_INTERNAL_ERROR,
  API_INTERNAL_ERROR_STATUS,
  NO_NETWORK_REQUEST_COUNT,
  NO_NETWORK_STATUSTEXT,
  requestTimes,
  TIMEOUT_NO_NETWORK_STATUS,
  TIMEOUT_STATUSTEXT,
} from './constants';
import { noNetworkRetry } from './retry';

export interface HttpRequest {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

/** The part of an HTTP answer that the connector reads; failures without an answer come in the same form. */
export interface HttpAnswer {
  ok: boolean;
  status: number;
  statusText: string;
  url: string;
  headers: { get(name: string): string | null };
  /** It came to a repeated request, of which an earlier one may have been carried out. */
  isRepeated?: boolean;
  json(): Promise<unknown>;
  text(): Promise<string>;
}

/** Long enough for a change of network, and short enough for a page that must say why it is empty. */
const OFFLINE_READ_DELAY = 2000;
const SERVER_FAILURES = new Set([500, 503]);

function makeAnswer(response: Omit<HttpAnswer, 'json' | 'text'>, body: string): HttpAnswer {
  const { ok, status, statusText, url, headers } = response;
  return {
    ok,
    status,
    statusText,
    url,
    headers,
    json: async () => JSON.parse(body),
    text: async () => body,
  };
}

function syntheticAnswer(status: number, statusText: string): HttpAnswer {
  return makeAnswer({ ok: false, status, statusText, url: '', headers: { get: () => null } }, '');
}

/** Reads the body as well, so that a connection lost half way counts as lost and not as a broken answer. */
async function send(url: string, request: HttpRequest, signal: AbortSignal): Promise<HttpAnswer> {
  try {
    const response = await fetch(url, { ...request, signal });
    if (SERVER_FAILURES.has(response.status)) {
      return syntheticAnswer(API_INTERNAL_ERROR_STATUS, API_INTERNAL_ERROR);
    }
    return makeAnswer(response, await response.text());
  } catch {
    return syntheticAnswer(TIMEOUT_NO_NETWORK_STATUS, NO_NETWORK_STATUSTEXT);
  }
}

async function attempt(url: string, request: HttpRequest, timeout: number): Promise<HttpAnswer> {
  const abort = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<HttpAnswer>((resolve) => {
    timer = setTimeout(() => {
      resolve(syntheticAnswer(TIMEOUT_NO_NETWORK_STATUS, TIMEOUT_STATUSTEXT));
      abort.abort();
    }, timeout);
  });
  try {
    return await Promise.race([send(url, request, abort.signal), tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

/** Never fails: what went wrong on the way comes back as an answer with status 504 or 500. */
export async function fetchWithTimeout(
  url: string,
  request: HttpRequest = {},
  timeout: number = requestTimes.timeout,
  oneAttempt = false,
  retryDelay: number = requestTimes.retryDelay,
): Promise<HttpAnswer> {
  const isRead = (request.method ?? 'GET') === 'GET';
  let attempts = 0;
  const answer = await noNetworkRetry(
    () => {
      attempts += 1;
      return attempt(url, request, timeout);
    },
    oneAttempt ? 1 : NO_NETWORK_REQUEST_COUNT,
    retryDelay,
    isRead ? Math.min(retryDelay, OFFLINE_READ_DELAY) : retryDelay,
  );
  return attempts > 1 ? { ...answer, isRepeated: true } : answer;
}
