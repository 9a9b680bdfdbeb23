/*
 * Paints two views of a town, a skyline across water and a street seen from its middle, each as
 * one growing SVG string. Both work from the far layers to the near ones, so that later shapes
 * cover earlier ones, and take layer colours from layerColour. Gradients are registered on the
 * canvas while drawing, so its definitions are complete only after the scene has returned.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { layerColour } from '../grades.ts';
import { clouds, person, sky, stars, sun, windows } from './parts.ts';

export function skyline(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const shore = h * dice.between(0.72, 0.78);
  const lightX = w * dice.between(0.2, 0.8);
  let art =
    sky(c, shore) + (grade.isNight ? stars(c, h * 0.5, 90) : clouds(c, h * 0.08, h * 0.3, 4));
  art += sun(c, lightX, h * dice.between(0.24, 0.4), dice.between(40, 80), 5);
  // Kept apart from the rest because the same houses are used again, upside down, as their
  // reflection.
  let houses = '';
  for (let layer = 0; layer < 3; layer++) {
    const colour = layerColour(grade, 0.32 + layer * 0.26);
    // The step is missing here because each house moves x by its own width. It starts left of the
    // edge so that no gap shows there.
    for (let x = -30; x < w; ) {
      const width = dice.between(52, 118) + layer * 14;
      // Runs from 1 in the middle to 0.5 at the edges, which lets the town rise towards its
      // centre.
      const centre = 1 - Math.abs((x + width / 2) / w - 0.5);
      // Nearer layers are lower, so those behind stay visible over them. In the middle of a wide
      // picture, a draw of 200 in the farthest layer gives 200 * 1.5 * 1.15 = 345, and upright
      // pictures stretch that by 1.35.
      const height =
        (dice.between(110, 330) * (0.5 + centre) + (dice.chance(0.14) ? 130 : 0)) *
        (1.15 - layer * 0.24) *
        (h > w ? 1.35 : 1);
      const top = shore - height;
      houses += rect(
        x,
        top,
        width,
        height + 2,
        c.linear([
          [0, colour],
          [1, mix(colour, grade.low, 0.34 - layer * 0.09)],
        ]),
      );
      // Roofs and masts reach a little into the house, so no seam shows between them. The mast is
      // only tried when there is no roof.
      if (dice.chance(0.3))
        houses += polygon(
          [
            [x, top + 1],
            [x + width * dice.between(0.1, 0.9), top - dice.between(20, 50)],
            [x + width, top + 1],
          ],
          colour,
        );
      else if (dice.chance(0.35)) houses += rect(x + width / 2 - 2, top - 62, 4, 64, colour);
      // The farthest layer stays without windows.
      if (layer > 0)
        houses += windows(
          x + 4,
          top + 8,
          width - 8,
          height - 20,
          x + 900 * layer,
          mix(grade.light, grade.accent, layer === 1 ? 0.25 : 0.1),
          { lit: grade.isNight ? 0.42 : 0.2, pitch: 15 + layer * 2, size: 6 + layer },
        );
      // A negative step lets houses overlap. Widths start at 52, so x still grows by at least 46
      // and the loop ends.
      x += width + dice.between(-6, 12);
    }
  }
  const water = c.linear([
    [0, mix(grade.low, grade.high, 0.45)],
    [1, darken(grade.near, 0.1)],
  ]);
  art += houses + rect(0, shore, w, h - shore, water);
  // The flip maps y to 1.6 * shore - 0.6 * y, which leaves the shore in place and puts a roof 300
  // above it 180 below. A thin second layer of water then dulls the reflection.
  art +=
    `<g opacity=".3" transform="translate(0 ${n(shore * 1.6)}) scale(1 -.6)">${houses}</g>` +
    rect(0, shore, w, h - shore, water, 'opacity=".4"');
  for (let i = 0; i < 46; i++) {
    // The power above 1 pulls the glints towards the shore, where distance crowds them.
    const y = shore + dice.next() ** 1.3 * (h - shore);
    art += rect(
      dice.next() * w,
      y,
      dice.between(30, 150),
      2.5,
      dice.chance(0.3) ? grade.accent : grade.light,
      `opacity="${dice.between(0.1, 0.45).toFixed(2)}"`,
    );
  }
  return art + rect(0, shore - 2, w, 5, darken(grade.near, 0.2));
}

export function street(c: Canvas): string {
  const { w, h, dice, grade } = c;
  // Height of the horizon; together with x it is the point towards which the street narrows.
  const eye = h * 0.56;
  const x = w * dice.between(0.42, 0.58);
  const dark = darken(grade.near, 0.2);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, grade.high],
      [0.56, mix(grade.low, grade.middle, 0.3)],
      [1, dark],
    ]),
  );
  art += circle(
    x,
    eye - 30,
    520,
    c.radial([
      [0, grade.light, 0.9],
      [0.3, grade.low, 0.5],
      [1, grade.low, 0],
    ]),
  );
  // Pairs of house fronts from far to near, with near running from 0 to 1. The powers make the
  // steps between pairs grow as they approach, as perspective does.
  for (let i = 0; i < 5; i++) {
    const near = i / 4;
    const colour = layerColour(grade, 0.42 + near * 0.5);
    for (const side of [-1, 1]) {
      // Side is -1 or 1 and mirrors one set of measures. On a width of 1600 the inner edge moves
      // from 60 to 636 units away from the middle.
      const inner = x + side * (60 + near ** 1.7 * w * 0.36);
      const outer = x + side * (150 + near ** 1.5 * w * 0.68);
      const top = eye - (170 + near ** 1.4 * h * 0.56) * dice.between(0.85, 1.1);
      const floor = eye + 26 + near ** 1.6 * h * 0.26;
      // On the left side the outer edge has the smaller x, and the windows need the left one.
      const left = Math.min(inner, outer);
      art += polygon(
        [
          [inner, top + 26 + near * 40],
          [outer, top],
          [outer, h],
          [inner, floor],
        ],
        colour,
      );
      art += windows(
        left + 8,
        top + 60 + near * 30,
        Math.abs(outer - inner) - 16,
        floor - top - 130,
        dice.next() * 9999,
        mix(grade.light, grade.accent, 0.3),
        { pitch: 26 + near * 26, size: 9 + near * 13, lit: 0.26 },
      );
      // Signs hang only on the third and fourth pair, shifted from the wall towards the street.
      // The glow goes under the sign.
      if (i === 2 || i === 3) {
        const signY = eye - dice.between(80, 210);
        const sign = dice.pick([grade.accent, lighten(grade.accent, 0.35), grade.light]);
        art +=
          circle(
            inner - side * 12,
            signY + 45,
            130,
            c.radial([
              [0, sign, 0.5],
              [1, sign, 0],
            ]),
          ) + rect(inner - side * 14 - 11, signY, 22, 92, sign);
      }
    }
  }
  const road = c.linear([
    [0, mix(grade.low, grade.near, 0.4)],
    [1, dark],
  ]);
  art += polygon(
    [
      [x - 62, eye + 26],
      [x + 62, eye + 26],
      [x + w * 0.62, h],
      [x - w * 0.62, h],
    ],
    road,
  );
  // Wet reflections on the road: a larger depth puts them lower and makes them wider and thicker.
  for (let i = 0; i < 60; i++) {
    const depth = dice.next();
    const px = x + (dice.next() - 0.5) * (110 + depth * w * 0.9);
    art += ellipse(
      px,
      eye + 34 + depth ** 1.5 * (h - eye),
      10 + depth * 50,
      1 + depth * 3,
      dice.chance(0.3) ? grade.accent : grade.light,
      `opacity="${dice.between(0.08, 0.4).toFixed(2)}"`,
    );
  }
  const feet = h * 0.83;
  // The shadow widens towards the viewer because the glow lies behind the person.
  art +=
    polygon(
      [
        [x - 20, feet],
        [x + 20, feet],
        [x + 74, h],
        [x - 74, h],
      ],
      dark,
      'opacity=".6"',
    ) + person(x, feet, 232, dark, (dice.next() * 3) | 0);
  if (dice.chance(0.5)) {
    // An umbrella centred on x + 10, the same line as its stick below.
    art += path(
      `M${n(x - 96)} ${n(feet - 214)}C${n(x - 70)} ${n(feet - 300)} ${n(x + 90)} ${n(feet - 300)} ${n(x + 116)} ${n(feet - 214)}Q${n(x + 80)} ${n(feet - 232)} ${n(x + 46)} ${n(feet - 214)}Q${n(x + 10)} ${n(feet - 232)} ${n(x - 26)} ${n(feet - 214)}Q${n(x - 62)} ${n(feet - 232)} ${n(x - 96)} ${n(feet - 214)}Z`,
      grade.accent,
    );
    art += rect(x + 8, feet - 276, 4, 150, dark);
  }
  // All 130 drops go into a single path, which saves an element for each.
  let rain = '';
  for (let i = 0; i < 130; i++)
    rain += `M${n(dice.next() * w)} ${n(dice.next() * h)}l-7 ${n(dice.between(24, 60))}`;
  return `${art}<path d="${rain}" stroke="${grade.light}" stroke-width="1.6" opacity=".22"/>`;
}
