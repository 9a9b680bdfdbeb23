import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import { n } from './svg.ts';

/** Lettering is drawn as outlines, so pictures look the same on machines without any font. */
const FILES = {
  tall: 'bebas-neue/400Regular/BebasNeue_400Regular.ttf',
  serif: 'dm-serif-display/400Regular/DMSerifDisplay_400Regular.ttf',
  plain: 'outfit/600SemiBold/Outfit_600SemiBold.ttf',
  heavy: 'outfit/800ExtraBold/Outfit_800ExtraBold.ttf',
  light: 'outfit/300Light/Outfit_300Light.ttf',
  round: 'fredoka/600SemiBold/Fredoka_600SemiBold.ttf',
};
export type FontName = keyof typeof FILES;

const { resolve } = createRequire(import.meta.url);
const fonts = new Map<FontName, opentype.Font>();

function loadFont(name: FontName): opentype.Font {
  let font = fonts.get(name);
  if (!font) {
    const file = readFileSync(resolve(`@expo-google-fonts/${FILES[name]}`));
    font = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.length));
    fonts.set(name, font);
  }
  return font;
}

interface PlacedGlyph {
  glyph: opentype.Glyph;
  x: number;
}

/** Plain letters with kerning; the reader of the font files does not know all of their features. */
function setLine(
  text: string,
  name: FontName,
  size: number,
  spacing: number,
): { glyphs: PlacedGlyph[]; width: number } {
  const font = loadFont(name);
  const scale = size / font.unitsPerEm;
  const glyphs: PlacedGlyph[] = [];
  let x = 0;
  for (const character of text) {
    const glyph = font.charToGlyph(character);
    const before = glyphs.at(-1);
    if (before) x += font.getKerningValue(before.glyph, glyph) * scale + spacing * size;
    glyphs.push({ glyph, x });
    x += (glyph.advanceWidth ?? 0) * scale;
  }
  return { glyphs, width: x };
}

/** `spacing` is a share of the size. */
export const textWidth = (text: string, font: FontName, size: number, spacing = 0) =>
  setLine(text, font, size, spacing).width;

/** Outline of a text whose baseline begins at (x, y). */
export function textOutline(
  text: string,
  font: FontName,
  size: number,
  x: number,
  y: number,
  spacing = 0,
): string {
  return setLine(text, font, size, spacing)
    .glyphs.flatMap((placed) => placed.glyph.getPath(x + placed.x, y, size).commands)
    .map(writeCommand)
    .join('');
}

function writeCommand(command: opentype.PathCommand): string {
  switch (command.type) {
    case 'Z':
      return 'Z';
    case 'C':
      return `C${n(command.x1)} ${n(command.y1)} ${n(command.x2)} ${n(command.y2)} ${n(command.x)} ${n(command.y)}`;
    case 'Q':
      return `Q${n(command.x1)} ${n(command.y1)} ${n(command.x)} ${n(command.y)}`;
    default:
      return `${command.type}${n(command.x)} ${n(command.y)}`;
  }
}
