import sharp from 'sharp';
import { type Drawing, toPixels } from '../../../artwork/drawing/render.ts';
import { svgDocument } from '../../../artwork/drawing/svg.ts';
import { drawOrder } from './drawOrder.ts';
import type { PictureOrder } from './planPicture.ts';

const LARGEST = 3840;
const QUALITY = 84;
/** Above this width a picture fills the screen, and small losses show less than a long wait. */
const LARGE = 1400;

// Many small pictures at once are faster with one thread each; handlePicture keeps the results.
sharp.concurrency(1);
sharp.cache(false);

export interface PaintJob {
  order: PictureOrder;
  width?: number;
  height?: number;
}

export async function renderPicture({ order, width, height }: PaintJob): Promise<Uint8Array> {
  const drawing = drawOrder(order);
  if (order.isVector) return Buffer.from(svgDocument(drawing.width, drawing.height, drawing.body));
  return renderPixels(drawing, width, height);
}

function renderPixels(
  drawing: Drawing,
  askedWidth?: number,
  askedHeight?: number,
): Promise<Uint8Array> {
  const shape = drawing.width / drawing.height;
  const inBounds = (length: number) => Math.max(1, Math.min(LARGEST, Math.round(length)));
  const width = askedWidth ?? inBounds(askedHeight ? askedHeight * shape : drawing.usualWidth);
  const height = askedHeight ?? inBounds(width / shape);
  const picture = toPixels(drawing, width, height);
  if (drawing.isTransparent) return picture.webp({ quality: 92, effort: 2 }).toBuffer();
  return picture.webp({ quality: QUALITY, effort: width > LARGE ? 0 : 2 }).toBuffer();
}
