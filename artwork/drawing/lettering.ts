import { type FontName, textOutline, textWidth } from './fonts.ts';
import { n, path } from './svg.ts';

export interface LetterStyle {
  font: FontName;
  upperCase?: boolean;
  spacing?: number;
  /** Distance of the lines as a share of the size. */
  leading: number;
  /** Every line fills the width, short ones in larger letters. */
  block?: boolean;
}

interface Line {
  text: string;
  size: number;
}

/** Words in `count` lines, the widest as narrow as it can be. */
function breakWords(words: string[], count: number, width: (text: string) => number): string[] {
  if (count === 1) return [words.join(' ')];
  let best: string[] = [];
  let narrowest = Number.POSITIVE_INFINITY;
  for (let first = 1; first <= words.length - count + 1; first++) {
    const line = words.slice(0, first).join(' ');
    if (width(line) >= narrowest) break;
    const lines = [line, ...breakWords(words.slice(first), count - 1, width)];
    const widest = Math.max(...lines.map(width));
    if (widest < narrowest) {
      narrowest = widest;
      best = lines;
    }
  }
  return best;
}

const MAX_LINES = 5;
const MOST_WORDS = 14;
/** How much larger than the longest line a short one may become. */
const BLOCK_STRETCH = 1.9;

/** The largest setting of a text that fits. */
export function fitText(
  text: string,
  style: LetterStyle,
  width: number,
  height: number,
  largest: number,
): Line[] {
  const { font, spacing = 0, leading } = style;
  const shown = style.upperCase ? text.toLocaleUpperCase('sk') : text;
  const words = shown.split(/\s+/).filter(Boolean).slice(0, MOST_WORDS);
  const widths = new Map<string, number>();
  const measure = (line: string) => {
    const width = widths.get(line) ?? textWidth(line, font, 1, spacing);
    widths.set(line, width);
    return width;
  };
  let best: Line[] = [];
  let bestScore = 0;
  for (let count = 1; count <= Math.min(MAX_LINES, words.length); count++) {
    const lines = breakWords(words, count, measure);
    const widest = Math.max(...lines.map(measure));
    const smallest = Math.min(width / widest, largest);
    let sizes = lines.map((line) =>
      style.block
        ? Math.min(width / measure(line), smallest * BLOCK_STRETCH, largest * 1.3)
        : smallest,
    );
    const tall = sizes.reduce((sum, size) => sum + size * leading, 0);
    const shrink = Math.min(1, height / tall);
    sizes = sizes.map((size) => size * shrink);
    // Letters count, not lines: more lines only when they make the words clearly larger.
    const score = Math.min(...sizes) * (1 - count * 0.1);
    if (score > bestScore) {
      bestScore = score;
      best = lines.map((line, i) => ({ text: line, size: sizes[i] ?? smallest }));
    }
  }
  return best;
}

interface Placed {
  /** SVG of the lines. */
  art: string;
  top: number;
  bottom: number;
}

export function placeText(
  lines: Line[],
  style: LetterStyle,
  fill: string,
  at: { x: number; bottom: number; align: 'left' | 'middle' },
  outline?: { colour: string; width: number },
): Placed {
  const { font, spacing = 0, leading } = style;
  let y = at.bottom;
  let d = '';
  for (const { text, size } of [...lines].reverse()) {
    const x = at.align === 'left' ? at.x : at.x - textWidth(text, font, size, spacing) / 2;
    d += textOutline(text, font, size, x, y, spacing);
    y -= size * leading;
  }
  const edge = outline
    ? path(
        d,
        outline.colour,
        `stroke="${outline.colour}" stroke-width="${n(outline.width)}" stroke-linejoin="round"`,
      )
    : '';
  return { art: edge + path(d, fill), top: y, bottom: at.bottom };
}
