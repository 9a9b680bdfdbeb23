/**
 * Streams: /{live|event|archive|recording|film|trailer}/{id}/{mark}/master.m3u8, the mark beginning with
 * the moment of the answer in ms, base 36. Pictures: see pictures/handlePicture.ts.
 */
export { handlePicture } from './pictures/handlePicture.ts';
export { handleStream } from './streams/handleStream.ts';
export { TRAILER_SECONDS } from './streams/timeline.ts';
export type * from './types.ts';
