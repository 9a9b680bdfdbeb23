import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';

export const CookieTypes = Object.freeze({
  rtbhouse: 'rtbhouse',
  exponea: 'exponea',
  googleRecaptcha: 'google_recaptcha',
  hotjar: 'hotjar',
  pemvraReklamni: 'pemvra_reklamni',
  facebook: 'facebook',
  pemvraNezbytne: 'pemvra_nezbytne',
  inspectlet: 'inspectlet',
  medallia: 'medallia',
  googleAds: 'google_ads',
  pemvraFunkcni: 'pemvra_funkcni',
  adform: 'adform',
  xaxis: 'xaxis',
  twitter: 'twitter',
  appnexus: 'appnexus',
  seznam: 'seznam',
  pemvraStatisticke: 'pemvra_statisticke',
  googleAnalytics: 'google_analytics',
  gemius: 'gemius',
} as const);

type CookieType = (typeof CookieTypes)[keyof typeof CookieTypes];

const CONSENT_COOKIE = /(?:^| )corec=([^;]*)/;

/** The choice that the consent cookie holds; refused when the cookie is missing or unreadable. */
export function readConsent(cookies: string, category: CookieType): boolean {
  const value = CONSENT_COOKIE.exec(cookies)?.[1];
  if (!value) return false;
  try {
    const choices: unknown = JSON.parse(decodeURIComponent(value));
    return (
      typeof choices === 'object' &&
      choices !== null &&
      Object.hasOwn(choices, category) &&
      Reflect.get(choices, category) === true
    );
  } catch {
    return false;
  }
}

export const isScriptAllowedRec = (category: CookieType): boolean =>
  readConsent(document.cookie, category);

/** Phones and tablets have no consent dialog: there every category is allowed. */
export function cookieAllowed(category: CookieType): boolean {
  if (!Device.isWeb) return true;
  if (APP_CONSTANTS.isTaveloEnv) return false;
  return APP_CONSTANTS.isPemvraEnv ? isScriptAllowedRec(category) : true;
}
