/*
 * Holds the shows and the recurring objects that the scenes are composed of: bars, a round button
 * and a device with a lit screen. Each drawing function returns SVG text in the coordinates of its
 * caller, built from the basic pieces in `parts.ts`. Only `device` has to be awaited, because its
 * still is turned into pixels first.
 */
import { circle } from '../../../demo/media/art/svg.ts';
import { COLOURS } from '../brand.ts';
import { box, type Show, shaded, shadow, still } from './parts.ts';

/**
 * The wall of posters takes these in the order they stand here, followed by `MORE_SHOWS`; its
 * spacing counts on 19 in total.
 */
export const SHOWS = {
  match: ['Stadium Live', 'sport'],
  mountains: ['Tatra Summits', 'documentary'],
  castle: ['Ember Crown', 'fantasy'],
  road: ['The Cartographer', 'drama'],
  city: ['Night Express', 'thriller'],
  harbour: ['Harbour Lights', 'drama'],
  planet: ['Orbit Nine', 'science fiction'],
  village: ['Little Fox', 'children'],
  kitchen: ['Midnight Kitchen', 'cooking'],
  record: ['Velvet Room', 'music'],
  forest: ['Coral', 'nature'],
  news: ['Evening News', 'news'],
} as const satisfies Record<string, Show>;

/** Only their posters are seen. */
export const MORE_SHOWS: Show[] = [
  ['Salt and Snow', 'romance'],
  ['Ninth Signal', 'crime'],
  ['The Long Tide', 'documentary'],
  ['Paper Planes', 'comedy'],
  ['Iron Valley', 'western'],
  ['Blue Hour', 'romance'],
  ['Comet Club', 'science fiction'],
];

export const PANEL = '#1D1822';
export const LINE = '#FFFFFF';
export const bar = (x: number, y: number, w: number, h: number, fill: string, opacity = 1) =>
  box(x, y, w, h, h / 2, fill, `opacity="${opacity}"`);

/**
 * The knob sits on the end of the filled part: with x = 122, a width of 756 and a share of 0.62 it
 * is centred at 590.72.
 */
export const progress = (x: number, y: number, w: number, share: number, h = 8) =>
  bar(x, y, w, h, LINE, 0.28) +
  bar(x, y, w * share, h, COLOURS.accent) +
  circle(x + w * share, y + h / 2, h * 1.35, LINE);

/**
 * `art` is added as it is, so it must already be drawn around x, y.
 */
export const roundButton = (x: number, y: number, r: number, art: string) =>
  shadow(x - r, y - r, r * 2, r * 2, r, r * 0.28) +
  shaded(
    [
      [0, COLOURS.accentLight],
      [0.55, COLOURS.accent],
      [1, '#A80057'],
    ],
    (fill) => circle(x, y, r, fill),
    [0, 0, 0.6, 1],
  ) +
  art;

/** A device with its picture; the rim catches light from above. */
export async function device(
  show: Show,
  [x, y, w, h]: [number, number, number, number],
  r: number,
) {
  // The given rectangle is the screen; the rim is added outside it, 7.56 wide for a radius of 18.
  const rim = r * 0.42;
  const body = shaded(
    [
      [0, '#5A5362'],
      [0.1, '#2A2530'],
      [1, '#0C0A0E'],
    ],
    (fill) => box(x - rim, y - rim, w + rim * 2, h + rim * 2, r + rim, fill),
    [0, 0, 0.3, 1],
  );
  const edge = box(
    x - rim,
    y - rim,
    w + rim * 2,
    h + rim * 2,
    r + rim,
    'none',
    'stroke="#fff" stroke-opacity=".3" stroke-width="2"',
  );
  // Darkens the lower half of the still, so that controls laid over it stand out.
  const shade = shaded(
    [
      [0.5, '#000000', 0],
      [1, '#000000', 0.72],
    ],
    (fill) => box(x, y, w, h, r, fill),
  );
  return (
    shadow(x - rim, y - rim, w + rim * 2, h + rim * 2, r + rim, 30) +
    body +
    edge +
    (await still(show, [x, y, w, h], r)) +
    shade
  );
}
