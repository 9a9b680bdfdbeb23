/*
 * Runs the `/kit` routes against one demo server with the 'default' catalogue, which all tests
 * here share and the `after` hook closes. `get` keeps only the body of a reply, so a test that
 * needs the status calls `demo.send` itself. Nothing resets the back end between tests: the
 * purchase made in one of them is still there for those that follow.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { type Json, startDemo } from './startDemo.ts';

const demo = await startDemo('default');
after(() => demo.close());

const get = async (path: string) => (await demo.send('GET', `/kit${path}`)).body;

test('everything in the rows has a page of its own, and plays unless it is still to come', async () => {
  const { hero, sections } = await get('/home');
  // A title that stands in several sections is checked once for each place it appears in.
  const assets: Json[] = [hero, ...sections.flatMap(({ items }: Json) => items)];
  assert.ok(assets.length > 100);
  for (const { type, id, title, start } of assets) {
    const where = `${type} ${id}`;
    assert.equal((await get(`/assets/${type}/${id}`)).title, title, where);
    // Without a `start` the comparison is `undefined > number`, which is false, so a title with no
    // start time counts as playable.
    const isPlayable = !['series', 'podcast'].includes(type) && !(start > Date.now());
    if (!isPlayable) continue;
    const { url, refusal } = await get(`/streams/${type}/${id}`);
    // A refusal is a valid answer here; only an answer without one has to lead to a stream.
    if (refusal) continue;
    // `send` puts the server's own origin in front, so just the path of the full address is passed
    // on.
    const stream = await demo.send('GET', new URL(url).pathname);
    assert.equal(stream.status, 200, where);
  }
});

test('seasons and episodes come in order; a podcast has them, a series to come has none', async () => {
  const seasons: Json[] = await get('/series/701/seasons');
  const numbers = seasons.map(({ episodes }) => episodes.map((one: Json) => one.episodeNumber));
  assert.deepEqual(numbers, [
    [1, 2, 3, 4, 5, 6, 7, 8],
    [1, 2, 3],
    [1, 2, 3],
  ]);
  const [first] = (await get('/series/podcast-706/seasons'))[0].episodes;
  assert.equal(first.seriesType, 'podcast');
  assert.deepEqual(await get('/series/series-soon/seasons'), []);
});

test('the player gets what its overlay needs: credits, six channels, an event without a window', async () => {
  const read = async (url: string) => (await demo.send('GET', new URL(url).pathname)).body;
  const episode = await get('/assets/episode/701010001');
  const { timeline } = await get('/streams/episode/701010001');
  assert.equal(timeline[0].type, 'credits');
  // The timeline counts in thousandths of the unit of `duration`: a duration of 1500 must give an
  // end of 1500000.
  assert.equal(timeline[0].end, episode.duration * 1000);

  const film = await get('/streams/movie/1015');
  // The dot does not match a line break, so the language and the channels must stand on the same
  // line of the playlist.
  assert.match(await read(film.url), /LANGUAGE="en".*CHANNELS="6"/);
  const event = await get('/streams/live_event/event-7');
  const list = await read(event.url.replace('master', 'video-360'));
  // At most seven segments may be listed: 7 * 4 = 28 passes, 8 * 4 = 32 does not.
  assert.ok([...list.matchAll(/#EXTINF/g)].length * 4 < 30);
});

test('a film that must be bought is open to its buyer only', async () => {
  const ask = (login: string) => get(`/purchases/1018?login=${login}`);
  assert.deepEqual(await ask('viewer'), { isPurchased: false });
  await demo.send('POST', '/kit/users/viewer/purchases/1018');
  assert.deepEqual(await ask('viewer'), { isPurchased: true });
  assert.deepEqual(await ask('full'), { isPurchased: false });
});

test('a wrong password lets nobody in, and a wrong PIN opens nothing', async () => {
  const signIn = (password: string) =>
    demo.send('POST', '/kit/sign-in', { login: 'viewer', password });
  assert.equal((await signIn('wrong')).status, 401);
  assert.equal((await signIn('viewer-pass')).body.id, 'viewer');
  const check = async (pin: string) =>
    (await demo.send('POST', '/kit/users/viewer/pin', { pin })).body.isPinCodeValid;
  // The wrong PIN goes first, so this also shows that one failed try does not block the right one.
  assert.deepEqual([await check('4321'), await check('1234')], [false, true]);
});
