/*
 * Paints a running track with a grandstand and four runners, from the sky forward to the athletes.
 * A helper draws one figure from thick limbs in its own coordinates with the feet at 0,0, and the
 * scene scales and places it. The height of the far edge of the track ties everything together:
 * sky, stand, lanes and runners are all measured from it.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { at, circle, ellipse, limb, n, type Point, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { sky, stars, sun } from './parts.ts';

/** 200 high, feet at 0,0, running to the right. */
function runner(skin: string, shirt: string, step: boolean): string {
  // The first leg is the near one and the second the far one. Both start at the hip, 0,-96, and
  // list joints down to the toes; the second point is the knee, which the shorts rely on.
  const legs: [Point[], Point[]] = step
    ? [
        [
          [0, -96],
          [34, -66],
          [18, -22],
          [34, -14],
        ],
        [
          [0, -96],
          [-18, -52],
          [-62, -40],
          [-68, -54],
        ],
      ]
    : [
        [
          [0, -96],
          [44, -78],
          [52, -34],
          [68, -34],
        ],
        [
          [0, -96],
          [-22, -54],
          [-50, -14],
          [-38, -4],
        ],
      ];
  // Parts are stacked by distance: the far arm and leg, in darker skin, lie behind the near leg,
  // the torso and the near arm.
  return (
    limb(
      [
        [6, -158],
        [-28, -136],
        [-14, -108],
      ],
      11,
      darken(skin, 0.2),
    ) +
    limb(legs[1], 15, darken(skin, 0.2)) +
    limb(legs[0], 16, skin) +
    limb(
      [
        [0, -98],
        [10, -156],
      ],
      31,
      shirt,
    ) +
    limb([[0, -96], legs[0][1] as Point], 22, darken(shirt, 0.45)) +
    limb(
      [
        [10, -160],
        [36, -132],
        [62, -146],
      ],
      12,
      skin,
    ) +
    circle(22, -190, 15, skin)
  );
}

export function track(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const line = h * 0.56;
  const red = mix(grade.accent, '#b5432f', 0.6);
  let art =
    sky(c, line) +
    (grade.isNight ? stars(c, line * 0.6) : '') +
    sun(c, w * dice.between(0.2, 0.8), line - 170, 56);
  art += rect(0, line - 118, w, 120, mix(grade.far, grade.near, 0.65));
  let crowd = '';
  // Spectators are short strokes with round caps, kept in one path. They lie between 106 and 34
  // above the line, clear of the barrier that starts 30 above it.
  for (let i = 0; i < 420; i++)
    crowd += `M${n(dice.next() * w)} ${n(line - 106 + dice.next() * 72)}h7`;
  art +=
    `<path d="${crowd}" stroke="${grade.light}" stroke-width="7" stroke-linecap="round" opacity=".45"/>` +
    rect(0, line - 30, w, 32, grade.near);
  art += rect(
    0,
    line,
    w,
    h - line,
    c.linear([
      [0, red],
      [1, darken(red, 0.35)],
    ]),
  );
  for (let i = 0; i < 7; i++) {
    const y = line + (i / 6) ** 1.5 * (h - line) * 0.98 + 6;
    art += polygon(
      [
        [0, y],
        [w, y - 12],
        [w, y - 12 + 3 + i],
        [0, y + 3 + i],
      ],
      '#fff6ea',
      'opacity=".85"',
    );
  }
  const shirts = [grade.accent, lighten(grade.high, 0.35), '#f5c542', lighten(grade.low, 0.5)];
  const skins = ['#8a5a44', '#e0ac86', '#5b3a2e', '#c98e68'];
  const first = w * dice.between(0.22, 0.3);
  for (let i = 0; i < 4; i++) {
    const x = first + i * w * 0.165;
    // Odd runners stand about 0.19 h below the line and even ones about 0.33 h. The size follows
    // from that depth, roughly 1.35 against 1.64, so nearer runners are larger.
    const y = line + h * (0.13 + (i % 2 ? 0.06 : 0.2) + dice.between(-0.01, 0.02));
    const size = 0.95 + ((y - line) / h) * 2.1;
    art +=
      ellipse(x, y + 4, 74 * size, 9 * size, '#000000', 'opacity=".25"') +
      at(x, y, size, runner(skins[i] as string, shirts[(i + w) % 4] as string, dice.chance(0.5)));
  }
  return art;
}
