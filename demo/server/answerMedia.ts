/*
 * Answers requests for streams and pictures by handing them to the media handlers, together with
 * the time, a view of the catalogue for this path and a signal for giving up. Methods other than
 * GET and HEAD are turned down first.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Backend } from '../backend.ts';
import { handlePicture, handleStream } from '../media/index.ts';
import type { Answer } from './answer.ts';
import { describeMedia } from './mediaCatalogue.ts';
import type { Target } from './target.ts';

/** Streams and pictures. What a client no longer waits for is not finished. */
export async function answerMedia(
  backend: Backend,
  request: IncomingMessage,
  response: ServerResponse,
  { mount, path, rawQuery, baseUrl }: Target,
): Promise<Answer> {
  if (request.method !== 'GET' && request.method !== 'HEAD')
    return { status: 405, headers: { allow: 'GET' } };
  const gone = new AbortController();
  // Registered before the handler starts, so that a client leaving midway is noticed.
  response.once('close', () => gone.abort());
  const handle = mount === 'images' ? handlePicture : handleStream;
  const answer = await handle({
    path,
    query: new URLSearchParams(rawQuery),
    baseUrl,
    now: backend.clock.now(),
    catalogue: describeMedia(backend.catalogue, path),
    signal: gone.signal,
  });
  // A handler that knows nothing under the path returns no answer, which becomes a plain 404.
  return answer ?? { status: 404 };
}
