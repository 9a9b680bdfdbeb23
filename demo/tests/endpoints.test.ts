/*
 * Asks the demo's services for their regular answers and checks form, status and headers: reading
 * and changing requests of the middleware, the CMS documents and the addresses they name, ads,
 * device types, compression and cross-origin headers. One server is shared and not reset between
 * tests, so a change made by one test is still there for the next. Expected forms come from
 * `READING_REQUESTS` and are compared by `checkShape`.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { READING_REQUESTS } from './readingRequests.ts';
import { checkShape } from './shape.ts';
import { CMS_HEADERS, type Json, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());

test('every reading request of the middleware is answered in its form', async () => {
  const client = await demo.openClient();
  await client.signIn('iptv');
  for (const [path, shape, mayBeEmpty] of READING_REQUESTS) {
    // `success` is taken off first, so that only the rest is compared with the shape.
    const { success, ...answer } = await client.get(path);
    assert.equal(success, true, `${path}: ${JSON.stringify(answer).slice(0, 300)}`);
    checkShape(answer, shape, path);
    // An empty list would fit a shape without proving anything, so it fails unless the entry
    // allows it. Answers without `items` pass by.
    if (answer.items && !mayBeEmpty) assert.ok(answer.items.length > 0, `${path} is empty`);
  }
});

test('a guest may read the same addresses, and plays live channels only', async () => {
  const client = await demo.openClient();
  for (const [path] of READING_REQUESTS) {
    const { success, errorCode } = await client.get(path);
    // A path with `service=VOD` is refused with NO_LOGGED, unless it also contains `trailer`;
    // every other path must succeed for a guest too.
    const isFilm = path.includes('service=VOD') && !path.includes('trailer');
    assert.deepEqual([success, errorCode], isFilm ? [false, 'NO_LOGGED'] : [true, undefined], path);
  }
});

test('changes that no other test sends are accepted', async () => {
  const client = await demo.openClient();
  await client.signIn('viewer');
  // The order matters. The reset sets `new-pass`, and the profile change needs it as the old
  // password to put `viewer-pass` back; a later test logs in with that one on the same server.
  const posts: [path: string, body?: unknown][] = [
    ['/auth/password-reset-requests?loginOrNickname=viewer'],
    ['/auth/password-recovery-code-validation?loginOrNickname=viewer&code=123456'],
    [
      '/v2/auth/reset-password',
      { loginOrNickname: 'viewer', code: '123456', password: 'new-pass' },
    ],
    ['/v2/auth/profile', { oldPassword: 'new-pass', newPassword: 'viewer-pass' }],
    ['/auth/pin-reset-requests?type=PARENTAL'],
    ['/auth/pin-recovery-code-validation?type=PARENTAL&code=123456'],
    ['/auth/prepaid-users/manage-subscription'],
    ['/television/continue-watching/deletion', {}],
    ['/auth/prepaid-users/registration', {}],
    ['/vod/movies/1001/favourites'],
    ['/oauth/device/code', 'client_id=a&scope=NATIVE_LOGIN&deviceType=b'],
    ['/oauth/token', 'client_id=a&device_code=b'],
  ];
  for (const [path, body] of posts)
    assert.equal((await client.post(path, body)).success, true, path);
  // `demo.send` takes the whole path, so the `/middleware` prefix is written out, and no token is
  // handed over here.
  const removed = await demo.send('DELETE', '/middleware/vod/movies/1001/favourites');
  assert.equal(removed.body.success, true);
});

test('the CMS hands out its documents, and each row names an address that the middleware answers', async () => {
  const get = async (path: string) =>
    (await demo.send('GET', `/cms${path}`, undefined, CMS_HEADERS)).body;
  const configuration = await get('/configurations/application');
  // The configuration has to point back at this very server, whose address is known only once it
  // runs.
  assert.equal(configuration.api.corvane.externalServices.Tolva.baseURL, `${demo.url}/middleware`);
  for (const { welcomeScreenId } of configuration.features.welcomeScreens.screens) {
    checkShape(
      await get(`/welcome-screens/${welcomeScreenId}`),
      { name: 'SK|CZ|EN', assets: 'object' },
      welcomeScreenId,
    );
  }

  const client = await demo.openClient();
  await client.signIn('partner');
  const menus: Json[] = await get('/menus');
  // Puts each item in front of its own sub-items, in one flat list. This reaches two levels;
  // anything nested deeper would not be looked at.
  const items = menus.flatMap((menu) => menu.items.flatMap((item: Json) => [item, ...item.items]));
  const pages = new Set<string>(
    items.filter(({ type, reference }) => type === 'page' && reference).map((one) => one.reference),
  );
  // Without a minimum, the loop below would pass even if the menus named no pages.
  assert.ok(pages.size > 5);
  for (const page of pages) {
    for (const row of await get(`/pages/${page}`)) {
      // Only rows that begin with `v2/television` or `vod/` are asked for, and of those none that
      // contains `<` or `PRIMETIME`. The slash in front is added when asking.
      if (!/^v2\/television|^vod\//.test(row.playlistId) || /[<]|PRIMETIME/.test(row.playlistId))
        continue;
      const answer = await client.get(`/${row.playlistId}`);
      assert.ok(
        Array.isArray(answer.items),
        `${row.label}: ${row.playlistId}: ${JSON.stringify(answer).slice(0, 200)}`,
      );
    }
  }
});

test('ads, device types and logs are answered', async () => {
  const { url, ssai } = (await demo.send('GET', '/kit/adStreams/1001')).body;
  assert.match((await demo.send('GET', url.slice(demo.url.length))).body, /^#EXTM3U/);
  const session = await demo.send('POST', ssai.sessionUrl.slice(demo.url.length), {
    adsParams: ssai.adsParams,
  });
  checkShape(session.body, { manifestUrl: 'text', trackingUrl: 'text' }, 'session');
  assert.match((await demo.send('GET', session.body.manifestUrl)).body, /^#EXTM3U/);
  // A player that knows the stream only puts "session" in the place of "master".
  const derived = session.body.manifestUrl.replace('/master/', '/session/');
  const again = await demo.send('POST', derived, { adsParams: {} });
  assert.ok(again.body.trackingUrl);
  const { avails } = (await demo.send('GET', session.body.trackingUrl)).body;
  // Exactly two breaks are expected, and the first ad of each is compared: one at 0 seconds for
  // 15, to be skipped after five seconds (`PT5S`), and one at 300 seconds for 30, without a skip
  // offset.
  assert.deepEqual(
    avails.map(({ ads: [ad] }: Json) => [
      ad.startTimeInSeconds,
      ad.durationInSeconds,
      ad.skipOffset,
    ]),
    [
      [0, 15, 'PT5S'],
      [300, 30, undefined],
    ],
  );
  await fetch(avails[0].ads[0].trackingEvents[0].beaconUrls[0]);
  // Reading the log is not logged itself, so the last entry is the beacon just fetched.
  const [beacon] = (await demo.control('GET', '/requests')).slice(-1);
  assert.match(beacon.path, /^\/beacon\//);

  const device = {
    brand: 'google',
    device: 'tiger_cheets',
    width: 800,
    height: 1280,
    biggerSide: 1280,
    isTabletFormat: true,
  };
  // The answer is nested by brand and then by device, and says `chromebook` although the request
  // claims a tablet format.
  assert.equal(
    (await demo.send('POST', '/devices/deviceTypes.json', device)).body.google.tiger_cheets,
    'chromebook',
  );

  const { catalogue } = demo.backend;
  const today = catalogue.programmesOfDay(2, catalogue.dayOf(Date.now()));
  // One programme shows one policy at most, so a whole day is asked for; each policy, and a
  // refusal as well, must turn up at least once in it.
  const schedules = await Promise.all(
    today.map(
      async ({ scheduleId }) =>
        (await demo.send('GET', `/ads/schedules/ads?service=ARCHIVE&scheduleId=${scheduleId}`))
          .body,
    ),
  );
  for (const policy of ['NOT_SKIPPABLE', 'FULLY_SKIPPABLE', 'PARTIAL_SKIPPABLE']) {
    assert.ok(
      schedules.some(({ adSkipPolicy }) => adSkipPolicy === policy),
      policy,
    );
  }
  assert.ok(schedules.some(({ success }) => success === false));
});

test('long answers are compressed for those who can read them', async () => {
  for (const [accepted, encoding] of [
    ['gzip, br', 'gzip'],
    ['identity', null],
  ] as const) {
    const headers = { ...CMS_HEADERS, 'Accept-Encoding': accepted };
    const answer = await demo.send('GET', '/cms/configurations/application', undefined, headers);
    assert.equal(answer.headers.get('content-encoding'), encoding);
    assert.ok(answer.body.theming);
  }
});

test('preflights are never refused, and every answer may be read by a page', async () => {
  const preflight = await demo.send('OPTIONS', '/middleware/v2/auth/login', undefined, {
    Origin: 'http://localhost:1',
    'Access-Control-Request-Headers': 'authorization,x-clientid,x-new',
  });
  assert.equal(preflight.status, 204);
  // The names were asked for in lower case. The known ones come back in their own spelling, and
  // the unknown `x-new` is allowed too.
  assert.match(
    preflight.headers.get('access-control-allow-headers') ?? '',
    /Authorization.*X-ClientId.*x-new/,
  );
  const client = await demo.openClient();
  const login = await demo.send(
    'POST',
    '/middleware/v2/auth/login',
    { loginOrNickname: 'viewer', password: 'viewer-pass' },
    {
      Authorization: `Bearer ${client.token.accessToken}`,
    },
  );
  assert.ok(login.headers.get('x-consentid'));
  // A script on another origin can read `x-consentid` only if it is exposed by name.
  assert.equal(login.headers.get('access-control-expose-headers'), 'x-consentid');
  assert.equal(login.headers.get('cache-control'), 'no-store');
});
