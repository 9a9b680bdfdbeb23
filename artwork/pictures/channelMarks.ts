/*
 * Draws small two-colour symbols as SVG strings and ties words of a channel name to them.
 * drawChannelLogo tests the full name against MARK_OF_WORD and falls back to a hashed pick from
 * ABSTRACT; the key it finds then selects a function in MARKS. The first match wins, so the order
 * of the word table matters: "World News" gets bars, because the news line stands before the world
 * line. A mark knows nothing of its final place or size, which the caller sets.
 */
import { circle, n, path, polygon, rect } from '../drawing/svg.ts';

/** Marks of 100 x 100 around 0,0. */
export type Mark = (colour: string, second: string) => string;

/**
 * Turns copies around 0,0 in equal steps and hands each its index, so that a caller can alternate
 * colours. A count of 6 gives steps of 60 degrees, and an even count keeps the last copy different
 * from the first one beside it.
 */
const spin = (count: number, draw: (i: number) => string) =>
  Array.from(
    { length: count },
    (_, i) => `<g transform="rotate(${n((i * 360) / count)})">${draw(i)}</g>`,
  ).join('');

/**
 * The Record type makes the keys plain strings to the compiler, so it does not notice a key in
 * MARK_OF_WORD or ABSTRACT that has no entry here. Check both lists by hand when renaming a mark.
 */
export const MARKS: Readonly<Record<string, Mark>> = {
  // The whole shape comes first in one colour, then its part below y = 0 is painted over it in the
  // other.
  play: (a, b) =>
    `${path('M-50-42C-50-50-42-54-34-50L44-8C52-4 52 4 44 8L-34 50C-42 54-50 50-50 42Z', a)}${path('M-50 0L44-8C52-4 52 4 44 8L-34 50C-42 54-50 50-50 42Z', b)}`,
  petals: (a, b) => spin(6, (i) => path('M0-6C-20-22-18-44 0-50 18-44 20-22 0-6Z', i % 2 ? a : b)),
  // Each t repeats the curve with its control point mirrored, so four pieces of 24 swing up and
  // down from -48 to 48.
  waves: (a, b) =>
    [-26, 0, 26]
      .map(
        (y, i) =>
          `<path d="M-48 ${y}q12-22 24 0t24 0 24 0 24 0" fill="none" stroke="${i === 1 ? b : a}" stroke-width="13" stroke-linecap="round"/>`,
      )
      .join(''),
  // The radii lie 17 apart and the strokes are 12 wide, which leaves gaps of 5.
  arcs: (a, b) =>
    [48, 31, 14]
      .map(
        (r, i) =>
          `<path d="M${-r} 26A${r} ${r} 0 0 1 ${r} 26" fill="none" stroke="${i === 1 ? b : a}" stroke-width="12" stroke-linecap="round"/>`,
      )
      .join(''),
  ball: (a, b) =>
    `${circle(0, 0, 50, a)}<path d="M-46-18C-10-8 20 14 34 37M-18-46C-8-10 14 20 46 20" fill="none" stroke="${b}" stroke-width="9"/>`,
  peaks: (a, b) =>
    polygon(
      [
        [-52, 42],
        [-14, -36],
        [24, 42],
      ],
      a,
    ) +
    polygon(
      [
        [-6, 42],
        [24, -10],
        [54, 42],
      ],
      b,
    ),
  // A stroke of 10 on a radius of 45 puts the outer edge at 50, the limit of a mark.
  compass: (a, b) =>
    `<circle r="45" fill="none" stroke="${a}" stroke-width="10"/>${polygon(
      [
        [-10, 10],
        [22, -28],
        [10, 10],
      ],
      b,
    )}${polygon(
      [
        [-10, -10],
        [-22, 28],
        [10, 10],
      ],
      a,
    )}`,
  leaf: (a, b) =>
    `${path('M-40 44C-54-20-10-52 48-48 52 10 20 54-40 44Z', a)}<path d="M-44 50C-20 10 4-10 28-26" fill="none" stroke="${b}" stroke-width="8" stroke-linecap="round"/>`,
  smile: (a, b) =>
    `${circle(0, 0, 50, a)}${circle(-17, -12, 7, b)}${circle(17, -12, 7, b)}<path d="M-25 12Q0 40 25 12" fill="none" stroke="${b}" stroke-width="9" stroke-linecap="round"/>`,
  // Ten corners, 36 degrees apart, alternate between radius 52 and 23, starting at the top. The
  // stroke in the fill colour is there for its round joins, which soften the tips.
  star: (a, b) =>
    polygon(
      Array.from(
        { length: 10 },
        (_, i) =>
          [
            Math.sin((i * Math.PI) / 5) * (i % 2 ? 23 : 52),
            -Math.cos((i * Math.PI) / 5) * (i % 2 ? 23 : 52),
          ] as [number, number],
      ),
      a,
      `stroke="${a}" stroke-width="6" stroke-linejoin="round"`,
    ) + circle(0, 0, 9, b),
  house: (a, b) =>
    `${path('M-48 0L0-46 48 0V8H36V46H-36V8H-48Z', a)}${path('M-10 46V18C-10 6 10 6 10 18V46Z', b)}`,
  column: (a, b) =>
    `${path('M-48-24L0-50 48-24V-16H-48Z', a)}${[-34, -7, 20].map((x) => rect(x, -8, 14, 42, b)).join('')}${rect(-48, 38, 96, 12, a)}`,
  mask: (a, b) =>
    `${path('M-46-40H46C50 20 30 50 0 50S-50 20-46-40Z', a)}<path d="M-28-14q10-12 20 0M8-14q10-12 20 0M-20 14Q0 34 20 14" fill="none" stroke="${b}" stroke-width="8" stroke-linecap="round"/>`,
  record: (a, b) => `${circle(0, 0, 50, a)}${circle(0, 0, 20, b)}${circle(0, 0, 6, a)}`,
  // The outer arc takes the long way round, and the inner one comes back bulging to the same side,
  // which leaves a crescent.
  moon: (a, b) =>
    `${path('M14-50A50 50 0 1 0 46 24 40 40 0 0 1 14-50Z', a)}${circle(34, -24, 8, b)}`,
  // Subtracting the height from 46 stands all bars on one base line: the second starts at 46 - 92
  // = -46.
  bars: (a, b) =>
    [42, 92, 64, 78]
      .map((height, i) => rect(i * 24 - 42, 46 - height, 16, height, i % 2 ? b : a, 'rx="5"'))
      .join(''),
  speech: (a, b) =>
    `${path('M-50-40H34C44-40 50-34 50-24V12C50 22 44 28 34 28H-4L-28 50V28H-34C-44 28-50 22-50 12Z', a)}${[-26, 0, 26].map((x) => circle(x, -6, 7, b)).join('')}`,
  loop: (a, b) =>
    `<path d="M-4 0C-20 26-50 24-50 0S-20-26-4 0" fill="none" stroke="${a}" stroke-width="15"/><path d="M-4 0C14 26 46 24 46 0S14-26-4 0" fill="none" stroke="${b}" stroke-width="15"/>`,
  drum: (a, b) =>
    `${rect(-42, -26, 84, 62, a, 'rx="10"')}${path('M-42-14L-21 24 0-14 21 24 42-14', 'none', `stroke="${b}" stroke-width="7"`)}${rect(-46, -36, 92, 15, b, 'rx="7"')}`,
  one: (a) =>
    `${circle(0, 0, 50, a)}${path('M-15-14L9-30V32', 'none', 'stroke="#ffffff" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"')}`,
  two: (a) =>
    `${circle(0, 0, 50, a)}${path('M-19-12C-18-36 21-36 20-11 19 6-6 14-20 29H21', 'none', 'stroke="#ffffff" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"')}`,
  lens: (a, b) => spin(6, (i) => path('M-6-48A48 48 0 0 1 38-30L6-10Z', i % 2 ? a : b)),
};

/** By a word of the name; houses with many channels differ by it. */
export const MARK_OF_WORD: readonly (readonly [RegExp, keyof typeof MARKS])[] = [
  [/^first$/i, 'one'],
  [/^second$/i, 'two'],
  [/sport|arena|motor/i, 'ball'],
  [/children|junior|soldier|family/i, 'smile'],
  [/news|info|regio/i, 'bars'],
  [/world|compass/i, 'compass'],
  [/travel|peaks/i, 'peaks'],
  [/nature|wild|garden/i, 'leaf'],
  [/film|cinema|kino/i, 'lens'],
  [/music|vinyl/i, 'record'],
  [/folk/i, 'drum'],
  [/late|quiet|crime/i, 'moon'],
  [/history|chronos/i, 'column'],
  [/home|hearth/i, 'house'],
  [/comedy|giggle|members/i, 'mask'],
  [/talk|plaza|direct/i, 'speech'],
  [/loop/i, 'loop'],
  [/shorts|box/i, 'play'],
  [/extra|gold/i, 'star'],
  [/series/i, 'petals'],
];
/**
 * The pick is a remainder by the length of this list, so adding, removing or moving an entry gives
 * existing channels other marks.
 */
export const ABSTRACT = ['play', 'petals', 'waves', 'arcs', 'peaks', 'lens', 'star'] as const;
