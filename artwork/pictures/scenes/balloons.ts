/*
 * Paints a cheerful landscape from back to front: sky, sun, clouds, three hills, four balloons, an
 * animal and flowers. SVG has no depth, so the order in which pieces are appended decides what
 * covers what. Most colours are fixed, and the grade only tints the hills and colours what the
 * shared helpers draw. The sun and the animal share one helper for their faces.
 */
import { lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, hills, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { cloud, ridge, sky } from './parts.ts';

/** For the youngest: round hills, balloons, a smiling sun. */
export function balloons(c: Canvas): string {
  const { w, h, dice, grade } = c;
  let art = sky(c, h);
  const white = c.linear([
    [0, '#ffffff'],
    [1, '#ffffff', 0.6],
  ]);
  const [sx, sy] = [w * dice.between(0.15, 0.85), h * 0.2];
  // One ray above the sun is turned around its centre in 14 steps. Rays begin 92 away, just
  // outside the disc of 84.
  for (let i = 0; i < 14; i++)
    art += polygon(
      [
        [sx - 12, sy - 92],
        [sx + 12, sy - 92],
        [sx, sy - 138],
      ],
      '#ffd84d',
      `transform="rotate(${(i * 360) / 14} ${n(sx)} ${n(sy)})"`,
    );
  art += circle(sx, sy, 84, '#ffd84d') + face(sx, sy, 84, '#8a4b12');
  for (let i = 0; i < 6; i++)
    art += cloud(
      c,
      dice.next() * w,
      h * dice.between(0.08, 0.52),
      dice.between(0.8, 1.5),
      white,
      0.95,
    );
  // One height function serves all three hills; the shift of 640 per hill below reads another
  // stretch of it, so their outlines differ.
  const land = hills(dice, 1000, 0.2, 2);
  const greens = [
    mix('#a8dc7d', grade.far, 0.25),
    mix('#6cc071', grade.far, 0.2),
    mix('#3a9c69', grade.near, 0.15),
  ];
  for (const [i, green] of greens.entries())
    art += ridge(c, (x) => h * (0.7 + i * 0.09) - land(x + i * 640) * (58 - i * 8), green, 0);
  const paints = ['#ff6b6b', '#ffa94d', '#4dabf7', '#9775fa', '#f783ac', '#38d9a9'];
  // Cuts the number down to a whole one from 0 to 5. Four balloons then take neighbouring paints,
  // wrapping at the end, so no two match: a shift of 4 gives 4, 5, 0 and 1.
  const shift = (dice.next() * 6) | 0;
  for (let i = 0; i < 4; i++) {
    const s = [1.5, 0.8, 1.05, 0.55][i] as number;
    // The balloons have fixed columns, 0.23 of the width apart, and the dice only nudge them by up
    // to 40, so they stay spread out.
    const x = w * (0.16 + i * 0.23) + dice.between(-40, 40);
    const y = h * ([0.36, 0.26, 0.48, 0.18][i] as number);
    const colour = paints[(i + shift) % 6] as string;
    // Drawn around 0,0 and then moved and scaled as a group. Three outlines of the same height but
    // shrinking width lie on each other and form the stripes.
    art += `<g transform="translate(${n(x)} ${n(y)}) scale(${s})"><path d="M-34 92L-16 140M34 92L16 140" stroke="#7a5230" stroke-width="3"/>${path('M0-100C64-100 92-54 92-10 92 40 50 74 30 98H-30C-50 74-92 40-92-10-92-54-64-100 0-100Z', colour)}${path('M0-100C26-100 44-54 44-10 44 40 24 74 14 98H-14C-24 74-44 40-44-10-44-54-26-100 0-100Z', lighten(colour, 0.55))}${path('M0-100C8-100 14-54 14-10 14 40 8 74 5 98H-5C-8 74-14 40-14-10-14-54-8-100 0-100Z', colour)}${rect(-19, 138, 38, 28, '#a8703f', 'rx="6"')}</g>`;
  }
  const animal = dice.pick(['#f4a259', '#b08968', '#e5989b', '#adb5bd']);
  const [ax, ay] = [w * dice.between(0.25, 0.75), h * 0.87];
  // Body and belly come before ears and head, and the muzzle before nose and face, since each
  // covers the one before.
  art += `<g transform="translate(${n(ax)} ${n(ay)}) scale(1.35)">${ellipse(0, 20, 78, 92, animal)}${ellipse(0, 36, 46, 62, lighten(animal, 0.55))}${circle(-52, -122, 25, animal)}${circle(52, -122, 25, animal)}${circle(-52, -122, 13, lighten(animal, 0.5))}${circle(52, -122, 13, lighten(animal, 0.5))}${circle(0, -74, 70, animal)}${ellipse(0, -52, 32, 24, lighten(animal, 0.6))}${ellipse(0, -62, 11, 8, '#3b2a20')}${face(0, -82, 62, '#3b2a20')}<path d="M60 -4Q112 -34 116 -88" stroke="${animal}" stroke-width="25" fill="none" stroke-linecap="round"/></g>`;
  for (let i = 0; i < 30; i++) {
    const [x, y] = [dice.next() * w, h * dice.between(0.86, 1)];
    // Flowers too close to the animal are dropped and not placed anew, so fewer than 30 may
    // appear.
    if (Math.abs(x - ax) > 130)
      art += circle(x, y, 8, dice.pick(paints)) + circle(x, y, 3, '#fff3bf');
  }
  return art;
}

/**
 * All measures are shares of the radius, so one face fits any head: for 84 the eyes sit about 28.6
 * to each side. As a const it is only set once the module has loaded, which is early enough
 * because balloons is called later.
 */
const face = (x: number, y: number, r: number, ink: string) =>
  circle(x - r * 0.34, y - r * 0.08, r * 0.09, ink) +
  circle(x + r * 0.34, y - r * 0.08, r * 0.09, ink) +
  `<path d="M${n(x - r * 0.3)} ${n(y + r * 0.3)}Q${n(x)} ${n(y + r * 0.62)} ${n(x + r * 0.3)} ${n(y + r * 0.3)}" fill="none" stroke="${ink}" stroke-width="${n(r * 0.07)}" stroke-linecap="round"/>`;
