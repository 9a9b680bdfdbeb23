/** Apps of partner services, each named by the scheme of its links. */
export const PARTNER_APP_SCHEMES = [
  'cz.voyo',
  'sk.voyo',
  'ro.voyo',
  'cz.voyo.stage.beta',
  'sk.voyo.stage',
  'ro.voyo.stage',
] as const;

export type PartnerApp = (typeof PARTNER_APP_SCHEMES)[number];

const WEB_SCHEMES = ['https', 'http'];
const SYSTEM_SCHEMES = ['mailto', 'tel', 'market', 'itms-apps'];

// These run code or reach into the device; no app is asked for them.
const CODE_SCHEMES = ['javascript', 'data', 'vbscript', 'file', 'blob', 'content', 'intent'];

/** Scheme of an absolute link in lower case, or the empty text. */
export function schemeOf(url: string): string {
  return /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';
}

export function isWebLink(url: string): boolean {
  return WEB_SCHEMES.includes(schemeOf(url));
}

/** Links come from the back ends and from texts that editors write. */
export function isAllowedToOpen(url: string): boolean {
  const scheme = schemeOf(url);
  return [...WEB_SCHEMES, ...SYSTEM_SCHEMES, ...PARTNER_APP_SCHEMES].includes(scheme);
}

/** Any app may be asked about: which partner apps exist is part of the operator's settings. */
export function isAllowedToAsk(url: string): boolean {
  const scheme = schemeOf(url);
  return scheme !== '' && !CODE_SCHEMES.includes(scheme);
}
