import { COLOURS, mark } from '../drawing/brand.ts';
import { textOutline, textWidth } from '../drawing/fonts.ts';

// In the manner of the icon set: a field of 24 x 24, lines of 2, round ends.
const lines = (d: string, more = '') =>
  `<path d="${d}" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

const ring = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="currentColor" stroke-width="2"/>`;

const dot = (x: number, y: number, r: number, colour = 'currentColor') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`;

const inField = (art: string, size: number) =>
  `<g transform="translate(${12 - size / 2} ${12 - size / 2}) scale(${size / 100})">${art}</g>`;

/** A name that has no sign of its own, on a tile like that of an app. */
function nameTile(name: string, font: 'heavy' | 'plain', size: number): string {
  const x = 12 - textWidth(name, font, size) / 2;
  return `<rect x="1.5" y="1.5" width="21" height="21" rx="5" fill="#25202A"/><rect x="1.5" y="1.5" width="21" height="21" rx="5" fill="none" stroke="#ffffff" stroke-opacity=".16" stroke-width=".4"/><path d="${textOutline(name, font, size * 10, x * 10, 120 + size * 3.5)}" transform="scale(.1)" fill="currentColor"/>`;
}

function serviceLogo(name: string): string {
  const size = 5.2;
  const x = 12 - textWidth(name, 'heavy', size, 0.08) / 2;
  return `<g transform="translate(5.25 1)"><rect width="13.5" height="13.5" rx="3.6" fill="${COLOURS.accent}"/><g transform="translate(1.9 1.9) scale(.097)">${mark(COLOURS.white)}</g></g><path d="${textOutline(name, 'heavy', size * 10, x * 10, 221, 0.08)}" transform="scale(.1)" fill="currentColor"/>`;
}

/** What the icon set lacks or what belongs to the service alone. */
export const OWN_ICONS = {
  mark: inField(mark('currentColor'), 24),
  record: ring(12, 12, 9) + dot(12, 12, 4.6),
  recordOn: ring(12, 12, 9) + dot(12, 12, 5, COLOURS.accent),
  recordSeries:
    ring(9.5, 14.5, 6.8) +
    dot(9.5, 14.5, 3.5, COLOURS.accent) +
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
  warningWithBlack: `<path d="M12 3.6L21.6 20H2.4Z" fill="${COLOURS.gold}" stroke="${COLOURS.gold}" stroke-width="2.4" stroke-linejoin="round"/><path d="M12 9.2V14" stroke="#000" stroke-width="2.2" stroke-linecap="round"/><circle cx="12" cy="17.4" r="1.3" fill="#000"/>`,
  operator: `<circle cx="12" cy="12" r="8.2" fill="none" stroke="${COLOURS.accent}" stroke-width="4.6"/><circle cx="17.9" cy="6.1" r="3.1" fill="currentColor"/>`,
  voyo: nameTile('VOYO', 'heavy', 6.1),
  cinema: serviceLogo('CINEMA'),
  kino: serviceLogo('KINO'),
} as const;
