import { DemoBackEnd, signIn } from '@/data/testing/demoApi';
import type { APIConnectorFetch } from '../apiConnectorFetch';
import type { ConnectorError } from '../request/connectorError';
import { makeSearchQuery } from './searchFetch';

const DAY = 24 * 60 * 60 * 1000;

let demo: DemoBackEnd;

beforeAll(async () => {
  demo = await DemoBackEnd.start();
}, 30_000);
afterEach(() => demo.reset());
afterAll(() => demo.stop());

async function connect(
  account?: string,
): Promise<APIConnectorFetch & { errors: ConnectorError[] }> {
  const { api, errors } = demo.makeApi();
  await signIn(api, account);
  await demo.forgetRequests();
  return Object.assign(api.corvaneConnector, { errors });
}

const getQueries = async (path: string) => (await demo.getRequests(path)).map(({ query }) => query);
const count = async (path: string) => (await demo.getRequests(path)).length;

describe('channels and guide', () => {
  const CHANNELS = '/v2/television/channels';
  const BRIEF = '/television/channelsBrief';

  test('lists follow the order of this device once it is saved', async () => {
    const { tv, session } = await connect();
    const { items: plain } = await tv.fetchChannelsBrief({ list: 'live' }, false);
    const ids = plain.map(({ channelId }) => channelId);
    await tv.setCustomChannelMap({ order: [9, 999, 4], toDefault: false });
    expect((await tv.fetchCustomChannelMap())?.order).toEqual([9, 999, 4]);
    expect((await tv.fetchCustomChannelMap(session.deviceId))?.deviceGoId).toBe(session.deviceId);

    const expected = [9, 4, ...ids.filter((id) => id !== 9 && id !== 4)];
    const brief = await tv.fetchChannelsBrief({ list: 'live' });
    const full = await tv.fetchChannels({ list: 'live', queryScope: 'live', limit: 0, offset: 0 });
    expect(brief.items.map(({ channelId }) => channelId)).toEqual(expected);
    expect(full.items.map(({ channel }) => channel.channelId)).toEqual(expected);
    expect(await getQueries(CHANNELS)).toMatchObject([{ list: 'LIVE', queryScope: 'LIVE' }]);

    await tv.setCustomChannelMap({ order: [] });
    const favourites = await tv.fetchChannelsBrief({ list: 'favorites' });
    expect(favourites.items).toEqual([]);
  });

  test('equal lists asked for at once cost one request, but none is older than a new order', async () => {
    const { tv } = await connect();
    await demo.addRule({ path: BRIEF, times: 1, delayMs: 200 });
    const [first, second] = [
      tv.fetchChannelsBrief({ list: 'favorites' }, false),
      tv.fetchChannelsBrief({ list: 'favorites' }, false),
    ];
    await tv.setCustomChannelMap({ order: [5] });
    const { items } = await tv.fetchChannelsBrief({ list: 'favorites' }, false);
    expect(items.map(({ channelId }) => channelId)).toEqual([5]);
    expect(await first).not.toBe(await second);
    expect(await count(BRIEF)).toBe(2);
  });

  test('a guide page holds the named channels with their programmes', async () => {
    const { tv, home } = await connect();
    const config = await home.getConfig('EN');
    const from = Date.now();
    const { items } = await tv.fetchEpg({ channelIds: '4,12', from, to: from + DAY / 2 });
    expect(items.map(({ channel }) => channel.channelId)).toEqual([4, 12]);
    const [films, quiet] = items;
    expect(quiet?.programs).toEqual([]);
    expect(
      films?.programs.every(({ data }) => data.end >= from && data.start <= from + DAY / 2),
    ).toBe(true);
    expect(films?.programs[0]?.config).toBe(config);
    const [query] = await getQueries('/v2/television/epg');
    expect(query).toMatchObject({ lang: 'EN' });
    expect(query).not.toHaveProperty('list');
  });
});

describe('programmes', () => {
  test('details are kept, with their recordings and archive', async () => {
    const { tv } = await connect();
    const live = await tv.fetchProgramDetail({ channelId: 1 });
    expect(live?.getScheduleStatus()).toBe('live');
    const scheduleId = live?.getId() ?? 0;
    expect(await tv.fetchProgramDetail({ scheduleId })).toBe(live);
    const fresh = await tv.fetchProgramDetail({ scheduleId }, true);
    expect(fresh).not.toBe(live);
    expect(fresh?.data).toMatchObject({
      channelId: 1,
      hasArchive: true,
      recordingEnabledUntil: { go: expect.any(Number) },
    });
    expect(await tv.fetchProgramDetail({ channelId: 12 })).toBeUndefined();
  });

  test('a recording refused on one platform fails with that platform’s reason', async () => {
    const { tv, errors } = await connect('iptv');
    const scheduleId = (await tv.fetchProgramDetail({ channelId: 5 }))?.getId() ?? 0;
    const params = { scheduleId, channelID: 5, type: 'SIMPLE' } as const;
    await expect(tv.addProgramRecording({ ...params, storage: 'iptv,go' })).rejects.toMatchObject({
      errorCode: expect.any(String),
      localizedMessage: expect.any(String),
    });
    expect(errors).toHaveLength(1);
    const detail = await tv.fetchProgramDetail({ scheduleId }, true);
    const [recording] = detail?.getRecordings() ?? [];
    expect(recording?.ids).toEqual({ go: expect.any(Number) });

    await tv.deleteRecording({ recordingIds: String(recording?.ids.go) });
    expect((await tv.fetchProgramDetail({ scheduleId }, true))?.getRecordings()).toEqual([]);
  });

  test('recordings come as one item for each series or one for each programme', async () => {
    const { tv } = await connect('iptv');
    const grouped = await tv.fetchAllRecordings({ platform: 'go,iptv' });
    const single = await tv.fetchAllRecordings({ platform: 'go,iptv' }, false);
    expect(grouped.go?.recordingTimeTotal).toBeGreaterThan(0);
    expect(new Set(single.items.map(({ modelType }) => modelType))).toEqual(new Set(['recording']));
    const episodes = grouped.items.flatMap((item) =>
      item.modelType === 'recordingSeries' ? item.getEpisodes() : [item],
    );
    expect(grouped.items.length).toBeLessThan(single.items.length);
    expect(episodes).toHaveLength(single.items.length);

    const series = grouped.items.find((item) => item.modelType === 'recordingSeries');
    const seriesId = series?.episodes[0]?.data.schedule?.program.programValue.seriesId ?? 0;
    await tv.stopSeriesRecording({ seriesId, storage: 'go' });
    const [stop] = await demo.getRequests('/television/stopSeriesRecording');
    expect(stop).toMatchObject({
      method: 'POST',
      body: null,
      query: { seriesId: String(seriesId), storage: 'go' },
    });
    expect(stop?.headers['content-type']).toBeUndefined();
    await tv.deleteSeriesRecording({ seriesId, storage: 'go' });
  });

  test('a stream, its ads and the place where the viewer stopped', async () => {
    const { tv, events, vod } = await connect();
    const stream = await tv.fetchStreamUrl({
      service: 'LIVE',
      id: 2,
      name: 'Phone',
      devtype: 'OTT_ANDROID',
      ecid: '',
      drm: 'verimatrix',
    });
    expect(stream).toMatchObject({ url: expect.stringContaining('http'), seekingForbidden: true });

    await demo.addRule({
      path: '/schedules/ads',
      times: 1,
      body: { schedule: { id: 1 }, adSkipPolicy: 'NOT_SKIPPABLE' },
    });
    await expect(tv.fetchAdSkipping(5)).resolves.toMatchObject({ adSkipPolicy: 'NOT_SKIPPABLE' });
    const [ads] = await demo.getRequests('/schedules/ads');
    expect(ads?.query).toEqual({ service: 'ARCHIVE', scheduleId: '5' });
    expect([ads?.headers.authorization, ads?.headers['x-clientid']]).toEqual([
      undefined,
      undefined,
    ]);

    const created = new Date().toISOString();
    await events.setEvent({
      created,
      eventType: 'CONTINUE_WATCHING_VOD',
      eventParams: { completedInPercentage: '20', stopTimeInMillis: 120_000, movieId: '1001' },
    });
    const { items } = await tv.fetchContinueWatching();
    expect(items.find((item) => item.getId() === 1001)?.data.stopTimeInMillis).toBe(120_000);
    expect((await vod.fetchMovie(1001)).getId()).toBe(1001);
    await demo.addRule({ path: '/events', status: 204 });
    const lost = events.setEvent({
      created,
      eventType: 'WATCHED_MOVIE',
      eventParams: { movieId: '1001' },
    });
    await expect(lost).rejects.toThrow();
  });
});

describe('on demand', () => {
  test('films of the own catalogue and of partners', async () => {
    const { vod } = await connect('partner');
    const [film] = await vod.fetchMovies({ offset: 0, limit: 5 });
    expect(film?.modelType).toBe('vod');
    const own = await vod.fetchMovie(1001);
    expect(await vod.fetchMovie('1001', 'VOYO')).toBe(own);
    expect((await vod.fetchMovie(2001, 'VOYO')).getId()).toBe(2001);
    expect(await count('/vod/voyo/movies/2001')).toBe(1);

    expect((await vod.fetchRecommended()).length).toBeGreaterThan(0);
    expect(await getQueries('/vod/movies/recommended')).toEqual([{}]);
    expect(await vod.fetchRecommended(2001, 'VOYO')).toEqual([]);
    expect(await count('/vod/movies/recommended')).toBe(1);

    await expect(vod.getMovieEntitlements('VOYO', 2001, [])).resolves.toHaveProperty('entitled');
    expect(await getQueries('/vod/voyo/movies/2001/entitlements')).toEqual([{ packageIds: '' }]);
    await expect(vod.getSmallscreenDeeplink('VOYO', 2001)).resolves.toMatchObject({
      thirdPartyAppId: 'sk.voyo',
    });
    await expect(vod.getPlayouts('VOYO')).resolves.toMatchObject({ type: 'FULL' });
    expect((await vod.fetchPackages()).items.length).toBeGreaterThan(0);
  });

  test('a series has all its episodes and is asked for once at a time', async () => {
    const { vod } = await connect();
    const [series, same] = await Promise.all([vod.fetchSerie(701), vod.fetchSerie(701)]);
    expect(same).toBe(series);
    expect(series.getSeasons().length).toBe(3);
    expect(await count('/vod/series/701')).toBe(1);
    const episodes = await vod.fetchEpisodesForSeries(701);
    expect(await getQueries('/vod/movies')).toEqual([
      { filter: 'serieId==701' },
      { filter: 'serieId==701' },
    ]);
    const [episode] = episodes;
    expect(await vod.fetchMovie(episode?.getId() ?? 0)).toBe(episode);
  });

  test('an id cannot lead to another endpoint', async () => {
    const { vod } = await connect();
    await expect(vod.fetchMovie('../packages?x=1')).rejects.toMatchObject({
      errorCode: 'NOT_FOUND',
    });
    expect(await count('/vod/packages')).toBe(0);
  });
});

describe('home and account', () => {
  test('languages, texts and categories', async () => {
    const { home, session } = await connect();
    const texts = await home.getStrings('SK');
    expect(Object.keys(texts).length).toBeGreaterThan(100);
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
    expect(session.locale).toBe('cs');
    expect(await home.getLanguage()).toEqual(preferences);
    expect(
      (await home.getCategories('EN')).categories.find(({ adult }) => adult)?.channels,
    ).toEqual([{ channelId: 8 }]);
  });

  test('a configuration without an ad address leaves the known one', async () => {
    const { home, session } = await connect();
    const before = session.buildAdSkippingUrl('schedules/ads');
    const config = await home.getConfig('EN');
    await demo.addRule({
      path: '/v2/home/config',
      body: { ...config, adsBlocksCdnBaseUrl: undefined },
    });
    await home.getConfig();
    expect(session.buildAdSkippingUrl('schedules/ads')).toBe(before);
  });

  test('PIN, its reset and the parental lock', async () => {
    const { auth } = await connect();
    const type = 'PARENTAL';
    expect(await auth.checkParentalPin({ pin: '0000' })).toBe(false);
    await auth.setParentalPin({ oldPin: '1234', newPin: '1111' });
    expect(await auth.checkParentalPin({ pin: '1111' })).toBe(true);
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

  test('password, profile and subscription', async () => {
    const { auth } = await connect();
    const reset = { loginOrNickname: 'viewer', code: '123456' };
    await auth.resetPassword({ loginOrNickname: 'viewer' });
    await auth.validateResetPasswordCode(reset);
    await auth.resetNewPassword({ ...reset, password: 'another-pass' });
    await auth.login({ loginOrNickname: 'viewer', password: 'another-pass' });
    await auth.setProfile({ nickname: 'someone' });
    await auth.login({ loginOrNickname: 'someone', password: 'another-pass' });
    expect((await auth.getSubscriptionInfo()).subscription?.paidTo).toMatch(/^\d{4}-\d\d-\d\d/);
    expect((await auth.manageSubscriptions()).otvCode.url).toContain('http');
  });

  test('consents open the way to a partner', async () => {
    const { auth, vod } = await connect('newcomer');
    await expect(vod.getSmallscreenDeeplink('VOYO', 2001)).rejects.toMatchObject({
      errorCode: 'NO_CONSENT',
    });
    const { consentDefinitions } = await auth.getConsentsDefinition('VOYO', 'cs');
    expect(await getQueries('/auth/template-consents')).toEqual([
      { platform: 'VOYO', language: 'CZ' },
    ]);
    const consents = consentDefinitions.map(({ name }) => ({ name, value: true }));
    await auth.saveConsents('VOYO', { consents });
    await expect(vod.getSmallscreenDeeplink('VOYO', 2001)).resolves.toHaveProperty('deeplinkUrl');
    expect((await auth.getPartnerConsentsDefinition('CANALPLUS')).consents.length).toBeGreaterThan(
      0,
    );

    const native = await auth.getNativeConsents();
    await auth.postNativeConsents({
      consents: native.consents.map(({ name }) => ({ name, value: true })),
    });
    expect((await auth.getNativeConsents()).consents.every(({ approval }) => approval)).toBe(true);
  });
});

describe('search, notices, wizard', () => {
  test('a title with quotes and backslashes is found as typed', async () => {
    const { search } = await connect();
    const quoted = await search.fetchSearch({
      query: makeSearchQuery('Lighthouse: "Last"', 'ALL'),
      scope: 'ALL',
    });
    expect(quoted.movies.map((movie) => movie.getId())).toEqual([1011]);
    const { programs, movies, recordings } = await search.fetchSearch({
      query: makeSearchQuery('harbour', 'ALL'),
      scope: 'ALL',
    });
    expect([programs.length, movies.length, recordings.length]).toEqual([4, 1, 1]);
    const odd = await search.fetchSearch({
      query: makeSearchQuery('a\\"b*', 'CAST'),
      scope: 'CAST',
    });
    expect(odd).toEqual({ programs: [], movies: [], recordings: [] });
  });

  test('a notice that is read does not come again, a late list is given up', async () => {
    const { notifications } = await connect('newcomer');
    const { items: [notice] = [] } = await notifications.getSimpleNotificationsV2();
    await notifications.markSimpleNotification(notice?.id ?? 0, 'read');
    const { items } = await notifications.getSimpleNotificationsV2();
    expect(items?.map(({ id }) => id)).not.toContain(notice?.id);
    await expect(notifications.markSimpleNotification(1, 'unread')).rejects.toMatchObject({
      status: 400,
      errorMessage: 'Argument marker = unread is invalid',
    });
    await demo.addRule({ path: '/v2/simple-notifications', delayMs: 1500 });
    await expect(notifications.getSimpleNotificationsV2()).rejects.toThrow('timed out');
  });

  test('the slides of a wizard', async () => {
    const { wizard, session } = await connect();
    session.locale = 'cs';
    const { portraitSlides, lanscapeSlides } = await wizard.fetchWizard('canalplus');
    expect(await getQueries('/wizards/canalplus')).toEqual([{ language: 'cs' }]);
    expect([portraitSlides.length, lanscapeSlides.length]).toEqual([3, 3]);
    for (const { buttonsInOrder } of portraitSlides) {
      const orders = buttonsInOrder.map(({ order }) => order);
      expect(orders).toEqual([...orders].sort((a, b) => a - b));
    }
  });
});

describe('pages of the CMS', () => {
  test('show partners only to their customers', async () => {
    const getSlugs = async ({ menus }: APIConnectorFetch) =>
      (await menus.fetchAllMenus('MENU_MOBILES')).items.map(({ slug }) => slug);
    const viewer = await connect();
    expect((await getSlugs(viewer)).filter((slug) => slug.startsWith('special_'))).toEqual([]);
    const partner = await connect('partner');
    expect(await getSlugs(partner)).toEqual(
      expect.arrayContaining(['special_voyo_1', 'special_canalplus_1']),
    );
    await demo.addRule({ path: '/home/my-subscriptions', errorCode: 'BROKEN' });
    expect(await getSlugs(partner)).not.toContain('special_voyo_1');
  });

  test('have rows that the middleware fills, each with its kind of items', async () => {
    const { menus, tv } = await connect('partner');
    const menu = await menus.fetchAllMenus('MENU_MOBILES');
    const { items: rows } = await menus.fetchPage(menu.items[0]?.reference ?? '');
    const window = { fromMs: Date.now(), toMs: Date.now() + DAY };
    const results = await Promise.allSettled(
      rows.map((row) => menus.fetchPlaylistByItem(row, window)),
    );
    const failed = results.flatMap((result) =>
      result.status === 'rejected' ? [String(result.reason)] : [],
    );
    expect(failed).toEqual([]);
    const playlists = results.flatMap((result) =>
      result.status === 'fulfilled' ? [result.value] : [],
    );
    const prime = playlists.find((playlist) => playlist.getPlaylistType().includes('prime'));
    const [program] = prime?.getItems() ?? [];
    expect(program && tv.cache.findItem(program.getId() ?? 0)).toBe(program);
  });

  test.each([
    ['unknown playlist type', 'v3/mosaic?limit=20', {}],
    ['incorrect params', 'v2/television/epg?limit=20', { fromMs: 1 }],
  ])('%s: the row fails without a request', async (reason, playlistId, window) => {
    const { menus } = await connect();
    await expect(menus.fetchPlaylistByItem({ playlistId }, window)).rejects.toThrow(reason);
    expect(await demo.getRequests()).toEqual([]);
  });

  test('documents come from the CMS or not at all', async () => {
    const { menus } = await connect();
    const config = await menus.fetchConfig();
    const screen = config.features?.welcomeScreens?.screens[0]?.welcomeScreenId ?? '';
    expect((await menus.fetchWelcomeScreen(screen)).assets.phonePortrait).toHaveLength(3);
    await demo.addRule({ path: '/cms/*', status: 404, body: { error: 'gone' } });
    await expect(menus.fetchWelcomeScreen(screen)).rejects.toMatchObject({ status: 404 });
    await expect(menus.fetchConfig()).rejects.toMatchObject({ status: 404 });
  });
});
