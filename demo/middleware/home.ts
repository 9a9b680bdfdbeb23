/*
 * Answers the requests for configuration, texts, languages, categories and subscriptions. Each
 * handler takes a Call and returns a plain object, or undefined where there is nothing to add to
 * the success. The handlers read from the documents, the catalogue and the viewer; saveLanguages
 * alone changes the viewer, replacing the settings that the GET on the same path returns. The
 * versions of the texts are kept in a map shared by all calls.
 */
import { createHash } from 'node:crypto';
import { DAY } from '../data/durations.ts';
import { badRequest } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import { readLanguageCode, toLocale } from '../server/languages.ts';
import { type Call, documentsOf, type Endpoints, heldPackages } from './call.ts';

const LOG_SECONDS = 30;
/** Where a real service has its web pages. */
const WEB_PAGES = 'https://www.tavelo.example';

export const HOME_ENDPOINTS: Endpoints = {
  'GET /v2/home/config': describeConfiguration,
  'GET /home/getStrings': ({ backend, request }) => {
    const locale = toLocale(readLanguageCode(request.query.required('culture')));
    return { data: backend.documents(request.baseUrl, locale).strings };
  },
  'GET /home/language-settings': ({ viewer }) => ({ languageSettings: viewer.languageSettings }),
  'POST /home/language-settings': saveLanguages,
  'GET /home/audio-languages': (call) => ({ audioLanguages: documentsOf(call).audioLanguages }),
  'GET /home/subtitles-languages': (call) => ({
    subtitlesLanguages: documentsOf(call).subtitlesLanguages,
  }),
  'GET /home/categories': listCategories,
  'GET /home/my-subscriptions': listSubscriptions,
};

function describeConfiguration(call: Call): object {
  const { backend, request, now, form } = call;
  // The result is dropped: the line is here for its check of the parameter, as stringModifications
  // covers three languages whichever one is named.
  readLanguageCode(request.query.required('language'));
  const { catalogue } = backend;
  // The archive period is counted in whole guide days back from today: if today were day 20 and
  // the first guide day 13, it would be 7 * DAY.
  return {
    stringModifications: (['SK', 'CZ', 'EN'] as const).map((language) => {
      const { strings } = backend.documents(form.baseUrl, toLocale(language));
      return { language, version: versionOf(strings) };
    }),
    behavioralLogsModuleUrl: `${form.baseUrl}/logs/events`,
    pushBehavioralLogsEveryXSeconds: LOG_SECONDS,
    adsBlocksCdnBaseUrl: `${form.baseUrl}/ads/`,
    archiveSchedulesValidInMillis: (catalogue.dayOf(now) - catalogue.guideDays(now).first) * DAY,
    allRatings: documentsOf(call).allRatings,
    rating: '18',
    orderingServiceUrl: `${WEB_PAGES}/order`,
    subscriptionPortalUrl: `${WEB_PAGES}/subscription`,
    nativeConsentsEnabled: true,
    thirdPartyAppIds: { canalplus: 'canalplus://' },
    hideVod: false,
    hideChannelListTypeAll: false,
  };
}

/**
 * Keyed by the identity of the strings object, and weakly, so that an entry does not keep its
 * object alive. An object whose texts were changed in place would keep its old version, so new
 * texts need a new object.
 */
const versions = new WeakMap<object, string>();

/** Changes exactly when a text changes. */
function versionOf(strings: object): string {
  let version = versions.get(strings);
  if (version === undefined) {
    // Twelve hex digits are 48 bits of the digest: short to send, and two different sets of texts
    // are very unlikely to share them.
    version = createHash('sha256').update(JSON.stringify(strings)).digest('hex').slice(0, 12);
    versions.set(strings, version);
  }
  return version;
}

function saveLanguages(call: Call): undefined {
  const { request, viewer } = call;
  const fields = new Fields(request.body);
  const { audioLanguages, subtitlesLanguages } = documentsOf(call);
  // The three fields are read before the assignment happens, so a refused one leaves the earlier
  // settings whole.
  viewer.languageSettings = {
    applicationLanguage: readLanguageCode(fields.requiredText('applicationLanguage')),
    preferredAudioLanguage: readName(fields, 'preferredAudioLanguage', audioLanguages),
    preferredSubtitlesLanguage: readName(fields, 'preferredSubtitlesLanguage', subtitlesLanguages),
  };
}

function readName(fields: Fields, field: string, entries: readonly { name: string }[]): string {
  const text = fields.requiredText(field);
  // The comparison is exact, capitals included, so the text that is stored is one of the names in
  // the list.
  if (!entries.some(({ name }) => name === text))
    throw badRequest(`"${field}" is none of the languages offered`);
  return text;
}

function listCategories({ backend, request }: Call): object {
  const locale = toLocale(readLanguageCode(request.query.required('language')));
  const categories = backend.catalogue.categories.map(({ id, name, adult, channelIds }) => ({
    id,
    name: name[locale],
    adult,
    channels: channelIds.map((channelId) => ({ channelId })),
  }));
  return { categories };
}

function listSubscriptions(call: Call): object {
  const held = heldPackages(call);
  // A Set keeps the order of first appearance: packages on platforms A, B, A give two groups, A
  // with two items and then B with one.
  const platforms = [...new Set(held.map(({ platform }) => platform))];
  return {
    subscriberType: call.viewer.seed.subscriberType,
    packages: platforms.map((platform) => ({
      platform,
      items: held.filter((one) => one.platform === platform).map(({ id }) => ({ id })),
    })),
  };
}
