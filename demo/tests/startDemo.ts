/*
 * Starts a back end with an HTTP server for a test file and gives it clients that talk to it over
 * real requests. `send` is the base of everything: `control` calls the routes that steer the demo,
 * and a client adds the `/middleware` prefix and its current token. Opening a client fetches a
 * token for a device first; signing in and refreshing replace that token. The caller must call
 * `close` at the end.
 */
import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { Backend } from '../backend.ts';
import type { CatalogueSize } from '../data/types.ts';
import { createHttpServer } from '../server/httpServer.ts';

/** JSON of any form: tests say themselves what they expect in it. */
export type Json = ReturnType<typeof JSON.parse>;

export const CMS_HEADERS = {
  'X-Service-ID': '0b7cf1a8-3f0e-4c55-9a57-1e1f6f0a7a11',
  'X-Application-ID': '6f5b8a3c-2f43-4b0f-8a55-8c8f0a0d1c22',
  'X-Accept-Language': 'en',
  'Accept-Language': 'en',
};

interface Reply {
  status: number;
  headers: Headers;
  /**
   * Parsed JSON, or the raw text if the answer is not JSON, such as a playlist.
   */
  body: Json;
}

type Send = (
  method: string,
  path: string,
  body?: unknown,
  headers?: Record<string, string>,
) => Promise<Reply>;

/** A back end of its own on a free port, inside the test's process. */
export async function startDemo(size: CatalogueSize = 'tiny') {
  // The seed and the zone are fixed, so test files differ only in the size they ask for.
  const backend = new Backend({ size, seed: 1, zone: 'Europe/Bratislava' });
  const server = createHttpServer(backend);
  // Port 0 lets the system choose a free one, so test files can run side by side. The number is
  // known only once the server listens, hence the wait before `address()`.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  const url = `http://localhost:${port}`;

  const send: Send = async (method, path, body, headers = {}) => {
    // A string is sent as it is and anything else as JSON. Without a body the option is left out,
    // as `fetch` throws for a GET that has one.
    const text =
      body === undefined ? undefined : typeof body === 'string' ? body : JSON.stringify(body);
    const response = await fetch(url + path, {
      method,
      headers,
      ...(text === undefined ? {} : { body: text }),
    });
    const answer = await response.text();
    return { status: response.status, headers: response.headers, body: parse(answer) };
  };

  async function control(method: string, path: string, body?: unknown): Promise<Json> {
    return (await send(method, `/control${path}`, body)).body;
  }

  return {
    url,
    backend,
    send,
    control,
    openClient: (dsid?: string) => openClient(send, dsid),
    async signIn(login: string, dsid?: string) {
      const client = await openClient(send, dsid);
      const answer = await client.signIn(login);
      // A failed sign-in stops the test here with the whole answer as its message; to test a
      // refusal, use `openClient` and its own `signIn`.
      assert.equal(answer.success, true, JSON.stringify(answer));
      return client;
    },
    close() {
      // `close` only stops new connections; those kept alive by `fetch` have to be cut, or they
      // could hold the process open.
      server.close();
      server.closeAllConnections();
    },
  };
}

function parse(text: string): Json {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** A device that has opened its session; `signIn` lets somebody in. */
async function openClient(send: Send, dsid = 'test-device') {
  const device = new URLSearchParams({
    dsid,
    deviceName: 'Test phone',
    deviceType: 'OTT_ANDROID',
    osVersion: '15',
    appVersion: '4.0.9',
    language: 'EN',
  });
  let token = (await send('POST', `/middleware/v2/auth/init?${device}`)).body.token;

  async function request(method: string, path: string, body?: unknown): Promise<Json> {
    // Built anew for each request, so that a token replaced in between is used from the next call
    // on.
    const headers = {
      Authorization: `Bearer ${token.accessToken}`,
      'Content-Type': 'application/json',
    };
    return (await send(method, `/middleware${path}`, body, headers)).body;
  }

  const client = {
    // A getter, because a plain property would go on showing the first token after a sign-in or
    // refresh.
    get token() {
      return token;
    },
    get: (path: string) => request('GET', path),
    post: (path: string, body?: unknown) => request('POST', path, body),
    // The password follows from the login: 'viewer' gives 'viewer-pass'. With a nickname it must
    // be passed explicitly.
    async signIn(loginOrNickname: string, password = `${loginOrNickname}-pass`) {
      const answer = await request('POST', '/v2/auth/login', { loginOrNickname, password });
      // An answer without a token leaves the old one in use, so after a refusal the client goes on
      // as before.
      if (answer.token) token = answer.token;
      return answer;
    },
    async refresh() {
      const answer = await request('POST', '/v2/auth/tokens', { refreshToken: token.refreshToken });
      if (answer.token) token = answer.token;
      return answer;
    },
  };
  return client;
}

/**
 * Derived from the function, so a method added to the client appears in the type by itself.
 */
export type Client = Awaited<ReturnType<typeof openClient>>;
