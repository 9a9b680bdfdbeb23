/*
 * Serves the content documents of the app: configuration, menus, pages and welcome screens. A
 * request passes the header check, which also yields the language, then the query check, and only
 * then the route table. Handlers return a plain document, which becomes the body without a
 * wrapper, or undefined, which becomes a 404.
 */
import type { Backend } from '../backend.ts';
import type { Language } from '../data/types.ts';
import { type Answer, badRequest, notFound, Refused } from '../server/answer.ts';
import { LOCALES } from '../server/languages.ts';
import { type ApiRequest, headerText } from '../server/request.ts';
import { Routes } from '../server/routes.ts';

interface CmsCall {
  backend: Backend;
  request: ApiRequest;
  /**
   * Empty for routes without an id in their path.
   */
  id: string;
  language: Language;
}

/** Answers with the bare document; undefined for an unknown id. */
type CmsEndpoint = (call: CmsCall) => object | undefined;

const ROUTES = new Routes<CmsEndpoint>({
  'GET /configurations/application': ({ backend, request }) =>
    backend.cms.configuration(request.baseUrl),
  'GET /menus': ({ backend, language }) => backend.cms.menus(language),
  'GET /menus/{id}': ({ backend, language, id }) =>
    backend.cms.menus(language).find((menu) => 'id' in menu && menu.id === id),
  'GET /pages/{id}': ({ backend, language, id }) =>
    backend.cms.page(id, language, backend.clock.now()),
  'GET /welcome-screens/{id}': ({ backend, request, id }) =>
    backend.cms.welcomeScreen(id, request.baseUrl),
});

const ID_HEADERS = ['x-service-id', 'x-application-id'];
const LANGUAGE_HEADERS = ['x-accept-language', 'accept-language'];

export function answerCms(backend: Backend, request: ApiRequest): Answer {
  // Comes first, so a request without its headers gets a 400 even when its path does not exist.
  const language = checkHeaders(request);
  request.query.checkEncoding();
  const found = ROUTES.find(request.method, request.path);
  const document = found?.handler({ backend, request, id: found.values.id ?? '', language });
  // An unknown path and an unknown id end in the same fault.
  if (!document) throw notFound(`${request.method} ${request.path}`);
  return { status: 200, body: document };
}

/**
 * Looks at one header only and wants an exact locale. It returns undefined instead of throwing, so
 * callers can decide what a missing language means.
 */
export function cmsLanguage(request: ApiRequest): Language | undefined {
  return LOCALES.find((locale) => locale === headerText(request, 'x-accept-language'));
}

/**
 * Browsers and other programs send a language header of their own when the client has set none, so
 * a language that the CMS does not have counts as a missing header.
 */
function checkHeaders(request: ApiRequest): Language {
  // Finds the first header at fault, ids before languages, and the message names just that one.
  // Both language headers must hold a known locale, though the language itself is taken from the
  // first.
  const missing =
    ID_HEADERS.find((name) => !headerText(request, name)) ??
    LANGUAGE_HEADERS.find(
      (name) => !LOCALES.some((locale) => locale === headerText(request, name)),
    );
  const language = cmsLanguage(request);
  if (missing !== undefined || !language) {
    const { code, message } = badRequest(`The header "${missing}" is missing or not understood`);
    throw new Refused(code, message, { status: 400 });
  }
  return language;
}
