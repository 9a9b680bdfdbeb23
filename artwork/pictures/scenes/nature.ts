/*
 * Paints mountains, a lake and a forest as SVG strings, starting with the sky or backdrop and
 * ending with the nearest things. Depth comes from layers: as the index grows, a layer sits lower
 * and takes a higher value in `layerColour`. Outlines are functions of x made from the dice, and
 * they are kept in a constant wherever trees, a person or a reflection must follow the same line.
 */
import { darken, mix } from '../../drawing/colour.ts';
import { circle, hills, n, path, peaks, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { beam, birds, clouds, glitter, person, pines, ridge, sky, stars, sun } from './parts.ts';

export function mountains(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const base = h * dice.between(0.5, 0.6);
  const sunX = w * dice.between(0.2, 0.8);
  let art = sky(c, h) + (grade.isNight ? stars(c, h * 0.6) : '');
  art += sun(c, sunX, base - dice.between(150, 270), dice.between(36, 74));
  if (!grade.isNight) art += clouds(c, h * 0.08, h * 0.32, 4);
  // Nearer ranges are lower and flatter. With h 1000 and base 500 their levels are 470, 566, 662,
  // 758 and 855, while the height falls from 185 to 89.
  for (let i = 0; i < 5; i++) {
    const shape = peaks(dice, 1150 - i * 130);
    const level = base + (i * (h - base)) / 5.2 - 30;
    const height = 185 - i * 24;
    art += ridge(
      c,
      (x) => level - shape(x) * height,
      layerColour(grade, 0.12 + i * 0.17),
      0.62 - i * 0.07,
    );
  }
  const front = hills(dice, 1500, 0.4);
  // Shared by the trees, the ridge and the person. The ridge follows the trees to cover their
  // feet, and the person sinks in by 6 so as not to float on a slope.
  const ground = (x: number) => h * 0.9 - front(x) * 34;
  art += pines(c, ground, 46, 330, darken(grade.near, 0.15), 0.42);
  art += ridge(c, ground, darken(grade.near, 0.25), 0);
  const personX = w * dice.between(0.42, 0.58);
  if (dice.chance(0.55))
    art += person(
      personX,
      ground(personX) + 6,
      118,
      darken(grade.near, 0.25),
      (dice.next() * 3) | 0,
    );
  return art + birds(c, w * dice.between(0.25, 0.75), h * 0.28, 7);
}

export function lake(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const shore = h * dice.between(0.54, 0.62);
  const sunX = w * dice.between(0.3, 0.7);
  // Made once and kept, because `range` runs twice. New peaks on the second run would give a
  // reflection that does not match the mountains.
  const shapes = [0, 1, 2].map((i) => peaks(dice, 1000 - i * 180));
  const range = (flip: 1 | -1) =>
    shapes
      .map((shape, i) => {
        let d = `M0 ${n(shore)}`;
        for (let x = 0; x <= w + 10; x += 10) {
          // A flip of 1 draws upwards from the shore, -1 mirrors the same heights downwards. At
          // least 8 always remains, so a deep valley cannot cross the shoreline. For i = 0, a
          // shape value of 0.25 gives 150 * 1 = 150.
          d += `L${x} ${n(shore - flip * Math.max(8, (150 - i * 45) * (shape(x) + 0.75)))}`;
        }
        return path(`${d}L${w + 10} ${n(shore)}Z`, layerColour(grade, 0.2 + i * 0.2));
      })
      .join('');
  const water = c.linear([
    [0, mix(grade.low, grade.far, 0.25)],
    [1, mix(grade.high, grade.near, 0.35)],
  ]);
  let art = sky(c, shore) + (grade.isNight ? stars(c, shore) : clouds(c, h * 0.08, h * 0.3, 4));
  art += sun(c, sunX, shore - dice.between(190, 280), dice.between(34, 60)) + range(1);
  // The opacity is set on the group, so the three ranges fade as one picture and do not show
  // through each other.
  art += `${rect(0, shore, w, h - shore, water)}<g opacity=".45">${range(-1)}</g>`;
  art += glitter(c, sunX, shore + 10, h * 0.9, 170, 60);
  for (let i = 0; i < 9; i++) {
    art += rect(
      dice.next() * w - 200,
      shore + dice.next() * (h - shore),
      dice.between(200, 600),
      2,
      grade.light,
      'opacity=".18"',
    );
  }
  const jetty = darken(grade.near, 0.2);
  const x = w * dice.between(0.38, 0.62);
  const end = h * 0.8;
  // Narrows from 240 at the bottom edge to 68 at the far end, which makes it run away from the
  // viewer.
  art += polygon(
    [
      [x - 34, end],
      [x + 34, end],
      [x + 120, h],
      [x - 120, h],
    ],
    jetty,
  );
  for (const side of [-1, 1]) art += rect(x + side * 38 - 5, end - 26, 10, 70, jetty);
  return (
    art +
    person(x, end + 8, 135, darken(grade.near, 0.3), (dice.next() * 3) | 0) +
    birds(c, w * 0.3, h * 0.24, 5)
  );
}

export function forest(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const glowX = w * dice.between(0.35, 0.65);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, mix(grade.middle, grade.near, 0.25)],
      [0.55, grade.low],
      [1, mix(grade.low, grade.near, 0.45)],
    ]),
  );
  art += circle(
    glowX,
    h * 0.42,
    h * 0.62,
    c.radial([
      [0, grade.light, 0.95],
      [0.35, grade.light, 0.3],
      [1, grade.light, 0],
    ]),
  );
  for (let layer = 0; layer < 5; layer++) {
    const colour = layerColour(grade, 0.3 + layer * 0.165);
    const floor = hills(dice, 900, 0.4);
    const level = h * (0.68 + layer * 0.062);
    let trunks = '';
    for (let i = 0; i < 17 - layer * 3; i++) {
      const x = dice.next() * w;
      // From the third layer on, a strip around the glow stays free: 160, 205 and 250 to either
      // side. A trunk that falls there is dropped and not drawn again elsewhere, so the nearer
      // layers can have fewer trunks than the loop counts.
      if (layer > 1 && Math.abs(x - glowX) < 70 + layer * 45) continue;
      const r = (5 + layer * 7) * dice.between(0.7, 1.25);
      const lean = dice.between(-18, 18);
      // The trunk runs from 40 below the ground level to 10 above the picture, so its top is out
      // of sight, and the ridge in the same colour closes over its foot.
      trunks += `M${n(x - r * 1.7)} ${n(level + 40)}Q${n(x - r)} ${n(level - 60)} ${n(x - r * 0.8 + lean)} -10H${n(x + r * 0.8 + lean)}Q${n(x + r)} ${n(level - 60)} ${n(x + r * 1.7)} ${n(level + 40)}Z`;
      for (let k = 0; k < 3; k++) {
        const side = dice.chance(0.5) ? 1 : -1;
        const y = dice.between(0.02, 0.5) * h;
        const reach = (60 + layer * 28) * side;
        trunks += `M${n(x)} ${n(y + r)}Q${n(x + reach * 0.5)} ${n(y - 8)} ${n(x + reach)} ${n(y - 55)}Q${n(x + reach * 0.5)} ${n(y - 22)} ${n(x)} ${n(y - r * 0.4)}Z`;
      }
    }
    art += path(trunks, colour) + ridge(c, (x) => level - floor(x) * 16, colour, 0.15);
    // Placed between the third and fourth layer, so the light falls over the distant trees and the
    // nearer trunks stand in front of it.
    if (layer === 2) {
      for (let i = 0; i < 5; i++)
        art += beam(
          c,
          glowX + (i - 2) * 130,
          -60,
          dice.between(12, 22),
          h * 0.95,
          60,
          grade.light,
          0.3,
        );
    }
  }
  let leaves = '';
  for (let i = 0; i < 90; i++) {
    const x = dice.next() * w;
    // Squaring the draw crowds the leaves at the top: at h 1000, 0.5 gives 42.5 instead of 85.
    // They hang 5% of their distance from the glow lower, which forms an arch over it.
    leaves += circle(
      x,
      dice.next() ** 2 * h * 0.17 - 14 + Math.abs(x - glowX) * 0.05,
      dice.between(16, 48),
      darken(grade.near, 0.12),
    );
  }
  return (
    art + leaves + person(glowX, h * 0.87, 128, darken(grade.near, 0.3), (dice.next() * 3) | 0)
  );
}
