/*
 * Tests picture answers from address to decoded bytes, then the queue and the cache on their own.
 * The picture tests go through handlePicture with a small made-up catalogue, and sharp reads the
 * results back. They need real drawing, so DEMO_PICTURES must not be "plain" when the modules
 * load.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import type { MediaCatalogue } from '../types.ts';
import { handlePicture } from './handlePicture.ts';
import { createPictureCache } from './pictureCache.ts';
import { createRenderQueue } from './renderQueue.ts';

/**
 * Names hold quotes, ampersands and tags to try the escaping. Channels end below 20, which makes
 * /logo/99 missing.
 */
const catalogue: MediaCatalogue = {
  channel: (id) =>
    id < 20 ? { id, name: 'Tom & "Jerry" <b>', liveWindowSeconds: 120 } : undefined,
  programme: (id) => ({
    scheduleId: id,
    channelId: 1,
    title: 'Žltý kôň & <script>',
    genre: 'Drama',
    start: 0,
    end: 1,
    thumbnailsEnabled: true,
  }),
  film: (id) => ({
    id,
    title: `Film ${id}`,
    genre: 'Thriller',
    durationSeconds: 600,
    thumbnailsEnabled: true,
  }),
  recording: () => undefined,
};

const draw = (path: string, query = '') =>
  handlePicture({ path, query: new URLSearchParams(query), baseUrl: '', now: 0, catalogue });

test('pictures come in the asked size, brought into bounds', async () => {
  // One given side yields the other by shape: 336 wide at 16:9 is 189 high. Both sides are taken
  // as they are, -5 rises to 16, and "abc" counts as not asked.
  const cases = [
    ['/programme/1.png', 'w=336', 336, 189],
    ['/programme/1-VERT.png', 'w=220', 220, 330],
    ['/film/1001-poster.png', 'h=507', 338, 507],
    ['/film/1001-preview.png', 'w=100&h=100', 100, 100],
    ['/film/1001-preview.png', 'w=-5', 16, 9],
    ['/film/1001-preview.png', 'w=abc', 960, 540],
    ['/film/1001-poster.png', 'h=999999999', 2560, 3840],
    ['/background/app-1920x1080.png', '', 1920, 1080],
    ['/notice/spring-portrait.png', '', 1080, 1920],
  ] as const;
  for (const [path, query, width, height] of cases) {
    const answer = await draw(path, query);
    assert.ok(answer, path);
    const picture = await sharp(answer.body as Uint8Array).metadata();
    assert.deepEqual([picture.width, picture.height], [width, height], `${path}?${query}`);
  }
});

test('logos are transparent, also as SVG with any name', async () => {
  const answer = await draw('/logo/7.png');
  const { channels } = await sharp(answer?.body as Uint8Array).stats();
  // The fourth channel is alpha; a minimum of 0 means some pixel is fully transparent.
  assert.equal(channels[3]?.min, 0);
  const vector = await draw('/logo/16.svg');
  assert.equal(vector?.headers['content-type'], 'image/svg+xml');
  assert.ok(
    await sharp(vector?.body as Uint8Array)
      .png()
      .toBuffer(),
  );
});

test('what is missing on purpose and hostile names give nothing', async () => {
  // Most fail the address pattern, by a missing ending, a foreign character or more than 80
  // characters; the others name an id that is no number or has no channel.
  const paths = [
    '/missing/a.png',
    '/',
    '/logo/99.png',
    '/logo/x.png',
    '/programme/abc.png',
    '/programme/../../a.png',
    '/programme/1',
    `/film/${'9'.repeat(300)}.png`,
    '/film/%00.png',
  ];
  for (const path of paths) assert.equal(await draw(path), undefined, path);
});

test('the queue shares work, limits it and leaves out what nobody waits for', async () => {
  const enqueue = createRenderQueue<string>();
  let running = 0;
  let most = 0;
  let runs = 0;
  const work = async () => {
    runs += 1;
    most = Math.max(most, ++running);
    await new Promise((resolve) => setTimeout(resolve, 2));
    running -= 1;
    return 'done';
  };
  const gone = new AbortController();
  // Twenty orders share ten keys, so the work runs ten times.
  const results = Array.from({ length: 20 }, (_, i) => enqueue(`picture ${i % 10}`, work));
  // Given up while it still waits, so its work must not add to the runs.
  const left = enqueue('left', work, gone.signal);
  gone.abort();
  assert.deepEqual(new Set(await Promise.all(results)), new Set(['done']));
  assert.equal(await left, undefined);
  assert.deepEqual([runs, most], [10, 4]);
  await assert.rejects(enqueue('broken', () => Promise.reject(new Error('no'))));
  assert.equal(await enqueue('broken', work), 'done', 'a failure does not stay');
});

test('the cache keeps what was used last', () => {
  // Room for two pictures of 4 bytes. Reading 'a' makes 'b' the oldest, and 'c' would bring 12
  // bytes, so 'b' leaves.
  const cache = createPictureCache(10);
  cache.set('a', new Uint8Array(4));
  cache.set('b', new Uint8Array(4));
  cache.get('a');
  cache.set('c', new Uint8Array(4));
  assert.deepEqual(
    ['a', 'b', 'c'].map((key) => cache.get(key)?.length),
    [4, undefined, 4],
  );
});
