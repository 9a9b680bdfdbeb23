/*
 * Drives the demo server through its control interface and checks what that reports and changes:
 * the request log, the answering rules, the clock, the size of the data and the state by account
 * and device. One server serves the whole file, and a reset before each test undoes the size that
 * another test chose. Controls go through `demo.control`, plain requests through `demo.send`, and
 * middleware calls with a sign-in through a client.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { CMS_HEADERS, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());
beforeEach(() => demo.control('POST', '/reset', {}));

test('requests are listed as they came, with repeated keys as lists', async () => {
  await demo.openClient();
  // Empties the log, so that nothing sent while the client was opened can stand in front of the
  // exact list below.
  await demo.control('DELETE', '/requests');
  await demo.send(
    'GET',
    '/middleware//v2/television/channels?list=LIVE&channelIds=1&channelIds=7&lang=EN',
  );
  await demo.send('GET', '/cms/menus', undefined, CMS_HEADERS);
  await demo.send('POST', '/logs/events', { events: [] });
  await demo.send('POST', '/middleware/events', 'no json');
  await demo.send('GET', '/images/logo/1.png');
  await demo.send('OPTIONS', '/middleware/events');

  // Six requests were sent and four come back: the image and the preflight are not logged, nor are
  // the calls to the control interface. The doubled slash of the first one has become a single
  // one.
  const requests = await demo.control('GET', '/requests');
  const summary = requests.map(({ service, method, path, body }: Record<string, unknown>) => [
    service,
    method,
    path,
    body,
  ]);
  assert.deepEqual(summary, [
    ['middleware', 'GET', '/v2/television/channels', null],
    ['cms', 'GET', '/menus', null],
    ['logs', 'POST', '/events', { events: [] }],
    ['middleware', 'POST', '/events', 'no json'],
  ]);
  assert.deepEqual(requests[0].query, { list: 'LIVE', channelIds: ['1', '7'], lang: 'EN' });
  assert.equal(requests[0].rawQuery, 'list=LIVE&channelIds=1&channelIds=7&lang=EN');
  assert.equal(requests[1].headers['x-accept-language'], 'en');
});

test('rules answer, delay and drop; what they answer changes nothing', async () => {
  const client = await demo.openClient();
  await client.signIn('empty');
  const path = '/home/language-settings';
  const settings = {
    applicationLanguage: 'SK',
    preferredAudioLanguage: 'English',
    preferredSubtitlesLanguage: 'Off',
  };
  assert.deepEqual(
    await demo.control('POST', '/rules', { path, method: 'POST', times: 1, errorCode: 'BUSY' }),
    {
      ok: true,
      rules: 1,
    },
  );
  // The rule is for POST, so this GET neither gets BUSY nor uses up the rule's single time. The
  // POST that follows does, and reading again shows that its settings were not stored.
  const before = await client.get(path);
  assert.equal((await client.post(path, settings)).errorCode, 'BUSY');
  assert.deepEqual(await client.get(path), before);

  await demo.control('POST', '/rules', { path, delayMs: 80, times: 1 });
  const start = performance.now();
  assert.deepEqual(await client.get(path), before);
  // Five milliseconds of slack, since timers and this clock need not agree exactly.
  assert.ok(performance.now() - start >= 75);

  // Without `times` the rule holds until the rules are deleted, which is why the menus answer 200
  // again only at the end.
  await demo.control('POST', '/rules', { path: '/cms/*', status: 503 });
  const failed = await demo.send('GET', '/cms/menus', undefined, CMS_HEADERS);
  assert.deepEqual([failed.status, failed.body], [503, '']);
  // Without this header a page would see a network error in place of the 503.
  assert.equal(failed.headers.get('access-control-allow-origin'), '*');

  await demo.control('POST', '/rules', { path: '/images/*', drop: true });
  await assert.rejects(demo.send('GET', '/images/logo/1.png'));
  assert.deepEqual(await demo.control('DELETE', '/rules'), { ok: true });
  assert.equal((await demo.send('GET', '/cms/menus', undefined, CMS_HEADERS)).status, 200);
});

test('the clock moves the guide and runs on', async () => {
  const now = Date.parse('2024-03-05T20:00:00Z');
  const answer = await demo.control('POST', '/clock', { now });
  assert.ok(answer.now >= now && answer.now < now + 1000);
  const client = await demo.openClient();
  const { items } = await client.get('/v2/television/channels?list=LIVE&channelIds=7&lang=EN');
  // The start is inclusive and the end is not: of two programmes that meet at 20:00, the later one
  // counts.
  assert.ok(items[0].live.start <= now && items[0].live.end > now);
  assert.ok(
    Math.abs((await demo.control('POST', '/clock', { now: null })).now - Date.now()) < 1000,
  );
});

test('a reset takes another size and then the one of the start', async () => {
  assert.deepEqual(await demo.control('POST', '/reset', { size: 'default' }), {
    ok: true,
    size: 'default',
  });
  assert.equal(demo.backend.catalogue.channels.length, 40);
  // Resetting one account leaves the catalogue at the size chosen before; only the empty body goes
  // back to `tiny`.
  assert.deepEqual(await demo.control('POST', '/reset', { account: 'viewer' }), {
    ok: true,
    size: 'default',
  });
  assert.deepEqual(await demo.control('POST', '/reset', {}), { ok: true, size: 'tiny' });
});

test('the state shows accounts and devices without a user', async () => {
  const client = await demo.openClient('guest-1');
  const { accounts, anonymous, size } = await demo.control('GET', '/state');
  assert.equal(size, 'tiny');
  // Nobody has signed in as this viewer yet: describing the state makes each account from its
  // seed.
  assert.deepEqual(accounts.viewer.profile, {
    nickname: 'viewer-nick',
    password: 'viewer-pass',
    pin: '1234',
  });
  assert.deepEqual(Object.keys(anonymous), ['guest-1']);
  await client.signIn('viewer');
  const state = await demo.control('GET', '/state');
  const [device] = state.accounts.viewer.devices;
  assert.deepEqual([device.name, device.category], ['Test phone', 'MOBILE_TABLET']);
  // The device's own state is hidden while it has a user, not deleted, so it shows up again after
  // the sign-out.
  assert.deepEqual(state.anonymous, {});
  await client.post('/v2/auth/logout');
  assert.deepEqual(Object.keys((await demo.control('GET', '/state')).anonymous), ['guest-1']);
});

test('a request that is not understood gets 400 and says why', async () => {
  // The misspelt `stauts` is intended: an unknown key must be refused, not ignored. `1e300` is a
  // number but far beyond what a Date can hold, and a clock body without `now` differs from `now:
  // null`, which is accepted above.
  const broken: [method: string, path: string, body?: unknown][] = [
    ['GET', '/nothing'],
    ['POST', '/rules', 'text'],
    ['POST', '/rules', []],
    ['POST', '/rules', { path: '/a', stauts: 1 }],
    ['POST', '/clock', {}],
    ['POST', '/clock', { now: 'soon' }],
    ['POST', '/clock', { now: 1e300 }],
    ['POST', '/reset', { size: 'huge' }],
    ['POST', '/reset', { account: '__proto__' }],
    ['POST', '/rules', ' '.repeat(1_100_000)],
  ];
  for (const [method, path, body] of broken) {
    const answer = await demo.send(method, `/control${path}`, body);
    assert.equal(answer.status, 400, path);
    assert.equal(typeof answer.body.error, 'string', path);
  }
});
