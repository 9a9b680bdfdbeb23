import type { MediaResponse } from '../types.ts';

const USUAL = { width: 640, height: 360 };

/**
 * One colour in the asked size. Drawing takes a processor for a moment each time, and on a busy
 * machine a page full of pictures keeps the other requests of a test waiting until they give up.
 */
export function makePlainPicture(width = USUAL.width, height = USUAL.height): MediaResponse {
  const size = `width="${width}" height="${height}"`;
  return {
    status: 200,
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=600' },
    body: `<svg xmlns="http://www.w3.org/2000/svg" ${size}><rect ${size} fill="#2b3a55"/></svg>`,
  };
}
