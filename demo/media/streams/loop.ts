/*
 * Reads the looped mp4 files and cuts each into an init part and its fragments, noting where in a
 * fragment the numbers stand that makeSegment overwrites. Files are read synchronously on first
 * use and then stay in memory. The buffers are shared by all requests, so whoever writes into one
 * must copy it first.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { childBoxes, findBox } from './boxes.ts';

/** Every stream repeats a short, committed loop; its pictures tell one channel from the next. */
export const SEGMENT_SECONDS = 4;
const FILMS = ['coast', 'city', 'savannah', 'mountains'] as const;
export type FilmName = (typeof FILMS)[number];
/**
 * 1001 % 4 is 1, so id 1001 gets "city". The fallback serves ids that give no valid index, such as
 * a negative one.
 */
export const filmOf = (id: number): FilmName => FILMS[id % FILMS.length] ?? FILMS[0];
export const HEIGHTS = [180, 360, 720] as const;
export const PREVIEWS = { width: 256, height: 144, layout: '5x2', seconds: 2, sheetSeconds: 20 };

export interface LoopSegment {
  /** A movie fragment and its samples. */
  bytes: Buffer;
  sequenceAt: number;
  decodeTimeAt: number;
  trackRunAt: number;
}

export interface Track {
  init: Buffer;
  segments: LoopSegment[];
  timeScale: number;
  /** As in the CODECS attribute: "avc1.64001f". */
  codec: string;
  /** Bits a second of the largest segment. */
  bandwidth: number;
}

const tracks = new Map<string, Track>();

const fileOf = (name: string) => readFileSync(join(import.meta.dirname, '..', 'loop', name));

/** `name` is "video-360" or "audio-sk". All films have the same sound. */
export function loadTrack(name: string, film: FilmName): Track {
  // The path is also the cache key, so one sound is read once for all films, while each film has
  // its own pictures.
  const file = name.startsWith('video') ? `${film}/${name}.mp4` : `${name}.mp4`;
  let track = tracks.get(file);
  if (!track) {
    track = readTrack(fileOf(file));
    tracks.set(file, track);
  }
  return track;
}

const previews = new Map<FilmName, Buffer>();

export function loadPreviews(film: FilmName): Buffer {
  const known = previews.get(film) ?? fileOf(`${film}/previews.jpg`);
  previews.set(film, known);
  return known;
}

function readTrack(file: Buffer): Track {
  const boxes = childBoxes(file, 0, file.length);
  const fragments = boxes.filter((box) => box.type === 'moof');
  const firstFragment = fragments[0]?.start ?? file.length;
  // A fragment reaches from its "moof" to the next one, or to the end of the file, and so includes
  // the sample data in between.
  const segments = fragments.map((fragment, i) =>
    readSegment(file.subarray(fragment.start, fragments[i + 1]?.start ?? file.length)),
  );
  const init = file.subarray(0, firstFragment);
  const mediaHeader = findBox(init, ['moov', 'trak', 'mdia', 'mdhd']);
  // The peak counts, not the average: a largest segment of 500,000 bytes makes 1,000,000 bits a
  // second.
  const largest = Math.max(...segments.map((segment) => segment.bytes.length));
  return {
    init,
    segments,
    timeScale: init.readUInt32BE(mediaHeader.start + 20),
    codec: codecOf(init),
    bandwidth: Math.ceil((largest * 8) / SEGMENT_SECONDS),
  };
}

/**
 * Positions count from the start of the segment, not of the file. The 12 skips size, type, version
 * and flags, 4 + 4 + 4 bytes.
 */
function readSegment(bytes: Buffer): LoopSegment {
  return {
    bytes,
    sequenceAt: findBox(bytes, ['moof', 'mfhd']).start + 12,
    decodeTimeAt: findBox(bytes, ['moof', 'traf', 'tfdt']).start + 12,
    trackRunAt: findBox(bytes, ['moof', 'traf', 'trun']).start,
  };
}

function codecOf(init: Buffer): string {
  // After the four letters comes one version byte, then profile, compatibility and level: bytes 64
  // 00 1f become "avc1.64001f". A track without this box is taken for AAC sound.
  const configuration = init.indexOf('avcC');
  if (configuration < 0) return 'mp4a.40.2';
  return `avc1.${init.subarray(configuration + 5, configuration + 8).toString('hex')}`;
}
