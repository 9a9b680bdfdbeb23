/*
 * Sends JSON requests to the demo back end: one shared function does the fetch, and a GET and a
 * POST helper wrap it. A status outside the 2xx range rejects with a `DemoRefusal`; network
 * failures, aborts and unreadable JSON reject with errors of their own.
 */
import { DEMO_BACK_END } from '@/platform/demoBackEnd';

const LONGEST_ANSWER = 10_000;

export class DemoRefusal extends Error {
  constructor(
    path: string,
    readonly status: number,
  ) {
    super(`The demo back end answered ${status} to ${path}`);
  }
}

async function send<Answer>(path: string, init?: RequestInit): Promise<Answer> {
  const request = new AbortController();
  // Ten seconds for the whole exchange, body included.
  const timer = setTimeout(() => request.abort(), LONGEST_ANSWER);
  try {
    const response = await fetch(`${DEMO_BACK_END}/kit${path}`, {
      ...init,
      signal: request.signal,
    });
    if (!response.ok) throw new DemoRefusal(path, response.status);
    // The `await` matters: with a bare promise, `finally` would clear the timer while the body is
    // still arriving.
    return (await response.json()) as Answer;
  } finally {
    clearTimeout(timer);
  }
}

/** One document of the application that the demo back end holds for this page. */
export const askDemo = <Answer = unknown>(path: string): Promise<Answer> => send(path);

export const tellDemo = <Answer = unknown>(path: string, body: object = {}): Promise<Answer> =>
  send(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
