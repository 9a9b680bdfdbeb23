import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { listenToConsentDialog, loadCookieConsent } from './consentFrame';
import { getDialogAddress, judgeConsentMessage, mayShowDialog } from './consentMessages';
import { CookieTypes, cookieAllowed, readConsent } from './cookieAllowed';

jest.mock('@/base/constants', () => ({ APP_CONSTANTS: { isTaveloEnv: false, isPemvraEnv: true } }));

const DIALOG = 'https://consent.test/dialog';
const SETTINGS = { dialogUrl: DIALOG, productionHost: 'tv.test' };

const encode = (choices: unknown) =>
  `a=1; corec=${encodeURIComponent(JSON.stringify(choices))}; b=2`;

test.each([
  ['a choice', encode({ hotjar: true }), true],
  ['another choice', encode({ hotjar: false, gemius: true }), false],
  ['a text for a choice', encode({ hotjar: 'true' }), false],
  ['no cookie', 'xcorec=1', false],
  ['no JSON', 'corec=yes', false],
  ['a broken escape', 'corec=%E0%A4%A', false],
  ['null', 'corec=null', false],
])('%s', (_name, cookies, isAllowed) => {
  expect(readConsent(cookies, CookieTypes.hotjar)).toBe(isAllowed);
});

test('phones allow everything, the web asks by edition', () => {
  const ask = () => cookieAllowed(CookieTypes.googleAnalytics);
  Device.isWeb = false;
  expect(ask()).toBe(true);
  Device.isWeb = true;
  expect(ask()).toBe(false);
  document.cookie = `corec=${encodeURIComponent('{"google_analytics":true}')}`;
  expect(ask()).toBe(true);
  Object.assign(APP_CONSTANTS, { isTaveloEnv: true, isPemvraEnv: false });
  expect(ask()).toBe(false);
});

test('the dialog is addressed and heard by its own origin only', () => {
  expect(getDialogAddress(DIALOG, 'a&b=c')).toBe(`${DIALOG}?userId=a%26b%3Dc`);
  expect(getDialogAddress(DIALOG)).toBe(DIALOG);
  const judge = (data: unknown, origin = 'https://consent.test') =>
    judgeConsentMessage({ origin, data }, DIALOG);
  expect(judge({ evName: 'openIframe' })).toEqual({ evName: 'openIframe' });
  expect(judge({ evName: 'openIframe' }, 'https://evil.test')).toBeUndefined();
  expect(judge({ evName: 'pushToDL' })).toBeUndefined();
  expect(judge('openIframe')).toBeUndefined();
});

test.each([
  ['the real page', 'https://tv.test/', [{ fnCookie: 'all' }], true],
  ['a test page with a choice', 'https://test.test/', [{ fnCookie: 'all' }], false],
  ['a test page without one', 'https://test.test/', [{ fnCookie: 'none' }], true],
  ['the dialog inside itself', 'https://tv.test/?dialog=1', [], false],
])('on %s', (_name, address, dataLayer, isShown) => {
  expect(mayShowDialog(new URL(address), dataLayer, 'tv.test')).toBe(isShown);
});

test('the frame comes up on demand, and records reach the data layer', () => {
  const stop = listenToConsentDialog(SETTINGS);
  const send = (data: object) =>
    window.dispatchEvent(new MessageEvent('message', { origin: 'https://consent.test', data }));
  loadCookieConsent(7);
  const frame = document.querySelector('iframe');
  expect([frame?.src, frame?.style.display]).toEqual([`${DIALOG}?userId=7`, 'none']);
  send({ evName: 'openIframe' });
  expect(frame?.style.display).toBe('block');
  expect(document.body.className).toBe('gdpr-dialog-active');

  document.cookie = 'tracker=1';
  send({ evName: 'pushToDL', dataLayer: { toDelete: ['tracker'] } });
  expect(document.cookie).not.toContain('tracker');
  send({ evName: 'pushToDL', dataLayer: { event: 'x' } });
  expect(Reflect.get(window, 'dataLayer')).toEqual([{ event: 'x' }]);
  stop();
});
