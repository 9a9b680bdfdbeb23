/**
 * Draws and encodes the loop that all demo streams repeat, into ../loop. Needs `ffmpeg` on the
 * machine; run it by hand after changing the picture or the music: node demo/media/film/makeLoop.ts
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { drawFrame } from './drawFrame.ts';
import { composeLoop, LOOP_SECONDS, SAMPLE_RATE } from './sound.ts';

const FRAME_RATE = 25;
const FRAMES = LOOP_SECONDS * FRAME_RATE;
const SEGMENT_SECONDS = 4;
/** Drawn side by side; more only fills the memory. */
const DRAWN_AT_ONCE = 4;
const AAC_FRAME = 1024;
const PREVIEWS = { width: 256, height: 144, columns: 5, count: 10 };
const HEIGHTS = [
  { height: 180, quality: 25 },
  { height: 360, quality: 25 },
  { height: 720, quality: 24.5 },
];
const target = join(import.meta.dirname, '..', 'loop');
const FRAGMENTS = ['-movflags', '+frag_keyframe+empty_moov+default_base_moof+skip_trailer'];

async function run(
  args: string[],
  feed: (write: (data: Uint8Array) => Promise<void>) => Promise<void>,
) {
  const encoder = spawn('ffmpeg', ['-y', '-loglevel', 'error', ...args], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const closed = once(encoder, 'close');
  await feed(async (data) => {
    if (!encoder.stdin.write(data)) await once(encoder.stdin, 'drain');
  });
  encoder.stdin.end();
  const [code] = await closed;
  if (code !== 0) throw new Error(`ffmpeg ended with ${code}`);
}

async function makePictures() {
  const raw = ['-f', 'rawvideo', '-pix_fmt', 'rgb24', '-s', '1280x720', '-r', String(FRAME_RATE)];
  const outputs = HEIGHTS.flatMap(({ height, quality }) => [
    ...[
      '-map',
      '0:v',
      '-vf',
      `scale=-2:${height}:flags=lanczos:out_color_matrix=bt709,format=yuv420p`,
    ],
    ...['-c:v', 'libx264', '-preset', 'veryslow', '-tune', 'animation', '-profile:v', 'high'],
    // Without B-frames decode and display times agree, so a segment can be cut at any frame.
    ...[
      '-crf',
      String(quality),
      '-bf',
      '0',
      '-refs',
      '3',
      '-g',
      '100',
      '-x264-params',
      'aq-mode=3:aq-strength=1.1',
      '-keyint_min',
      '100',
      '-sc_threshold',
      '0',
    ],
    ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
    ...['-video_track_timescale', '12800', '-use_editlist', '0', ...FRAGMENTS],
    join(target, `video-${height}.mp4`),
  ]);
  await run([...raw, '-i', '-', ...outputs], async (write) => {
    for (let first = 0; first < FRAMES; first += DRAWN_AT_ONCE) {
      const batch = Array.from({ length: DRAWN_AT_ONCE }, (_, i) =>
        sharp(Buffer.from(drawFrame((first + i) / FRAMES, 1280)))
          .removeAlpha()
          .raw()
          .toBuffer(),
      );
      for (const frame of await Promise.all(batch)) await write(frame);
    }
  });
}

/** The AAC frames of an ADTS stream. */
function* splitFrames(stream: Buffer): Generator<Buffer> {
  for (let at = 0; at < stream.length; ) {
    const length = ((stream.readUInt32BE(at + 3) & 0x3ffe000) >>> 13) as number;
    yield stream.subarray(at, at + length);
    at += length;
  }
}

async function makeSound(language: 'sk' | 'en', folder: string) {
  const loop = composeLoop(language);
  const bytes = new Uint8Array(loop.buffer);
  const threeTimes = join(folder, `${language}.aac`);
  const raw = ['-f', 'f32le', '-ar', String(SAMPLE_RATE), '-ac', '2', '-i', '-'];
  await run([...raw, '-c:a', 'aac', '-b:a', '64k', '-f', 'adts', threeTimes], async (write) => {
    for (let i = 0; i < 3; i++) await write(bytes);
  });
  // The middle one of three loops was encoded with its neighbours around it, so it can follow
  // itself. The encoder starts with one frame of silence: skip that too.
  const perLoop = (LOOP_SECONDS * SAMPLE_RATE) / AAC_FRAME;
  const frames = [...splitFrames(await readFile(threeTimes))].slice(perLoop + 1, 2 * perLoop + 1);
  const middle = join(folder, `${language}-middle.aac`);
  await writeFile(middle, Buffer.concat(frames));
  const cut = ['-frag_duration', String(SEGMENT_SECONDS * 1_000_000), '-use_editlist', '0'];
  const copy = ['-f', 'aac', '-i', middle, '-c', 'copy', '-bsf:a', 'aac_adtstoasc', ...cut];
  // The decoder's settings are known from the first frame on: the header has to wait for it.
  const plain = ['-movflags', '+delay_moov+default_base_moof+skip_trailer'];
  await run([...copy, ...plain, join(target, `audio-${language}.mp4`)], async () => {});
}

async function makePreviews() {
  const { width, height, columns, count } = PREVIEWS;
  const tiles = await Promise.all(
    Array.from({ length: count }, async (_, i) => ({
      input: await sharp(Buffer.from(drawFrame((i + 0.5) / count, 1280)))
        .resize(width)
        .png()
        .toBuffer(),
      left: (i % columns) * width,
      top: Math.floor(i / columns) * height,
    })),
  );
  const size = { width: width * columns, height: (height * count) / columns };
  await sharp({ create: { ...size, channels: 3, background: '#000000' } })
    .composite(tiles)
    .jpeg({ quality: 78, mozjpeg: true })
    .toFile(join(target, 'previews.jpg'));
}

const folder = await mkdtemp(join(tmpdir(), 'demo-loop-'));
try {
  await Promise.all([
    makePictures(),
    makePreviews(),
    makeSound('sk', folder),
    makeSound('en', folder),
  ]);
} finally {
  await rm(folder, { recursive: true });
}
