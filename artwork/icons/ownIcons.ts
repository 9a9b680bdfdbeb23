import { BRAND, mark } from '../drawing/brand.ts';
import { textOutline, textWidth } from '../drawing/fonts.ts';
import { at, circle, path, rect } from '../drawing/svg.ts';

const INK = 'currentColor';
const stroke = (width: number, colour: string = INK) =>
  `stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;

// In the manner of the icon set: a field of 24 x 24, lines of 2, round ends.
const lines = (d: string) => path(d, 'none', stroke(2));
const ring = (x: number, y: number, r: number) => circle(x, y, r, 'none', stroke(2));
const dot = (x: number, y: number, r: number, colour: string = INK) => circle(x, y, r, colour);

/** Places are rounded to a tenth, so fine work is drawn in ten times its size. */
const fine = (art: string) => at(0, 0, 0.1, art);

function letters(name: string, size: number, baseline: number, spacing = 0): string {
  const x = 120 - textWidth(name, 'heavy', size, spacing) / 2;
  return fine(path(textOutline(name, 'heavy', size, x, baseline, spacing), INK));
}

/** A name that has no sign of its own, on a tile like that of an app. */
const nameTile = (name: string, size: number) =>
  rect(
    1.5,
    1.5,
    21,
    21,
    '#25202a',
    'rx="5" stroke="#ffffff" stroke-opacity=".16" stroke-width=".4"',
  ) + letters(name, size, 120 + size * 0.35);

const serviceLogo = (name: string) =>
  fine(rect(52.5, 10, 135, 135, BRAND.accent, 'rx="36"') + at(71.5, 29, 0.97, mark(BRAND.white))) +
  letters(name, 52, 221, 0.08);

/** What the icon set lacks or what belongs to the service alone. */
export const OWN_ICONS = {
  mark: at(0, 0, 0.24, mark(INK)),
  record: ring(12, 12, 9) + dot(12, 12, 4.6),
  recordOn: ring(12, 12, 9) + dot(12, 12, 5, BRAND.accent),
  recordSeries:
    ring(9.5, 14.5, 6.8) +
    dot(9.5, 14.5, 3.5, BRAND.accent) +
    lines('M11.6 3.6A11.1 11.1 0 0 1 20.4 12.4'),
  setTopBox:
    lines(
      'M4 9.5H20A2 2 0 0 1 22 11.5V15.5A2 2 0 0 1 20 17.5H4A2 2 0 0 1 2 15.5V11.5A2 2 0 0 1 4 9.5Z',
    ) +
    lines('M6 13.5H11') +
    dot(15, 13.5, 1.2) +
    dot(18.3, 13.5, 1.2) +
    lines('M6 20.5V20.6M18 20.5V20.6'),
  phoneAndTablet:
    lines('M9 20H5A2 2 0 0 1 3 18V5A2 2 0 0 1 5 3H15A2 2 0 0 1 17 5V6') +
    lines(
      'M14.5 9.5H19.5A1.5 1.5 0 0 1 21 11V19.5A1.5 1.5 0 0 1 19.5 21H14.5A1.5 1.5 0 0 1 13 19.5V11A1.5 1.5 0 0 1 14.5 9.5Z',
    ) +
    lines('M16.6 18.2H17.4'),
  pushToTv:
    lines('M8 18H4A2 2 0 0 1 2 16V6A2 2 0 0 1 4 4H20A2 2 0 0 1 22 6V16A2 2 0 0 1 20 18H16') +
    lines('M12 20V10.5M8.5 13.5L12 10L15.5 13.5'),
  warningWithBlack:
    path('M12 3.6L21.6 20H2.4Z', BRAND.gold, stroke(2.4, BRAND.gold)) +
    path('M12 9.2V14', 'none', stroke(2.2, '#000000')) +
    dot(12, 17.4, 1.3, '#000000'),
  operator: circle(12, 12, 8.2, 'none', stroke(4.6, BRAND.accent)) + dot(17.9, 6.1, 3.1),
  voyo: nameTile('VOYO', 61),
  cinema: serviceLogo('CINEMA'),
  kino: serviceLogo('KINO'),
} as const;
