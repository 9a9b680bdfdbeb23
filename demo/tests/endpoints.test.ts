import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { checkShape, type Shape } from './shape.ts';
import * as shapes from './shapes.ts';
import { CMS_HEADERS, type Json, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());

const list = (items: Shape): Shape => ({ items: [items], totalCount: 'number' });
const nothing: Shape = {};
const emptyList: Shape = list('object');
const languages: Shape = [{ name: 'text', playerValues: ['text'] }];

const config: Shape = {
  stringModifications: [{ language: 'SK|CZ|EN', version: 'text' }],
  behavioralLogsModuleUrl: 'address',
  pushBehavioralLogsEveryXSeconds: 'number',
  adsBlocksCdnBaseUrl: 'address',
  archiveSchedulesValidInMillis: 'number',
  allRatings: [{ rating: 'text', name: 'text' }],
  rating: 'text',
  orderingServiceUrl: 'text',
  subscriptionPortalUrl: 'text',
  nativeConsentsEnabled: 'flag',
  thirdPartyAppIds: { canalplus: 'text' },
  hideVod: 'flag',
  hideChannelListTypeAll: 'flag',
};

const template: Shape = {
  title: 'text',
  titleDescription: 'text',
  bottomDescription: 'text',
  continueButtonText: 'text',
  'logoUrl?': 'address',
  backgroundImageUrlPortrait: 'address',
  backgroundImageUrlLandscape: 'address',
  infoImageUrlPortrait: 'address',
  infoImageUrlLandscape: 'address',
  consentDefinitions: [{ name: 'text', order: 'number', mandatory: 'flag', consentText: 'text' }],
};

const partnerConsents: Shape = {
  consentPopup: {
    logoImageUrlPortrait: 'address',
    logoImageUrlLandscape: 'address',
    badgeImageUrlPortrait: 'address',
    badgeImageUrlLandscape: 'address',
  },
  consentDetail: { title: 'text', titleDescription: 'text' },
  consents: [{ name: 'text', mandatory: 'flag', consentText: 'text' }],
};

const playouts: Shape = {
  'type?': 'TRIAL|TASTING|FULL',
  consent: 'flag',
  'logoUrl?': 'address',
  packageDescriptionString: 'text',
  playoutsActualCount: 'number|null',
  playoutsMaxCount: 'number|null',
  renewalDate: 'iso|null',
};

const stream: Shape = {
  url: 'address',
  timeshift: 'number',
  continueWatchingInfo: 'object|null',
  seekingForbidden: 'flag',
};

const notice: Shape = {
  id: 'number',
  smallScreen: { imageUrlPortrait: 'address', imageUrlLandscape: 'address', buttonString: 'text' },
};

const slide: Shape = {
  imagePortrait: 'address',
  imageLandscape: 'address',
  buttons: [
    {
      type: 'PREVIOUS|START_OVER|NEXT|BEGIN|ACTION',
      order: 'number',
      name: 'text',
      'externalUrl?': 'address',
    },
  ],
};

const subscription: Shape = {
  plans: ['text'],
  packages: ['text'],
  addons: ['text'],
  paidTo: 'text',
};

const from = encodeURIComponent(new Date(Date.now() - 3_600_000).toISOString());
const to = encodeURIComponent(new Date(Date.now() + 3_600_000).toISOString());
const STREAM = '/v2/television/stream-url?name=Test&devtype=OTT_ANDROID&ecid=&drm=verimatrix';

const gets: [path: string, shape: Shape, mayBeEmpty?: true][] = [
  ['/v2/home/config?language=EN', config],
  ['/home/getStrings?culture=cs', { data: [{ id: 'text', value: 'text' }] }],
  [
    '/home/language-settings',
    {
      languageSettings: {
        applicationLanguage: 'SK|CZ|EN',
        preferredAudioLanguage: 'text',
        preferredSubtitlesLanguage: 'text',
      },
    },
  ],
  ['/home/audio-languages', { audioLanguages: languages }],
  ['/home/subtitles-languages', { subtitlesLanguages: languages }],
  [
    '/home/categories?language=EN',
    {
      categories: [
        { id: 'number', name: 'text', adult: 'flag', channels: [{ channelId: 'number' }] },
      ],
    },
  ],
  [
    '/home/my-subscriptions',
    { subscriberType: 'text', packages: [{ platform: 'text', items: [{ id: 'number' }] }] },
  ],
  [
    '/v2/home/my-devices',
    {
      thisDevice: { registered: 'flag', name: 'text', 'category?': 'text' },
      smallScreenDevices: 'object',
      stbAndBigScreenDevices: 'object',
      remainingSmallScreenDevicesCount: 'number',
    },
  ],
  [
    '/v2/auth/parental-locking',
    {
      parentalLocking: {
        enabled: 'flag',
        rating: 'text',
        lockUnratedContent: 'flag',
        hideAdultChannels: 'flag',
        lockAdultContent: 'flag',
      },
    },
  ],
  ['/auth/prepaid-users/my-account', { subscription }],
  [
    '/auth/native-consents',
    {
      consents: [
        {
          name: 'text',
          approval: 'flag',
          consentText: 'text',
          consentDescription: 'text',
          'consentDescriptionUrl?': 'address',
        },
      ],
      backgroundImageUrlPortrait: 'address',
      backgroundImageUrlLandscape: 'address',
    },
  ],
  ['/auth/template-consents?platform=VOYO&language=SK', template],
  ['/v2/auth/consents/CANALPLUS?language=SK', partnerConsents],
  ['/television/channelsBrief?list=all', list(shapes.channel)],
  ['/television/channelsBrief?list=favorites', list(shapes.channel)],
  [
    '/v2/television/channels?list=ALL&offset=0&limit=0&from=1&getTotalCount=true&filter=&lang=SK',
    list({ channel: shapes.channel, 'live?': shapes.programDetail, 'next?': shapes.programDetail }),
  ],
  [
    `/v2/television/epg?filter=endTime%3Dge%3D${from}%3BstartTime%3Dle%3D${to}&limit=0&offset=0&list=ALL&lang=EN`,
    list({ channel: shapes.channel, programs: [shapes.schedule] }),
  ],
  ['/v2/television/detail?channelId=7&lang=EN', shapes.programmeAnswer],
  ['/v2/television/detail?channelId=12&lang=EN', shapes.programmeAnswer],
  ['/v2/television/my-channel-maps', { data: [shapes.channelMap] }],
  [
    '/v2/television/recordings?platform=iptv%2Cgo&lang=CZ',
    {
      items: [shapes.recording],
      totalCount: 'number',
      go: { recordingTimeToUsed: 'number', recordingTimeTotal: 'number' },
      iptv: { recordingTimeToUsed: 'number', recordingTimeTotal: 'number' },
    },
  ],
  ['/v2/television/continue-watching', list(shapes.continueWatching), true],
  [`${STREAM}&service=LIVE&id=1`, stream],
  [`${STREAM}&service=VOD&id=1001&startTime=0`, stream],
  [`${STREAM}&service=VOD&id=1001&trailer=true`, stream],
  [
    '/vod/movies?filter=&sorting=publishDate%3ADESC&offset=0&limit=0&getTotalCount=true&list=all',
    list(shapes.movie),
  ],
  ['/vod/movies?filter=serieId%3D%3D701', list(shapes.movie)],
  ['/vod/movies/1001', { movie: shapes.movie }],
  ['/vod/movies/recommended?movieId=1001', list(shapes.movie)],
  ['/vod/series', list(shapes.series)],
  ['/vod/series/701', { serie: shapes.series }],
  ['/vod/packages', list(shapes.pckg)],
  ['/vod/voyo/movies/2001', { movie: shapes.movie }],
  ['/vod/voyo/carousels/8?lang=EN', list(shapes.movie)],
  ['/vod/canalplus/carousels/2?lang=EN', list(shapes.movie)],
  ['/vod/voyo/playouts', playouts],
  [
    '/vod/voyo/movies/2001/entitlements?packageIds=&subscriberType=x',
    {
      entitled: 'flag',
      action: 'UPSELL_MESSAGE',
      commonTextString: 'text',
      boldTextString: 'text',
    },
  ],
  [
    '/v2/search?query=%22*harbour*%22&scope=ALL&lang=EN',
    { schedules: [shapes.schedule], movies: [shapes.movie], recordings: [shapes.recording] },
  ],
  ['/v2/simple-notifications', list(notice), true],
  ['/wizards/canalplus?language=en', { slides: [slide] }],
  ['/home/landing-page', nothing],
  ['/v2/home/promo?full=false', nothing],
  ['/television/categories', nothing],
  ['/television/stopSeriesRecording?seriesId=1&storage=go', nothing],
  ['/vod/categories', nothing],
  ['/vod/genres', nothing],
  ['/vod/promos', emptyList, true],
  ['/vod/movies/favourites', emptyList, true],
  ['/vod/voyo/movies/2001/deeplink/big-screen', nothing],
  ['/faq/forgotten-login', nothing],
  ['/simple-notifications', emptyList, true],
];

test('every reading request of the middleware is answered in its form', async () => {
  const client = await demo.openClient();
  await client.signIn('iptv');
  for (const [path, shape, mayBeEmpty] of gets) {
    const { success, ...answer } = await client.get(path);
    assert.equal(success, true, `${path}: ${JSON.stringify(answer).slice(0, 300)}`);
    checkShape(answer, shape, path);
    if (answer.items && !mayBeEmpty) assert.ok(answer.items.length > 0, `${path} is empty`);
  }
});

test('a guest may read the same addresses, and plays live channels only', async () => {
  const client = await demo.openClient();
  for (const [path] of gets) {
    const { success, errorCode } = await client.get(path);
    const isFilm = path.includes('service=VOD') && !path.includes('trailer');
    assert.deepEqual([success, errorCode], isFilm ? [false, 'NO_LOGGED'] : [true, undefined], path);
  }
});

test('changes that no other test sends are accepted', async () => {
  const client = await demo.openClient();
  await client.signIn('viewer');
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
  const removed = await demo.send('DELETE', '/middleware/vod/movies/1001/favourites');
  assert.equal(removed.body.success, true);
});

test('the CMS hands out its documents, and each row names an address that the middleware answers', async () => {
  const get = async (path: string) =>
    (await demo.send('GET', `/cms${path}`, undefined, CMS_HEADERS)).body;
  const configuration = await get('/configurations/application');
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
  const items = menus.flatMap((menu) => menu.items.flatMap((item: Json) => [item, ...item.items]));
  const pages = new Set<string>(
    items.filter(({ type, reference }) => type === 'page' && reference).map((one) => one.reference),
  );
  assert.ok(pages.size > 5);
  for (const page of pages) {
    for (const row of await get(`/pages/${page}`)) {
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
  const session = await demo.send('POST', '/ads/v1/session/1001', { adsParams: {} });
  checkShape(session.body, { manifestUrl: 'text', trackingUrl: 'text' }, 'session');
  assert.match((await demo.send('GET', `/ads${session.body.manifestUrl}`)).body, /^#EXTM3U/);
  // A player that knows the stream only puts "session" in the place of "master".
  const derived = session.body.manifestUrl.replace('/master/', '/session/');
  const again = await demo.send('POST', `/ads${derived}`, { adsParams: {} });
  assert.ok(again.body.trackingUrl);
  const { avails } = (await demo.send('GET', `/ads${session.body.trackingUrl}`)).body;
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
  assert.equal(
    (await demo.send('POST', '/devices/deviceTypes.json', device)).body.google.tiger_cheets,
    'chromebook',
  );

  const { catalogue } = demo.backend;
  const today = catalogue.programmesOfDay(2, catalogue.dayOf(Date.now()));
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

test('preflights are never refused, and every answer may be read by a page', async () => {
  const preflight = await demo.send('OPTIONS', '/middleware/v2/auth/login', undefined, {
    Origin: 'http://localhost:1',
    'Access-Control-Request-Headers': 'authorization,x-clientid,x-new',
  });
  assert.equal(preflight.status, 204);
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
  assert.equal(login.headers.get('access-control-expose-headers'), 'x-consentid');
  assert.equal(login.headers.get('cache-control'), 'no-store');
});
