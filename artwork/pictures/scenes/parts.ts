/** Pieces that several scenes are put together from. */
import { lighten, mix } from '../../drawing/colour.ts';
import { createDice } from '../../drawing/random.ts';
import { circle, ellipse, n, type Profile, path, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';

/**
 * The fill runs 2 units past the horizon so that land or water painted from that height leaves no
 * seam.
 */
export function sky(c: Canvas, horizon = c.h): string {
  const { high, middle, low } = c.grade;
  return rect(
    0,
    0,
    c.w,
    horizon + 2,
    c.linear([
      [0, high],
      [0.58, middle],
      [1, low],
    ]),
  );
}

/**
 * The halo goes first so that the solid disc lies on top of it. With a radius of 56 and the
 * default glow the halo reaches 336, and its second stop, at 0.2, falls at 67, just outside the
 * disc.
 */
export function sun(c: Canvas, x: number, y: number, radius: number, glow = 6): string {
  const { light, low } = c.grade;
  const halo = c.radial([
    [0, light, 0.85],
    [0.2, mix(light, low, 0.5), 0.4],
    [1, low, 0],
  ]);
  return circle(x, y, radius * glow, halo) + circle(x, y, radius, light);
}

/**
 * The opacity divides by bottom, so bottom must be above zero. The brightest possible star is at
 * the top; at bottom the opacity is down to 0.25.
 */
export function stars(c: Canvas, bottom: number, count = 130): string {
  let marks = '';
  for (let i = 0; i < count; i++) {
    // The fourth power keeps large stars rare: a roll of 0.5 gives 0.7 + 0.0625 * 3, about 0.89.
    const size = 0.7 + c.dice.next() ** 4 * 3;
    const y = c.dice.next() * bottom;
    marks += circle(
      c.dice.next() * c.w,
      y,
      size,
      c.grade.light,
      `opacity="${(0.25 + c.dice.next() * 0.75 * (1 - y / bottom)).toFixed(2)}"`,
    );
  }
  return marks;
}

/**
 * The puffs form one path, so the opacity applies to the cloud as a whole and overlaps do not show
 * as darker patches.
 */
export function cloud(
  c: Canvas,
  x: number,
  y: number,
  size: number,
  fill: string,
  opacity = 0.8,
): string {
  const puffs = Array.from({ length: 7 }, (_, i) => {
    const along = (i - 3) / 3;
    // The parabola is 0 for the outer puffs and 1 for the middle one. At size 1 that gives an
    // outer ry of 11 and a middle ry between 25.4 and 39.8.
    const lift = (1 - along * along) * c.dice.between(18, 36) * size;
    const [rx, ry] = [62 * size, (11 + lift * 0.8) * size ** 0.2];
    const left = x + along * 130 * size - rx;
    return `M${n(left)} ${n(y - lift * 0.5)}a${n(rx)} ${n(ry)} 0 1 1 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 1 ${n(-2 * rx)} 0Z`;
  }).join('');
  return path(puffs, fill, `opacity="${opacity}"`);
}

export function clouds(c: Canvas, top: number, bottom: number, count: number): string {
  const fill = c.linear([
    [0, lighten(c.grade.low, 0.45), 0.9],
    [1, c.grade.middle, 0.15],
  ]);
  return Array.from({ length: count }, () => {
    const y = c.dice.between(top, bottom);
    return cloud(c, c.dice.next() * c.w, y, c.dice.between(0.6, 1.7), fill, 0.75);
  }).join('');
}

/** A layer of land whose foot fades into haze. */
export function ridge(
  c: Canvas,
  height: Profile,
  colour: string,
  haze = 0.5,
  step = c.w / 160,
): string {
  let d = '';
  let top = c.h;
  // Sampling goes on past the right edge so that the last point lies outside the canvas. The step
  // must be above zero or the loop would not end.
  for (let x = 0; x <= c.w + step; x += step) {
    const y = height(x);
    top = Math.min(top, y);
    d += `${d ? 'L' : 'M'}${n(x)} ${n(y)}`;
  }
  // Haze is reached 420 units below the highest point: at 0.7 for a layer 600 tall, at the foot
  // for anything under 420. If the profile stays below the canvas, 420 / 0 is Infinity and still
  // clamps to 1.
  const fill = c.linear([
    [0, colour],
    [Math.min(1, 420 / (c.h - top)), mix(colour, c.grade.low, haze)],
  ]);
  return path(`${d}L${n(c.w + step)} ${c.h}L0 ${c.h}Z`, fill);
}

function pine(x: number, y: number, height: number): string {
  const width = height * 0.2;
  // The left side grows downwards while each right-hand piece is put in front of the earlier ones,
  // so that joining the two gives one outline running down and back up.
  let left = `M${n(x)} ${n(y - height)}`;
  let right = '';
  for (let i = 1; i <= 5; i++) {
    const reach = (width * (i + 0.6)) / 5.6;
    const level = y - height + (height * 0.92 * i) / 5;
    left += `L${n(x - reach)} ${n(level)}L${n(x - reach * 0.55)} ${n(level - height * 0.03)}`;
    right = `L${n(x + reach * 0.55)} ${n(level - height * 0.03)}L${n(x + reach)} ${n(level)}${right}`;
  }
  return `${left}L${n(x - width * 0.1)} ${n(y + 6)}L${n(x + width * 0.1)} ${n(y + 6)}${right}Z`;
}

export function pines(
  c: Canvas,
  ground: Profile,
  count: number,
  size: number,
  fill: string,
  clearing = 0.5,
): string {
  let d = '';
  for (let i = 0; i < count; i++) {
    // Denser towards the edges, so that the middle stays open.
    const side = c.dice.chance(0.5) ? 1 : -1;
    // With a clearing of 0.5 the distance from the centre runs from 0.25 to 0.5, so no tree stands
    // in the middle half of the width.
    const place = 0.5 + side * (clearing * 0.5 + (1 - clearing) * 0.5 * c.dice.next() ** 0.8);
    const x = place * c.w;
    // The foot is sunk 4 units below the ground line, and trees grow with distance from the
    // centre: a factor of 0.85 at 0.25, 1.1 at the edge.
    d += pine(x, ground(x) + 4, size * c.dice.between(0.55, 1.15) * (0.6 + Math.abs(place - 0.5)));
  }
  return path(d, fill);
}

export function birds(
  c: Canvas,
  x: number,
  y: number,
  count: number,
  size = 1,
  colour = c.grade.near,
): string {
  let d = '';
  for (let i = 0; i < count; i++) {
    const s = size * c.dice.between(0.6, 1.2);
    const bx = x + (c.dice.next() - 0.5) * 260 * size;
    const by = y + (c.dice.next() - 0.5) * 110 * size;
    const flap = c.dice.between(4, 13) * s;
    d += `M${n(bx - 20 * s)} ${n(by - flap)}Q${n(bx - 8 * s)} ${n(by - flap * 0.9)} ${n(bx)} ${n(by)}Q${n(bx + 8 * s)} ${n(by - flap * 0.9)} ${n(bx + 20 * s)} ${n(by - flap)}`;
  }
  return `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${n(3 * size)}" stroke-linecap="round"/>`;
}

/** A person seen from behind, feet at (x, y). */
export function person(x: number, y: number, height: number, fill: string, look = 0): string {
  // Figures are drawn about 100 units high with the feet at y = 0. The look wraps round, so 4
  // equals 1, but it must be a whole number and not negative.
  const coat = [
    'M-9-80C-16-78-19-70-20-58L-23-34-18-33-15-50-17-18H-11L-10 0H-2L-1-20 1-20 2 0H10L11-18H17L15-50 18-33 23-34 20-58C19-70 16-78 9-80Z',
    'M-8-80C-15-77-17-68-18-56L-19-36-14-36-13-48-24-12H-7L-6 0H-1L0-12 1 0H6L7-12H24L13-48 14-36 19-36 18-56C17-68 15-77 8-80Z',
    'M-9-80C-17-78-20-68-22-52L-16-40-13-46-14-14-16 0H-7L0-24 8 0H17L13-16 13-46 16-40 22-52C20-68 17-78 9-80Z',
  ][look % 3] as string;
  const hair = look % 3 === 1 ? 'M-8.500-90C-10-101 10-101 8.500-90L10-74H-10Z' : '';
  return `<g transform="translate(${n(x)} ${n(y)}) scale(${(height / 108).toFixed(3)} ${(height / 100).toFixed(3)})" fill="${fill}"><path d="${coat}"/>${circle(0, -90, 7.9, fill)}<path d="M-3.500-84H3.500V-78H-3.500Z"/><path d="${hair}"/></g>`;
}

export function glitter(
  c: Canvas,
  x: number,
  top: number,
  bottom: number,
  width: number,
  count = 70,
): string {
  let marks = '';
  for (let i = 0; i < count; i++) {
    // Depth is 0 at top and 1 at bottom. The power crowds marks towards top, where they are also
    // shorter, thinner and less spread out.
    const depth = c.dice.next() ** 1.5;
    const spread = (c.dice.next() + c.dice.next() - 1) * width * (0.25 + depth);
    const length = (8 + depth * 46) * c.dice.between(0.4, 1);
    marks += ellipse(
      x + spread,
      top + depth * (bottom - top),
      length,
      0.9 + depth * 2.6,
      c.grade.light,
      `opacity="${c.dice.between(0.2, 0.85).toFixed(2)}"`,
    );
  }
  return marks;
}

/** Windows of a house front: lit at random, in a regular grid. */
export function windows(
  x: number,
  y: number,
  width: number,
  height: number,
  seed: number,
  fill: string,
  { pitch = 18, size = 8, lit = 0.4 } = {},
): string {
  // A separate dice from the seed gives a house the same lit windows each time and takes no rolls
  // from the scene's own dice.
  const dice = createDice(seed);
  let d = '';
  for (let row = y + pitch * 0.6; row < y + height - size; row += pitch * 1.2) {
    for (let column = x + pitch * 0.5; column < x + width - size; column += pitch) {
      if (dice.chance(lit)) d += `M${n(column)} ${n(row)}h${size}v${n(size * 1.35)}h${-size}Z`;
    }
  }
  return path(d, fill);
}

/** A soft cone of light from a lamp. */
export function beam(
  c: Canvas,
  x: number,
  y: number,
  angle: number,
  length: number,
  spread: number,
  colour: string,
  opacity = 0.5,
): string {
  // The cone is drawn straight down and then turned about the lamp, so a positive angle swings its
  // foot to the left.
  const fill = c.linear([
    [0, colour, opacity],
    [1, colour, 0],
  ]);
  return `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(angle)})">${path(`M-3 0L${n(-spread)} ${n(length)}H${n(spread)}L3 0Z`, fill)}</g>`;
}
