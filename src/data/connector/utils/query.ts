/*
 * Turns parameters into form and query text and joins it to an address. A builder is bound to the
 * origin it was made with, so a new origin needs a new builder.
 */
import type { Query, QueryValue, TolvaUrlBuilder, UrlBuilder } from '@/models/records/session';

const pair = (key: string, value: Exclude<QueryValue, undefined>) =>
  `${key}=${encodeURIComponent(String(value))}`;

export function encodeUrlParams(params: Record<string, string | number | boolean>): string {
  return Object.entries(params)
    .map(([key, value]) => pair(encodeURIComponent(key), value))
    .join('&');
}

/** Unset values are left out, lists are joined by ",", null is written as such. */
function makeQueryText(query: Query = {}): string {
  // The list [1, 2] under "ids" becomes "ids=1%2C2", as its comma is escaped too.
  const pairs = Object.entries(query).flatMap(([key, value]) =>
    value === undefined ? [] : [pair(key, value)],
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}

export const makeUrlBuilder =
  (origin: string): UrlBuilder =>
  (path, query) =>
    `${origin}${path}${makeQueryText(query)}`;

export const makeAdSkippingUrlBuilder = makeUrlBuilder;

export function makeTolvaUrlBuilder(origin: string): TolvaUrlBuilder {
  const build = makeUrlBuilder(origin);
  // A given language replaces a "lang" already in the query.
  return (path, query, language) => build(path, language ? { ...query, lang: language } : query);
}
