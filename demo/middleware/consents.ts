/*
 * Hands out consent documents and stores the viewer's choices. Both writes call requireUser first
 * and then send the body through readChoices, which wants a choice for each expected name and no
 * other names. Only then is the viewer's record replaced, so a refused body leaves the earlier
 * choices in place. The partner documents are read in the language the query asks for, the native
 * ones as documentsOf gives them.
 */
import { badRequest, notFound } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import { readLanguageCode, toLocale } from '../server/languages.ts';
import type { Partner } from '../state/viewer.ts';
import { type Call, documentsOf, type Endpoints, requireUser } from './call.ts';

const PARTNERS = ['VOYO', 'CANALPLUS'] as const;

/** Agreements to the operator's and the partners' terms. */
export const CONSENT_ENDPOINTS: Endpoints = {
  'GET /auth/native-consents': (call) =>
    documentsOf(call).nativeConsents(call.viewer.consents.native),
  'POST /auth/native-consents': saveNativeConsents,
  'GET /auth/template-consents': (call) => {
    const platform = call.request.query.required('platform');
    if (platform !== 'VOYO') throw notFound(`consent template for ${platform}`);
    return documentsInAskedLanguage(call).voyoConsents;
  },
  'GET /v2/auth/consents/{partner}': (call) => {
    const { partner } = call.values;
    if (partner !== 'CANALPLUS') throw notFound(`consent definition for ${partner}`);
    return documentsInAskedLanguage(call).canalplusConsents;
  },
  'POST /auth/consents': savePartnerConsents,
};

function documentsInAskedLanguage({ backend, request }: Call) {
  const language = readLanguageCode(request.query.required('language'));
  return backend.documents(request.baseUrl, toLocale(language));
}

/** One choice for each definition. */
function readChoices(body: unknown, names: readonly string[]): Record<string, boolean> {
  // A name sent twice is no error, the later value wins. With the expected names a and b, a body
  // of a, a, b passes, a alone fails as missing b, and a, b, c fails as unknown c.
  const choices = new Map(
    new Fields(body).list('consents').map((item) => {
      const choice = new Fields(item);
      return [choice.requiredText('name'), choice.flag('value')] as const;
    }),
  );
  const unknown = [...choices.keys()].find((name) => !names.includes(name));
  if (unknown !== undefined) throw badRequest(`There is no consent "${unknown}"`);
  const missing = names.find((name) => !choices.has(name));
  if (missing !== undefined) throw badRequest(`The choice for "${missing}" is missing`);
  return Object.fromEntries(choices);
}

function saveNativeConsents(call: Call): undefined {
  requireUser(call);
  const { viewer, request } = call;
  // The names already stored are the expected ones, so a save changes values but cannot add or
  // remove a name.
  viewer.consents = {
    ...viewer.consents,
    native: readChoices(request.body, Object.keys(viewer.consents.native)),
  };
  viewer.nativeConsentsGiven = true;
}

function savePartnerConsents(call: Call): undefined {
  requireUser(call);
  const { viewer, request } = call;
  const partner = request.query.requiredChoice('platform', PARTNERS);
  const definitions = definitionsOf(call, partner);
  const choices = readChoices(
    request.body,
    definitions.map(({ name }) => name),
  );
  viewer.consents = { ...viewer.consents, [partner]: choices };
  // A declined optional consent does not matter, while one declined mandatory consent makes the
  // result false. Without any mandatory definition it is true.
  viewer.partnerConsent[partner] = definitions.every(
    ({ name, mandatory }) => !mandatory || choices[name],
  );
}

function definitionsOf(
  call: Call,
  partner: Partner,
): readonly { name: string; mandatory: boolean }[] {
  const { voyoConsents, canalplusConsents } = documentsOf(call);
  return partner === 'VOYO' ? voyoConsents.consentDefinitions : canalplusConsents.consents;
}
