/*
 * Composes three land scenes as SVG markup: dunes with a row of camels, a plain with silhouettes
 * before a low sun, and a cottage above flower beds. Each starts with sky and sun, then lays
 * ridges from far to near over them; later shapes hide earlier ones, so depth is the order of
 * appending. Height functions return a y for an x, where a smaller y is higher, and in the desert
 * the same function also sets the camels on the sand.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, hills, n, path, peaks, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { birds, clouds, ridge, sky, sun } from './parts.ts';

export function desert(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const base = h * 0.58;
  const sunX = w * dice.between(0.25, 0.75);
  let art = sky(c, h) + sun(c, sunX, base - dice.between(120, 230), dice.between(56, 96), 5);
  const far = peaks(dice, 900, 0.3);
  // The clamp limits dips to 0.4 * 66 = 26.4, so the line passed for the far range falls at most
  // 0.4 below base.
  art += ridge(c, (x) => base - 26 - Math.max(-0.4, far(x)) * 66, layerColour(grade, 0.15), 0.5);
  for (let i = 0; i < 4; i++) {
    const crest = w * dice.between(0.15, 0.85);
    const top = base + 14 + i * (h - base) * 0.21;
    const height = 60 + i * 18;
    // A bell curve: y is top at the crest and nears top + height far away; 0.34w to either side,
    // about 63% of the drop is done.
    const dune = (x: number) =>
      top + height - height * Math.exp(-(((x - crest) / (w * 0.34)) ** 2));
    const colour = layerColour(grade, 0.22 + i * 0.17);
    art += ridge(c, dune, mix(colour, grade.low, 0.3), 0.05);
    // The side away from the sun, behind a sharp crest that runs down towards the viewer.
    const away = sunX < crest ? 1 : -1;
    let d = `M${n(crest)} ${n(top)}`;
    // Twenty steps of 0.05w follow the dune for a full canvas width, which carries the shade past
    // the edge from any crest between 0.15w and 0.85w.
    for (let k = 0; k <= 20; k++)
      d += `L${n(crest + away * k * w * 0.05)} ${n(dune(crest + away * k * w * 0.05))}`;
    d += `L${n(crest + away * w)} ${h}L${n(crest - away * 40)} ${h}Q${n(crest + away * 150)} ${n(top + 130)} ${n(crest)} ${n(top)}Z`;
    art += path(d, mix(colour, grade.near, 0.34), 'opacity=".75"');
    // Set on the second dune before the two nearer ones are painted, so those can cover it. The
    // first camel starts 190 from the crest on the sunlit side.
    if (i === 1) art += caravan(c, crest - away * 190, dune, grade.near);
  }
  return art + birds(c, sunX, h * 0.22, 4);
}

function caravan(c: Canvas, from: number, ground: (x: number) => number, fill: string): string {
  const camel =
    'M-30 0L-28-26C-36-34-34-46-24-48-16-62-6-62 0-49 8-62 18-60 22-46L32-40 38-58C39-66 46-67 54-62L52-57 44-56 40-34C36-28 30-27 26-26L27 0H23L20-24H-18L-24 0Z';
  return [0, 1, 2, 3]
    .map((i) => {
      // The camel's feet are at y = 0 of its path, so scaling leaves them where they stand, 3
      // below the dune line.
      const x = from + i * 92;
      return `<path transform="translate(${n(x)} ${n(ground(x) + 3)}) scale(${c.dice.between(0.92, 1.08).toFixed(2)})" d="${camel}" fill="${fill}"/>`;
    })
    .join('');
}

export function savannah(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const base = h * 0.74;
  const sunX = w * dice.between(0.3, 0.7);
  let art = sky(c, h) + sun(c, sunX, base - dice.between(110, 190), dice.between(110, 150), 3.6);
  art += clouds(c, h * 0.1, h * 0.35, 4);
  const land = hills(dice, 1300, 0.4);
  art += ridge(c, (x) => base - 24 - land(x) * 22, layerColour(grade, 0.35), 0.4);
  art += ridge(c, (x) => base + 18 - land(x + 400) * 12, layerColour(grade, 0.62), 0.2);
  const fill = darken(grade.near, 0.1);
  const acacia = (x: number, y: number, s: number) =>
    `<g transform="translate(${n(x)} ${n(y)}) scale(${s})" fill="${fill}">${path('M-9 4C-6-60-8-110-64-176L-54-178C-20-140-4-128 2-100 10-130 38-150 70-182L78-178C34-128 14-90 12 4Z', fill)}${ellipse(-62, -186, 92, 20, fill)}${ellipse(56, -194, 112, 23, fill)}${ellipse(0, -212, 118, 22, fill)}${ellipse(-18, -196, 130, 14, fill)}</g>`;
  // The large tree goes to the half without the sun; the small one and the birds take the other.
  const side = sunX < w / 2 ? 0.78 : 0.2;
  art +=
    acacia(w * side, h * 0.86, dice.between(1.5, 1.9)) +
    acacia(w * (1 - side) + dice.between(-90, 90), base + 30, 0.55);
  const giraffe =
    'M-32 0L-27-62C-38-72-36-90-22-92L8-98C18-130 26-166 34-196 30-200 32-206 36-206L36-214H39L40-207C48-206 56-198 62-190L58-184 44-188C40-160 32-118 24-84L24-60 28 0H22L16-56 10 0H4L6-58-16-60-20 0H-26L-22-58-26 0Z';
  // The limit is rolled again before each pass. i = 2 passes on a roll above 0 and i = 3 only on
  // one above 0.5, so usually three or four stand here.
  for (let i = 0; i < 2 + dice.next() * 2; i++) {
    const flip = dice.chance(0.5) ? -1 : 1;
    art += `<path transform="translate(${n(sunX + (i - 1) * 120)} ${n(base + 34)}) scale(${(flip * (i === 1 ? 0.58 : 0.78)).toFixed(2)} ${i === 1 ? 0.58 : 0.78})" d="${giraffe}" fill="${fill}"/>`;
  }
  let blades = '';
  for (let i = 0; i < 190; i++) {
    const x = dice.next() * w;
    const height = dice.between(18, 74);
    blades += `M${n(x)} ${h}Q${n(x + 3)} ${n(h - height * 0.8)} ${n(x + dice.between(-10, 24))} ${n(h * 0.955 - height)}Q${n(x + 10)} ${n(h - height * 0.6)} ${n(x + 7)} ${h}Z`;
  }
  return (
    art +
    ridge(c, (x) => h * 0.89 + land(x) * 8, fill, 0) +
    path(blades, darken(fill, 0.2)) +
    birds(c, w * (1 - side), h * 0.27, 6, 1.1)
  );
}

export function garden(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const base = h * 0.56;
  let art =
    sky(c, h) +
    sun(c, w * dice.between(0.2, 0.8), base - 190, 46) +
    clouds(c, h * 0.08, h * 0.34, 5);
  const land = hills(dice, 1100, 0.4);
  art += ridge(c, (x) => base - 34 - land(x) * 46, layerColour(grade, 0.3), 0.4);
  // Shifting x by 700 reads another stretch of the same hills, so the ridges do not run parallel.
  art += ridge(c, (x) => base + 26 - land(x + 700) * 26, layerColour(grade, 0.5), 0.3);
  const x = w * dice.between(0.3, 0.7);
  const y = base + 70;
  const wall = lighten(grade.low, 0.5);
  art +=
    rect(x - 92, y - 92, 184, 100, wall) +
    polygon(
      [
        [x - 116, y - 88],
        [x - 62, y - 166],
        [x + 62, y - 166],
        [x + 116, y - 88],
      ],
      grade.accent,
    );
  art +=
    rect(x + 30, y - 196, 22, 48, darken(grade.accent, 0.3)) +
    rect(x - 16, y - 52, 32, 60, grade.near);
  for (const side of [-66, 36])
    art += rect(x + side, y - 62, 32, 30, grade.far) + rect(x + side + 14, y - 62, 3, 30, wall);
  art += ridge(c, (px) => h * 0.7 - land(px + 300) * 20, layerColour(grade, 0.72), 0.12);
  const petals = [
    grade.accent,
    grade.light,
    lighten(grade.accent, 0.45),
    mix(grade.accent, '#f7c948', 0.6),
  ];
  // Rows come nearer: sizes 9, 17, 25, 33 and counts 38, 32, 26, 20, with the larger flowers
  // painted over the smaller.
  for (let row = 0; row < 4; row++) {
    const size = 9 + row * 8;
    for (let i = 0; i < 38 - row * 6; i++) {
      const fx = dice.next() * w;
      const fy = h * (0.76 + row * 0.072) + dice.between(-22, 22);
      const colour = dice.pick(petals);
      art += path(
        `M${n(fx - 2)} ${n(fy)}Q${n(fx + 6)} ${n(fy + size * 3)} ${n(fx)} ${n(fy + size * 7)}h4Q${n(fx + 10)} ${n(fy + size * 3)} ${n(fx + 2)} ${n(fy)}Z`,
        darken(grade.near, 0.1),
      );
      for (let p = 0; p < 5; p++) {
        // Petals are 72 degrees apart; adding fx turns each flower differently without another
        // roll.
        const turn = (p / 5) * Math.PI * 2 + fx;
        art += circle(
          fx + Math.cos(turn) * size * 0.6,
          fy + Math.sin(turn) * size * 0.5,
          size * 0.48,
          colour,
        );
      }
      art += circle(fx, fy, size * 0.34, '#f7c948');
    }
  }
  return art;
}
