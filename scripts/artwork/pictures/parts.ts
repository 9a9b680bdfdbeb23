// Pieces that the pictures are put together from. All return SVG.
import sharp from 'sharp';
import {
  circle,
  linear,
  n,
  radial,
  rect,
  type Stop,
  svgDocument,
} from '../../../demo/media/art/svg.ts';
import { type Drawing, drawPoster, drawStill } from '../../../demo/media/pictures/artwork.ts';
import { textOutline, textWidth } from '../../../demo/media/pictures/fonts.ts';
import { drawChannelLogo } from '../../../demo/media/pictures/logos.ts';
import { COLOURS } from '../brand.ts';
import { glyphBody, ICON_FIELD } from '../iconSet.ts';

/**
 * Shared by everything drawn in one run and not reset between pictures, so two pieces in the same
 * picture cannot get the same id. The ids in a picture therefore depend on what was drawn before
 * it.
 */
let definitions = 0;

/** Puts a gradient, filter or clip before the shape that uses it. */
function defined(make: (id: string) => string, use: (url: string) => string): string {
  definitions += 1;
  const id = `part${definitions}`;
  return `<defs>${make(id)}</defs>${use(`url(#${id})`)}`;
}

type Direction = [number, number, number, number];

export const shaded = (stops: Stop[], draw: (fill: string) => string, direction?: Direction) =>
  defined((id) => linear(id, stops, direction), draw);

/**
 * The strength falls off in a curve instead of a straight line, which hides the rim of the circle:
 * a strength of 0.4 becomes 0.22 at 35% of the radius, 0.052 at 70% and 0 at the edge.
 */
export const glow = (x: number, y: number, r: number, colour: string, strength: number) =>
  defined(
    (id) =>
      radial(id, [
        [0, colour, strength],
        [0.35, colour, strength * 0.55],
        [0.7, colour, strength * 0.13],
        [1, colour, 0],
      ]),
    (fill) => circle(x, y, r, fill),
  );

/**
 * The transforms work from right to left: the art is scaled, then turned about its own zero point,
 * then moved. So x and y say where that zero point lands, and art that should turn about its
 * middle must be drawn around 0, 0.
 */
export const placed = (art: string, x: number, y: number, scale = 1, angle = 0) =>
  `<g transform="translate(${n(x)} ${n(y)}) rotate(${angle}) scale(${scale.toFixed(4)})">${art}</g>`;

export const icon = (
  name: string,
  x: number,
  y: number,
  size: number,
  colour: string = COLOURS.white,
) =>
  `<g color="${colour}">${placed(glyphBody(name), x - size / 2, y - size / 2, size / ICON_FIELD)}</g>`;

export function lettering(
  text: string,
  x: number,
  y: number,
  size: number,
  colour: string = COLOURS.white,
  align: 'left' | 'middle' | 'right' = 'left',
): string {
  // The outline starts at its left end, so the other alignments move it back by half or all of the
  // text's width: a text 80 wide, aligned to the middle of x = 500, starts at 460.
  const shift = { left: 0, middle: 0.5, right: 1 }[align] * textWidth(text, 'plain', size);
  return `<path d="${textOutline(text, 'plain', size, x - shift, y)}" fill="${colour}"/>`;
}

export const box = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  fill: string,
  more = '',
) => rect(x, y, w, h, fill, `rx="${n(r)}" ${more}`);

/**
 * The blurred box lies lower than its shape by 0.9 of the depth, as if lit from above. The
 * filter's region adds half the box's size on each side; a blur that is deep for a small box would
 * be cut off there.
 */
export const shadow = (x: number, y: number, w: number, h: number, r: number, depth: number) =>
  defined(
    (id) =>
      `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${n(depth)}"/></filter>`,
    (filter) => box(x, y + depth * 0.9, w, h, r, '#000000', `opacity=".62" filter="${filter}"`),
  );

/** Sharper than the place it fills, for pictures that are drawn turned or enlarged. */
const OVERSAMPLING = 1.25;

async function embedded(drawing: Drawing, width: number, height: number): Promise<string> {
  // A place of 244 by 137 is drawn with 305 by 171 pixels.
  const [w, h] = [Math.round(width * OVERSAMPLING), Math.round(height * OVERSAMPLING)];
  const svg = svgDocument(w, h, drawing.body, [drawing.width, drawing.height]);
  const pixels = sharp(Buffer.from(svg));
  const isClear = drawing.isTransparent;
  // JPEG has no transparency, so clear drawings have to become PNG.
  const data = await (isClear ? pixels.png() : pixels.jpeg({ quality: 94 })).toBuffer();
  return `data:image/${isClear ? 'png' : 'jpeg'};base64,${data.toString('base64')}`;
}

type Place = [x: number, y: number, width: number, height: number];

/**
 * `slice` fills the place and cuts off what sticks out when the proportions differ; the clip then
 * rounds the corners.
 */
async function framed(drawing: Drawing, [x, y, w, h]: Place, r: number): Promise<string> {
  const source = await embedded(drawing, w, h);
  return defined(
    (id) => `<clipPath id="${id}">${box(x, y, w, h, r, '#000')}</clipPath>`,
    (clip) =>
      `<g clip-path="${clip}"><image x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" preserveAspectRatio="xMidYMid slice" href="${source}"/></g>`,
  );
}

export type Show = readonly [title: string, genre: string];

export const still = ([title, genre]: Show, place: Place, r = 0) =>
  framed(drawStill({ title, genre, id: title }), place, r);

export const poster = ([title, genre]: Show, place: Place, r = 0) =>
  framed(drawPoster({ title, genre, id: title }), place, r);

export const channelLogo = (name: string, place: Place) => framed(drawChannelLogo(name), place, 0);
