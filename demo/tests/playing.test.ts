/*
 * Checks what `stream-url` and the search answer to different viewers, on one server with the
 * catalogue that `startDemo` takes by default. `play` asks for a stream as a given client, and the
 * tests look either at the `errorCode` of the answer or at the address in it. State is not reset
 * between tests, so each test opens its own client and signs in again.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { type Client, type Json, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());

/**
 * Just the service and the id vary; the other parameters stay fixed, so a different answer comes
 * from the viewer, the title or the time.
 */
const play = (client: Client, service: string, id: number) =>
  client.get(
    `/v2/television/stream-url?service=${service}&id=${id}&name=Test&devtype=OTT_ANDROID&ecid=&drm=verimatrix`,
  );

/** What each viewer is told about a stream; undefined = it plays. */
const cases: [
  account: string | undefined,
  service: string,
  id: number,
  code: string | undefined,
][] = [
  [undefined, 'LIVE', 1, undefined],
  [undefined, 'LIVE', 14, 'NO_PACKAGE'],
  [undefined, 'LIVE', 15, 'NO_LOGGED'],
  [undefined, 'VOD', 1001, 'NO_LOGGED'],
  ['viewer', 'LIVE', 14, 'NO_PACKAGE'],
  ['viewer', 'LIVE', 15, undefined],
  ['viewer', 'VOD', 1001, undefined],
  ['viewer', 'VOD', 1008, 'NO_PACKAGE'],
  ['viewer', 'VOD', 1009, undefined],
  ['viewer', 'VOD', 1091, 'DEVICE_MAX_LIMIT'],
  ['viewer', 'VOD', 1096, 'DUMMY_SCHEDULE'],
  ['viewer', 'LIVE', 999, 'NOT_FOUND'],
  ['iptv', 'LIVE', 14, undefined],
  ['iptv', 'VOD', 1008, undefined],
  ['freemium', 'LIVE', 14, 'BENEFIT_NO_PACKAGE'],
  ['freemium', 'VOD', 1001, 'BENEFIT_NO_PACKAGE'],
];

test('who may play what', async () => {
  for (const [account, service, id, code] of cases) {
    // A new client for every case starts without a user, so the sign-in of one row cannot leak
    // into a guest row.
    const client = await demo.openClient();
    if (account) await client.signIn(account);
    assert.equal(
      (await play(client, service, id)).errorCode,
      code,
      `${account ?? 'guest'} ${service} ${id}`,
    );
  }
});

test('the archive plays what has begun, and closes by the rules of the channel', async () => {
  const client = await demo.openClient();
  await client.signIn('viewer');
  const { catalogue, clock } = demo.backend;
  // Days are counted as whole numbers, so adding or subtracting 1 moves by one day. The back end's
  // clock is asked, as that is the one the catalogue must agree with.
  const yesterday = catalogue.dayOf(clock.now()) - 1;
  // Takes the last but one programme of the day. If the day has fewer than two, the id 0 is sent
  // instead.
  const codeOf = async (channel: number, day: number) =>
    (await play(client, 'ARCHIVE', catalogue.programmesOfDay(channel, day).at(-2)?.scheduleId ?? 0))
      .errorCode;
  assert.equal(await codeOf(1, yesterday), undefined);
  // Yesterday plus two is tomorrow, so this programme has not begun yet.
  assert.equal(await codeOf(1, yesterday + 2), 'NOT_AVAILABLE');
  // Yesterday minus three is four days back, which is too old for channel 4.
  assert.equal(await codeOf(4, yesterday - 3), 'NOT_AVAILABLE');
  assert.equal(await codeOf(10, yesterday), 'NOT_AVAILABLE');
  assert.equal(await codeOf(11, yesterday), 'DUMMY_SCHEDULE');
});

test('every address is a new one and leads to a stream, that of a recording too', async () => {
  const client = await demo.openClient();
  await client.signIn('viewer');
  const recordings: Json[] = (
    await client.get('/v2/television/recordings?platform=go&planned=false&lang=EN')
  ).items;
  const answers = [
    await play(client, 'LIVE', 5),
    await play(client, 'LIVE', 5),
    await play(client, 'DVR', recordings[0].id),
    await play(client, 'VOD', 1001),
  ];
  // The set drops equal addresses, so the two requests for the same channel must differ as well.
  assert.equal(new Set(answers.map(({ url }) => url)).size, answers.length);
  assert.equal(answers[0].timeshift, 600);
  // Fetched with the complete address, just as a player would, and not through `send`, which puts
  // its own origin in front.
  for (const { url } of answers) assert.match(await (await fetch(url)).text(), /^#EXTM3U/);
});

test('a search finds showings, films and recordings, whatever the case and accents', async () => {
  const client = await demo.openClient();
  await client.signIn('viewer');
  const search = (query: string, scope: string) =>
    client.get(`/v2/search?query=${encodeURIComponent(query)}&scope=${scope}&lang=EN`);
  // The term is sent in quotes with an asterisk at each end; the capitals and the accent must not
  // keep it from matching.
  const found = await search('"*HÁRBOUR*"', 'ALL');
  assert.equal(found.schedules.length, 4);
  assert.equal(found.movies.length, 1);
  assert.equal(found.recordings.length, 1);
  // After JavaScript has read the literal, the inner quotes are still escaped with a backslash, so
  // the server has to tell them from the outer pair.
  const quoted = await search('"*Lighthouse: \\"Last\\"*"', 'ALL');
  assert.deepEqual(
    quoted.movies.map(({ id }: Json) => id),
    [1011],
  );

  // The name is taken from a showing just found, so the cast search must have at least that one to
  // return.
  const [actor] = found.schedules[0].program.programRole.actors;
  const cast = await search(`"${actor.fullName}"`, 'CAST');
  assert.ok(cast.schedules.length > 0);
  assert.deepEqual((await search('"nobody at all"', 'CAST')).schedules, []);
});
