import { type LoopSegment, SEGMENT_SECONDS, type Track } from './loop.ts';

const TRACK_RUN_HEADER = 12;
const SAMPLE_FIELDS = [0x100, 0x200, 0x400, 0x800];

/** Segment `index` of a stream: the loop's turn, with its own place in time written into it. */
export function makeSegment(track: Track, index: number, seconds = SEGMENT_SECONDS): Buffer {
  const source = track.segments[index % track.segments.length] as LoopSegment;
  const bytes = Buffer.from(source.bytes);
  bytes.writeUInt32BE((index + 1) >>> 0, source.sequenceAt);
  bytes.writeBigUInt64BE(BigInt(index * SEGMENT_SECONDS * track.timeScale), source.decodeTimeAt);
  if (seconds < SEGMENT_SECONDS) shorten(bytes, source.trackRunAt, seconds / SEGMENT_SECONDS);
  return bytes;
}

/**
 * Keeps the first samples only. The room of the dropped ones becomes a "free" box, so no offset in
 * the file changes, and their data stays behind unread.
 */
function shorten(bytes: Buffer, at: number, share: number) {
  const flags = bytes.readUInt32BE(at + 8) & 0xffffff;
  const count = bytes.readUInt32BE(at + TRACK_RUN_HEADER);
  const sampleSize = 4 * SAMPLE_FIELDS.filter((field) => flags & field).length;
  const kept = Math.max(1, Math.round(count * share));
  const dropped = (count - kept) * sampleSize;
  if (dropped < 8) return;
  const size = bytes.readUInt32BE(at);
  bytes.writeUInt32BE(size - dropped, at);
  bytes.writeUInt32BE(kept, at + TRACK_RUN_HEADER);
  bytes.writeUInt32BE(dropped, at + size - dropped);
  bytes.write('free', at + size - dropped + 4, 'latin1');
}
