import { describeAdStream } from '../ads/sessions.ts';
import type { Backend } from '../backend.ts';
import { createKitSettings } from '../data/kit/settings.ts';
import { createKitThemes } from '../data/kit/themes.ts';
import { type Answer, notFound } from '../server/answer.ts';
import type { ApiRequest } from '../server/request.ts';
import { Routes } from '../server/routes.ts';

interface KitCall {
  backend: Backend;
  request: ApiRequest;
  id: string;
}

/** Answers with the bare document; undefined for an unknown id. */
type KitEndpoint = (call: KitCall) => object | undefined;

const ROUTES = new Routes<KitEndpoint>({
  'GET /settings': ({ request }) => createKitSettings(request.baseUrl),
  'GET /themes': ({ request }) => createKitThemes(request.baseUrl),
  'GET /themes/{id}': ({ request, id }) =>
    createKitThemes(request.baseUrl).find((theme) => theme.id === id),
  // What the player gets of a film whose advertisements belong to its viewer.
  'GET /adStreams/{id}': ({ backend, request, id }) =>
    describeAdStream(backend, request.baseUrl, id),
});

/** What the clients of the kit page ask: an application of its own, beside the one that viewers use. */
export function answerKit(backend: Backend, request: ApiRequest): Answer {
  request.query.checkEncoding();
  const found = ROUTES.find(request.method, request.path);
  const document = found?.handler({ backend, request, id: found.values.id ?? '' });
  if (!document) throw notFound(`${request.method} ${request.path}`);
  return { status: 200, body: document };
}
