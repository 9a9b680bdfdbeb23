/*
 * Paints a laid table from above as SVG markup: planks, a tilted cloth, five plates with food,
 * cutlery and loose leaves. The dish painters draw around the origin for a given plate radius and
 * know nothing of the table; the scene moves and turns each result onto its plate. Dishes and
 * scene take their rolls from the same dice. To fit, a dish has to stay within 0.84 of the radius,
 * the edge of the plate's inner disc.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, path, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';

const GREENS = ['#5d9b57', '#7fb069', '#3f7d4e'];

/** Dishes of one table, seen from above. */
const DISHES: ((c: Canvas, r: number) => string)[] = [
  // Soup with herbs.
  (c, r) => {
    const soup = c.dice.pick(['#e07a2f', '#d9472b', '#e9b949', '#8fae4b']);
    let art =
      circle(
        0,
        0,
        r * 0.72,
        c.radial([
          [0, lighten(soup, 0.18)],
          [1, soup],
        ]),
      ) +
      `<path d="M${n(-r * 0.4)} 0C${n(-r * 0.2)} ${n(-r * 0.5)} ${n(r * 0.3)} ${n(-r * 0.3)} ${n(r * 0.1)} 0S${n(-r * 0.1)} ${n(r * 0.4)} ${n(r * 0.4)} ${n(r * 0.2)}" fill="none" stroke="#fff3dc" stroke-width="${n(r * 0.07)}" stroke-linecap="round" opacity=".8"/>`;
    // Without a centre in rotate, the leaf also swings round the middle of the bowl; its distance
    // from there stays the same. The farthest corner is about 0.57r out, inside the soup at 0.72r.
    for (let i = 0; i < 9; i++)
      art += ellipse(
        c.dice.between(-0.4, 0.4) * r,
        c.dice.between(-0.4, 0.4) * r,
        r * 0.075,
        r * 0.035,
        c.dice.pick(GREENS),
        `transform="rotate(${n(c.dice.next() * 180)})"`,
      );
    return art;
  },
  // Pizza.
  (c, r) => {
    let art =
      circle(0, 0, r * 0.82, '#d99a4e') +
      circle(0, 0, r * 0.72, '#d8452f') +
      circle(0, 0, r * 0.68, '#f4c95d');
    for (let i = 0; i < 10; i++) {
      // Steps of 2.4 radians, about 137.5 degrees, keep neighbours apart, while the distance
      // cycles through 0.16r, 0.35r and 0.54r. With a size of 0.1r the round toppings end at
      // 0.64r, inside the cheese.
      const [a, d] = [i * 2.4, r * (0.16 + (i % 3) * 0.19)];
      art +=
        circle(Math.cos(a) * d, Math.sin(a) * d, r * 0.1, i % 3 ? '#c4372b' : '#fff3dc') +
        ellipse(
          Math.cos(a + 0.8) * d,
          Math.sin(a + 0.8) * d,
          r * 0.08,
          r * 0.04,
          c.dice.pick(GREENS),
          `transform="rotate(${i * 40})"`,
        );
    }
    for (let i = 0; i < 4; i++)
      art += rect(-r * 0.82, -1.5, r * 1.64, 3, '#b97a34', `transform="rotate(${i * 45})"`);
    return art;
  },
  // Salad.
  (c, r) => {
    let art = '';
    for (let i = 0; i < 26; i++) {
      // The square root spreads leaves evenly over the disc; plain rolls would crowd the middle. A
      // roll of 0.25 lands at 0.3r, half of the reach.
      const [a, d] = [c.dice.next() * 6.28, Math.sqrt(c.dice.next()) * r * 0.6];
      art += ellipse(
        Math.cos(a) * d,
        Math.sin(a) * d,
        r * 0.22,
        r * 0.1,
        c.dice.pick(GREENS),
        `transform="rotate(${n(c.dice.next() * 360)} ${n(Math.cos(a) * d)} ${n(Math.sin(a) * d)})"`,
      );
    }
    for (let i = 0; i < 9; i++) {
      const [a, d] = [i * 2.4, r * (0.1 + (i % 4) * 0.14)];
      art +=
        circle(Math.cos(a) * d, Math.sin(a) * d, r * 0.11, i % 2 ? '#e0442e' : '#f7efe0') +
        circle(Math.cos(a) * d, Math.sin(a) * d, r * 0.06, i % 2 ? '#f27a5e' : '#f2c14e');
    }
    return art;
  },
  // A cake with berries.
  (c, r) => {
    let art = circle(0, 0, r * 0.74, '#a8663c') + circle(0, 0, r * 0.66, '#fff1de');
    // 14 * 0.449 is about one full turn, so the ring closes; another count needs another step. An
    // even count also keeps the two colours alternating across the join.
    for (let i = 0; i < 14; i++)
      art += circle(
        Math.cos(i * 0.449) * r * 0.53,
        Math.sin(i * 0.449) * r * 0.53,
        r * 0.095,
        i % 2 ? '#c2264b' : '#4a3a8c',
      );
    for (let i = 0; i < 6; i++)
      art += circle(
        Math.cos(i * 1.05) * r * 0.22,
        Math.sin(i * 1.05) * r * 0.22,
        r * 0.1,
        c.dice.pick(['#c2264b', '#e0516b', '#4a3a8c']),
      );
    return art + ellipse(r * 0.05, 0, r * 0.13, r * 0.06, '#5d9b57');
  },
];

export function feast(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const wood = mix(dice.pick(['#6b4630', '#3f5560', '#8d6a4a', '#2f3a3f']), grade.near, 0.18);
  let art = rect(0, 0, w, h, wood);
  for (let y = -20; y < h; y += 118) {
    art += rect(0, y, w, 115, mix(wood, grade.low, dice.between(0.03, 0.16)));
    for (let i = 0; i < 5; i++)
      art += `<path d="M${n(dice.next() * w - 200)} ${n(y + dice.between(12, 100))}q240 ${n(dice.between(-12, 12))} ${n(dice.between(300, 700))} 0" fill="none" stroke="${darken(wood, 0.3)}" stroke-width="2" opacity=".3"/>`;
  }
  const cloth = mix(grade.accent, wood, 0.2);
  const tilt = dice.between(-14, 14);
  art += `<g transform="rotate(${n(tilt)} ${w / 2} ${h / 2})">${rect(w * 0.3, -300, w * 0.32, h + 600, cloth)}${[0.04, 0.27].map((x) => rect(w * (0.3 + x), -300, 8, h + 600, lighten(cloth, 0.5))).join('')}</g>`;
  // Position as fractions of the canvas, then a radius in canvas units. The first entry must stay
  // the central plate, because fork and knife are placed from it.
  const plates: [number, number, number][] =
    w > h
      ? [
          [0.5, 0.52, 250],
          [0.19, 0.3, 175],
          [0.82, 0.27, 185],
          [0.8, 0.82, 165],
          [0.2, 0.86, 170],
        ]
      : [
          [0.5, 0.36, 270],
          [0.12, 0.1, 170],
          [0.9, 0.09, 170],
          [0.88, 0.66, 180],
          [0.12, 0.66, 180],
        ];
  // Plates take consecutive dishes from a random start: with first = 2 they get 2, 3, 0, 1, 2, so
  // all four dishes appear and the fifth plate repeats the first.
  const first = (dice.next() * 4) | 0;
  for (const [i, [px, py, r]] of plates.entries()) {
    const [x, y] = [w * px + dice.between(-16, 16), h * py + dice.between(-12, 12)];
    const china = dice.pick([
      '#fbf5ea',
      lighten(grade.low, 0.5),
      lighten(grade.accent, 0.72),
      mix(grade.high, '#ffffff', 0.25),
    ]);
    art +=
      circle(x + 12, y + 18, r, '#000000', 'opacity=".28"') +
      circle(x, y, r, china) +
      circle(x, y, r * 0.84, darken(china, 0.07));
    const dish = DISHES[(first + i) % DISHES.length] as (typeof DISHES)[number];
    art += `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(dice.next() * 90)})">${dish(c, r)}</g>`;
  }
  const steel = lighten(mix(grade.middle, '#c8ccd0', 0.7), 0.3);
  const [mx, my, mr] = plates[0] as [number, number, number];
  // Uses the plate's place before its jitter of up to 16. The fork is 42 wide, so 43 remain
  // between it and the rim, and at least 27 after the jitter.
  const [fx, fy] = [w * mx - mr - 64, h * my];
  art += `<g fill="${steel}">${path(`M${n(fx - 7)} ${n(fy - 40)}h14v210q-7 14 -14 0Z`, steel)}${[-18, -6, 6, 18].map((x) => rect(fx + x - 3, fy - 140, 6, 80, steel)).join('')}${path(`M${n(fx - 21)} ${n(fy - 66)}h42q-2 34 -21 40q-19 -6 -21 -40Z`, steel)}</g>`;
  const kx = w * mx + mr + 54;
  art +=
    path(
      `M${n(kx - 9)} ${n(fy + 10)}V${n(fy - 140)}Q${n(kx + 22)} ${n(fy - 80)} ${n(kx + 14)} ${n(fy + 10)}Z`,
      steel,
    ) + rect(kx - 8, fy + 10, 18, 160, darken(wood, 0.45), 'rx="8"');
  // Scattered last, so leaves can lie on plates and cutlery as well as on wood.
  for (let i = 0; i < 16; i++) {
    const [x, y] = [dice.next() * w, dice.next() * h];
    art += ellipse(
      x,
      y,
      17,
      7,
      dice.pick(GREENS),
      `transform="rotate(${n(dice.next() * 180)} ${n(x)} ${n(y)})" opacity=".85"`,
    );
  }
  return art;
}
