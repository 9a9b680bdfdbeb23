/*
 * Runs the HTTP side of the demo back end. A request gets its CORS headers, then is answered as a
 * preflight or split into a target whose mount picks the handler: control, opened page, media or a
 * named service. Media and services pass through the rules, which may replace, delay or drop the
 * answer. What a handler returns is written by send; what it throws becomes a refusal and goes out
 * the same way.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { Backend } from '../backend.ts';
import { handleControl } from '../control/index.ts';
import type { Mount } from '../control/rules.ts';
import { type Answer, notFound, Refused } from './answer.ts';
import { answerMedia } from './answerMedia.ts';
import { answerService } from './answerService.ts';
import { parseBody, readBody } from './body.ts';
import { compressFor } from './compress.ts';
import { answerPreflight, setCorsHeaders } from './cors.ts';
import { showOpenedPage } from './openedPage.ts';
import { Query } from './query.ts';
import { answerRefusal } from './refusal.ts';
import { SERVICES, type Service } from './request.ts';
import { readTarget, type Target } from './target.ts';

/** As servers in front of a service limit it. */
const MAX_ADDRESS_LENGTH = 8_192;
/** Far above that, so that a client with too long an address is told so. */
const MAX_HEADER_BYTES = 64_000;
/** Longer than a client keeps an idle connection, else it may send into one that is closing. */
const KEEP_ALIVE_MS = 65_000;

export function createHttpServer(backend: Backend): Server {
  const options = { maxHeaderSize: MAX_HEADER_BYTES, keepAliveTimeout: KEEP_ALIVE_MS };
  return createServer(options, (request, response) => {
    // Set before the branch, so that refusals and preflight answers carry these headers too;
    // writeHead later merges them with its own.
    setCorsHeaders(response);
    if (request.method === 'OPTIONS') answerPreflight(request, response);
    else void answer(backend, request, response);
  });
}

async function answer(
  backend: Backend,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const target = readTarget(request);
  try {
    const reply = await findAnswer(backend, request, response, target);
    if (reply) await send(request, response, reply);
  } catch (error) {
    // A client that gave up while it was still sending is nothing to report.
    if (response.destroyed) return;
    // Part of the body has not arrived yet, so the connection is closed after the refusal instead
    // of being kept for another request.
    if (!request.complete) response.setHeader('Connection', 'close');
    await send(
      request,
      response,
      answerRefusal(
        toRefused(error, request, target),
        backend.documents(target.baseUrl, 'en'),
        'en',
      ),
    );
  }
}

function toRefused(error: unknown, request: IncomingMessage, { mount, path }: Target): Refused {
  if (error instanceof Refused) return error;
  // Without the query, which may hold a PIN.
  console.error(`${request.method} /${mount}${path} failed:`, error);
  return new Refused('INTERNAL_ERROR', 'The demo back end failed; its console says why', {
    status: 500,
  });
}

/** Undefined when a rule closed the connection. */
async function findAnswer(
  backend: Backend,
  request: IncomingMessage,
  response: ServerResponse,
  target: Target,
): Promise<Answer | undefined> {
  const { mount, path } = target;
  const method = request.method ?? 'GET';
  // The url includes the query, so path and query count together: 8,192 characters pass, 8,193 get
  // a 414.
  if ((request.url?.length ?? 0) > MAX_ADDRESS_LENGTH) {
    throw new Refused('BAD_REQUEST', 'The address is too long', { status: 414 });
  }
  if (mount === 'control') return handleControl(backend, method, path, () => readBody(request));
  if (mount === 'opened') return showOpenedPage(target.rawQuery);
  if (mount === 'streams' || mount === 'images') {
    return obeyRules(backend, response, mount, target, method, () =>
      answerMedia(backend, request, response, target),
    );
  }
  const service = SERVICES.find((name) => name === mount);
  if (!service) throw notFound(`service /${mount}`);

  // The body is read before the rules are asked, so a request that a rule then drops or answers
  // itself is still logged.
  const body = await readLoggedBody(backend, request, service, target);
  return obeyRules(backend, response, service, target, method, () =>
    answerService(backend, service, {
      method,
      path,
      query: new Query(target.rawQuery),
      headers: request.headers,
      body,
      baseUrl: target.baseUrl,
    }),
  );
}

async function readLoggedBody(
  backend: Backend,
  request: IncomingMessage,
  service: Service,
  { path, rawQuery }: Target,
): Promise<unknown> {
  const entry = {
    at: Date.now(),
    service,
    method: request.method ?? 'GET',
    path,
    rawQuery,
    headers: request.headers,
  };
  try {
    const text = await readBody(request);
    const body = parseBody(text);
    backend.requests.add({ ...entry, body }, text.length);
    return body;
  } catch (error) {
    // A body that could not be read or parsed is logged as null with size 0, and the error goes on
    // to become the refusal.
    backend.requests.add({ ...entry, body: null }, 0);
    throw error;
  }
}

async function obeyRules(
  backend: Backend,
  response: ServerResponse,
  mount: Mount,
  { path, rawQuery }: Target,
  method: string,
  usual: () => Promise<Answer>,
): Promise<Answer | undefined> {
  // With a drop or a ready answer in the ruling, usual() is not run, so the handler has no effect
  // on the back end's state.
  const ruling = backend.rules.take(mount, method, path, rawQuery);
  // The usual answer is made before the wait: it is late, not new, and changes nothing after a reset.
  const reply = ruling?.drop ? undefined : (ruling?.answer ?? (await usual()));
  if (ruling?.delayMs) await wait(ruling.delayMs, response);
  // The reply is undefined in this case, so answer() sends nothing after the connection is cut.
  if (ruling?.drop) response.destroy();
  return reply;
}

function wait(delayMs: number, response: ServerResponse): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, delayMs);
    // A client that leaves ends the wait early, and send() then finds the response destroyed and
    // writes nothing. If the timer fired first, the second resolve has no effect.
    response.once('close', () => {
      clearTimeout(timer);
      resolve();
    });
  });
}

async function send(
  request: IncomingMessage,
  response: ServerResponse,
  { status, headers, body }: Answer,
): Promise<void> {
  if (response.destroyed) return;
  response.setHeader('Cache-Control', 'no-store');
  if (body === undefined) {
    // A 204 must not carry a content-length. Other answers without a body state a length of 0
    // unless their own headers give one.
    response.writeHead(status, status === 204 ? headers : { 'content-length': '0', ...headers });
    response.end();
    return;
  }
  const isReady = typeof body === 'string' || body instanceof Uint8Array;
  const whole =
    body instanceof Uint8Array ? body : Buffer.from(isReady ? body : JSON.stringify(body));
  // An object without its own type goes out as JSON; a text or bytes without one get no type
  // header.
  const type = headers?.['content-type'] ?? (isReady ? '' : 'application/json');
  const { bytes, headers: encoding } = await compressFor(request, type, whole);
  // The length is that of the bytes compressFor returned, not of the text: "é" is one character
  // but two bytes in UTF-8. Later spreads win, so the encoding headers override those of the
  // answer.
  response.writeHead(status, {
    ...(type ? { 'content-type': type } : {}),
    'content-length': bytes.length,
    ...headers,
    ...encoding,
  });
  response.end(bytes);
}
