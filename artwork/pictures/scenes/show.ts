/*
 * Paints two indoor shows, a concert and a quiz, as SVG strings built from the backdrop forward.
 * Both set up a few anchor values first, such as the floor height and the centre of the action,
 * and derive the other positions from them. Beams come from a shared helper in which a positive
 * angle swings the foot to the left, so lamps on the left need negative angles to point inwards.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { beam, person } from './parts.ts';

export function stage(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const floor = h * 0.7;
  const dark = darken(grade.near, 0.3);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, dark],
      [0.6, mix(grade.high, grade.middle, 0.6)],
      [1, dark],
    ]),
  );
  art += circle(
    w / 2,
    floor - 60,
    640,
    c.radial([
      [0, grade.low, 0.9],
      [0.5, grade.middle, 0.4],
      [1, grade.middle, 0],
    ]),
  );
  for (let i = 0; i < 11; i++) {
    const x = (w * (i + 0.5)) / 11;
    const colour = dice.pick([grade.light, grade.accent, grade.low]);
    // Angles run from -29 degrees at the left lamp to 29 at the right, with up to 14 either way
    // added, so the outer beams lean towards the middle.
    art +=
      beam(c, x, 40, (0.5 - i / 10) * -58 + dice.between(-14, 14), h * 0.86, 74, colour, 0.5) +
      circle(x, 40, 15, grade.light);
  }
  // The floor has to follow the beams, because they reach below its edge and it cuts them off
  // there.
  art +=
    rect(0, 16, w, 14, dark) +
    rect(
      0,
      floor,
      w,
      h - floor,
      c.linear([
        [0, mix(grade.low, grade.near, 0.5)],
        [1, dark],
      ]),
    );
  // Light pool, microphone, band and loudspeakers are all placed from this value, so the whole
  // group shifts together.
  const singerX = w / 2 + dice.between(-40, 40);
  art +=
    ellipse(singerX, floor + 26, 190, 26, grade.light, 'opacity=".5"') +
    person(singerX, floor + 30, 250, dark, 2);
  art +=
    rect(singerX + 34, floor - 170, 4, 198, dark) +
    path(
      `M${n(singerX + 36)} ${n(floor - 168)}l-24-26`,
      'none',
      `stroke="${dark}" stroke-width="8" stroke-linecap="round"`,
    );
  // Adding 1 to the side gives looks 0 and 2, so the two musicians wear different coats.
  for (const side of [-1, 1])
    art +=
      person(singerX + side * 280, floor + 14, 210, mix(dark, grade.middle, 0.2), side + 1) +
      rect(singerX + side * 420 - 60, floor - 150, 120, 160, dark) +
      circle(singerX + side * 420, floor - 70, 42, mix(dark, grade.middle, 0.3));
  let crowd = '';
  for (let i = 0; i < 54; i++) {
    // Heads are spread evenly from slightly outside the left edge to beyond the right one, then
    // jittered by up to 14 so that the row looks uneven.
    const x = (i / 53) * w * 1.04 - 20 + dice.between(-14, 14);
    const y = h * 0.94 + dice.between(-34, 18);
    // Shoulders start 90 units below the canvas, so no lower edge shows even for the highest
    // heads. The head is an ellipse centred on x, y.
    crowd += `M${n(x - 46)} ${h + 90}Q${n(x - 44)} ${n(y + 30)} ${n(x)} ${n(y + 26)}Q${n(x + 44)} ${n(y + 30)} ${n(x + 46)} ${h + 90}ZM${n(x - 21)} ${n(y)}a21 25 0 1 1 42 0a21 25 0 1 1 -42 0Z`;
    if (dice.chance(0.4))
      crowd += `M${n(x + 26)} ${n(y + 50)}L${n(x + 40)} ${n(y - 70)}h13L${n(x + 50)} ${n(y + 50)}ZM${n(x + 34)} ${n(y - 80)}a12 14 0 1 1 24 0a12 14 0 1 1 -24 0Z`;
  }
  return art + path(crowd, dark);
}

/** Quiz: a round stage of light with a large answer wheel. */
export function quiz(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const x = w / 2;
  const y = h * 0.43;
  const r = Math.min(w, h) * 0.31;
  // This should stay a multiple of the four colours. With 13 slices the last and the first would
  // touch and both take colour 0.
  const parts = 12;
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, darken(grade.high, 0.25)],
      [0.65, grade.middle],
      [1, darken(grade.near, 0.2)],
    ]),
  );
  for (let i = 0; i < 24; i++) {
    const [a, b] = [(i / 24) * Math.PI * 2, ((i + 0.5) / 24) * Math.PI * 2];
    art += polygon(
      [
        [x, y],
        [x + Math.cos(a) * 2000, y + Math.sin(a) * 2000],
        [x + Math.cos(b) * 2000, y + Math.sin(b) * 2000],
      ],
      grade.low,
      'opacity=".1"',
    );
  }
  art += circle(
    x,
    y,
    r * 2,
    c.radial([
      [0, grade.light, 0.7],
      [0.5, grade.low, 0.35],
      [1, grade.low, 0],
    ]),
  );
  const colours = [
    grade.accent,
    mix(grade.middle, grade.high, 0.6),
    lighten(grade.accent, 0.45),
    grade.high,
  ];
  const turn = dice.next();
  for (let i = 0; i < parts; i++) {
    // A slice ends at the angle where the next begins. With a turn of 0.5, slice 0 runs from 15 to
    // 45 degrees. The arc flags choose the short way round, which needs slices under 180 degrees.
    const [a, b] = [((i + turn) / parts) * Math.PI * 2, ((i + 1 + turn) / parts) * Math.PI * 2];
    art += path(
      `M${n(x)} ${n(y)}L${n(x + r * Math.cos(a))} ${n(y + r * Math.sin(a))}A${n(r)} ${n(r)} 0 0 1 ${n(x + r * Math.cos(b))} ${n(y + r * Math.sin(b))}Z`,
      colours[i % 4] as string,
      `stroke="${grade.light}" stroke-width="4"`,
    );
  }
  for (let i = 0; i < 36; i++)
    art += circle(
      x + Math.cos((i / 36) * 6.283) * r * 1.07,
      y + Math.sin((i / 36) * 6.283) * r * 1.07,
      9,
      i % 2 ? grade.light : lighten(grade.accent, 0.4),
    );
  art += circle(x, y, r * 0.3, grade.light) + circle(x, y, r * 0.24, darken(grade.high, 0.2));
  // The pointer's tip reaches in to 0.95 r, so it must be painted after the wheel to overlap the
  // rim.
  art += polygon(
    [
      [x - 22, y - r * 1.2],
      [x + 22, y - r * 1.2],
      [x, y - r * 0.95],
    ],
    grade.light,
  );
  const floor = h * 0.84;
  // The darker ellipse is a little larger and 10 units lower, which leaves a visible edge under
  // the stage floor.
  art +=
    ellipse(x, floor + 60, w * 0.62, 150, darken(grade.high, 0.35)) +
    ellipse(x, floor + 50, w * 0.6, 140, mix(grade.high, grade.middle, 0.5)) +
    `<ellipse cx="${x}" cy="${n(floor + 50)}" rx="${n(w * 0.5)}" ry="112" fill="none" stroke="${grade.light}" stroke-width="6" opacity=".7"/>`;
  for (const side of [-1, 1]) {
    // Desks stand at a third of the width from the centre but at most 480 away: 480 on a width of
    // 1600, about 356 on 1080.
    const px = x + side * Math.min(w * 0.33, 480);
    art +=
      polygon(
        [
          [px - 70, floor - 96],
          [px + 70, floor - 96],
          [px + 50, floor + 66],
          [px - 50, floor + 66],
        ],
        darken(grade.near, 0.1),
      ) +
      rect(px - 80, floor - 110, 160, 18, grade.accent) +
      circle(px, floor - 24, 24, grade.light);
    // The beam starts above the canvas and comes after the desk, so its light falls over it.
    art += beam(c, px, -20, side * 12, h * 0.82, 120, grade.light, 0.3);
  }
  return art;
}
