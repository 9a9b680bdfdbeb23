/*
 * Paints a football ground as one string of SVG shapes, sized to the canvas and tinted with its
 * grade. Shapes are appended from back to front and later ones cover earlier ones, so the order of
 * the steps is the depth of the scene: stands, crowd, roof, grass, lamps, ball. The dice place the
 * crowd, the ball and the middle of the pitch.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { beam } from './parts.ts';

export function stadium(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const pitch = h * 0.6;
  const x = w * dice.between(0.4, 0.6);
  const grass = mix('#2f9e58', grade.middle, 0.22);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, darken(grade.high, 0.2)],
      [1, grade.middle],
    ]),
  );
  art += polygon(
    [
      [0, h * 0.17],
      [w * 0.3, h * 0.3],
      [w * 0.7, h * 0.3],
      [w, h * 0.17],
      [w, pitch + 60],
      [0, pitch + 60],
    ],
    mix(grade.high, grade.near, 0.55),
  );
  let dots = '';
  const fans = [grade.accent, grade.light, lighten(grade.accent, 0.4), grade.low];
  for (const fan of fans) {
    dots = '';
    for (let i = 0; i < 560; i++) {
      const px = dice.next() * w;
      // Follows the bent upper edge of the stand. The middle 40% of the width stays at 0.31h + 12,
      // while at either side the term (0.5 - 0.2) * 0.42 lifts it by 0.126h to 0.184h + 12, just
      // under the edge at 0.17h.
      const top = h * 0.31 - Math.max(0, Math.abs(px / w - 0.5) - 0.2) * h * 0.42 + 12;
      const y = top + dice.next() * (pitch - top - 14);
      dots += `M${n(px)} ${n(y)}h${n(4 + (y / h) * 5)}`;
    }
    art += `<path d="${dots}" stroke="${fan}" stroke-width="6" stroke-linecap="round" opacity=".6"/>`;
  }
  art += polygon(
    [
      [0, h * 0.17],
      [w * 0.3, h * 0.3],
      [w * 0.7, h * 0.3],
      [w, h * 0.17],
      [w, h * 0.1],
      [w * 0.72, h * 0.25],
      [w * 0.28, h * 0.25],
      [0, h * 0.1],
    ],
    darken(grade.near, 0.2),
  );
  art += rect(0, pitch - 30, w, 34, darken(grade.near, 0.1));
  for (let i = 0; i < 10; i++)
    art += rect(
      (i * w) / 10 + 6,
      pitch - 24,
      w / 10 - 12,
      22,
      i % 3 ? mix(grade.high, grade.middle, 0.5) : grade.accent,
    );
  art += rect(0, pitch, w, h - pitch, grass);
  // Stripes are 74 wide at the far edge and 250 at the near one, fanning out from x. For negative
  // odd i the remainder is -1, which still counts as true, so stripes fall on both sides.
  for (let i = -9; i < 9; i++) {
    if (i % 2)
      art += polygon(
        [
          [x + i * 74, pitch],
          [x + (i + 1) * 74, pitch],
          [x + (i + 1) * 250, h],
          [x + i * 250, h],
        ],
        lighten(grass, 0.13),
      );
  }
  const chalk = `fill="none" stroke="#f6fff4" stroke-width="6" opacity=".85"`;
  art += `<ellipse cx="${n(x)}" cy="${n(h * 0.76)}" rx="${n(w * 0.19)}" ry="${n(h * 0.055)}" ${chalk}/><path d="M0 ${n(h * 0.76)}H${w}M0 ${n(pitch + 14)}H${w}" ${chalk}/>`;
  art += rect(
    0,
    pitch,
    w,
    h - pitch,
    c.linear([
      [0, '#000000', 0.05],
      [1, '#00140a', 0.55],
    ]),
  );
  for (const side of [0.07, 0.93]) {
    const lampX = w * side;
    const lampY = h * 0.13;
    for (let i = 0; i < 8; i++)
      art += circle(lampX + ((i % 4) - 1.5) * 27, lampY + (i > 3 ? 24 : 0), 11, '#ffffff');
    art +=
      circle(
        lampX,
        lampY + 10,
        420,
        c.radial([
          [0, '#ffffff', 0.95],
          [0.12, grade.light, 0.5],
          [1, grade.light, 0],
        ]),
      ) + beam(c, lampX, lampY, side < 0.5 ? -44 : 44, h * 0.95, 240, grade.light, 0.28);
  }
  const [bx, by, r] = [w * dice.between(0.36, 0.64), h * 0.865, Math.min(w, h) * 0.083];
  art +=
    ellipse(bx, by + r * 0.95, r * 1.15, r * 0.2, '#00140a', 'opacity=".5"') +
    circle(
      bx,
      by,
      r,
      c.linear(
        [
          [0, '#ffffff'],
          [1, '#b9c4cf'],
        ],
        [0.2, 0, 0.8, 1],
      ),
    );
  // Corners sit 72 degrees apart, counted clockwise from straight up; with turn 0 the first is at
  // (cx, cy - size).
  const five = (cx: number, cy: number, size: number, turn: number) =>
    polygon(
      Array.from(
        { length: 5 },
        (_, i) =>
          [
            cx + size * Math.sin(turn + (i * Math.PI * 2) / 5),
            cy - size * Math.cos(turn + (i * Math.PI * 2) / 5),
          ] as [number, number],
      ),
      '#1d2530',
    );
  art += five(bx, by, r * 0.34, 0.2);
  for (let i = 0; i < 5; i++) {
    // Same 0.2 as the centre patch, so the seams leave from its corners. The outer patches are
    // centred at 0.8r with size 0.17r and thus reach 0.97r, inside the ball; adding half a turn
    // points one corner at the centre.
    const turn = 0.2 + (i * Math.PI * 2) / 5;
    const [px, py] = [bx + Math.sin(turn) * r * 0.83, by - Math.cos(turn) * r * 0.83];
    art +=
      `<path d="M${n(bx + Math.sin(turn) * r * 0.34)} ${n(by - Math.cos(turn) * r * 0.34)}L${n(px)} ${n(py)}" stroke="#1d2530" stroke-width="3"/>` +
      five(bx + Math.sin(turn) * r * 0.8, by - Math.cos(turn) * r * 0.8, r * 0.17, turn + Math.PI);
  }
  return art;
}
