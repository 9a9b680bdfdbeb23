import sharp, { type Sharp } from 'sharp';
import { svgDocument } from './svg.ts';

/** A picture before it is turned into pixels. */
export interface Drawing {
  width: number;
  height: number;
  body: string;
  /** Width in pixels when nobody asks for another. */
  usualWidth: number;
  isTransparent?: boolean;
}

/** Fills the given size; what has another shape loses its edges. */
export function toPixels(drawing: Drawing, width: number, height: number): Sharp {
  const svg = svgDocument(width, height, drawing.body, [drawing.width, drawing.height]);
  const pixels = sharp(Buffer.from(svg));
  return drawing.isTransparent ? pixels : pixels.removeAlpha();
}
