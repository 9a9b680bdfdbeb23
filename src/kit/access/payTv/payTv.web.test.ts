/*
 * Tests the browser flow in two ways. The first tests use the scripted SDK, whose answers wait
 * until settled. The later group uses the real platform code with a mocked library, so each test
 * plays Adobe's script itself: it fires the load event and calls the callbacks that the flow has
 * put on the window.
 */
import { primetime } from '@/platform/primetime';
import type { AccessEnabler, EnablerCallbacks } from '@/platform/primetime/types';
import type { Mvpd } from './adobePrimetimeContext';
import { ACCESS_ENABLER_CDN_URL } from './localConfig';
import { createPrimetimeSession } from './primetimeSession';
import { CONFIGURATION, createFilm, createScriptedSession } from './testing/scriptedSession';

const page = window as unknown as EnablerCallbacks & { AE?: AccessEnabler; Adobe?: object };
const findScripts = () => [...document.scripts].filter(({ src }) => src === ACCESS_ENABLER_CDN_URL);

beforeEach(() => void jest.spyOn(console, 'debug').mockReturnValue());
// The window and document outlive a single test. A script or library left behind would let the
// next one start with the SDK already there, while some rely on its absence.
afterEach(() => {
  jest.restoreAllMocks();
  for (const script of findScripts()) script.remove();
  delete page.AE;
  delete page.Adobe;
});

test('a viewer signs in with a provider and signs out', () => {
  const session = createScriptedSession();
  session.start();
  const { tierOneMvpds, allMvpds } = session.getState().mvpds;
  expect(tierOneMvpds.map(({ id }) => id)).toEqual(['northline', 'harbour']);
  expect(allMvpds).toEqual(session.sdk.mvpds);
  session.selectProvider(allMvpds[0] as Mvpd);
  session.settle();
  expect(session.getState().authState).toMatchObject({ initialised: 1, authenticated: 1 });
  session.signOut();
  session.settle();
  expect(session.getState().authState).toMatchObject({ authenticated: 0, authCode: 'Logout' });
});

test('broken XML leaves the providers as they were', () => {
  const session = createScriptedSession();
  session.start();
  const { mvpds } = session.getState();
  // Without an enabler the start goes no further than the callbacks, so the only answer is the
  // broken one below.
  jest.spyOn(session.sdk.page, 'getEnabler').mockReturnValue(undefined);
  jest.spyOn(session.sdk.page, 'setCallbacks').mockImplementation(({ setConfig }) => {
    // The config element is never closed. The provider in it is a main one, so the list stays as
    // it was only because the parser's error discards everything read.
    setConfig('<config><mvpd><id>harbour</id></mvpd>');
  });
  session.start();
  expect(session.getState().mvpds).toBe(mvpds);
});

describe("with Adobe's script", () => {
  const setRequestor = jest.fn();
  const checkAuthorization = jest.fn();
  const Library = jest.fn(() => ({ setRequestor, checkAuthorization }));
  const sdk = { ...primetime, softwareStatement: 'statement', redirectUrl: 'tv' };
  const start = ({ actions } = createPrimetimeSession(sdk)) => {
    actions.initialiseAdobePrimetimeSDK(CONFIGURATION);
    return actions;
  };
  const finishLoading = () => {
    page.Adobe = { AccessEnabler: Library };
    findScripts()[0]?.dispatchEvent(new Event('load'));
  };
  beforeEach(() => jest.clearAllMocks());

  test('it is loaded once, and again after a failure; later starts find it ready', () => {
    // An empty redirect URL makes the configuration incomplete, so the session never gets as far
    // as loading.
    createPrimetimeSession({ ...sdk, redirectUrl: '' }).actions.initialiseAdobePrimetimeSDK(
      CONFIGURATION,
    );
    // The same address over plain http must not add a script either.
    primetime.page?.load(ACCESS_ENABLER_CDN_URL.replace('https', 'http'), 'statement');
    expect(document.scripts).toHaveLength(0);

    const session = createPrimetimeSession(sdk);
    start(session);
    // A second start while the script is still loading adds no second element.
    start(session);
    expect(findScripts()).toHaveLength(1);
    // A failed load removes its element, which is what lets the next start try again.
    findScripts()[0]?.dispatchEvent(new Event('error'));
    expect(findScripts()).toHaveLength(0);

    start(session);
    finishLoading();
    expect(Library.mock.calls).toEqual([['statement']]);
    // Loading alone doesn't set the requestor; the script's own report that it is ready does.
    page.entitlementLoaded();
    expect(setRequestor).toHaveBeenCalledTimes(1);
    // The library is there by now, so the requestor is set directly, without a new report.
    start(session);
    expect(setRequestor).toHaveBeenCalledTimes(2);
    expect(findScripts()).toHaveLength(1);
  });

  test('each answer settles the checks of its own film', async () => {
    const actions = start();
    const check = (id: string) => actions.checkAuthorization(createFilm(id));
    // No library has loaded yet, so the refusal comes at once instead of after the longest wait.
    expect(await check('early')).toEqual({ status: 'FAILURE', code: '' });

    finishLoading();
    const checks = Promise.all([check('a'), check('b'), check('a')]);
    // The calls came in the order a, b, a, so these are the resources of `a` and `b`.
    const [first, second] = checkAuthorization.mock.calls.map(([resource]) => resource);
    // Nobody waits for this resource, so the answer must change nothing.
    page.setToken('another film', 'stray');
    page.tokenRequestFailed(second, 'Z100', 'Not yours');
    page.setToken(first, 'token');
    // Both checks of `a` were settled and forgotten by the token before, so this refusal finds
    // none.
    page.tokenRequestFailed(first, 'too late');
    const granted = { status: 'SUCCESS', code: 'token' };
    expect(await checks).toEqual([
      granted,
      { status: 'FAILURE', code: 'Z100: Not yours' },
      granted,
    ]);
  });

  test('of what it tracks, only the kind reaches the log', () => {
    start();
    page.sendTrackingData('authorizationDetection', ['viewer-7']);
    const lines = JSON.stringify(jest.mocked(console.debug).mock.calls);
    expect(lines).toContain('authorizationDetection');
    expect(lines).not.toContain('viewer-7');
  });
});
