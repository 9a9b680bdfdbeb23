/*
 * Draws logos for channels, wordmarks and small package badges as SVG bodies, with the text turned
 * into outlines. Hashes of the names choose colours, faces, fallback marks and layouts, so a name
 * looks the same each time without any stored table. fitWord settles the size of a text before
 * anything is placed, because the layouts centre themselves on the width it returns; drawWord then
 * paints the result.
 */
import { BRAND } from '../drawing/brand.ts';
import { darken, lighten, mix } from '../drawing/colour.ts';
import { type FontName, textOutline, textWidth } from '../drawing/fonts.ts';
import { hashText } from '../drawing/random.ts';
import type { Drawing } from '../drawing/render.ts';
import { at, linear, path, rect } from '../drawing/svg.ts';
import { ABSTRACT, MARK_OF_WORD, MARKS, type Mark } from './channelMarks.ts';

const WIDTH = 480;
const HEIGHT = 270;
const MIDDLE = HEIGHT / 2;

/** Bright enough for the dark pages, strong enough for white letters on top. */
const COLOURS = [
  '#ff5a4f',
  '#ff8a1f',
  '#f5b400',
  '#3ecf8e',
  '#16b8a6',
  '#2aa8ff',
  '#4c7dff',
  '#8b6cff',
  '#d65cf0',
  '#ff4f8b',
] as const;

/**
 * Spacing is relative to the size of the letters: fitWord passes the same value when it measures
 * at size 1 and at the final size.
 */
const FACES: readonly { font: FontName; upperCase: boolean; spacing: number }[] = [
  { font: 'heavy', upperCase: false, spacing: -0.02 },
  { font: 'plain', upperCase: true, spacing: 0.06 },
  { font: 'tall', upperCase: true, spacing: 0.03 },
  { font: 'round', upperCase: false, spacing: 0 },
  { font: 'plain', upperCase: false, spacing: -0.01 },
];
const HEAVY = { font: 'heavy', upperCase: false, spacing: -0.03 } as const;
const BADGE = 120;

const pickColour = (name: string) => COLOURS[hashText(name) % COLOURS.length] as string;

/** Height of capitals as a share of the size. */
const CAPITALS = 0.7;

/**
 * A text already fitted: in capitals if the face asks for them, with the width it takes at this
 * size.
 */
interface Word {
  text: string;
  font: FontName;
  spacing: number;
  size: number;
  width: number;
}

/**
 * Measures the text at size 1 and divides the room by that, relying on widths that grow evenly
 * with the size. A text 4 wide at size 1 gets 314 / 4 = 78.5 in a room of 314, while a short one
 * stops at the largest size.
 */
function fitWord(text: string, face: (typeof FACES)[number], width: number, largest: number): Word {
  const { font, spacing } = face;
  const shown = face.upperCase ? text.toUpperCase() : text;
  const size = Math.min(largest, width / textWidth(shown, font, 1, spacing));
  return { text: shown, font, spacing, size, width: textWidth(shown, font, size, spacing) };
}

/**
 * Letters stand on their base line, so it is set half a capital below the middle: 35 units at size
 * 100.
 */
const drawWord = ({ text, font, size, spacing }: Word, x: number, middle: number, fill: string) =>
  path(textOutline(text, font, size, x, middle + (size * CAPITALS) / 2, spacing), fill);

/** A channel's logo: its mark and its name, on transparent ground. */
export function drawChannelLogo(name: string): Drawing {
  const [brand = name, ...rest] = name.split(' ');
  // Only the first word is hashed, so channels of one house share colours and face, and differ by
  // the mark their other words call for.
  const seed = hashText(brand);
  const colour = COLOURS[seed % COLOURS.length] as string;
  // The step is 2 to 4 places, so the second colour is never the first nor its neighbour in the
  // list. Seed 17 gives index 7 and then (17 + 2 + 2) % 10 = 1.
  const second = COLOURS[(seed + 2 + (seed % 3)) % COLOURS.length] as string;
  // The shifts here and below read other bits of the hash, so face, mark and layout do not simply
  // follow the colour.
  const face = FACES[(seed >>> 4) % FACES.length] as (typeof FACES)[number];
  const symbol =
    MARK_OF_WORD.find(([word]) => word.test(name))?.[1] ??
    (ABSTRACT[(seed >>> 8) % ABSTRACT.length] as string);
  const mark = MARKS[symbol] as Mark;
  // A name of several words must use layout 0, the only one that draws the suffix.
  const layout = rest.length ? 0 : (seed >>> 11) % 3;
  const draw = [besideMark, underMark, inBadge][layout] as typeof besideMark;
  const body = draw({ brand, suffix: rest.join(' '), mark, colour, second, face });
  return { width: WIDTH, height: HEIGHT, body, usualWidth: WIDTH, isTransparent: true };
}

interface LogoParts {
  brand: string;
  suffix: string;
  mark: Mark;
  colour: string;
  second: string;
  face: (typeof FACES)[number];
}

/**
 * Marks are 100 wide, hence the division: a size of 84 becomes a scale of 0.84.
 */
const put = (mark: string, x: number, y: number, size: number) => at(x, y, size / 100, mark);

function besideMark({ brand, suffix, mark, colour, second, face }: LogoParts): string {
  const size = 124;
  const gap = 26;
  // Leaves 314 for the words. Even when one fills that room, 8 units stay free at each side.
  const room = WIDTH - size - gap - 16;
  const first = fitWord(brand, face, room, suffix ? 92 : 112);
  const below = suffix
    ? fitWord(suffix, { font: 'plain', upperCase: false, spacing: 0.01 }, room, 58)
    : undefined;
  // Centres mark and text as one group, measured by the wider of the two lines.
  const left = (WIDTH - size - gap - Math.max(first.width, below?.width ?? 0)) / 2;
  const x = left + size + gap;
  return (
    put(mark(colour, second), left + size / 2, MIDDLE, size) +
    drawWord(first, x, below ? MIDDLE - 31 : MIDDLE, '#ffffff') +
    (below ? drawWord(below, x + 2, MIDDLE + 40, lighten(colour, 0.25)) : '')
  );
}

function underMark({ brand, mark, colour, second, face }: LogoParts): string {
  const word = fitWord(brand, face, WIDTH - 60, 82);
  return (
    put(mark(colour, second), WIDTH / 2, 88, 138) +
    drawWord(word, (WIDTH - word.width) / 2, 216, '#ffffff')
  );
}

function inBadge({ brand, mark, colour, face }: LogoParts): string {
  const word = fitWord(brand, face, 270, 100);
  // The 178 are 140 before the word, for the mark, and 38 after it. The widest word, 270, makes a
  // plate of 448 on the 480 available.
  const width = word.width + 178;
  const left = (WIDTH - width) / 2;
  const fill = linear(
    'badge',
    [
      [0, lighten(colour, 0.12)],
      [1, mix(colour, darken(colour, 0.35), 0.7)],
    ],
    [0, 0, 1, 1],
  );
  return (
    `<defs>${fill}</defs>${rect(left, 62, width, 146, 'url(#badge)', 'rx="36"')}` +
    put(mark('#ffffff', mix(colour, '#ffffff', 0.45)), left + 76, MIDDLE, 84) +
    drawWord(word, left + 140, MIDDLE, '#ffffff')
  );
}

/** Own marks of the service and its partners. */
export function drawWordmark(name: string): Drawing {
  const colour = name === 'tavelo' ? BRAND.accent : pickColour(name);
  const word = fitWord(name, HEAVY, 400, 132);
  const left = (WIDTH - word.width) / 2;
  // The bar starts half a size below the middle, while capitals end at 0.35 of the size, so the
  // gap grows with the letters.
  const body =
    drawWord(word, left, MIDDLE, '#ffffff') +
    rect(left + 4, MIDDLE + word.size * 0.5, Math.min(word.width, 92), 11, colour, 'rx="5"');
  return { width: WIDTH, height: HEIGHT, body, usualWidth: WIDTH, isTransparent: true };
}

/** The mark of a package, which lies small in a corner of posters: a letter or two on its colour. */
export function drawBadge(letters: string): Drawing {
  const word = fitWord(letters, HEAVY, BADGE * 0.66, BADGE * 0.72);
  const body =
    rect(0, 0, BADGE, BADGE, darken(pickColour(letters), 0.2), `rx="${BADGE / 5}"`) +
    drawWord(word, (BADGE - word.width) / 2, BADGE / 2, '#ffffff');
  return { width: BADGE, height: BADGE, body, usualWidth: BADGE, isTransparent: true };
}
