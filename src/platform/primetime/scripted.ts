import { DEMO_BACK_END } from '../demoBackEnd';
import { deviceInfo } from '../deviceInfo';
import type {
  AccessEnabler,
  EnablerCallbacks,
  PrimetimePlatform,
  RefusalCallback,
  StatusCallback,
} from './types';

interface ScriptedMvpd {
  id: string;
  title: string;
  logoUrl: string;
}

export interface PrimetimeScript {
  /** The configuration of the application. Without either nothing is active. */
  softwareStatement: string;
  redirectUrl: string;
  mvpds: readonly ScriptedMvpd[];
  /** Assets that the provider refuses, by their id. */
  refusals: Record<string, { code: string; details?: string }>;
  /** Ends the next sign-ins with this code in place of a success. */
  signInFailure?: string;
  /** When an answer arrives. One that is dropped is an answer that never comes. */
  deliver: (answer: () => void) => void;
}

const ANSWER_TIME = 600;
const NOT_SIGNED_IN = 'User Not Authenticated Error';

const describe = (id: string, title: string): ScriptedMvpd => ({
  id,
  title,
  logoUrl: `${DEMO_BACK_END}/images/provider/${title.replaceAll(' ', '-')}.png`,
});

const MVPDS = [
  describe('northline', 'Northline'),
  describe('harbour', 'Harbour Cable'),
  describe('meridian', 'Meridian'),
  describe('brightwave', 'Brightwave'),
  describe('valley', 'Valley Net'),
  describe('orbita', 'Orbita'),
];

const escapeXml = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const toXml = (mvpds: readonly ScriptedMvpd[]) => {
  const elements = mvpds.map(({ id, title, logoUrl }) => {
    const [name, logo] = [title, logoUrl].map(escapeXml);
    return `<mvpd><id>${id}</id><displayName>${name}</displayName><logoUrl>${logo}</logoUrl></mvpd>`;
  });
  return `<config><mvpds>${elements.join('')}</mvpds></config>`;
};

/**
 * Plays Adobe's side and the providers behind it, for phones and for browsers. The script may be
 * changed at any time; the next answer goes by it.
 */
export function createScriptedPrimetime(changes: Partial<PrimetimeScript> = {}) {
  const script: PrimetimeScript = {
    softwareStatement: 'scripted-statement',
    redirectUrl: 'scripted',
    mvpds: MVPDS,
    refusals: {},
    deliver: (answer) => void setTimeout(answer, ANSWER_TIME),
    ...changes,
  };
  let isSignedIn = false;
  const answer = (give: () => void) => script.deliver(give);

  const tellStatus = (status: StatusCallback) =>
    answer(() => (isSignedIn ? status(1, '') : status(0, NOT_SIGNED_IN)));
  const signIn = (status: StatusCallback) =>
    answer(() => {
      const { signInFailure } = script;
      isSignedIn = signInFailure === undefined;
      status(isSignedIn ? 1 : 0, signInFailure ?? '');
    });
  const signOut = (status: StatusCallback) =>
    answer(() => {
      isSignedIn = false;
      status(0, 'Logout');
    });
  const authorise = (resource: string, failed: RefusalCallback, grant: (token: string) => void) =>
    answer(() => {
      const id = /<guid>(.*?)<\/guid>/.exec(resource)?.[1] ?? '';
      const refusal = script.refusals[id];
      if (refusal) failed(resource, refusal.code, refusal.details);
      else grant(`token-${id}`);
    });

  const module: PrimetimePlatform['module'] = {
    initialiseSDK() {},
    setRequestor: (_id, _addresses, done) => answer(() => done(1)),
    checkAuthentication: tellStatus,
    getAuthentication: (_isForced, list) => answer(() => list(JSON.stringify(script.mvpds))),
    setSelectedProvider(_mvpd, navigate, status) {
      // There the app shows the provider's page itself, and tells when the viewer is through.
      if (deviceInfo.os !== 'ios') signIn(status);
      else answer(() => navigate('https://provider.example.com/login?return=adobepass://ios.app'));
    },
    handleExternalURL: (_address, status) => signIn(status),
    logOut: (_navigate, status) => signOut(status),
    checkAuthorization: (resource, failed, granted) =>
      authorise(resource, failed, (token) => granted(token, resource)),
  };

  let callbacks: EnablerCallbacks | undefined;
  let enabler: AccessEnabler | undefined;
  const setStatus: StatusCallback = (...status) => callbacks?.setAuthenticationStatus(...status);
  const createEnabler = (): AccessEnabler => ({
    setRequestor: () => answer(() => callbacks?.setConfig(toXml(script.mvpds))),
    checkAuthentication: () => tellStatus(setStatus),
    getAuthentication: () => answer(() => callbacks?.displayProviderDialog()),
    getSelectedProvider: () => answer(() => callbacks?.selectedProvider()),
    setSelectedProvider: () => signIn(setStatus),
    logout: () => signOut(setStatus),
    checkAuthorization: (resource) =>
      authorise(
        resource,
        (...refusal) => callbacks?.tokenRequestFailed(...refusal),
        (token) => callbacks?.setToken(resource, token),
      ),
  });
  const page: PrimetimePlatform['page'] = {
    getEnabler: () => enabler,
    setCallbacks(next) {
      callbacks = next;
    },
    load: () =>
      answer(() => {
        enabler ??= createEnabler();
        callbacks?.entitlementLoaded();
      }),
    openFrame: () => true,
  };
  return Object.assign(script, { module, page });
}
