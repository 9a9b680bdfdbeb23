/*
 * Signs viewers in, checks their PIN, lists what they have begun and keeps their purchases.
 * Accounts and progress come from the backend and are only read here. The one state of this module
 * is `purchases`, which `buy` writes and `isPurchased` reads.
 */
import type { Backend } from '../backend.ts';
import { SECOND } from '../data/durations.ts';
import type { KitSource } from '../data/kit/sections.ts';
import { findTerms } from '../data/kit/terms.ts';
import { Refused } from '../server/answer.ts';
import { listProgress } from '../state/progress.ts';
import type { Viewer } from '../state/viewer.ts';
import { findAsset } from './content.ts';

/** Films that the viewer of the kit page has bought; forgotten with the viewer. */
const purchases = new WeakMap<Viewer, Set<string>>();

const toUser = ({ seed, profile }: Viewer): object => ({
  id: seed.login,
  displayName: profile.nickname,
  email: seed.email,
  isPinSet: true,
});

/**
 * A body that is null or no object becomes an empty record, so callers can take fields from it
 * without a check. The values stay unknown.
 */
const readTexts = (body: unknown): Record<string, unknown> =>
  typeof body === 'object' && body !== null ? { ...body } : {};

export function signIn(backend: Backend, body: unknown): object {
  const { login, password } = readTexts(body);
  const viewer = typeof login === 'string' ? backend.viewers.findByName(login) : undefined;
  // An unknown login and a wrong password end in the same refusal.
  if (viewer && viewer.profile.password === password) return toUser(viewer);
  throw new Refused('WRONG_LOGIN', 'Nobody has this login and password', { status: 401 });
}

export const findUser = (backend: Backend, login: string): object | undefined => {
  const viewer = backend.viewers.account(login);
  return viewer && toUser(viewer);
};

/**
 * A wrong PIN is a normal answer with `false`. The comparison is strict: the number 1234 doesn't
 * equal the text '1234'.
 */
export const checkPin = (viewer: Viewer, body: unknown): object => ({
  isPinCodeValid: readTexts(body).pin === viewer.profile.pin,
});

/** Films and episodes, with how far each was watched. */
export const listBegun = (viewer: Viewer, source: KitSource): object[] =>
  listProgress(viewer, source.catalogue, source.now).flatMap((entry) => {
    if (entry.type !== 'VOD') return [];
    const film = source.catalogue.film(entry.id);
    // The type decides which finder `findAsset` uses, and only the one for episodes adds what
    // belongs to the season list.
    const type = film?.serieId ? 'episode' : 'movie';
    const asset = film && findAsset(source, { type, id: String(entry.id) });
    return asset
      ? [
          {
            ...asset,
            continueWatchingOffset: Math.round(entry.stopTimeInMillis / SECOND),
            continueWatchingLastTime: entry.created,
          },
        ]
      : [];
  });

export function isPurchased(viewer: Viewer | undefined, filmId: string): boolean {
  const isNeeded = findTerms(Number(filmId))?.purchase === 'needed';
  // A film that needs no purchase counts as purchased for everybody, even without a viewer.
  return !isNeeded || (viewer !== undefined && (purchases.get(viewer)?.has(filmId) ?? false));
}

export function buy(viewer: Viewer, filmId: string): object {
  // `new Set(undefined)` is empty, so the first purchase needs no case of its own, and buying a
  // film twice changes nothing.
  purchases.set(viewer, new Set(purchases.get(viewer)).add(filmId));
  return { isPurchased: true };
}
