/**
 * Puts an asset into the one-line XML string that an authorization check sends, escaping each
 * inserted value so that no title, rating or id can break the markup.
 */
const NAMESPACE = 'http://search.yahoo.com/mrss/';

export interface ProtectedAsset {
  id?: string | null;
  title: string;
  rating: { system: string; label: string };
}

/**
 * The ampersand goes first: done last, it would escape the `&` of a fresh `&lt;` again, and `<`
 * would end as `&amp;lt;`.
 */
const escapeText = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

const escapeAttribute = (text: string) => escapeText(text).replaceAll('"', '&quot;');

/** Names an asset to its provider, as a Media RSS document in one line. */
export function createResourceId(asset: ProtectedAsset, requestorId = ''): string {
  const { id, title, rating } = asset;
  const item =
    `<title>${escapeText(title)}</title>` +
    `<media:rating scheme="urn:${escapeAttribute(rating.system)}">${escapeText(rating.label)}</media:rating>` +
    `<guid>${escapeText(id ?? 'null')}</guid>`;
  const channel = `<title>${escapeText(requestorId)}</title><item>${item}</item>`;
  return `<rss version="2.0" xmlns:media="${NAMESPACE}"><channel>${channel}</channel></rss>`;
}
