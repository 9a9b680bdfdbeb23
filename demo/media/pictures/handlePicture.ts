import type { MediaRequest, MediaResponse } from '../types.ts';
import { paint } from './painter.ts';
import { createPictureCache } from './pictureCache.ts';
import { makePlainPicture } from './plainPicture.ts';
import { planPicture } from './planPicture.ts';
import { createRenderQueue } from './renderQueue.ts';

const SMALLEST = 16;
const LARGEST = 3840;
const CACHE_BYTES = 40 * 1024 * 1024;
const ARE_PLAIN = process.env.DEMO_PICTURES === 'plain';

const cache = createPictureCache(CACHE_BYTES);
const enqueue = createRenderQueue<Uint8Array>();

/**
 * `/{programme|film|series|logo|...}/{name}.png?w=&h=`, drawn in the asked size. The files are WebP
 * whatever the address ends in, except for ".svg". `/missing/...` is always missing.
 */
export async function handlePicture(request: MediaRequest): Promise<MediaResponse | undefined> {
  const order = planPicture(request.path, request.catalogue);
  if (!order) return undefined;
  const width = readLength(request.query.get('w'));
  const height = readLength(request.query.get('h'));
  if (ARE_PLAIN) return makePlainPicture(width, height);
  const job = { order, ...(width && { width }), ...(height && { height }) };
  const key = JSON.stringify(job);
  let body = cache.get(key);
  if (!body) {
    body = await enqueue(key, () => paint(job), request.signal);
    if (!body) return undefined;
    cache.set(key, body);
  }
  const type = order.isVector ? 'image/svg+xml' : 'image/webp';
  return {
    status: 200,
    headers: { 'content-type': type, 'cache-control': 'public, max-age=600' },
    body,
  };
}

/** Any number is taken and brought into bounds; anything else counts as not asked for. */
function readLength(text: string | null): number | undefined {
  const value = Number(text || Number.NaN);
  return Number.isNaN(value) ? undefined : Math.round(Math.min(LARGEST, Math.max(SMALLEST, value)));
}
