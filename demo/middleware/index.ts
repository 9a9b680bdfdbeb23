/*
 * Takes a request through to its answer by trying three route tables in turn. Open endpoints are
 * looked up first and run without a session; for the rest the access token is read, and makeCall
 * gathers viewer, language and time into the Call that a handler receives. Handlers in
 * ANSWER_ROUTES return a whole Answer, those in ROUTES only the fields to put beside success.
 * Refusals are thrown, and refusalLanguage finds the language for their text.
 */
import type { Backend } from '../backend.ts';
import { type Answer, notFound, ok, Refused } from '../server/answer.ts';
import {
  findLanguageCode,
  type LanguageCode,
  readLanguageCode,
  toLocale,
} from '../server/languages.ts';
import { type ApiRequest, headerText } from '../server/request.ts';
import { Routes } from '../server/routes.ts';
import { recognise } from '../state/devices.ts';
import type { Viewer } from '../state/viewer.ts';
import { ACCOUNT_ENDPOINTS } from './account.ts';
import type { Call, Endpoint } from './call.ts';
import { CHANNEL_ENDPOINTS } from './channels.ts';
import { CONSENT_ENDPOINTS } from './consents.ts';
import { DEVICE_ENDPOINTS } from './devices.ts';
import { EVENT_ENDPOINTS } from './events.ts';
import { FILM_ENDPOINTS } from './films.ts';
import { GUIDE_ENDPOINTS, listProgrammes } from './guide.ts';
import { HOME_ENDPOINTS } from './home.ts';
import { NOTICE_ENDPOINTS } from './notices.ts';
import { PARTNER_ENDPOINTS } from './partners.ts';
import { RECORDING_ENDPOINTS } from './recordings.ts';
import { SEARCH_ENDPOINTS } from './search.ts';
import { OPEN_ENDPOINTS, signIn, signOut, toUsedDevice } from './session/signIn.ts';
import { readAccessToken, type Session } from './session/tokens.ts';
import { STREAM_ENDPOINTS } from './stream.ts';
import { UNUSED_ENDPOINTS } from './unused.ts';

const OPEN_ROUTES = new Routes(OPEN_ENDPOINTS);
/** Endpoints that make their whole answer themselves. */
const ANSWER_ROUTES = new Routes({
  'POST /v2/auth/login': signIn,
  'POST /v2/auth/logout': signOut,
  'GET /v2/television/epg': listProgrammes,
});
const ROUTES = new Routes<Endpoint>(
  ACCOUNT_ENDPOINTS,
  CHANNEL_ENDPOINTS,
  CONSENT_ENDPOINTS,
  DEVICE_ENDPOINTS,
  EVENT_ENDPOINTS,
  FILM_ENDPOINTS,
  GUIDE_ENDPOINTS,
  HOME_ENDPOINTS,
  NOTICE_ENDPOINTS,
  PARTNER_ENDPOINTS,
  RECORDING_ENDPOINTS,
  SEARCH_ENDPOINTS,
  STREAM_ENDPOINTS,
  UNUSED_ENDPOINTS,
);

export function answerMiddleware(backend: Backend, request: ApiRequest): Answer {
  const { method, path, query } = request;
  // Runs before any table is searched, so the check covers the open endpoints too.
  query.checkEncoding();
  const open = OPEN_ROUTES.find(method, path);
  if (open) return open.handler(backend, request);

  // Comes before the other two lookups, so an expired token is refused even on a path that does
  // not exist.
  const session = readSession(request, backend.clock.now());
  const whole = ANSWER_ROUTES.find(method, path);
  // The paths in this table have no placeholders, hence the empty values.
  if (whole) return whole.handler(makeCall(backend, request, session, {}));
  const found = ROUTES.find(method, path);
  if (!found) throw notFound(`${method} ${path}`);
  // Spreading undefined adds nothing, so a handler without a result gives { success: true }. The
  // handler's fields come last and would replace a field of the same name.
  return ok({ success: true, ...found.handler(makeCall(backend, request, session, found.values)) });
}

function readSession(request: ApiRequest, now: number): Session {
  const header = headerText(request, 'authorization');
  // A missing header is no refusal: the request goes on with a session that has no account, which
  // findViewer turns into a guest.
  if (header === undefined) {
    const device = { dsid: '', name: '', type: '' };
    return { device, deviceId: 0, clientId: -1, language: askedLanguage(request) ?? 'EN' };
  }
  const { session, expiresAt } = readAccessToken(header.replace(/^Bearer /, ''));
  // The moment of expiry already counts as expired: with expiresAt 1000, a request at 999 passes
  // and one at 1000 is refused.
  if (expiresAt <= now) throw new Refused('TOKEN_EXPIRED', 'The access token has expired');
  return session;
}

function makeCall(
  backend: Backend,
  request: ApiRequest,
  session: Session,
  values: Call['values'],
): Call {
  const viewer = findViewer(backend, session);
  // An empty lang falls through to language because of ||, and when both are empty the viewer's
  // own setting applies.
  const asked = request.query.text('lang') || request.query.text('language');
  const language = asked ? readLanguageCode(asked) : viewer.languageSettings.applicationLanguage;
  const form = { locale: toLocale(language), baseUrl: request.baseUrl };
  return { backend, request, values, session, viewer, now: backend.clock.now(), form };
}

function findViewer(backend: Backend, session: Session): Viewer {
  if (session.account === undefined)
    return backend.viewers.guest(session.device.dsid, session.language);
  const viewer = backend.viewers.account(session.account);
  if (!viewer) throw new Refused('INVALID_TOKEN', 'The account of the access token does not exist');
  // Skipped while the device of the session is the one in use; a change of device goes through
  // recognise before the handler runs.
  if (viewer.deviceInUse !== session.device.dsid) recognise(viewer, toUsedDevice(session));
  return viewer;
}

function askedLanguage({ query }: ApiRequest): LanguageCode | undefined {
  // Only the first value of a repeated parameter counts. An empty lang is still taken, since ??
  // passes over a missing value only.
  return findLanguageCode(query.list('lang')[0] ?? query.list('language')[0] ?? '');
}

/** The language for the text of a refusal: the viewer's own, also when the token has expired. */
export function refusalLanguage(backend: Backend, request: ApiRequest): LanguageCode {
  // A missing token or an unknown account ends in the catch, so that no second refusal arises
  // while the first is being put into words.
  try {
    const { session } = readAccessToken(
      headerText(request, 'authorization')?.replace(/^Bearer /, '') ?? '',
    );
    return findViewer(backend, session).languageSettings.applicationLanguage;
  } catch {
    return askedLanguage(request) ?? 'EN';
  }
}
