/*
 * Checks streams through their one entry, handleStream, with a small catalogue held in memory and
 * a time passed in with the request, so no test waits or depends on the real clock. A test reads a
 * playlist, readList turns its text into numbers and names, and those names can serve as the next
 * requests. Where the bytes of a segment matter, findBox locates the field to compare. Segments
 * last four seconds, which many of the expected numbers rest on.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { MediaCatalogue, MediaProgramme } from '../types.ts';
import { findBox } from './boxes.ts';
import { handleStream } from './handleStream.ts';
import { loadTrack } from './loop.ts';

/**
 * Lies 1.5 seconds past a four-second boundary, so the tests meet a segment that has begun but is
 * not over.
 */
const NOW = Date.parse('2024-03-05T20:00:01.500Z');
const MINUTE = 60_000;
const MARK = `${NOW.toString(36)}-1-0`;

const broadcast = (scheduleId: number, start: number, minutes: number): MediaProgramme => {
  return {
    scheduleId,
    channelId: 1,
    title: 'Harbour',
    start,
    end: start + minutes * MINUTE,
    thumbnailsEnabled: true,
  };
};
/**
 * The first is long over and has 270 * 60 / 4 = 4050 segments; the second began 61 seconds ago,
 * which is 15 whole segments and one second; the third starts a millisecond after NOW.
 */
const PROGRAMMES = [
  broadcast(1, NOW - 400 * MINUTE, 270),
  broadcast(2, NOW - 61_000, 30),
  broadcast(3, NOW + 1, 30),
];

const LANGUAGES: Record<number, object> = { 1002: { dubbed: ['en'], subtitles: [] } };

const catalogue: MediaCatalogue = {
  channel: (id) => (id === 7 ? { id, name: 'News', liveWindowSeconds: 120 } : undefined),
  programme: (id) => PROGRAMMES.find((programme) => programme.scheduleId === id),
  film: (id) =>
    id === 1001 || id === 1002
      ? { id, title: 'Film', durationSeconds: 602, thumbnailsEnabled: true, ...LANGUAGES[id] }
      : undefined,
  recording: (id) => (id === 70001 ? { scheduleId: 2 } : undefined),
};

const open = (path: string, now = NOW) =>
  handleStream({ path, now, catalogue, query: new URLSearchParams(), baseUrl: '' });

async function read(path: string, now = NOW): Promise<string> {
  const answer = await open(path, now);
  assert.ok(answer, `${path} is missing`);
  return String(answer.body);
}

function readList(list: string) {
  // Takes the text after a tag up to the first comma or line end, so an EXTINF length comes
  // without what follows it. An absent tag gives an empty list, and first then becomes NaN.
  const values = (tag: string) =>
    [...list.matchAll(new RegExp(`^#${tag}:([^,\n]+)`, 'gm'))].map((found) => found[1] ?? '');
  return {
    first: Number(values('EXT-X-MEDIA-SEQUENCE')[0]),
    seconds: values('EXTINF').reduce((sum, length) => sum + Number(length), 0),
    moments: values('EXT-X-PROGRAM-DATE-TIME').map((moment) => Date.parse(moment)),
    files: list.split('\n').filter((line) => line && !line.startsWith('#')),
    isComplete: list.includes('#EXT-X-ENDLIST'),
  };
}

test('the live window moves with the clock, and only its segments are there', async () => {
  const folder = `/live/7/${MARK}/`;
  const before = readList(await read(`${folder}video-360.m3u8`));
  const after = readList(await read(`${folder}video-360.m3u8`, NOW + 8000));
  assert.equal(before.seconds, 120);
  assert.equal(after.first, before.first + 2);
  assert.equal(after.moments[0], before.moments[2], 'a segment keeps its moment');
  // The last moment is a start, so its four seconds are added: the window has to end in the past,
  // yet less than one segment ago.
  const end = (before.moments.at(-1) ?? 0) + 4000;
  assert.ok(end <= NOW && end > NOW - 4000, 'the list ends now');

  for (const file of [before.files[0], before.files.at(-1)]) assert.ok(await open(folder + file));
  // The window holds 120 / 4 = 30 segments, first to first + 29, so this is the next one to come.
  assert.equal(
    await open(`${folder}video-360/${before.first + 30}.m4s`),
    undefined,
    'not sent yet',
  );
  assert.equal(await open(`${folder}${before.files[0]}`, NOW + 5 * MINUTE), undefined, 'long gone');
  // MARK begins with NOW in base 36, so this request comes from a minute before its own mark.
  assert.equal(
    await open(`${folder}master.m3u8`, NOW - MINUTE),
    undefined,
    'the clock was set back',
  );
});

test('a programme on air grows until it is over', async () => {
  // Recording 70001 points at programme 2, so both folders have to give the same numbers.
  for (const folder of [`/archive/2/${MARK}/`, `/recording/70001/${MARK}/`]) {
    const early = readList(await read(`${folder}audio-en.m3u8`));
    const later = readList(await read(`${folder}audio-en.m3u8`, NOW + MINUTE));
    const over = readList(await read(`${folder}audio-en.m3u8`, NOW + 30 * MINUTE));
    // Only whole segments count: 61 seconds on air give 60, and a minute later 121 give 120.
    assert.deepEqual([early.first, early.seconds, early.isComplete], [0, 60, false]);
    assert.deepEqual([later.first, later.seconds, later.isComplete], [0, 120, false]);
    assert.deepEqual([over.first, over.seconds, over.isComplete], [0, 30 * 60, true]);
    assert.equal(early.moments[0], PROGRAMMES[1]?.start);
  }
  assert.equal(await open(`/archive/3/${MARK}/master.m3u8`), undefined, 'not begun');
  // One millisecond after the start no segment is over, yet at least three have to be listed.
  assert.ok(
    readList(await read(`/archive/3/${MARK}/video-180.m3u8`, NOW + 2)).files.length >= 3,
    'enough to start',
  );
});

test('every segment carries its own place in time, hours into a programme too', async () => {
  for (const name of ['video-180', 'video-720', 'audio-sk']) {
    const { timeScale } = loadTrack(name, 'coast');
    // 4049 is the last segment of programme 1 and starts 4049 * 4 = 16196 seconds into it.
    for (const index of [0, 5, 4049]) {
      const answer = await open(`/archive/1/${MARK}/${name}/${index}.m4s`);
      const bytes = answer?.body as Buffer;
      // The 12 skips 8 bytes of box header and 4 of version and flags.
      assert.equal(bytes.readUInt32BE(findBox(bytes, ['moof', 'mfhd']).start + 12), index + 1);
      const time = bytes.readBigUInt64BE(findBox(bytes, ['moof', 'traf', 'tfdt']).start + 12);
      assert.equal(Number(time), index * 4 * timeScale);
    }
  }
});

test('the last segment is cut to the length of the film', async () => {
  const list = readList(await read(`/film/1001/${MARK}/video-360.m3u8`));
  assert.equal(list.seconds, 602);
  const answer = await open(`/film/1001/${MARK}/${list.files.at(-1)}`);
  const bytes = answer?.body as Buffer;
  // 602 = 150 * 4 + 2 leaves two seconds for the last segment, and 50 samples fill them at 25 a
  // second.
  const samples = bytes.readUInt32BE(findBox(bytes, ['moof', 'traf', 'trun']).start + 12);
  assert.equal(samples, 50);
  // findBox throws when a box is missing, so the call itself is the check.
  assert.ok(findBox(bytes, ['moof', 'traf', 'free']), 'the boxes still fill their parent');
  assert.equal(readList(await read(`/trailer/1001/${MARK}/audio-sk.m3u8`)).seconds, 30);
});

test('the master playlist names what its stream has, and all of it is there', async () => {
  const cases = [
    { folder: `/live/7/${MARK}/`, sounds: 1, previews: false },
    { folder: `/archive/1/${MARK}/`, sounds: 2, previews: true },
    { folder: `/film/1001/${MARK}/`, sounds: 2, previews: true },
    { folder: `/film/1002/${MARK}/`, sounds: 1, texts: 0, previews: true },
  ];
  for (const { folder, sounds, texts = sounds, previews } of cases) {
    const master = await read(`${folder}master.m3u8`);
    assert.deepEqual(
      [...master.matchAll(/RESOLUTION=\d+x(\d+),FRAME/g)].map((found) => found[1]),
      ['180', '360', '720'],
    );
    assert.equal(master.match(/TYPE=AUDIO/g)?.length, sounds);
    assert.equal(master.match(/TYPE=SUBTITLES/g)?.length ?? 0, texts);
    assert.equal(master.includes('SUBTITLES="texts"'), texts > 0);
    assert.equal(master.includes('EXT-X-IMAGE-STREAM-INF'), previews);
    const lists = [...master.matchAll(/URI="([^"]+)"|^([\w-]+\.m3u8)$/gm)].map(
      (found) => found[1] ?? found[2],
    );
    for (const list of lists) {
      const { files } = readList(await read(folder + list));
      assert.ok(await open(folder + files.at(-1)), `${list} lists a missing file`);
    }
  }
});

test('subtitles tell what is playing and where', async () => {
  // The index times four gives the place: 35 * 4 = 140 seconds is 00:02:20. Live shows the clock
  // instead, an hour ahead of UTC: 20:59:56 starts the last whole segment before NOW.
  const cases = [
    [`/film/1001/${MARK}/subtitles-en/35.vtt`, 'Film 1001 00:02:20'],
    [`/archive/1/${MARK}/subtitles-sk/1800.vtt`, 'Programme 1 02:00:00'],
    [`/recording/70001/${MARK}/subtitles-sk/1.vtt`, 'Recording 70001 00:00:04'],
    [`/live/7/${MARK}/subtitles-sk/29.vtt`, 'Channel 7 20:59:56'],
  ] as const;
  for (const [path, text] of cases) assert.match(await read(path), new RegExp(`\n${text}\n$`));
});

test('addresses that name nothing are missing, never an error', async () => {
  const folder = `/film/1001/${MARK}/`;
  // Among them are names that JavaScript objects inherit, 400 digits that overflow to Infinity as
  // a number, paths that climb out of the folder, and known tracks with the wrong ending.
  const paths = [
    '',
    '/',
    '/film',
    '/film/1001',
    '/film/9/x/master.m3u8',
    '/film/-1/x/master.m3u8',
    '/film/1e3/x/master.m3u8',
    `/film/${'9'.repeat(400)}/x/master.m3u8`,
    '/nothing/1/x/master.m3u8',
    '/live/7/!/master.m3u8',
    '/live/7/-/master.m3u8',
    '/live/7/zzzzzzzzzzzzzzzzzzzz/master.m3u8',
    '/film/constructor/x/master.m3u8',
    `${folder}../../../package.json`,
    `${folder}video-1080.m3u8`,
    `${folder}video-360/-1.m4s`,
    `${folder}video-360/999999999.m4s`,
    `${folder}video-360/1.vtt`,
    `${folder}audio-de/1.m4s`,
    `${folder}video-360/..%2f1.m4s`,
    `${folder}__proto__.m3u8`,
    `${folder}subtitles-en/init.mp4`,
  ];
  for (const path of paths) assert.equal(await open(path), undefined, path);
});
