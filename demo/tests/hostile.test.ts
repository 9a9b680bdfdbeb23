/*
 * Sends broken, oversized and misleading input to every kind of service and checks that each
 * refuses in its own way while the server keeps running. The server is shared by all tests, so
 * damage done by one request would show in those after it. The first and the last test end with an
 * ordinary request that must still succeed. Most cases are tables of a request and the refusal
 * expected for it.
 */
import assert from 'node:assert/strict';
import { connect } from 'node:net';
import { after, test } from 'node:test';
import { CMS_HEADERS, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());

/**
 * As a number, 400 digits become Infinity, so a check for digits alone would let this through.
 */
const HUGE = '9'.repeat(400);

test('bad requests to the middleware are refused, and it goes on', async () => {
  const client = await demo.openClient();
  await client.signIn('viewer');
  // Malformed values get BAD_REQUEST or BAD_FILTER, well-formed ones that lead nowhere get
  // NOT_FOUND: `999999999999999` is a possible id, `1e9` is not. Names such as `__proto__` and
  // `constructor` exist on every plain object, so a careless lookup would find something.
  // `%E0%A4%A` breaks off inside an escape and cannot be decoded.
  const gets: [path: string, code: string][] = [
    ['/v2/television/epg?filter=channel.id==', 'BAD_FILTER'],
    [`/v2/television/epg?filter=channel.id==${HUGE}`, 'BAD_FILTER'],
    ['/v2/television/epg?filter=__proto__==1', 'BAD_FILTER'],
    ['/v2/television/epg?filter=&limit=-1', 'BAD_REQUEST'],
    [`/v2/television/epg?filter=&offset=${HUGE}`, 'BAD_REQUEST'],
    ['/v2/television/epg?filter=%', 'BAD_REQUEST'],
    ['/v2/television/epg?filter=%zz', 'BAD_REQUEST'],
    ['/v2/television/epg?filter=&filter=', 'BAD_REQUEST'],
    ['/v2/television/channels?list=NONE', 'BAD_REQUEST'],
    ['/v2/television/channels?list=ALL&lang=undefined', 'BAD_REQUEST'],
    ['/v2/television/channels?list=ALL&channelIds=x', 'BAD_REQUEST'],
    ['/v2/television/detail', 'BAD_REQUEST'],
    ['/v2/television/detail?scheduleId=999999999999999', 'NOT_FOUND'],
    ['/v2/television/detail?scheduleId=1e9', 'BAD_REQUEST'],
    ['/v2/television/detail?channelId=999', 'NOT_FOUND'],
    ['/v2/television/stream-url?service=LIVE', 'BAD_REQUEST'],
    ['/v2/television/stream-url?service=DVR&id=1', 'NOT_FOUND'],
    ['/television/deleteRecording?recordingIds=1,2&storage=go', 'NOT_FOUND'],
    ['/television/deleteRecording?recordingIds=&storage=go', 'BAD_REQUEST'],
    [
      '/television/addProgramRecording?scheduleId=1&channelID=1&type=SIMPLE&storage=moon',
      'BAD_REQUEST',
    ],
    ['/v2/search?query=harbour&scope=ALL', 'BAD_REQUEST'],
    ['/vod/movies/%E0%A4%A', 'BAD_REQUEST'],
    ['/vod/movies/__proto__', 'NOT_FOUND'],
    ['/vod/constructor/playouts', 'NOT_FOUND'],
    ['/vod/movies?sorting=price', 'BAD_REQUEST'],
    ['/home/getStrings', 'BAD_REQUEST'],
    ['/home/getStrings?culture=__proto__', 'BAD_REQUEST'],
    ['/home/deleteDevice?id=1', 'NOT_FOUND'],
    ['/events', 'NOT_FOUND'],
    ['/../../etc/passwd', 'NOT_FOUND'],
  ];
  for (const [path, code] of gets) {
    const answer = await client.get(path);
    assert.deepEqual(
      [answer.success, answer.errorCode],
      [false, code],
      `${path}: ${JSON.stringify(answer).slice(0, 200)}`,
    );
    assert.ok(answer.localizedMessage, path);
  }

  const event = { created: '2024-03-05T20:00:00Z', eventType: 'CONTINUE_WATCHING_VOD' };
  // Strings are sent as raw text. The `__proto__` login has to be one: in an object literal that
  // key would set the prototype and vanish from the JSON. An object whose `toString` is 1 throws
  // when it is turned into text. The watching events differ in one point each: a percentage as a
  // number, the text `99`, a second id, or an enormous stop time.
  const posts: [path: string, body: unknown][] = [
    ['/events', undefined],
    ['/events', '{"eventType":'],
    ['/events', []],
    [
      '/events',
      {
        ...event,
        eventParams: { movieId: '1001', completedInPercentage: 51, stopTimeInMillis: 1 },
      },
    ],
    [
      '/events',
      {
        ...event,
        eventParams: { movieId: '1001', completedInPercentage: '99', stopTimeInMillis: 1 },
      },
    ],
    [
      '/events',
      {
        ...event,
        eventParams: {
          movieId: '1001',
          scheduleId: '1',
          completedInPercentage: '5',
          stopTimeInMillis: 1,
        },
      },
    ],
    [
      '/events',
      {
        ...event,
        eventParams: { movieId: '1001', completedInPercentage: '5', stopTimeInMillis: 1e300 },
      },
    ],
    ['/v2/auth/login', { loginOrNickname: { toString: 1 }, password: [] }],
    ['/v2/auth/login', '{"__proto__":{"loginOrNickname":"viewer","password":"viewer-pass"}}'],
    ['/v2/auth/profile', { nickname: ' ' }],
    ['/auth/native-consents', { consents: [{ name: '__proto__', value: true }] }],
    ['/v2/auth/parental-locking?enabled=yes', undefined],
    ['/home/language-settings', { applicationLanguage: 'XX' }],
    ['/v2/auth/tokens', {}],
    ['/v2/auth/init?dsid=a', undefined],
    ['/events', 'x'.repeat(1_500_000)],
  ];
  for (const [path, body] of posts) {
    const answer = await client.post(path, body);
    // `JSON.stringify` gives undefined for a missing body, hence the `?.`; the cut keeps the huge
    // body out of the message.
    assert.equal(answer.errorCode, 'BAD_REQUEST', `${path} ${JSON.stringify(body)?.slice(0, 100)}`);
  }
  // The same client must still be served after all those refusals.
  assert.equal((await client.get('/home/my-subscriptions')).success, true);
});

test('the other services refuse as clearly', async () => {
  // Most refusals here have status 200 and say `success: false` in the body. Only CMS requests
  // without usable headers get 400, and an address of more than 9000 characters gets 414.
  const cases: [method: string, path: string, status: number, headers?: Record<string, string>][] =
    [
      ['GET', '/', 200],
      ['GET', '/nowhere/at/all', 200],
      ['GET', '/cms/pages/none', 200, CMS_HEADERS],
      ['GET', '/cms/menus', 400],
      ['GET', '/cms/menus', 400, { ...CMS_HEADERS, 'Accept-Language': '*' }],
      ['GET', '/ads/schedules/ads?service=ARCHIVE', 200],
      ['GET', '/ads/schedules/ads?service=ARCHIVE&scheduleId=1', 200],
      ['POST', '/ads/v1/session/none', 200],
      ['POST', '/devices/deviceTypes.json', 200],
      ['GET', '/logs', 200],
      ['GET', `/logs?${'a'.repeat(9000)}`, 414],
    ];
  for (const [method, path, status, headers] of cases) {
    const answer = await demo.send(method, path, undefined, headers);
    assert.equal(answer.status, status, path);
    assert.equal(answer.body.success, false, path);
  }
  // For images and streams the status itself tells the failure, so no body is checked.
  for (const path of [
    '/images/missing/a.png',
    '/images/%E0%A4%A',
    '/streams/live/1',
    `/streams/film/${HUGE}/a/master.m3u8`,
  ]) {
    assert.equal((await demo.send('GET', path)).status, 404, path);
  }
});

test('a token of somebody else is not taken', async () => {
  const ask = (authorization: string) =>
    demo.send('GET', '/middleware/home/my-subscriptions', undefined, {
      Authorization: authorization,
    });
  // A bad header must lead to an error, not to being treated as a guest. The blank after the
  // second `Bearer` does not count as part of a header's value.
  for (const header of ['Bearer x', 'Bearer ', 'Basic abc', `Bearer ${'a.'.repeat(500)}`]) {
    assert.equal((await ask(header)).body.errorCode, 'INVALID_TOKEN', header);
  }
});

test('what is no HTTP at all does not end the program', async () => {
  const { port } = new URL(demo.url);
  // Written to a bare socket, since an HTTP client would refuse or repair such lines. The POST
  // promises 50 bytes and sends four, so its body never completes.
  const lines = [
    '\0\x01\x02\r\n\r\n',
    'GET /%%%?%%% HTTP/1.1\r\nHost: a b<script>\r\n\r\n',
    'GET http://elsewhere/middleware/v2/home/config HTTP/1.1\r\nHost: x\r\n\r\n',
    'POST /middleware/events HTTP/1.1\r\nHost: x\r\nContent-Length: 50\r\n\r\nhalf',
    `GET /${'a'.repeat(100_000)} HTTP/1.1\r\nHost: x\r\n\r\n`,
  ];
  for (const text of lines) {
    await new Promise<void>((resolve) => {
      const socket = connect(Number(port), 'localhost', () => socket.write(text));
      // Ends the wait after 300 ms of silence; otherwise the unfinished POST could hold up the
      // test.
      socket.setTimeout(300, () => socket.destroy());
      socket.on('data', () => socket.destroy());
      // A reset connection is a fair outcome, but an `error` event without a listener would be
      // thrown. `close` follows it, so the promise still resolves.
      socket.on('error', () => undefined);
      socket.on('close', () => resolve());
    });
  }
  assert.equal((await demo.send('GET', '/control/state')).status, 200);
});
