import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { HOUR } from '@/base/time/units';
import { provideDemo } from '@/data/testing/connect';
import { DEVICE, signIn } from '@/data/testing/demoApi';
import { MemoryStorage } from '@/data/testing/memoryStorage';
import type { Api } from './api';
import { CMS_FALLBACK_DATA } from './builtInCms/builtInCms';

const TOKENS = '/v2/auth/tokens';
const CONFIG = '/v2/home/config';
const CATEGORIES = '/home/categories';
/** In ms: a busy machine needs more than a second to sign in meanwhile. */
const LATE = 2000;

const demo = provideDemo();

async function makeSignedIn(account?: string) {
  const client = demo.makeApi();
  await signIn(client.api, account);
  await demo.forgetRequests();
  return { ...client, session: client.api.corvaneConnector.session };
}

describe('tokens', () => {
  test('a device session becomes a signed-in one and ends with the sign-out', async () => {
    const { api } = demo.makeApi();
    const { session, auth } = api.corvaneConnector;
    expect(session.getHeaders()).toEqual({ 'X-ClientId': '-1' });
    await api.init({ ...DEVICE, language: 'cs' });
    expect([session.isLoggedIn(), session.locale]).toEqual([false, 'cs']);
    expect((await demo.getRequests('/v2/auth/init'))[0]?.query).toMatchObject({
      language: 'CZ',
      dsid: DEVICE.dsid,
    });

    await auth.login({ loginOrNickname: 'viewer', password: 'viewer-pass' });
    expect([session.isLoggedIn(), session.accessTokenData?.packages]).toEqual([true, [101]]);
    await auth.logout();
    expect([session.isLoggedIn(), session.clientId]).toEqual([false, -1]);
    await expect(api.getCategories('EN')).resolves.toMatchObject({ success: true });
  });

  test('requests that find the token about to expire wait for one refresh and go on with its token', async () => {
    const { api, session } = await makeSignedIn();
    const packagesChanged: boolean[] = [];
    session.addRefreshTokenListener((data) => packagesChanged.push(data.packagesChanged));
    session.token = { ...session.token, expiresIn: Date.now() + 4900 };
    await Promise.all([api.getCategories('EN'), api.fetchLanguage(), api.listDevices()]);
    expect(await demo.countRequests(TOKENS)).toBe(1);
    const [request] = await demo.getRequests(CATEGORIES);
    expect(request?.headers.authorization).toBe(`Bearer ${session.token.accessToken}`);
    expect(packagesChanged).toEqual([false]);

    session.token = { ...session.token, expiresIn: Date.now() + 5500 };
    await api.getCategories('EN');
    expect(await demo.countRequests(TOKENS)).toBe(1);
  });

  test('a device clock that runs ahead leaves the renewing to the middleware', async () => {
    // Every token has been out of date for an hour when it comes.
    await demo.setClock(Date.now() - 2 * HOUR);
    const { api, session } = await makeSignedIn();
    await Promise.all([api.getCategories('EN'), api.fetchLanguage()]);
    await api.getCategories('EN');
    expect(await demo.countRequests(TOKENS)).toBe(0);

    await demo.setClock(Date.now());
    await api.getCategories('EN');
    expect(await demo.countRequests(TOKENS)).toBe(1);

    await demo.setClock(Date.now() + 2 * HOUR);
    const renewal = new Promise((resolve) => session.addRefreshTokenListener(resolve));
    const event = {
      created: new Date().toISOString(),
      eventType: 'WATCHED_MOVIE',
      eventParams: { movieId: '1001' },
    } as const;
    await api.setEvent(event);
    await renewal;
    await expect(api.setEvent(event)).resolves.toMatchObject({ success: true });
  });

  test.each(['TOKEN_EXPIRED', 'INVALID_TOKEN'])(
    '%s is followed by one refresh for all and one replay each',
    async (errorCode) => {
      const { api, errors } = await makeSignedIn();
      await demo.addRule({ path: CATEGORIES, times: 2, errorCode });
      await demo.addRule({ path: TOKENS, delayMs: 200 });
      const answers = await Promise.all([api.getCategories('EN'), api.getCategories('SK')]);
      expect(answers.map(({ categories }) => categories.length > 0)).toEqual([true, true]);
      expect(await demo.countRequests(TOKENS)).toBe(1);
      expect(await demo.countRequests(CATEGORIES)).toBe(4);
      expect(errors).toEqual([]);
    },
  );

  test('a token error that arrives after the refresh needs no other one', async () => {
    const { api } = await makeSignedIn();
    await demo.addRule({ path: CATEGORIES, times: 1, errorCode: 'TOKEN_EXPIRED' });
    const late = { times: 1, errorCode: 'TOKEN_EXPIRED', delayMs: 200 };
    await demo.addRule({ path: '/home/language-settings', ...late });
    await Promise.all([api.getCategories('EN'), api.fetchLanguage()]);
    expect(await demo.countRequests(TOKENS)).toBe(1);
  });

  test('a second token error fails the request', async () => {
    const { api, errors } = await makeSignedIn();
    await demo.addRule({ path: CATEGORIES, errorCode: 'TOKEN_EXPIRED' });
    await expect(api.getCategories('EN')).rejects.toMatchObject({ errorCode: 'TOKEN_EXPIRED' });
    expect(await demo.countRequests(TOKENS)).toBe(1);
    expect(await demo.countRequests(CATEGORIES)).toBe(2);
    expect(errors).toHaveLength(1);
  });

  test('a refused refresh fails everybody who waited for it, and the next request tries anew', async () => {
    const { api, errors, session } = await makeSignedIn();
    session.invalidateAccessToken();
    await demo.addRule({
      path: TOKENS,
      times: 1,
      errorCode: '403',
      errorMessage: 'invalid refresh token',
    });
    const results = await Promise.allSettled([api.getCategories('EN'), api.fetchLanguage()]);
    expect(results).toMatchObject(
      Array(2).fill({ status: 'rejected', reason: { errorCode: '403' } }),
    );
    expect(errors).toHaveLength(1);
    await expect(api.fetchLanguage()).resolves.toBeDefined();
  });

  test('a lost session is a failure, never an answer to keep', async () => {
    const { api, errors } = await makeSignedIn();
    const config = await api.fetchTolvaConfig();
    await demo.addRule({ path: CONFIG, errorCode: 'INVALID_TOKEN_REFRESH' });
    await expect(api.fetchTolvaConfig()).rejects.toMatchObject({
      errorCode: 'INVALID_TOKEN_REFRESH',
    });
    expect(errors).toMatchObject([{ errorCode: 'INVALID_TOKEN_REFRESH' }]);
    expect(api.getSessionConfig()).toBe(config);
  });

  test('late answers of an ended session change nothing and are not reported', async () => {
    const { api, errors, session } = await makeSignedIn();
    const { auth } = api.corvaneConnector;
    await demo.addRule({ path: TOKENS, delayMs: LATE });
    await demo.addRule({ path: '/v2/auth/login', times: 1, delayMs: LATE });
    await demo.addRule({ path: CATEGORIES, delayMs: LATE, errorCode: 'Forbidden' });
    const late = Promise.allSettled([
      session.refreshToken(),
      auth.login({ loginOrNickname: 'viewer', password: 'viewer-pass' }),
      api.getCategories('EN'),
    ]);
    const sent = [TOKENS, '/v2/auth/login', CATEGORIES];
    for (const path of sent) {
      while ((await demo.getRequests(path)).length === 0) await new Promise(setImmediate);
    }
    await auth.login({ loginOrNickname: 'iptv', password: 'iptv-pass' });
    const { token } = session;
    const [refresh, login, categories] = await late;
    expect(session.token).toBe(token);
    expect(session.accessTokenData?.packages).toEqual([101, 102]);
    expect(refresh).toMatchObject({
      status: 'fulfilled',
      value: { token: { userInfo: { login: 'iptv' } } },
    });
    expect(login).toMatchObject({ status: 'rejected', reason: { errorCode: 'SESSION_CHANGED' } });
    expect(categories).toMatchObject({ status: 'rejected' });
    expect(errors).toEqual([]);
  });

  test('go to the middleware and to no other host, whatever a page row names', async () => {
    const seen: IncomingHttpHeaders[] = [];
    const stranger = createServer((request, response) => {
      seen.push(request.headers);
      response.end(JSON.stringify({ success: true, items: [] }));
    });
    await new Promise<void>((resolve) => stranger.listen(0, resolve));
    try {
      const { api, session } = await makeSignedIn();
      session.token = { ...session.token, expiresIn: Date.now() };
      const host = `http://localhost:${(stranger.address() as AddressInfo).port}`;
      const playlist = await api.fetchPlaylist({
        id: 'a',
        playlistId: `${host}/vod/movies?limit=5`,
      });
      expect(playlist?.getItems()).toEqual([]);
      expect(seen).toHaveLength(1);
      expect(Object.keys(seen[0] ?? {})).not.toEqual(expect.arrayContaining(['authorization']));
      expect(seen[0]?.['x-clientid']).toBeUndefined();

      api.setTolvaOrigin({
        api: { corvane: { externalServices: { Tolva: { baseURL: 'http://tv.example' } } } },
      });
      expect(session.buildTolvaUrl('/x')).toBe(`${demo.url}/middleware/x`);
    } finally {
      stranger.close();
    }
  });
});

describe('failures on the way', () => {
  test.each([
    {
      what: 'lost connections',
      rule: { drop: true },
      error: { errorCode: 'NO_NETWORK' },
      attempts: 3,
      reported: 1,
    },
    {
      what: 'server failures',
      rule: { status: 503 },
      error: { errorMessage: 'API_INTERNAL_ERROR' },
      attempts: 3,
      reported: 0,
    },
    {
      what: 'maintenance',
      rule: { status: 555 },
      error: { errorCode: 'MAINTENANCE' },
      attempts: 1,
      reported: 1,
    },
    {
      what: 'an answer that is no JSON',
      rule: { status: 404, body: '<html>' },
      error: { errorMessage: 'Not Found' },
      attempts: 1,
      reported: 0,
    },
    {
      what: 'a refusal',
      rule: { errorCode: 'NO_PACKAGE', errorMessage: 'Not yours' },
      error: { errorCode: 'NO_PACKAGE', message: 'Not yours' },
      attempts: 1,
      reported: 1,
    },
  ])('$what', async ({ rule, error, attempts, reported }) => {
    const { api, errors } = await makeSignedIn();
    await demo.addRule({ path: CATEGORIES, ...rule });
    await expect(api.getCategories('EN')).rejects.toMatchObject(error);
    expect(await demo.countRequests(CATEGORIES)).toBe(attempts);
    expect(errors).toHaveLength(reported);
  });

  test('a second attempt that succeeds is all the caller sees', async () => {
    const { api, errors } = await makeSignedIn();
    await demo.addRule({ path: CATEGORIES, times: 1, drop: true });
    await demo.addRule({ path: CATEGORIES, times: 1, status: 500 });
    await expect(api.getCategories('EN')).resolves.toMatchObject({ success: true, status: 200 });
    expect(errors).toEqual([]);
  });

  test('what takes too long is given up and not sent again', async () => {
    const { api } = demo.makeApi({ maxTimeOut: 150 });
    await signIn(api);
    await demo.addRule({ path: CATEGORIES, delayMs: 600 });
    await expect(api.getCategories('EN')).rejects.toThrow('Request timed out client side.');
    expect(await demo.countRequests(CATEGORIES)).toBe(1);
  });

  test('an empty answer with status 204 is a success', async () => {
    const { api } = await makeSignedIn();
    await demo.addRule({ path: '/v2/auth/profile', status: 204 });
    await expect(api.setProfile({ nickname: 'new' })).resolves.toMatchObject({
      success: true,
      status: 200,
    });
  });

  test('a burst of failures is reported once, without the addresses that may hold a PIN', async () => {
    const { api, errors } = await makeSignedIn();
    const results = await Promise.allSettled([
      api.changePin('9999', '1111'),
      api.changePin('8888', '1111'),
    ]);
    expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    expect(errors).toHaveLength(1);
    expect(JSON.stringify(errors)).not.toMatch(/9999|8888|1111/);
  });
});

describe('CMS', () => {
  const getLabels = async (api: Api) =>
    (await api.fetchAllMenus('MENU_MOBILES')).items.map(({ label }) => label);

  test('its built-in copy answers in the language of the user when it cannot be reached', async () => {
    const { api } = await makeSignedIn();
    await demo.addRule({ path: '/cms/configurations/application', times: 1, body: null });
    await demo.addRule({ path: '/cms/*', status: 404 });
    api.setConnectorLocale('en');
    expect(await getLabels(api)).toEqual(
      expect.arrayContaining(['Home', 'TV Program', 'Tavelo Cinema', 'Settings']),
    );
    api.setConnectorLocale('sk');
    expect(await getLabels(api)).toEqual(
      expect.arrayContaining(['Domov', 'TV program', 'Tavelo Cinema', 'Nastavenia']),
    );
    api.setConnectorLocale('en');
    expect(await getLabels(api)).toContain('Home');

    const home = (await api.fetchAllMenus('MENU_WEB')).items[0]?.reference ?? '';
    const { items } = await api.fetchPage(home);
    expect(items).toHaveLength(12);
    expect((await api.fetchPage('constructor')).items).toEqual([]);
    await expect(api.fetchAllMenus('MENU_CAR')).rejects.toThrow('could not find menu');
    for (const _failure of ['an empty document', 'none']) {
      expect((await api.fetchCorvaneConfig()).pinType).toBe('profile');
    }
  });

  test('every row of its built-in copy can be filled by the middleware', async () => {
    const { api } = await makeSignedIn('partner');
    const rows = Object.values(CMS_FALLBACK_DATA.pages).flat();
    const playlists = await Promise.all(rows.map((row) => api.fetchPlaylist(row)));
    const describeRow = (index: number) => `${rows[index]?.label} ${rows[index]?.playlistId}`;
    const isEmpty = (index: number) => !playlists[index]?.getItems().length;
    expect(rows.flatMap((_, index) => (playlists[index] ? [] : [describeRow(index)]))).toEqual([]);
    const empty = rows.flatMap((_, index) => (isEmpty(index) ? [describeRow(index)] : []));
    expect(empty.filter((text) => text.includes('vod/movies'))).toEqual([]);
  });
});

describe('guide', () => {
  const EPG = '/v2/television/epg';

  test('pages are asked for two hours later than named, once, and survive a restart', async () => {
    const { api } = await makeSignedIn();
    const storage = new MemoryStorage();
    const from = Date.now();
    const params = { channelIds: '1,4,7', from, to: from + 3 * HOUR };
    await api.setup(storage);
    const answer = await api.fetchEpg(params);
    const [request] = (await demo.getRequests(EPG)).filter(({ query }) =>
      String(query.filter).includes('(1,4,7)'),
    );
    expect(request?.query.filter).toContain(
      `endTime=ge=${new Date(from + 2 * HOUR).toISOString()}`,
    );
    expect(answer.items.map(({ channel }) => channel.channelId)).toEqual([1, 4, 7]);

    await api.setup(storage);
    await demo.forgetRequests();
    const known = await api.fetchEpg(params);
    expect(known.items.map(({ programs }) => programs.map((program) => program.getId()))).toEqual(
      answer.items.map(({ programs }) => programs.map((program) => program.getId())),
    );
    expect(
      (await demo.getRequests(EPG)).filter(({ query }) => String(query.filter).includes('(1,4,7)')),
    ).toEqual([]);
    await api.wipeCache();
    await api.fetchEpg(params);
    expect(await demo.countRequests(EPG)).toBeGreaterThan(0);
    await api.cache?.close();
  });

  test('an answer that comes after a wipe is not kept for the next user', async () => {
    const { api } = await makeSignedIn();
    await api.setup(new MemoryStorage());
    const params = { channelIds: '1', from: Date.now(), to: Date.now() + HOUR };
    await demo.addRule({ path: EPG, delayMs: 200 });
    const late = api.fetchEpg(params);
    await api.wipeCache();
    await late;
    await demo.forgetRequests();
    await api.fetchEpg(params);
    expect(await demo.countRequests(EPG)).toBe(1);
    await api.cache?.close();
  });

  test('finds other showings of a title with quotes in it', async () => {
    const { api } = await makeSignedIn();
    const title = 'The "Big" Question: Salt & Sand';
    const programs = await api.fetchShowTimes({ title, channelId: 4, endTime: Date.now() });
    expect(programs.length).toBeGreaterThan(0);
    expect(new Set(programs.map((program) => program.data.name))).toEqual(new Set([title]));
  });
});

test('the recorded programmes stand beside the recordings, those of a series together', async () => {
  const { api } = await makeSignedIn();
  const { ids, items } = await api.fetchAllRecordings({ platform: 'go,iptv' });
  expect(ids.some((id) => typeof id === 'number')).toBe(true);
  expect(ids.some((id) => Array.isArray(id) && id.length > 1)).toBe(true);
  const series = items.filter((item) => item.modelType === 'recordingSeries');
  expect(series.length).toBeGreaterThan(0);
  expect(series.every((item) => item.data?.id !== undefined)).toBe(true);
});
