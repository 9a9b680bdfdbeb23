import sharp from 'sharp'
import { svgDocument } from '../art/svg.ts'
import type { MediaRequest, MediaResponse } from '../types.ts'
import type { Drawing } from './artwork.ts'
import { createPictureCache } from './pictureCache.ts'
import { planPicture } from './planPicture.ts'
import { createRenderQueue } from './renderQueue.ts'

const SMALLEST = 16
const LARGEST = 3840
const CACHE_BYTES = 40 * 1024 * 1024
const QUALITY = 84
/** Above this width a picture fills the screen, and small losses show less than a long wait. */
const LARGE = 1400
const TYPES = { webp: 'image/webp', svg: 'image/svg+xml' }

// Many small pictures at once are faster with one thread each, and our own cache is enough.
sharp.concurrency(1)
sharp.cache(false)

const cache = createPictureCache(CACHE_BYTES)
const enqueue = createRenderQueue<Uint8Array>()

/**
 * `/{programme|film|series|logo|...}/{name}.png?w=&h=`, drawn in the asked size. The files are WebP
 * whatever the address ends in, except for ".svg". `/missing/...` is always missing.
 */
export async function handlePicture(request: MediaRequest): Promise<MediaResponse | undefined> {
  const plan = planPicture(request.path, request.catalogue)
  if (!plan) return undefined
  const [width, height] = ['w', 'h'].map((key) => readLength(request.query.get(key)))
  const key = `${plan.key} ${plan.isVector ? 'svg' : `${width}x${height}`}`
  let body = cache.get(key)
  if (!body) {
    const render = () => (plan.isVector ? renderVector(plan.draw()) : renderPixels(plan.draw(), width, height))
    body = await enqueue(key, render, request.signal)
    if (!body) return undefined
    cache.set(key, body)
  }
  const type = plan.isVector ? TYPES.svg : TYPES.webp
  return { status: 200, headers: { 'content-type': type, 'cache-control': 'public, max-age=600' }, body }
}

/** Any number is taken and brought into bounds; anything else counts as not asked for. */
function readLength(text: string | null): number | undefined {
  const value = Number(text || Number.NaN)
  return Number.isNaN(value) ? undefined : Math.round(Math.min(LARGEST, Math.max(SMALLEST, value)))
}

async function renderVector({ width, height, body }: Drawing): Promise<Uint8Array> {
  return Buffer.from(svgDocument(width, height, body))
}

async function renderPixels(drawing: Drawing, askedWidth?: number, askedHeight?: number): Promise<Uint8Array> {
  const shape = drawing.width / drawing.height
  const width = askedWidth ?? (askedHeight ? Math.min(LARGEST, Math.round(askedHeight * shape)) : drawing.usualWidth)
  const height = askedHeight ?? Math.max(1, Math.min(LARGEST, Math.round(width / shape)))
  const svg = svgDocument(width, height, drawing.body, [drawing.width, drawing.height])
  const picture = sharp(Buffer.from(svg))
  if (drawing.isTransparent) return picture.webp({ quality: 92, effort: 2 }).toBuffer()
  return picture.removeAlpha().webp({ quality: QUALITY, effort: width > LARGE ? 0 : 2 }).toBuffer()
}
