/*
 * Exercises the fetchers through a whole connector against the demo service: films and series,
 * home and account, search, notices, wizards and event reports. Most tests look at both sides, the
 * value that the app gets and the requests that the demo has recorded, since several promises are
 * about requests that must not be sent. Rules added to the demo replace single answers, and a
 * replaced fetch loses them on the way. The last group works with real delays, so the order of its
 * steps matters.
 */
import { connect, provideDemo } from '@/data/testing/connect';
import type { APIConnectorFetch } from '../apiConnectorFetch';
import { requestTimes } from '../request/constants';
import { makeSearchQuery } from './searchFetch';

const demo = provideDemo();

describe('on demand', () => {
  test('films of the own catalogue and of partners', async () => {
    const { vod } = await connect(demo, 'partner');
    const [film] = await vod.fetchMovies({ offset: 0, limit: 5 });
    expect(film?.modelType).toBe('vod');
    const own = await vod.fetchMovie(1001);
    // An id given as text, and a partner named beside it, must still lead to the object already
    // known; toBe compares identity.
    expect(await vod.fetchMovie('1001', 'VOYO')).toBe(own);
    expect((await vod.fetchMovie(2001, 'VOYO')).getId()).toBe(2001);
    expect(await demo.countRequests('/vod/voyo/movies/2001')).toBe(1);

    expect((await vod.fetchRecommended()).length).toBeGreaterThan(0);
    // Without a film the request carries no parameters at all.
    expect(await demo.getQueries('/vod/movies/recommended')).toEqual([{}]);
    expect(await vod.fetchRecommended(2001, 'VOYO')).toEqual([]);
    // Still one request: for a partner's film the empty list is given without asking the
    // middleware.
    expect(await demo.countRequests('/vod/movies/recommended')).toBe(1);

    await expect(vod.getMovieEntitlements('VOYO', 2001, [])).resolves.toHaveProperty('entitled');
    // An empty list of packages is sent as an empty parameter, not left out.
    expect(await demo.getQueries('/vod/voyo/movies/2001/entitlements')).toEqual([
      { packageIds: '' },
    ]);
    await expect(vod.getSmallscreenDeeplink('VOYO', 2001)).resolves.toMatchObject({
      thirdPartyAppId: 'sk.voyo',
    });
    await expect(vod.getPlayouts('VOYO')).resolves.toMatchObject({ type: 'FULL' });
    expect((await vod.fetchPackages()).items.length).toBeGreaterThan(0);
  });

  test('a series has all its episodes and is asked for once at a time', async () => {
    const { vod } = await connect(demo);
    // Both calls start before either is answered, so the second has to join the request of the
    // first.
    const [series, same] = await Promise.all([vod.fetchSerie(701), vod.fetchSerie(701)]);
    expect(same).toBe(series);
    expect(series.getSeasons().length).toBe(3);
    expect(await demo.countRequests('/vod/series/701')).toBe(1);
    const episodes = await vod.fetchEpisodesForSeries(701);
    // The episodes are asked for twice, once while the series is loaded and once by
    // fetchEpisodesForSeries; the series itself is not asked for again.
    expect(await demo.getQueries('/vod/movies')).toEqual([
      { filter: 'serieId==701' },
      { filter: 'serieId==701' },
    ]);
    const [episode] = episodes;
    // Episodes are kept like films: asking for one by its id gives the same object.
    expect(await vod.fetchMovie(episode?.getId() ?? 0)).toBe(episode);
  });

  test('an id cannot lead to another endpoint', async () => {
    const { vod } = await connect(demo);
    // Put into the path as it is, this id would resolve to /vod/packages. Encoded, it stays one
    // segment that names no film.
    await expect(vod.fetchMovie('../packages?x=1')).rejects.toMatchObject({
      errorCode: 'NOT_FOUND',
    });
    expect(await demo.countRequests('/vod/packages')).toBe(0);
  });
});

describe('home and account', () => {
  test('languages, texts and categories', async () => {
    const { home, session } = await connect(demo);
    const texts = await home.getStrings('SK');
    expect(Object.keys(texts).length).toBeGreaterThan(100);
    // Assigning to the key __proto__ of a plain object sets its prototype and adds no entry, so
    // this id shows whether texts are stored as own keys. X comes twice, and the later value must
    // win.
    const data = [
      { id: '__proto__', value: 'a' },
      { id: 'X', value: 'old' },
      { id: 'X', value: 'new' },
    ];
    await demo.addRule({ path: '/home/getStrings', times: 1, body: { success: true, data } });
    expect(Object.entries(await home.getStrings('SK'))).toEqual([
      ['__proto__', 'a'],
      ['X', 'new'],
    ]);

    const [audio, subtitles] = [await home.getAudioLanguages(), await home.getSubtitleLanguages()];
    const preferences = {
      applicationLanguage: 'CZ',
      preferredAudioLanguage: audio?.[1]?.name ?? '',
      preferredSubtitlesLanguage: subtitles?.[1]?.name ?? '',
    };
    await home.setLanguage(preferences);
    // Saving the preferences also moves the session to the new language: CZ there is the locale cs
    // here.
    expect(session.locale).toBe('cs');
    expect(await home.getLanguage()).toEqual(preferences);
    expect(
      (await home.getCategories('EN')).categories.find(({ adult }) => adult)?.channels,
    ).toEqual([{ channelId: 8 }]);
  });

  test('a configuration without an ad address leaves the known one', async () => {
    const { home, session } = await connect(demo);
    const before = session.buildAdSkippingUrl('schedules/ads');
    // The real answer is taken as a base, so the rule below differs from it in the ad address
    // alone.
    const config = await home.getConfig('EN');
    await demo.addRule({
      path: '/v2/home/config',
      body: { ...config, adsBlocksCdnBaseUrl: undefined },
    });
    await home.getConfig();
    expect(session.buildAdSkippingUrl('schedules/ads')).toBe(before);
  });

  test('PIN, its reset and the parental lock', async () => {
    const { auth } = await connect(demo);
    const type = 'PARENTAL';
    // A wrong PIN resolves to false, whereas the wrong reset code further down rejects.
    expect(await auth.checkParentalPin({ pin: '0000' })).toBe(false);
    await auth.setParentalPin({ oldPin: '1234', newPin: '1111' });
    expect(await auth.checkParentalPin({ pin: '1111' })).toBe(true);
    // The order matters: a code is requested, then checked, and then used to set the PIN without
    // the old one.
    await auth.requestPinReset({ type });
    await expect(auth.checkPinResetCode({ type, code: '1' })).rejects.toMatchObject({
      success: false,
    });
    await auth.checkPinResetCode({ type, code: '123456' });
    await auth.resetPin({ type, code: '123456', newPin: '2222' });
    expect(await auth.checkParentalPin({ pin: '2222' })).toBe(true);

    const settings = {
      enabled: true,
      rating: '15',
      lockUnratedContent: false,
      hideAdultChannels: true,
      lockAdultContent: true,
    };
    await auth.setParentalLocking(settings);
    expect((await auth.getParentalLocking()).parentalLocking).toEqual(settings);
  });

  test('a PIN or password whose change was made, but not answered, is changed', async () => {
    const { auth } = await connect(demo);
    // Taken before fetch is replaced. Calling globalThis.fetch inside the replacement would use up
    // the next lost answer and not reach the demo.
    const send = globalThis.fetch;
    const loseAnswers = (count: number) => {
      const connection = jest.spyOn(globalThis, 'fetch');
      for (let index = 0; index < count; index += 1) {
        // The request does reach the demo and takes effect there; what gets lost is the answer. A
        // TypeError is what fetch itself throws when the connection fails.
        connection.mockImplementationOnce(async (...request) => {
          await send(...request);
          throw new TypeError('Connection lost');
        });
      }
    };
    loseAnswers(1);
    // The demo has changed the PIN by the time the connection breaks, so 1234 is wrong for a
    // repeated request. The change must resolve all the same, because 1111 is in force.
    await auth.setParentalPin({ oldPin: '1234', newPin: '1111' });
    loseAnswers(1);
    await auth.setProfile({ oldPassword: 'viewer-pass', newPassword: 'another-pass' });
    // Proves that the new password holds, since setProfile resolving could not show that alone.
    await auth.login({ loginOrNickname: 'viewer', password: 'another-pass' });

    // All attempts unanswered: the viewer tries again.
    loseAnswers(3);
    const change = { oldPin: '1111', newPin: '2222' };
    // The caller is told of a missing network although the demo already has 2222. The same change
    // made again must then succeed, even though its old PIN 1111 is no longer valid.
    await expect(auth.setParentalPin(change)).rejects.toMatchObject({ errorCode: 'NO_NETWORK' });
    await auth.setParentalPin(change);

    // Clears the record, so the count of PIN checks below covers the next attempt alone.
    await demo.forgetRequests();
    // The new PIN 2222 is in force already, so a check would say yes and let the wrong old PIN
    // pass. With every answer received there is no doubt to clear up, and no check may be sent.
    const wrong = { oldPin: '9999', newPin: '2222' };
    await expect(auth.setParentalPin(wrong)).rejects.toMatchObject({ errorCode: 'WRONG_PIN' });
    expect(await demo.countRequests('/auth/parental-pin/validation')).toBe(0);
    loseAnswers(1);
    // Here an answer was lost, but 3333 is not in force, so the refusal has to come through.
    await expect(auth.setParentalPin({ ...wrong, newPin: '3333' })).rejects.toMatchObject({
      errorCode: 'WRONG_PIN',
    });
  });

  test('password, profile and subscription', async () => {
    const { auth } = await connect(demo);
    const reset = { loginOrNickname: 'viewer', code: '123456' };
    await auth.resetPassword({ loginOrNickname: 'viewer' });
    await auth.validateResetPasswordCode(reset);
    // The reset asks for the code in place of the old password; the sign-in after it shows that
    // the new one holds.
    await auth.resetNewPassword({ ...reset, password: 'another-pass' });
    await auth.login({ loginOrNickname: 'viewer', password: 'another-pass' });
    // A profile change without a password; the new nickname then works as the name to sign in
    // with.
    await auth.setProfile({ nickname: 'someone' });
    await auth.login({ loginOrNickname: 'someone', password: 'another-pass' });
    expect((await auth.getSubscriptionInfo()).subscription?.paidTo).toMatch(/^\d{4}-\d\d-\d\d/);
    expect((await auth.manageSubscriptions()).otvCode.url).toContain('http');
  });

  test('consents open the way to a partner', async () => {
    const { auth, vod } = await connect(demo, 'newcomer');
    // This user has not given the consents yet. The same call succeeds further down, once they are
    // saved.
    await expect(vod.getSmallscreenDeeplink('VOYO', 2001)).rejects.toMatchObject({
      errorCode: 'NO_CONSENT',
    });
    const { consentDefinitions } = await auth.getConsentsDefinition('VOYO', 'cs');
    // The locale cs goes out as the language CZ.
    expect(await demo.getQueries('/auth/template-consents')).toEqual([
      { platform: 'VOYO', language: 'CZ' },
    ]);
    const consents = consentDefinitions.map(({ name }) => ({ name, value: true }));
    await auth.saveConsents('VOYO', { consents });
    await expect(vod.getSmallscreenDeeplink('VOYO', 2001)).resolves.toHaveProperty('deeplinkUrl');
    expect((await auth.getPartnerConsentsDefinition('CANALPLUS')).consents.length).toBeGreaterThan(
      0,
    );

    const native = await auth.getNativeConsents();
    // Consents are sent with a value and come back with an approval, so the result is read anew
    // and not compared with what was sent.
    await auth.postNativeConsents({
      consents: native.consents.map(({ name }) => ({ name, value: true })),
    });
    expect((await auth.getNativeConsents()).consents.every(({ approval }) => approval)).toBe(true);
  });
});

describe('search, notices, wizard', () => {
  test('a title with quotes and backslashes is found as typed', async () => {
    const { search } = await connect(demo);
    // The quotes belong to the title and must not end the text inside the query.
    const quoted = await search.fetchSearch({
      query: makeSearchQuery('Lighthouse: "Last"', 'ALL'),
      scope: 'ALL',
    });
    expect(quoted.movies.map((movie) => movie.getId())).toEqual([1011]);
    const { programs, movies, recordings } = await search.fetchSearch({
      query: makeSearchQuery('harbour', 'ALL'),
      scope: 'ALL',
    });
    expect(programs).toHaveLength(4);
    expect(movies).toHaveLength(1);
    expect(recordings).toHaveLength(1);
    // The typed text is a\"b*, with a backslash, a quote and a star. It matches nothing, and the
    // query must still be well formed: three empty lists, not an error.
    const odd = await search.fetchSearch({
      query: makeSearchQuery('a\\"b*', 'CAST'),
      scope: 'CAST',
    });
    expect(odd).toEqual({ programs: [], movies: [], recordings: [] });
  });

  test('a notice that is read does not come again, a late list is given up', async () => {
    const { notifications } = await connect(demo, 'newcomer');
    const { items: [notice] = [] } = await notifications.getSimpleNotificationsV2();
    await notifications.markSimpleNotification(notice?.id ?? 0, 'read');
    const { items } = await notifications.getSimpleNotificationsV2();
    expect(items?.map(({ id }) => id)).not.toContain(notice?.id);
    // A marker that the middleware does not know is refused, and its status and message reach the
    // caller.
    await expect(notifications.markSimpleNotification(1, 'unread')).rejects.toMatchObject({
      status: 400,
      errorMessage: 'Argument marker = unread is invalid',
    });
    // A delay of 1500 ms is longer than this list is waited for.
    await demo.addRule({ path: '/v2/simple-notifications', delayMs: 1500 });
    await expect(notifications.getSimpleNotificationsV2()).rejects.toThrow('timed out');
  });

  test('the slides of a wizard', async () => {
    const { wizard, session } = await connect(demo);
    session.locale = 'cs';
    const { portraitSlides, lanscapeSlides } = await wizard.fetchWizard('canalplus');
    // The wizard gets the locale as it is, cs, while the consents are asked for with CZ.
    expect(await demo.getQueries('/wizards/canalplus')).toEqual([{ language: 'cs' }]);
    expect(portraitSlides).toHaveLength(3);
    expect(lanscapeSlides).toHaveLength(3);
    for (const { buttonsInOrder } of portraitSlides) {
      const orders = buttonsInOrder.map(({ order }) => order);
      // Sorts a copy, because sort works in place and would otherwise compare the list with
      // itself.
      expect(orders).toEqual([...orders].sort((a, b) => a - b));
    }
  });
});

test('behavioural events reach the address that the configuration names, with the token', async () => {
  const { events, home, session } = await connect(demo);
  const { behavioralLogsModuleUrl } = await home.getConfig('EN');
  // Logged before the start: the event waits in the queue for the first tick.
  events.blogs.logEvent({ type: 'general', subtype: 'init', time: 1 });
  // 0.05 seconds are 50 ms, short enough to run with real timers.
  events.blogs.startLogging(behavioralLogsModuleUrl, 0.05);
  const getLogs = async () =>
    (await demo.getRequests()).filter(({ service }) => service === 'logs');
  // Looks every 10 ms until a batch has arrived; there is no limit here but that of the test
  // itself.
  while ((await getLogs()).length === 0) await new Promise((resolve) => setTimeout(resolve, 10));
  events.blogs.stopLogging();
  const logs = await getLogs();
  // Matching against a list also fixes its length: later ticks find the queue empty and send no
  // second batch.
  expect(logs).toMatchObject([
    {
      body: { events: [{ subtype: 'init' }] },
      headers: { authorization: `Bearer ${session.token.accessToken}` },
    },
  ]);
});

describe('an event that the middleware could not take at once', () => {
  // Shared by both events, so they count as the same item and the newer one can replace the older.
  const film = { movieId: '1001' };
  const sendPlace = ({ events }: APIConnectorFetch) =>
    events.setEvent({
      created: new Date().toISOString(),
      eventType: 'CONTINUE_WATCHING_VOD',
      eventParams: { ...film, completedInPercentage: '20', stopTimeInMillis: 120_000 },
    });

  // The middle function runs while the first event waits to be repeated; the last column lists the
  // event types that the demo must have received, in order.
  test.each<[string, (connector: APIConnectorFetch) => Promise<unknown>, string[]]>([
    ['comes again', async () => {}, ['WATCHED_MOVIE', 'WATCHED_MOVIE']],
    ['gives way to a newer one', sendPlace, ['WATCHED_MOVIE', 'CONTINUE_WATCHING_VOD']],
    [
      'is not counted for the next viewer',
      ({ auth }) => auth.login({ loginOrNickname: 'family', password: 'family-pass' }),
      ['WATCHED_MOVIE'],
    ],
  ])('%s', async (_what, goOn, expected) => {
    const connector = await connect(demo);
    // Half a second between attempts leaves time for the new event or the sign-in to come in
    // between.
    requestTimes.retryDelay = 500;
    // Fails one request, the first; whatever comes next is taken.
    await demo.addRule({ path: '/events', times: 1, status: 503 });
    const { events } = connector;
    const created = new Date().toISOString();
    const watched = events.setEvent({ created, eventType: 'WATCHED_MOVIE', eventParams: film });
    // An event that gives way may end in a rejection; catching it here keeps it from failing the
    // test as unhandled.
    const end = watched.catch(() => {});
    // Waits until the first attempt has reached the demo. Going on earlier could put the second
    // step before it and change the order under test.
    while ((await demo.countRequests('/events')) === 0);
    await goOn(connector);
    // The repeat is either sent or given up by now, so the list of requests is final.
    await end;
    const sent = (await demo.getRequests('/events')).map(({ body }) => body);
    expect(sent).toEqual(expected.map((eventType) => expect.objectContaining({ eventType })));
  });
});
