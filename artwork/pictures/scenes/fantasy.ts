/*
 * Paints a planet in space, a field of height lines and a village at night, as SVG strings laid
 * from back to front. The land comes from height functions made once by `hills` and then asked for
 * a height at a given x. Whatever stands on the land asks the same function with the same offset
 * as the ridge below it, so a change to one formula has to be made in the other too.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, hills, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { birds, person, pines, ridge, sky, stars } from './parts.ts';

export function space(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const dark = darken(grade.high, 0.35);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear(
      [
        [0, dark],
        [0.7, mix(dark, grade.middle, 0.55)],
        [1, mix(grade.middle, grade.low, 0.35)],
      ],
      [0, 0, 0.6, 1],
    ),
  );
  // The rotation is around the middle of the picture, so it also moves a cloud away from the place
  // that was drawn for it, not just tilts it.
  for (let i = 0; i < 7; i++)
    art += ellipse(
      dice.next() * w,
      dice.next() * h,
      dice.between(260, 620),
      dice.between(120, 300),
      c.radial([
        [0, dice.pick([grade.low, grade.middle, grade.accent]), 0.3],
        [1, grade.middle, 0],
      ]),
      `transform="rotate(${n(dice.between(-40, 10))} ${w / 2} ${h / 2})"`,
    );
  art += stars(c, h * 1.1, 230);
  const [x, y, r] = [
    w * dice.between(0.3, 0.72),
    h * dice.between(0.3, 0.42),
    Math.min(w, h) * dice.between(0.21, 0.29),
  ];
  const tilt = dice.between(-28, 22);
  // The glow starts to fade at 0.4 of 1.9 r, which is 0.76 r and hidden behind the planet, so what
  // shows around the rim is already fading.
  art += circle(
    x,
    y,
    r * 1.9,
    c.radial([
      [0.4, grade.low, 0.5],
      [1, grade.low, 0],
    ]),
  );
  // `half` is the sweep flag of the arc. From left to right, '1' goes over the top and gives the
  // far half of the ring, '0' goes below and gives the near half.
  const ring = (half: string) =>
    `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(tilt)})" fill="none"><path d="M${n(-r * 1.75)} 0A${n(r * 1.75)} ${n(r * 0.42)} 0 0 ${half} ${n(r * 1.75)} 0" stroke="${lighten(grade.low, 0.3)}" stroke-width="${n(r * 0.12)}" opacity=".85"/><path d="M${n(-r * 1.46)} 0A${n(r * 1.46)} ${n(r * 0.34)} 0 0 ${half} ${n(r * 1.46)} 0" stroke="${grade.accent}" stroke-width="${n(r * 0.06)}" opacity=".8"/></g>`;
  // Rolled once and kept, because the ring is drawn in two parts, behind the planet and in front
  // of it, and both must agree.
  const ringed = dice.chance(0.6);
  if (ringed) art += ring('1');
  // The group opened here clips the bands and the shade to the disc. It stays open until the
  // closing tag after the shade.
  art += `<clipPath id="planet">${circle(x, y, r, '#fff')}</clipPath><g clip-path="url(#planet)">${circle(
    x,
    y,
    r,
    c.linear(
      [
        [0, lighten(grade.low, 0.35)],
        [1, mix(grade.accent, grade.middle, 0.5)],
      ],
      [0, 0, 0.7, 1],
    ),
  )}`;
  // The band centres run from 0.875 r above the middle to 0.875 r below it. At 1.2 r they stick
  // out on both sides and are clipped, and they share the tilt of the ring.
  for (let i = 0; i < 8; i++)
    art += ellipse(
      x,
      y - r + (i + 0.5) * r * 0.25,
      r * 1.2,
      r * dice.between(0.03, 0.11),
      dice.pick([grade.accent, grade.light, grade.middle]),
      `opacity="${dice.between(0.12, 0.42).toFixed(2)}" transform="rotate(${n(tilt)} ${n(x)} ${n(y)})"`,
    );
  art += `${circle(
    x + r * 0.45,
    y + r * 0.4,
    r * 1.32,
    c.radial([
      [0.55, dark, 0],
      [1, dark, 0],
    ]),
  )}${path(`M${n(x + r * 0.1)} ${n(y - r * 1.1)}A${n(r * 1.1)} ${n(r * 1.1)} 0 0 1 ${n(x - r * 0.9)} ${n(y + r * 0.75)}L${n(x + r)} ${n(y + r * 1.4)}L${n(x + r * 1.6)} ${n(y - r)}Z`, dark, 'opacity=".42"')}</g>`;
  if (ringed) art += ring('0');
  art +=
    circle(w - x * 0.7, h * 0.16, r * 0.17, lighten(grade.middle, 0.4)) +
    circle(w - x * 0.7 + r * 0.05, h * 0.16, r * 0.15, dark, 'opacity=".45"');
  const rock = hills(dice, 500, 0.55, 6);
  for (let i = 0; i < 3; i++)
    art += ridge(
      c,
      (px) => h * (0.76 + i * 0.07) - rock(px + i * 900) * (64 - i * 14),
      mix(grade.middle, darken(grade.near, 0.2), 0.3 + i * 0.34),
      0.24 - i * 0.1,
    );
  const px = w * dice.between(0.25, 0.75);
  // Repeats the height of the nearest ridge, i = 2: offset 2 * 900 = 1800 and swing 64 - 28 = 36.
  // The base of 0.905 instead of 0.9, and the 4, set the feet slightly into the rock.
  return art + person(px, h * 0.905 - rock(px + 1800) * 36 + 4, 116, darken(grade.near, 0.35), 0);
}

/** Documentaries: height lines over a wide gradient, and one disc. */
export function contours(c: Canvas): string {
  const { w, h, dice, grade } = c;
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear(
      [
        [0, grade.high],
        [0.55, grade.middle],
        [1, grade.low],
      ],
      [0, 0, 0.8, 1],
    ),
  );
  const [x, y] = [w * dice.between(0.3, 0.7), h * dice.between(0.3, 0.5)];
  const r = Math.min(w, h) * 0.27;
  art +=
    circle(
      x,
      y,
      r * 1.9,
      c.radial([
        [0, grade.light, 0.5],
        [1, grade.light, 0],
      ]),
    ) +
    circle(
      x,
      y,
      r,
      c.linear([
        [0, grade.light],
        [1, mix(grade.accent, grade.low, 0.3)],
      ]),
    );
  const wave = hills(dice, 1500, 0.5, 4);
  for (let i = 0; i < 26; i++) {
    const level = h * 0.36 + i * h * 0.028;
    const swell = 150 - i * 3;
    // The wave moves on by 22 a line and flattens from 150 to 75. The last term lifts a line by 90
    // under the centre of the disc and by about 33 at 380 to either side.
    const line = (px: number) =>
      level - wave(px + i * 22) * swell - 90 * Math.exp(-(((px - x) / 380) ** 2));
    let d = '';
    for (let px = 0; px <= w + 14; px += 14) d += `${d ? 'L' : 'M'}${px} ${n(line(px))}`;
    const fill = mix(mix(grade.middle, grade.far, 0.5), darken(grade.near, 0.2), (i / 25) ** 0.8);
    // Filled down to the bottom edge, so a line hides the parts of earlier ones that would cross
    // it.
    art +=
      path(`${d}L${w + 14} ${h}L0 ${h}Z`, fill) +
      `<path d="${d}" fill="none" stroke="${mix(grade.light, grade.accent, i / 30)}" stroke-width="1.8" opacity=".5"/>`;
  }
  return art;
}

export function village(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const land = hills(dice, 900, 0.4);
  let art = sky(c, h) + stars(c, h * 0.5, 90);
  const [mx, my] = [w * dice.between(0.2, 0.8), h * 0.24];
  art +=
    circle(
      mx,
      my,
      330,
      c.radial([
        [0, grade.light, 0.6],
        [1, grade.light, 0],
      ]),
    ) +
    circle(mx, my, 72, grade.light) +
    circle(mx + 22, my - 14, 12, grade.low, 'opacity=".5"') +
    circle(mx - 20, my + 20, 17, grade.low, 'opacity=".4"');
  for (let i = 0; i < 2; i++)
    art += ridge(
      c,
      (x) => h * (0.55 + i * 0.07) - land(x + i * 400) * 60,
      layerColour(grade, 0.3 + i * 0.15),
      0.4,
    );
  const ground = (x: number) => h * 0.74 - land(x + 900) * 26;
  const roofs = [
    grade.accent,
    mix(grade.accent, grade.near, 0.4),
    mix(grade.far, grade.near, 0.35),
  ];
  // The step is drawn anew for every house. At 88 it is less than the largest width of 112, so
  // houses can overlap, and the later one stands in front.
  for (let x = 30; x < w; x += dice.between(88, 142)) {
    const [width, height] = [dice.between(78, 112), dice.between(70, 150)];
    const y = ground(x) + 30;
    const wall = mix(layerColour(grade, 0.55), grade.low, dice.between(0.1, 0.4));
    art +=
      rect(x - width / 2, y - height, width, height + 20, wall) +
      polygon(
        [
          [x - width * 0.62, y - height + 4],
          [x, y - height - dice.between(60, 96)],
          [x + width * 0.62, y - height + 4],
        ],
        dice.pick(roofs),
      ) +
      rect(x + width * 0.2, y - height - 66, 16, 44, darken(wall, 0.3));
    for (const side of [-0.24, 0.24])
      art +=
        rect(x + side * width - 10, y - height + 22, 20, 26, '#ffe08a') +
        circle(
          x + side * width,
          y - height + 35,
          42,
          c.radial([
            [0, '#ffe08a', 0.35],
            [1, '#ffe08a', 0],
          ]),
        );
  }
  // Runs 34 below `ground`, while the walls reach down to 50 below it at their middle, so this
  // ridge buries their feet.
  art += ridge(c, (x) => ground(x) + 34, layerColour(grade, 0.78), 0);
  // The trees use the same heights as the ridge that follows, which is drawn over their feet.
  art += pines(c, (x) => h * 0.9 - land(x) * 20, 40, 240, darken(grade.near, 0.12), 0.3);
  return (
    art + ridge(c, (x) => h * 0.9 - land(x) * 20, darken(grade.near, 0.2), 0) + birds(c, mx, my, 3)
  );
}
