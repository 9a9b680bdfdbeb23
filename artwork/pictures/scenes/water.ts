/*
 * Draws four views over water as SVG markup: a cliff with a light, boats at sea, a cargo port and
 * a beach with two people. They share a sequence: choose a horizon, paint the sky, add stars at
 * night or clouds otherwise, then the sun, and only then the sea, which fills the canvas from its
 * top line down and covers what was painted there before. The sea also gets the sun's x, so that
 * the glitter lines up with the light.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, hills, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { beam, birds, clouds, glitter, person, ridge, sky, stars, sun, windows } from './parts.ts';

function sea(c: Canvas, horizon: number, lightX: number): string {
  const { w, h, grade, dice } = c;
  const water = c.linear([
    [0, mix(grade.low, grade.middle, 0.45)],
    [0.25, mix(grade.middle, grade.high, 0.5)],
    [1, mix(grade.high, grade.near, 0.6)],
  ]);
  let art = rect(0, horizon, w, h - horizon, water);
  for (let i = 0; i < 6; i++) {
    // The power bunches the bands near the horizon, as distance would: the fractions run 0, 0.07,
    // 0.19, 0.35, 0.54, 0.76.
    const y = horizon + 22 + (i / 6) ** 1.5 * (h - horizon);
    const length = 90 + i * 46;
    const shift = dice.next() * length;
    // Two waves of different length, shifted in opposite directions, keep the crests from
    // repeating evenly. Each band reaches down to the bottom, so the translucent fills add up
    // towards the viewer.
    let d = `M0 ${h}`;
    for (let x = 0; x <= w + 12; x += 12)
      d += `L${x} ${n(y + (2 + i * 2.6) * Math.sin(((x + shift) / length) * 6.28) + (1 + i) * Math.sin(((x - shift) / length) * 15))}`;
    art += path(
      `${d}L${w + 12} ${h}Z`,
      mix(grade.high, grade.near, 0.15 + i * 0.1),
      'opacity=".42"',
    );
  }
  return art + glitter(c, lightX, horizon + 5, h * 0.93, 210, 95);
}

/**
 * The origin lies in the hull, so size and the tilt of 3 degrees leave the boat where it was
 * placed. The hull comes last and covers the foot of the mast.
 */
const sailBoat = (x: number, y: number, size: number, hull: string, sail: string, second: string) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${size}) rotate(3)">${path('M-1-170H2V0H-1Z', hull)}${path('M6-158C44-110 62-62 66-26H6Z', sail)}${path('M-4-140C-34-96-50-56-56-26H-4Z', second)}${path('M-74-16H80C72 4 58 14 40 16H-50C-62 12-70 0-74-16Z', hull)}</g>`;

export function lighthouse(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const horizon = h * 0.62;
  const onRight = dice.chance(0.5);
  // Coordinates are written for a tower on the right; this mirrors them when it stands on the
  // left, so a new shape has to pass through it too.
  const side = (x: number) => (onRight ? x : w - x);
  const towerX = side(w * 0.74);
  const sunX = side(w * dice.between(0.2, 0.42));
  const rock = hills(dice, 420, 0.55, 6);
  const cliff = (x: number) => {
    const along = onRight ? x / w : 1 - x / w;
    // Apart from the rock noise, flat at horizon + 40 on the seaward half, then rising steeply and
    // levelling out: at 0.74w the lift is about 0.72 of 0.21h. The clamp matters, since a negative
    // base with the power 0.45 gives NaN.
    return horizon + 40 - Math.max(0, (along - 0.5) / 0.5) ** 0.45 * (h * 0.21) + rock(x) * 16;
  };
  const [stone, dark] = [darken(layerColour(grade, 0.8), 0.1), darken(grade.near, 0.25)];
  // Sinks the foot 14 below the cliff line; the cliff is painted after tower and house and hides
  // it.
  const y = cliff(towerX) + 14;
  const paint = lighten(grade.low, 0.5);
  let art =
    sky(c, horizon) + (grade.isNight ? stars(c, horizon) : clouds(c, h * 0.08, h * 0.36, 5));
  art +=
    sun(c, sunX, horizon - dice.between(30, 140), dice.between(40, 62)) + sea(c, horizon, sunX);
  art += beam(
    c,
    towerX,
    y - 333,
    onRight ? 81 : -81,
    w * 0.85,
    130,
    grade.light,
    grade.isNight ? 0.75 : 0.4,
  );
  // The walls narrow by 14 on each side over 300. The bands sit 92 apart and lose 4.4 per side,
  // close to 14 * 92 / 300 = 4.3, so another taper needs other band numbers.
  art += `<g transform="translate(${n(towerX)} ${n(y)})">${polygon(
    [
      [-34, 0],
      [-20, -300],
      [20, -300],
      [34, 0],
    ],
    paint,
  )}${[0, 1, 2]
    .map((i) =>
      polygon(
        [
          [-32 + i * 4.4, -40 - i * 92],
          [-29.6 + i * 4.4, -86 - i * 92],
          [29.6 - i * 4.4, -86 - i * 92],
          [32 - i * 4.4, -40 - i * 92],
        ],
        grade.accent,
      ),
    )
    .join('')}${polygon(
    [
      [6, 0],
      [5, -300],
      [20, -300],
      [34, 0],
    ],
    grade.near,
    'opacity=".3"',
  )}${rect(-32, -310, 64, 12, dark)}${rect(-15, -346, 30, 38, grade.light)}${circle(
    0,
    -330,
    130,
    c.radial([
      [0, grade.light, 0.8],
      [1, grade.light, 0],
    ]),
  )}${polygon(
    [
      [-24, -344],
      [0, -378],
      [24, -344],
    ],
    grade.accent,
  )}</g>`;
  const houseX = towerX + (onRight ? 95 : -95);
  const houseY = cliff(houseX) + 8;
  art +=
    rect(houseX - 44, houseY - 56, 88, 60, mix(paint, grade.far, 0.3)) +
    polygon(
      [
        [houseX - 54, houseY - 54],
        [houseX, houseY - 98],
        [houseX + 54, houseY - 54],
      ],
      dark,
    ) +
    rect(houseX - 10, houseY - 40, 18, 20, grade.light);
  let d = `M${side(w + 20)} ${h}`;
  for (let x = w + 20; x >= w * 0.47; x -= 9) d += `L${n(side(x))} ${n(cliff(side(x)))}`;
  art += path(
    `${d}L${n(side(w * 0.53))} ${n(horizon + h * 0.17)}L${n(side(w * 0.5))} ${h}Z`,
    c.linear([
      [0, stone],
      [1, dark],
    ]),
  );
  return (
    art +
    sailBoat(side(w * 0.25), horizon + 70, 0.62, dark, lighten(grade.low, 0.6), grade.accent) +
    birds(c, side(w * 0.45), h * 0.3, 6)
  );
}

export function sailing(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const horizon = h * dice.between(0.56, 0.64);
  const sunX = w * dice.between(0.25, 0.75);
  const far = hills(dice, 900, 0.5);
  let art = sky(c, horizon) + (grade.isNight ? stars(c, horizon) : clouds(c, h * 0.06, h * 0.4, 6));
  art += sun(c, sunX, horizon - dice.between(20, 150), dice.between(60, 110), 4.5);
  let d = `M0 ${n(horizon)}`;
  // Hills below zero are flattened to the horizon, which can break the far coast into separate
  // islands.
  for (let x = 0; x <= w; x += 12) d += `L${x} ${n(horizon - Math.max(0, far(x) * 90))}`;
  art += path(`${d}L${w} ${n(horizon)}Z`, layerColour(grade, 0.35)) + sea(c, horizon, sunX);
  // The large boat keeps to the half without the sun; the small one at w - x mirrors it and sits
  // close to the horizon.
  const x = w * (sunX < w / 2 ? dice.between(0.55, 0.72) : dice.between(0.28, 0.45));
  art += sailBoat(
    x,
    horizon + h * 0.16,
    1.75,
    darken(grade.near, 0.1),
    lighten(grade.low, 0.65),
    grade.accent,
  );
  art += sailBoat(
    w - x,
    horizon + 26,
    0.32,
    grade.near,
    lighten(grade.low, 0.4),
    lighten(grade.low, 0.2),
  );
  return art + birds(c, w - x, h * 0.3, 6, 1.1);
}

export function harbour(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const quay = h * 0.63;
  const lightX = w * dice.between(0.2, 0.8);
  const dark = darken(grade.near, 0.1);
  let art = sky(c, quay) + (grade.isNight ? stars(c, quay) : clouds(c, h * 0.08, h * 0.35, 4));
  art += sun(c, lightX, quay - dice.between(120, 250), 52);
  // A negative s turns the crane round; the absolute value keeps it upright.
  const crane = (x: number, s: number, colour: string) =>
    `<g transform="translate(${n(x)} ${n(quay)}) scale(${s} ${Math.abs(s)})" fill="none" stroke="${colour}" stroke-width="9"><path d="M-52 0L-36-210M52 0L36-210M-46-80H46M-46-80L40-160M-38-160H38M-150-214H250M0-300L-146-214M0-300L244-214M0-300V-210"/><path d="M190-212V-120" stroke-width="3"/><path d="M172-120h36v22h-36Z" fill="${colour}" stroke="none"/><path d="M-40-250h80v44h-80Z" fill="${colour}" stroke="none"/></g>`;
  for (let i = 0; i < 4; i++)
    art += crane(
      w * (0.1 + i * 0.27) + dice.between(-50, 50),
      (dice.chance(0.5) ? 1 : -1) * (i % 2 ? 1.25 : 0.85),
      layerColour(grade, i % 2 ? 0.72 : 0.45),
    );
  const boxes = [
    grade.accent,
    grade.far,
    mix(grade.accent, grade.near, 0.5),
    mix(grade.low, grade.far, 0.5),
    layerColour(grade, 0.7),
  ];
  for (let x = -20; x < w; x += 88) {
    // Fractions round up: a roll of 0.5 gives 3 boxes, 0.6 gives 3.4 and so 4.
    const stack = 1 + dice.next() * 4;
    for (let k = 0; k < stack; k++) art += rect(x, quay - 34 * (k + 1), 85, 32, dice.pick(boxes));
  }
  // The quay ends at quay - 4 + 22 = quay + 18, exactly where the sea starts.
  art += rect(0, quay - 4, w, 22, dark) + sea(c, quay + 18, lightX);
  const x = w * dice.between(0.35, 0.65);
  art += `<g transform="translate(${n(x)} ${n(h * 0.8)}) scale(1.5)">${path('M-190-46H-60V-92H40V-46H206C196-10 180 18 160 30H-150C-172 14-186-14-190-46Z', dark)}${rect(-52, -84, 84, 18, grade.light, 'opacity=".85"')}${rect(-30, -140, 30, 50, grade.accent)}${rect(-30, -128, 30, 10, lighten(grade.low, 0.5))}${path('M-190-46H206L202-34H-186Z', grade.accent)}${windows(-150, -34, 280, 26, 3, grade.light, { pitch: 30, size: 9, lit: 0.8 })}</g>`;
  return art + birds(c, w * 0.5, h * 0.25, 8);
}

export function pier(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const horizon = h * 0.58;
  const sunX = w * dice.between(0.4, 0.6);
  const dark = darken(grade.near, 0.2);
  let art =
    sky(c, horizon) + (grade.isNight ? stars(c, horizon) : clouds(c, h * 0.08, h * 0.42, 7));
  art +=
    sun(c, sunX, horizon - dice.between(10, 90), dice.between(80, 130), 4) + sea(c, horizon, sunX);
  const beach = hills(dice, 1700, 0.3);
  // Ridge and people use the same ground, so the figures follow the slope; they are placed 8 below
  // its line and share its colour, which merges them with the beach.
  const ground = (x: number) => h * 0.86 - beach(x) * 22;
  art += ridge(c, ground, dark, 0);
  const x = w * dice.between(0.42, 0.58);
  art +=
    person(x - 40, ground(x - 40) + 8, 190, dark, 1) +
    person(x + 44, ground(x + 44) + 8, 206, dark, 0);
  return art + birds(c, w * 0.25, h * 0.3, 6, 1.2);
}
