/*
 * Paints two outdoor sports scenes, a downhill skier and a group of cyclists, from the sky to the
 * foreground. Each defines its ground as a function from x to a height, uses it to draw the land
 * and asks it again where to put figures and details. A change to that function therefore moves
 * land and athletes together. The figures are assembled from limbs in their own coordinates and
 * then scaled into place.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { at, circle, ellipse, hills, limb, n, path, peaks, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { birds, clouds, pines, ridge, sky, stars, sun } from './parts.ts';

export function slope(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const range = peaks(dice, 900);
  const snow = lighten(grade.low, 0.72);
  const tone = (depth: number) => mix(snow, mix(grade.high, grade.far, 0.5), depth);
  let art =
    sky(c, h) +
    (grade.isNight ? stars(c, h * 0.5) : clouds(c, h * 0.08, h * 0.3, 4)) +
    sun(c, w * 0.78, h * 0.2, 52);
  // The three ranges read one profile 500 units apart, so their summits do not line up. Nearer
  // ones start lower and are flatter, with heights of 170, 128 and 86.
  for (let i = 0; i < 3; i++)
    art += ridge(
      c,
      (x) => h * (0.5 + i * 0.06) - range(x + i * 500) * (170 - i * 42),
      tone(0.72 - i * 0.2),
      0.2,
    );
  const bump = hills(dice, 1200, 0.3);
  // The slope falls to the right by 0.34 h: at a height of 900 it goes from 450 to 756, before the
  // bumps are taken off.
  const ground = (x: number) => h * 0.5 + (x / w) * h * 0.34 - bump(x) * 26;
  // Trees are planted below the ground line and painted before the snow, which then hides their
  // feet.
  art += pines(c, (x) => ground(x) + 6, 26, 190, mix(grade.near, grade.high, 0.25), 0.55);
  art += ridge(c, ground, snow, 0);
  for (let i = 0; i < 5; i++) {
    // Tracks follow the ground at 40 to 224 units below its edge. Adding i to the sine shifts each
    // wave against its neighbour.
    const shift = 40 + i * 46;
    let d = '';
    for (let x = 0; x <= w + 20; x += 20)
      d += `${d ? 'L' : 'M'}${x} ${n(ground(x) + shift + Math.sin(x / 90 + i) * 8)}`;
    art += path(d, 'none', `stroke="${tone(0.4)}" stroke-width="${3 + i}" opacity=".5"`);
  }
  const x = w * dice.between(0.4, 0.55);
  const suit = grade.accent;
  const dark = darken(grade.near, 0.1);
  const skier =
    limb(
      [
        [-86, -22],
        [92, 10],
        [112, 4],
      ],
      8,
      dark,
    ) +
    limb(
      [
        [-14, -12],
        [18, -52],
        [-24, -86],
      ],
      25,
      dark,
    ) +
    limb(
      [
        [-24, -88],
        [26, -126],
      ],
      36,
      suit,
    ) +
    limb(
      [
        [22, -126],
        [52, -92],
        [86, -98],
      ],
      15,
      suit,
    ) +
    limb(
      [
        [84, -100],
        [-64, -64],
      ],
      4,
      dark,
    ) +
    circle(52, -148, 20, lighten(suit, 0.25)) +
    rect(54, -156, 20, 11, dark, 'rx="5"');
  // The skier stands 66 units below the ridge line, on the snow and not on its edge. The turn of
  // 16 degrees tips the skis down to the right, the way the slope falls.
  art += at(x, ground(x) + 66, 1.55, `<g transform="rotate(16)">${skier}</g>`);
  for (let i = 0; i < 46; i++) {
    // This is the distance from the skis, from 0 to 1. As it grows, the spray trails further left,
    // scatters less in height and shrinks, its size factor falling from 1.2 to 0.2.
    const away = dice.next();
    art += circle(
      x - 90 - away * 330,
      ground(x - 90) + 20 - dice.next() * 120 * (1 - away) - away * 60,
      dice.between(3, 18) * (1.2 - away),
      '#ffffff',
      `opacity="${dice.between(0.4, 0.95).toFixed(2)}"`,
    );
  }
  return art;
}

function cyclist(jersey: string, ink: string, skin: string): string {
  // The wheel's centre is one radius above y = 0, so the tyre touches the figure's ground line.
  // The minus sign after x also separates the two coordinates in the path.
  const wheel = (x: number) =>
    `<circle cx="${x}" cy="-36" r="36" fill="none" stroke="${ink}" stroke-width="6"/><path d="M${x}-72V0M${x - 36}-36H${x + 36}" stroke="${ink}" stroke-width="1.500"/>`;
  return (
    wheel(-56) +
    wheel(56) +
    limb(
      [
        [-56, -36],
        [-24, -90],
        [36, -92],
        [-2, -36],
        [-56, -36],
      ],
      6,
      jersey,
    ) +
    limb(
      [
        [56, -36],
        [34, -100],
        [54, -104],
      ],
      6,
      ink,
    ) +
    limb(
      [
        [-2, -36],
        [-26, -98],
      ],
      6,
      jersey,
    ) +
    limb(
      [
        [-26, -110],
        [12, -74],
        [-2, -24],
        [14, -20],
      ],
      14,
      skin,
    ) +
    limb(
      [
        [-26, -112],
        [24, -142],
      ],
      27,
      jersey,
    ) +
    limb(
      [
        [24, -144],
        [34, -116],
        [56, -106],
      ],
      10,
      skin,
    ) +
    circle(44, -160, 13, skin) +
    path('M26-160C26-182 60-184 64-160Z', jersey)
  );
}

export function peloton(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const land = hills(dice, 1200, 0.4);
  const range = peaks(dice, 1000);
  // The road climbs 46 units from left to right, which is why the riders are later turned by -2
  // degrees.
  const road = (x: number) => h * 0.79 - land(x) * 20 - (x / w) * 46;
  let art =
    sky(c, h) +
    clouds(c, h * 0.08, h * 0.32, 4) +
    sun(c, w * dice.between(0.55, 0.8), h * 0.36, 84, 5);
  // The two nearer layers reuse the road's hills, shifted by 600 and 900 so that the shapes
  // differ. The last one follows the road itself, 24 units higher.
  art +=
    ridge(c, (x) => h * 0.56 - range(x) * 130, layerColour(grade, 0.2), 0.5) +
    ridge(c, (x) => h * 0.63 - land(x + 600) * 46, layerColour(grade, 0.42), 0.3) +
    ridge(c, (x) => road(x) - 24 - land(x + 900) * 12, layerColour(grade, 0.62), 0.15);
  art += ridge(c, road, mix(grade.near, '#3a3f4a', 0.4), 0);
  const jerseys = [
    grade.accent,
    lighten(grade.high, 0.3),
    '#f7c948',
    lighten(grade.low, 0.55),
    mix(grade.accent, grade.high, 0.5),
  ];
  // The spacing divides by count - 1, so there must be at least two riders. They spread from 0.12
  // to 0.9 of the width, give or take 20.
  const count = w > h ? 6 : 4;
  for (let i = 0; i < count; i++) {
    const x = w * 0.12 + (i * w * 0.78) / (count - 1) + dice.between(-20, 20);
    const art2 = cyclist(
      jerseys[(i + count) % 5] as string,
      darken(grade.near, 0.35),
      mix('#c98e68', grade.near, 0.2),
    );
    // Odd riders sit 16 units lower, which staggers the group.
    art +=
      ellipse(x, road(x) + 46, 120, 8, '#000000', 'opacity=".3"') +
      `<g transform="rotate(-2 ${n(x)} ${n(road(x))})">${at(x, road(x) + 44 + (i % 2) * 16, 1.42, art2)}</g>`;
  }
  let edge = '';
  for (let i = 0; i < 120; i++) {
    const x = dice.next() * w;
    // Each blade rises 50 to 110 units and then drops 110, so it ends at or below the bottom edge
    // and its root stays hidden.
    edge += `M${n(x)} ${h}q4 ${n(-dice.between(30, 90))} ${n(dice.between(4, 26))} ${n(-dice.between(50, 110))}q-4 50 -10 ${n(110)}Z`;
  }
  return art + path(edge, darken(grade.near, 0.25)) + birds(c, w * 0.25, h * 0.22, 5);
}
