/*
 * Answers the requests of the kit page: finds the route, gathers what an endpoint may need into
 * one `KitCall` and wraps the document it returns in an answer with status 200. A `KitCall` is
 * also a `KitSource`, so endpoints pass it straight on to the functions that build content and
 * streams. An endpoint that returns undefined ends in a 404 here, while an error it throws goes
 * through to the caller of `answerKit`.
 */
import { describeAdStream } from '../ads/sessions.ts';
import type { Backend } from '../backend.ts';
import { DAY } from '../data/durations.ts';
import { type KitSource, makeHome, makeSection } from '../data/kit/sections.ts';
import { createKitSettings } from '../data/kit/settings.ts';
import { findTerms } from '../data/kit/terms.ts';
import { createKitThemes } from '../data/kit/themes.ts';
import { type Answer, badRequest, Refused } from '../server/answer.ts';
import type { ApiRequest } from '../server/request.ts';
import { type PathValues, Routes } from '../server/routes.ts';
import type { Viewer } from '../state/viewer.ts';
import { findAsset, listSeasons, makeGuide } from './content.ts';
import { openStream } from './streams.ts';
import { buy, checkPin, findUser, isPurchased, listBegun, signIn } from './viewer.ts';

/**
 * `now` is read once for a request, so all parts of one answer agree on the time. `id` is an empty
 * text on routes without `{id}`.
 */
interface KitCall extends KitSource {
  backend: Backend;
  request: ApiRequest;
  values: PathValues;
  id: string;
}

/** Answers with the bare document; undefined for an unknown id. */
type KitEndpoint = (call: KitCall) => object | undefined;

/**
 * Makes an endpoint out of a function that needs a viewer. For an unknown login that function
 * isn't called, and the undefined result becomes a 404.
 */
const ofViewer =
  (answer: (viewer: Viewer, call: KitCall) => object): KitEndpoint =>
  (call) => {
    const viewer = call.backend.viewers.account(call.values.login ?? '');
    return viewer && answer(viewer, call);
  };

function checkPurchase({ backend, request, id }: KitCall): object {
  // Thrown before the login is read, so it also meets requests that name no viewer.
  if (findTerms(Number(id))?.purchase === 'unknown')
    throw new Refused('UNKNOWN', 'The shop does not answer', { status: 502 });
  const login = request.query.text('login');
  // Without a login the viewer is undefined, and only films that need no purchase count as
  // purchased.
  return { isPurchased: isPurchased(login ? backend.viewers.account(login) : undefined, id) };
}

function answerStream(call: KitCall): object | undefined {
  const { backend, baseUrl, request, id, values } = call;
  const type = values.type ?? '';
  // This comes before `openStream`, so for a film with advertisements neither `startOver` nor the
  // refusal in its terms is looked at.
  if (type === 'movie' && findTerms(Number(id))?.hasAds)
    return describeAdStream(backend, baseUrl, id);
  return openStream(call, { type, id, isStartOver: request.query.flag('startOver') === true });
}

function answerGuide(call: KitCall): object {
  const { query } = call.request;
  const [from, to] = [query.id('from'), query.id('to')];
  // Equal moments pass, and so does a span of exactly two days; anything longer or reversed is
  // refused.
  if (to < from || to - from > 2 * DAY) throw badRequest('The guide is asked for by the day');
  return makeGuide(call, from, to, query.optionalId('channel'));
}

/**
 * Only a missing document means 404. An empty list of seasons is still answered with 200, and
 * `/blockers/{id}` wraps its finding in an object, so a film without a blocker is no error either.
 */
const ROUTES = new Routes<KitEndpoint>({
  // What the player gets of a film whose advertisements belong to its viewer.
  'GET /adStreams/{id}': ({ backend, baseUrl, id }) => describeAdStream(backend, baseUrl, id),
  'GET /settings': ({ baseUrl }) => createKitSettings(baseUrl),
  'GET /themes': ({ baseUrl }) => createKitThemes(baseUrl),
  'GET /themes/{id}': ({ baseUrl, id }) => createKitThemes(baseUrl).find((one) => one.id === id),
  'GET /home': (call) => makeHome(call),
  'GET /sections/{id}': (call) => makeSection(call.id, call),
  'GET /assets/{type}/{id}': (call) =>
    findAsset(call, { type: call.values.type ?? '', id: call.id }),
  'GET /series/{id}/seasons': (call) => listSeasons(call, call.id),
  'GET /guide': answerGuide,
  'GET /streams/{type}/{id}': answerStream,
  'GET /blockers/{id}': ({ id }) => ({ blocker: findTerms(Number(id))?.blocker }),
  'GET /purchases/{id}': checkPurchase,
  'POST /sign-in': ({ backend, request }) => signIn(backend, request.body),
  'GET /users/{login}': ({ backend, values }) => findUser(backend, values.login ?? ''),
  'GET /users/{login}/begun': ofViewer((viewer, call) => listBegun(viewer, call)),
  'POST /users/{login}/pin': ofViewer((viewer, { request }) => checkPin(viewer, request.body)),
  'POST /users/{login}/purchases/{id}': ofViewer((viewer, { id }) => buy(viewer, id)),
});

/** What the clients of the kit page ask: an application of its own, beside the one that viewers use. */
export function answerKit(backend: Backend, request: ApiRequest): Answer {
  request.query.checkEncoding();
  // If no route fits, `handler` is undefined, the call below is skipped and the request ends in
  // the same 404 as an unknown id.
  const { handler, values } = ROUTES.find(request.method, request.path) ?? {};
  const document = handler?.({
    backend,
    request,
    values: values ?? {},
    id: values?.id ?? '',
    catalogue: backend.catalogue,
    now: backend.clock.now(),
    baseUrl: request.baseUrl,
  });
  if (!document) {
    throw new Refused('NOT_FOUND', `There is no ${request.method} ${request.path}`, {
      status: 404,
    });
  }
  return { status: 200, body: document };
}
