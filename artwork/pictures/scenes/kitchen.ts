/*
 * Paints a kitchen as one SVG string, from the wall to the things on the worktop. Two heights hold
 * it together: `shelf` carries the pots, and `table` is where the tiles end and the worktop
 * begins. The fruit, bowl and board are placed from `table` and from the centre of the bowl. Later
 * shapes hide the rough edges of earlier ones, so the steps cannot be swapped freely.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, path, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';

export function kitchen(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const table = h * 0.7;
  const wall = mix(lighten(grade.low, 0.25), grade.far, 0.2);
  const wood = mix('#8a5a38', grade.near, 0.25);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, mix(wall, grade.near, 0.28)],
      [1, wall],
    ]),
  );
  const tile = 74;
  // Odd rows move 37 to the left, half a tile, for a brick pattern. At h 1000 the row at 397 gives
  // 37 / 37 = 1 and is moved. Rounding is needed because y adds up fractions. The last row may
  // pass `table`; the worktop covers it.
  for (let x = 0; x < w; x += tile)
    for (let y = h * 0.36; y < table; y += tile / 2)
      art += rect(
        x + (Math.round((y - h * 0.36) / (tile / 2)) % 2) * -37,
        y,
        tile - 4,
        tile / 2 - 4,
        lighten(wall, dice.between(0.1, 0.34)),
      );
  const shelf = h * 0.33;
  art += rect(0, shelf, w, 16, wood);
  const pots = [
    grade.accent,
    grade.far,
    lighten(grade.accent, 0.5),
    mix(grade.middle, grade.near, 0.4),
    '#f4ead6',
  ];
  // The widest pot body reaches from x - 8 to x + 70. The smallest step of 84 therefore keeps
  // bodies apart, and stopping at w - 80 keeps them inside the picture.
  for (let x = 40; x < w - 80; x += dice.between(84, 128)) {
    const colour = dice.pick(pots);
    const kind = dice.next();
    if (kind < 0.35)
      art += rect(x, shelf - 78, 50, 78, colour) + rect(x - 4, shelf - 90, 58, 16, wood);
    else if (kind < 0.7)
      art += path(
        `M${n(x - 8)} ${n(shelf - 46)}H${n(x + 70)}C${n(x + 66)} ${n(shelf - 8)} ${n(x + 50)} ${n(shelf)} ${n(x + 31)} ${n(shelf)}S${n(x - 4)} ${n(shelf - 8)} ${n(x - 8)} ${n(shelf - 46)}Z`,
        colour,
      );
    else {
      art += path(
        `M${n(x + 4)} ${n(shelf - 44)}H${n(x + 54)}L${n(x + 46)} ${n(shelf)}H${n(x + 12)}Z`,
        mix(grade.accent, wood, 0.4),
      );
      // The leaves fan out around i = 3. For i = 6 the tip is 48 to the right and 62 up, and the
      // way back ends 12 beside the start, which gives the leaf its base.
      for (let i = 0; i < 7; i++)
        art += `<path d="M${n(x + 29)} ${n(shelf - 42)}q${n((i - 3) * 6)} -40 ${n((i - 3) * 16)} -62q${n(8 - i)} 34 ${n((3 - i) * 12)} 62Z" fill="${mix('#3f8f5a', grade.near, 0.15 + i * 0.05)}"/>`;
    }
  }
  for (let i = 0; i < 3; i++) {
    const x = (w * (i + 0.5)) / 3 + dice.between(-30, 30);
    const y = h * 0.15;
    art +=
      rect(x - 2, 0, 4, y, darken(wood, 0.5)) +
      circle(
        x,
        y + 44,
        270,
        c.radial([
          [0, '#fff1c4', 0.75],
          [1, '#fff1c4', 0],
        ]),
      ) +
      path(
        `M${n(x - 66)} ${n(y + 46)}C${n(x - 60)} ${n(y + 2)} ${n(x - 26)} ${n(y - 8)} ${n(x)} ${n(y - 8)}S${n(x + 60)} ${n(y + 2)} ${n(x + 66)} ${n(y + 46)}Z`,
        mix(grade.accent, grade.near, 0.25),
      ) +
      ellipse(x, y + 46, 56, 10, '#fff6da');
  }
  art +=
    rect(
      0,
      table,
      w,
      h - table,
      c.linear([
        [0, lighten(wood, 0.16)],
        [1, darken(wood, 0.35)],
      ]),
    ) + rect(0, table, w, 10, lighten(wood, 0.38));
  const bowl = w * dice.between(0.4, 0.6);
  const foods = ['#d8412f', '#e98a2b', '#f2c14e', '#7fb069', '#8e3b62', '#c8d96f'];
  // The fruit forms a heap: the middle one sits 128 above the table, the outer ones about 80.
  // Their lower parts reach behind the rim, so the bowl has to be drawn after them.
  for (let i = 0; i < 13; i++) {
    const [x, r] = [bowl + (i - 6) * 32, dice.between(36, 54)];
    const y = table - 62 - (1 - ((i - 6) / 7) ** 2) * 66;
    const food = dice.pick(foods);
    art +=
      circle(
        x,
        y,
        r,
        c.radial([
          [0, lighten(food, 0.3)],
          [1, food],
        ]),
      ) + path(`M${n(x)} ${n(y - r)}q14 -24 30 -22q-8 20 -26 24Z`, '#4c8c4a');
  }
  art +=
    path(
      `M${n(bowl - 256)} ${n(table - 56)}H${n(bowl + 256)}C${n(bowl + 240)} ${n(table + 74)} ${n(bowl + 120)} ${n(table + 112)} ${n(bowl)} ${n(table + 112)}S${n(bowl - 240)} ${n(table + 74)} ${n(bowl - 256)} ${n(table - 56)}Z`,
      c.linear(
        [
          [0, lighten(grade.low, 0.6)],
          [1, mix(grade.low, grade.far, 0.7)],
        ],
        [0, 0, 1, 0.6],
      ),
    ) + rect(bowl - 262, table - 64, 524, 16, '#fffaf0');
  // Lies to the left or right of the bowl by 0.34 of the width, held at 480 once the picture is
  // wider than about 1412.
  const board = bowl + (dice.chance(0.5) ? 1 : -1) * Math.min(w * 0.34, 480);
  art += rect(board - 130, table + 92, 260, 26, lighten(wood, 0.32), 'rx="12"');
  // The colours repeat as 0, 1, 2, 0, 1. The index stays within `foods`, which is what makes the
  // casts to string hold.
  for (let i = 0; i < 5; i++)
    art +=
      ellipse(board - 80 + i * 36, table + 88, 21, 11, foods[i % 3] as string) +
      ellipse(board - 80 + i * 36, table + 85, 16, 7, lighten(foods[i % 3] as string, 0.45));
  return art;
}
