/*
 * Answers for films of partner services, whose name is part of the path. readPartner maps that
 * name to a Partner, and readFilm builds on it to accept only films of that partner; both throw
 * notFound otherwise. The handlers join the catalogue with what the viewer has: subscription,
 * consent and packages. The link into the partner's app is given out only after requireUser and
 * with the consent in place.
 */
import type { Film } from '../data/types.ts';
import { notFound, Refused } from '../server/answer.ts';
import { readPathId } from '../server/query.ts';
import type { Partner } from '../state/viewer.ts';
import { type Call, type Endpoints, requireUser } from './call.ts';
import { toMovieRecord } from './records/film.ts';
import { toIso } from './records/form.ts';

/**
 * The keys are the names as they stand in the path. The lookup is exact, so "VOYO" in capitals is
 * not found.
 */
const PARTNERS: ReadonlyMap<string, Partner> = new Map([
  ['voyo', 'VOYO'],
  ['canalplus', 'CANALPLUS'],
]);

/** Titles that play in the app of a partner. */
export const PARTNER_ENDPOINTS: Endpoints = {
  'GET /vod/{partner}/movies/{id}': (call) => ({ movie: toMovieRecord(readFilm(call), call.form) }),
  'GET /vod/{partner}/carousels/{n}': (call) => {
    const carousel = readPathId(call.values.n);
    const films = call.backend.catalogue.partnerFilms(readPartner(call), carousel);
    return { items: films.map((film) => toMovieRecord(film, call.form)), totalCount: films.length };
  },
  'GET /vod/{partner}/playouts': describePlayouts,
  'GET /vod/{partner}/movies/{id}/entitlements': describeEntitlement,
  'GET /vod/{partner}/movies/{id}/deeplink/small-screen': openInPartnerApp,
};

function readPartner({ values }: Call): Partner {
  const partner = PARTNERS.get(values.partner ?? '');
  if (!partner) throw notFound(`partner ${values.partner}`);
  return partner;
}

function readFilm(call: Call): Film {
  const partner = readPartner(call);
  const film = call.backend.catalogue.film(readPathId(call.values.id));
  // One test covers two cases: for an unknown id film is undefined, and so is its partner, which
  // then differs from the one asked for.
  if (film?.partner !== partner) throw notFound(`film ${call.values.id} of ${partner}`);
  return film;
}

function describePlayouts(call: Call): object {
  const partner = readPartner(call);
  // May be undefined. The answer is sent all the same, with null for the counts and the renewal
  // date and the NONE text as description.
  const subscription = call.viewer.seed.partners[partner];
  return {
    type: subscription?.type,
    consent: call.viewer.partnerConsent[partner],
    logoUrl: `${call.form.baseUrl}/images/partner/${partner.toLowerCase()}-logo.png`,
    packageDescriptionString: subscription?.description ?? `DEMO.${partner}.NONE`,
    playoutsActualCount: subscription?.playsUsed ?? null,
    playoutsMaxCount: subscription?.playsAllowed ?? null,
    renewalDate: subscription?.renewal ? toIso(subscription.renewal) : null,
  };
}

/** The packages count as the client names them, as far as the viewer really has them. */
function describeEntitlement(call: Call): object {
  const film = readFilm(call);
  const named = call.request.query.ids('packageIds');
  // All three tests must hold for one and the same package: if the client names only package 1 and
  // the viewer has only package 2, the film is not entitled.
  const entitled = call.backend.catalogue.packages.some(
    ({ id, platform }) =>
      platform === film.partner && named.includes(id) && call.viewer.seed.packages.includes(id),
  );
  // The start of two text keys, completed below: a viewer without the package gets
  // DEMO.VOYO.UPSELL_COMMON and DEMO.VOYO.UPSELL_BOLD for a film of VOYO.
  const texts = entitled ? 'DEMO.PARTNER.WATCH' : `DEMO.${film.partner}.UPSELL`;
  return {
    entitled,
    action: entitled ? 'DEEPLINK' : 'UPSELL_MESSAGE',
    commonTextString: `${texts}_COMMON`,
    boldTextString: `${texts}_BOLD`,
  };
}

function openInPartnerApp(call: Call): object {
  const film = readFilm(call);
  requireUser(call);
  if (!call.viewer.partnerConsent[readPartner(call)]) {
    throw new Refused('NO_CONSENT', `The consents of ${film.partner} are not given`);
  }
  // The address takes the name from the path, in small letters, where film.partner has capitals.
  // readFilm has already made sure that it is a known name.
  return {
    deeplinkUrl: `https://${call.values.partner}.example/play/${film.id}`,
    thirdPartyAppId: film.partnerAppId,
  };
}
