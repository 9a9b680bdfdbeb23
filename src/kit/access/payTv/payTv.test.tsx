/*
 * Runs the native flow against a scripted SDK, once through the React provider and otherwise on a
 * bare session. In the bare sessions the SDK's answers wait in a queue until settle runs them, so
 * a test can look at the state in between, or drop and reorder answers. Tests that depend on time
 * use fake timers and put the real ones back at their end.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { createScriptedPrimetime } from '@/platform/primetime/scripted';
import { fakes } from '@/platform/testing';
import { deafultAuthState } from '../../constants/primetime';
import * as flags from '../../runtime/flags';
import { setCrashReporter } from '../../runtime/reportFailure';
import { AdobePrimetimeProvider } from './AdobePrimetimeProvider';
import { type Mvpd, useAdobePrimetime } from './adobePrimetimeContext';
import { createResourceId } from './createResourceId';
import { CONFIGURATION, createFilm, createScriptedSession } from './testing/scriptedSession';

// The debug logger writes in development builds, so its console output is silenced here.
beforeEach(() => void jest.spyOn(console, 'debug').mockReturnValue());
afterEach(() => void jest.restoreAllMocks());

const HARBOUR = { id: 'harbour' } as Mvpd;
/**
 * The code of a session that has heard nothing yet; it makes the session ask whether the viewer is
 * signed in.
 */
const UNINITIALISED = deafultAuthState.authCode;

test('a viewer signs in with a provider, opens a film and signs out', async () => {
  jest.useFakeTimers();
  const sdk = createScriptedPrimetime({ refusals: { b: { code: 'Z100', details: 'Not yours' } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <AdobePrimetimeProvider sdk={sdk}>{children}</AdobePrimetimeProvider>
  );
  const { result } = renderHook(useAdobePrimetime, { wrapper });
  // Runs timers and the promises between them inside act, so that the state changes they cause are
  // rendered before the next expectation.
  const wait = () => act(() => jest.runAllTimersAsync());
  expect(result.current.authState).toEqual(deafultAuthState);

  act(() => result.current.initialiseAdobePrimetimeSDK(CONFIGURATION));
  await wait();
  const { tierOneMvpds, allMvpds } = result.current.mvpds;
  // In Adobe's order, with the application's own logos.
  expect(tierOneMvpds.map(({ id, logoUrl }) => [id, logoUrl])).toEqual([
    ['northline', ''],
    ['harbour', 'https://tv.test/harbour.png'],
  ]);
  // The full list keeps Adobe's logos; only the main providers get the configured ones.
  expect(allMvpds).toEqual(sdk.mvpds);

  act(() => result.current.selectProvider(allMvpds[1] as Mvpd));
  // True before any answer has come: off iOS, choosing a provider marks the state at once.
  expect(result.current.authState.authenticating).toBe(true);
  await wait();
  expect(result.current.authState).toEqual({
    initialising: false,
    initialised: 1,
    authenticating: false,
    authenticated: 1,
    authCode: 'User Authenticated',
  });

  const { checkAuthorization } = result.current;
  // The three checks run side by side. The film without a rating system is refused before the SDK
  // is asked, hence its empty code, while the refusal of `b` joins code and details to 'Z100: Not
  // yours'.
  const checks = Promise.all([
    checkAuthorization(createFilm('a')),
    checkAuthorization(createFilm('b')),
    checkAuthorization(createFilm('unrated', '')),
  ]);
  await wait();
  expect(await checks).toEqual([
    { status: 'SUCCESS', code: 'token-a' },
    { status: 'FAILURE', code: 'Z100: Not yours' },
    { status: 'FAILURE', code: '' },
  ]);

  act(() => result.current.signOut());
  await wait();
  expect(result.current.authState).toMatchObject({ authenticated: 0, authCode: 'Logout' });
  jest.useRealTimers();
});

test.each([
  ['a software statement', { softwareStatement: '' }, CONFIGURATION],
  ['a return address', { redirectUrl: '' }, CONFIGURATION],
  ['a requestor', {}, { ...CONFIGURATION, requestorId: '' }],
  ['main providers', {}, { ...CONFIGURATION, tierOneMvpds: [] }],
])('nothing begins without %s', (_name, changes, configuration) => {
  const session = createScriptedSession(changes);
  session.initialiseAdobePrimetimeSDK(configuration);
  // An empty queue shows that the SDK was never called. The state remains at initialising, since
  // only an answer from the flow ends that.
  expect(session.answers).toEqual([]);
  expect(session.getState().authState).toEqual({ ...deafultAuthState, initialising: true });
});

test('an app that was built without the SDK ends the wait', async () => {
  const session = createScriptedSession({ module: undefined });
  session.start();
  // The flow reports the error in the same call, so the state is back at its default, with
  // initialising false.
  expect(session.getState().authState).toEqual(deafultAuthState);
  expect(await session.checkAuthorization(createFilm('a'))).toEqual({
    status: 'FAILURE',
    code: '',
  });
});

test('the same code again brings no further step until the viewer does something', () => {
  const session = createScriptedSession({ signInFailure: 'User Not Authenticated Error' });
  const check = jest.spyOn(session.sdk.module, 'checkAuthentication');
  const list = jest.spyOn(session.sdk.module, 'getAuthentication');
  // Answers each check with the very code that led to it, which would go round for ever if the
  // session didn't remember the codes it has acted on.
  check.mockImplementation((status) => session.sdk.deliver(() => status(0, UNINITIALISED)));
  session.start();
  expect(check).toHaveBeenCalledTimes(1);
  session.start();
  // Initialising again clears the remembered codes, so the same code leads to one more check.
  expect(check).toHaveBeenCalledTimes(2);

  // One who turns back at a provider may choose another.
  for (const times of [1, 2]) {
    // Choosing a provider clears the remembered codes too, so the same failure fetches the list
    // once per attempt: one call after the first round, two after the second.
    session.selectProvider(HARBOUR);
    session.settle();
    expect(list).toHaveBeenCalledTimes(times);
  }
  session.sdk.signInFailure = undefined;
  session.selectProvider(HARBOUR);
  session.settle();
  expect(session.getState().authState.authenticated).toBe(1);
});

test('after a first check that was never answered, the SDK can be initialised again', () => {
  const session = createScriptedSession();
  // Swallows the first check only: it returns without ever calling back, and later checks go
  // through to the scripted module.
  const check = jest.spyOn(session.sdk.module, 'checkAuthentication').mockReturnValueOnce();
  session.start();
  expect(session.getState().authState.authenticating).toBe(true);
  session.initialiseAdobePrimetimeSDK(CONFIGURATION);
  // Not before the requestor is set anew.
  expect(check).toHaveBeenCalledTimes(1);
  session.settle();
  expect(check).toHaveBeenCalledTimes(2);
  expect(session.getState().mvpds.tierOneMvpds).toHaveLength(2);
});

// The last case is valid JSON with a provider in it, yet none that the configuration names, so it
// is dropped like the unreadable ones.
test.each([
  ['no JSON', 'offline'],
  ['no list', '{"id":"harbour"}'],
  ['no main provider', '[{"id":"other","title":"Other","logoUrl":""}]'],
])('%s leaves the providers as they were', (_name, text) => {
  const session = createScriptedSession();
  session.start();
  const { mvpds } = session.getState();
  jest
    .spyOn(session.sdk.module, 'getAuthentication')
    .mockImplementation((_isForced, list) => list(text));
  session.start();
  // Compares identity, not content: a list that can't be used must not even replace the object.
  expect(session.getState().mvpds).toBe(mvpds);
});

test('answers find their own film in any order; one that fails or never comes is a refusal', async () => {
  jest.useFakeTimers();
  const recordError = jest.fn();
  setCrashReporter({ recordError });
  const session = createScriptedSession();
  session.start();
  const checks = Promise.all(
    ['a', 'b', 'c'].map((id) => session.checkAuthorization(createFilm(id))),
  );
  // The queue holds one answer per film. Taking out the second leaves `b` unanswered, and the
  // reversal lets `c` be answered before `a`.
  session.answers.splice(1, 1);
  session.answers.reverse();
  session.settle();
  const failure = new Error('Gone');
  // Throws inside the promise's executor, which turns it into a rejection; the session reports it
  // and answers with a refusal.
  jest.spyOn(session.sdk.module, 'checkAuthorization').mockImplementation(() => {
    throw failure;
  });
  const refusal = { status: 'FAILURE', code: '' };
  expect(await session.checkAuthorization(createFilm('d'))).toEqual(refusal);
  expect(recordError).toHaveBeenCalledWith(failure);

  // Runs the clock past the longest wait, which is what ends the check of `b`.
  await jest.runAllTimersAsync();
  expect(await checks).toEqual([
    { status: 'SUCCESS', code: 'token-a' },
    refusal,
    { status: 'SUCCESS', code: 'token-c' },
  ]);
  setCrashReporter(undefined);
  jest.useRealTimers();
});

test("on iOS the application shows the provider's page, which leads back to it", () => {
  // The flow reads this flag anew in each call, so replacing it after the import still takes
  // effect.
  jest.replaceProperty(flags, 'isPlatformIos', true);
  jest.replaceProperty(fakes.deviceInfo, 'os', 'ios');
  // `$&` has a special meaning in replacement strings, so this scheme shows that it reaches the
  // address literally.
  const session = createScriptedSession({ redirectUrl: 'tv$&' });
  session.start();
  session.selectProvider(HARBOUR);
  // Still false because on iOS the viewer may leave the page unnoticed; it turns true only once
  // the page has led back.
  expect(session.getState().authState.authenticating).toBe(false);
  session.settle();
  expect(session.getState().mvpdSignInPath).toMatch(/return=tv\$&:\/\/ios\.app$/);

  session.onSuccessfulAuthentication();
  // The page is closed as soon as it has led back, before the SDK has confirmed the sign-in.
  expect(session.getState().mvpdSignInPath).toBeUndefined();
  expect(session.getState().authState.authenticating).toBe(true);
  session.settle();
  expect(session.getState().authState).toMatchObject({ authenticated: 1, authenticating: false });
});

test('an asset is named in well-formed XML, with or without an id', () => {
  // The quotation mark tests the attribute and the angle brackets the element text; the missing id
  // is written as the word null.
  const rating = { system: 'a"b', label: '<PG>' };
  expect(createResourceId({ title: 'Salt & Sand', rating }, 'tv')).toBe(
    '<rss version="2.0" xmlns:media="http://search.yahoo.com/mrss/"><channel><title>tv</title>' +
      '<item><title>Salt &amp; Sand</title>' +
      '<media:rating scheme="urn:a&quot;b">&lt;PG&gt;</media:rating><guid>null</guid></item>' +
      '</channel></rss>',
  );
});
