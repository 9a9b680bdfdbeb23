/*
 * Paints two landscapes, a car on a straight road and a castle on a hill, by appending SVG shapes
 * from the sky to the foreground. Curves for hills are functions from x to a height on the page,
 * where smaller values lie higher; ridge turns them into shapes, and the castle scene reuses its
 * hill to plant trees. Later shapes also hide the unfinished lower edges of earlier ones, so the
 * drawing order must be kept.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { ellipse, hills, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { birds, clouds, pines, ridge, sky, stars, sun, windows } from './parts.ts';

export function road(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const eye = h * 0.56;
  const x = w * dice.between(0.4, 0.6);
  const land = hills(dice, 900, 0.45);
  let art =
    sky(c, h) +
    (grade.isNight ? stars(c, eye) : clouds(c, h * 0.08, h * 0.35, 5)) +
    sun(c, x, eye - dice.between(20, 90), dice.between(70, 110), 4.5);
  // The factor with 260 flattens the ridges towards the vanishing point, so the road runs out
  // through a dip. Farther than 260 units away they have their full height.
  for (let i = 0; i < 3; i++)
    art += ridge(
      c,
      (px) =>
        eye +
        4 -
        (70 - i * 24) * Math.min(1, Math.abs(px - x) / 260) * (0.8 + land(px + i * 700) * 0.5),
      layerColour(grade, 0.25 + i * 0.17),
      0.3,
    );
  art += rect(
    0,
    eye + 2,
    w,
    h,
    c.linear([
      [0, layerColour(grade, 0.6)],
      [1, grade.near],
    ]),
  );
  art += polygon(
    [
      [x - 7, eye + 2],
      [x + 7, eye + 2],
      [x + w * 0.5, h],
      [x - w * 0.5, h],
    ],
    c.linear([
      [0, mix(grade.low, grade.near, 0.55)],
      [1, darken(grade.near, 0.35)],
    ]),
  );
  // The power of 2.4 crowds the dashes at the horizon and stretches them near the viewer. The last
  // one covers about 75 to 87 percent of the way down.
  for (let i = 0; i < 9; i++) {
    const [from, to] = [(i / 9) ** 2.4, ((i + 0.5) / 9) ** 2.4].map(
      (part) => eye + 4 + part * (h - eye),
    ) as [number, number];
    // Half the width of a dash, growing from 1 at the horizon to 14 at the bottom edge.
    const wide = (y: number) => 1 + ((y - eye) / (h - eye)) * 13;
    art += polygon(
      [
        [x - wide(from), from],
        [x + wide(from), from],
        [x + wide(to), to],
        [x - wide(to), to],
      ],
      grade.light,
      'opacity=".85"',
    );
  }
  // Poles in pairs, from far to near, so the closer ones cover the others. Their height grows with
  // the same part as their place, from about 22 to about 454.
  for (let i = 0; i < 7; i++) {
    const part = ((i + 0.6) / 6.5) ** 2.2;
    const y = eye + 3 + part * (h - eye) * 0.8;
    for (const side of [-1, 1]) {
      // Spreads faster than the edge of the road, which keeps the poles beside it.
      const px = x + side * (24 + part * w * 0.6);
      const height = 20 + part * 420;
      art +=
        rect(px - 1 - part * 6, y - height, 2 + part * 12, height, grade.near) +
        rect(px - 12 - part * 60, y - height * 0.9, 24 + part * 120, 2 + part * 8, grade.near);
    }
  }
  const s = 1.6;
  const carY = h * 0.86;
  // Shifted to the right of the dashes, with an offset that follows the width of the picture.
  const carX = x + w * 0.11;
  art += `<g transform="translate(${n(carX)} ${n(carY)}) scale(${s})">${ellipse(0, 4, 84, 9, '#000000', 'opacity=".35"')}${path('M-70-8V-40C-70-50-62-54-52-56L-40-88C-37-95-32-97-24-97H24C32-97 37-95 40-88L52-56C62-54 70-50 70-40V-8Z', grade.accent)}${path('M-42-58L-33-84C-31-88-28-89-24-89H24C28-89 31-88 33-84L42-58Z', darken(grade.near, 0.2))}${rect(-66, -44, 24, 12, lighten(grade.accent, 0.7))}${rect(42, -44, 24, 12, lighten(grade.accent, 0.7))}${rect(-72, -14, 144, 10, darken(grade.near, 0.3))}${rect(-62, -6, 22, 14, '#0b0b10')}${rect(40, -6, 22, 14, '#0b0b10')}${rect(-18, -38, 36, 12, lighten(grade.low, 0.4))}</g>`;
  return art + birds(c, w * 0.3, h * 0.24, 5);
}

export function castle(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const x = w * dice.between(0.38, 0.62);
  const land = hills(dice, 1000, 0.45);
  const top = h * 0.52;
  // A bell-shaped hill with its top at x. At 330 units to either side it has dropped by 330 * (1 -
  // 1/e), about 209, and land adds small bumps.
  const hill = (px: number) => top + 330 * (1 - Math.exp(-(((px - x) / 330) ** 2))) - land(px) * 14;
  const wall = layerColour(grade, 0.78);
  let art = sky(c, h) + (grade.isNight ? stars(c, h * 0.6) : '') + clouds(c, h * 0.08, h * 0.4, 6);
  art += sun(c, x + dice.between(-190, 190), top - dice.between(70, 210), dice.between(80, 130), 4);
  for (let i = 0; i < 3; i++)
    art += ridge(
      c,
      (px) => h * (0.62 + i * 0.07) - land(px + i * 500) * (70 - i * 14),
      layerColour(grade, 0.22 + i * 0.14),
      0.5,
    );
  // Walls reach down to 90 below the hilltop whatever the height. The ground has dropped by about
  // 70 at the outermost tower edge, so the hill drawn later still covers their feet.
  const tower = (tx: number, width: number, height: number, roof: boolean) => {
    const y = top + 30 - height;
    // The top is cut into seven equal parts, four teeth and three gaps; the step of a 3.5th is
    // therefore two parts.
    const battlements = [0, 1, 2, 3]
      .map((i) =>
        rect(tx - width / 2 - 4 + (i * (width + 8)) / 3.5, y - 14, (width + 8) / 7, 15, wall),
      )
      .join('');
    const cap = roof
      ? polygon(
          [
            [tx - width / 2 - 9, y + 2],
            [tx, y - width * 1.7],
            [tx + width / 2 + 9, y + 2],
          ],
          grade.accent,
        ) + path(`M${n(tx)} ${n(y - width * 1.7 - 26)}l26 8-26 8Z`, grade.accent)
      : battlements;
    // A darker right half gives the tower its roundness. Only towers above 170 have room for a
    // second window.
    return (
      rect(tx - width / 2, y, width, height + 60, wall) +
      rect(tx, y, width / 2, height + 60, darken(wall, 0.25), 'opacity=".6"') +
      cap +
      rect(tx - 4, y + 26, 8, 20, grade.light) +
      (height > 170 ? rect(tx - 4, y + 82, 8, 20, grade.light) : '')
    );
  };
  // The wall covers the lower parts of the three towers before it, while the last and tallest
  // stands in front of it.
  art +=
    tower(x - 128, 54, 130, false) +
    tower(x + 132, 58, 150, true) +
    tower(x - 56, 48, 215, true) +
    rect(x - 130, top - 54, 262, 130, mix(wall, grade.far, 0.12)) +
    tower(x + 36, 66, 262, true) +
    windows(x - 110, top - 40, 220, 70, 9, grade.light, { pitch: 36, size: 9, lit: 0.6 });
  // Must follow the towers and the wall, whose lower edges it hides.
  art += ridge(c, hill, layerColour(grade, 0.86), 0.25);
  // The trees use the same curve, set 40 lower, so they stand on the slope and not on its outline.
  art += pines(c, (px) => hill(px) + 40, 44, 190, darken(grade.near, 0.1), 0.34);
  return (
    art +
    ridge(c, (px) => h * 0.91 - land(px + 90) * 24, darken(grade.near, 0.25), 0) +
    birds(c, x - 200, top - 170, 8)
  );
}
