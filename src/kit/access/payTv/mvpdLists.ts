/*
 * Turns the provider list that Adobe's side sends, XML in browsers and JSON elsewhere, into the
 * full list and the shorter list of main providers. Main providers are those whose ids the
 * application has configured. Unreadable text becomes an empty list, and an empty main list
 * becomes undefined, which tells the caller to keep what it had.
 */
import { isPlatformWeb } from '../../runtime/flags';
import type { AdobePrimetimeValue, Mvpd, PrimetimeConfiguration } from './adobePrimetimeContext';
import { adobePrimetimeJSDevDebugLogger, DEBUG_MESSAGE } from './debugLogger';

type TierOneEntries = PrimetimeConfiguration['tierOneMvpds'];

/** Browsers only. */
export function parseXmlToMvpdArray(text: string): Mvpd[] {
  const page = new DOMParser().parseFromString(text, 'application/xml');
  // Browsers keep what they had read up to a fault, and put a note of it into the document.
  if (page.querySelector('parsererror')) return [];
  return Array.from(page.getElementsByTagName('mvpd'), ({ children }) => {
    // Fields are read by position, not by tag name: the first child is the id, the second the
    // title, the third the logo. Missing ones become empty strings.
    const [id = '', title = '', logoUrl = ''] = Array.from(
      children,
      ({ textContent }) => textContent ?? '',
    );
    return { id, title, logoUrl };
  });
}

function parseJson(text: string): Mvpd[] {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

export function createTierOneMvpdList(all: readonly Mvpd[], configured: TierOneEntries): Mvpd[] {
  // Filtering Adobe's list keeps its order, not the configured one, and drops configured ids that
  // Adobe doesn't name.
  const ids = new Set(configured.map(({ id }) => id));
  return all.filter(({ id }) => ids.has(id));
}

/**
 * The configured logo replaces Adobe's even when there is none: an entry with only an id ends with
 * an empty logoUrl.
 */
export const replaceTierOneImageUrls = (
  tierOne: readonly Mvpd[],
  configured: TierOneEntries,
): Mvpd[] =>
  tierOne.map((mvpd) => ({
    ...mvpd,
    logoUrl: configured.find(({ id }) => id === mvpd.id)?.logoUrl ?? '',
  }));

/** Nothing where Adobe names no provider, or none of those that the application puts first. */
export function parseMvpdsLists(
  text: string,
  configured: TierOneEntries,
  hasOwnLogos = true,
): AdobePrimetimeValue['mvpds'] | undefined {
  const allMvpds = isPlatformWeb ? parseXmlToMvpdArray(text) : parseJson(text);
  const tierOneMvpds = createTierOneMvpdList(allMvpds, configured);
  if (tierOneMvpds.length === 0) {
    const { NO_MVPDS, NO_TIER_ONE } = DEBUG_MESSAGE;
    adobePrimetimeJSDevDebugLogger(allMvpds.length === 0 ? NO_MVPDS : NO_TIER_ONE);
    return undefined;
  }
  return {
    tierOneMvpds: hasOwnLogos ? replaceTierOneImageUrls(tierOneMvpds, configured) : tierOneMvpds,
    allMvpds,
  };
}
