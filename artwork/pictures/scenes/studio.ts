/*
 * Builds two pictures, a dotted globe and a pair of armchairs before a window, each returned as
 * SVG markup for the caller to embed. Both read size, dice and colour grade from the canvas and
 * append shapes from back to front, so moving a step changes what covers what. The armchair scene
 * caps some distances in fixed units, so that a wide canvas does not pull the furniture apart.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';

/** News: a globe of lines over panes of light. */
export function newsroom(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const x = w * dice.between(0.58, 0.72);
  const y = h * 0.48;
  const r = Math.min(w, h) * 0.36;
  const ink = mix(grade.middle, grade.light, 0.5);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear(
      [
        [0, grade.high],
        [0.6, mix(grade.high, grade.middle, 0.8)],
        [1, darken(grade.near, 0.1)],
      ],
      [0, 0, 0.7, 1],
    ),
  );
  for (let i = 0; i < 9; i++) {
    const px = dice.between(-0.2, 1) * w;
    const width = dice.between(40, 260);
    art += polygon(
      [
        [px, 0],
        [px + width, 0],
        [px + width - 330, h],
        [px - 330, h],
      ],
      dice.pick([grade.low, grade.light, grade.accent]),
      `opacity="${dice.between(0.03, 0.13).toFixed(2)}"`,
    );
  }
  art += circle(
    x,
    y,
    r * 2.1,
    c.radial([
      [0, grade.low, 0.65],
      [0.5, grade.middle, 0.3],
      [1, grade.middle, 0],
    ]),
  );
  art += circle(
    x,
    y,
    r,
    c.linear(
      [
        [0, mix(grade.middle, grade.low, 0.55)],
        [1, darken(grade.high, 0.2)],
      ],
      [0.1, 0, 0.8, 1],
    ),
  );
  let lines = '';
  // Five parallels, 30 degrees apart. Each starts on the left rim and sags as half a flat ellipse
  // to the right rim: for i = 1 that is 0.866r above the centre with a half-width of 0.5r, for i =
  // 3 the full width at the centre.
  for (let i = 1; i < 6; i++)
    lines += `M${n(x - r * Math.sin((i * Math.PI) / 6))} ${n(y - r * Math.cos((i * Math.PI) / 6))}a${n(r * Math.sin((i * Math.PI) / 6))} ${n(r * 0.09)} 0 0 0 ${n(2 * r * Math.sin((i * Math.PI) / 6))} 0`;
  // Two half arcs from pole to pole and back make a closed ellipse, so three widths give six
  // meridians.
  for (const part of [0.25, 0.6, 0.88])
    lines += `M${n(x)} ${n(y - r)}A${n(r * part)} ${n(r)} 0 0 0 ${n(x)} ${n(y + r)}A${n(r * part)} ${n(r)} 0 0 0 ${n(x)} ${n(y - r)}`;
  art += `<path d="${lines}" fill="none" stroke="${ink}" stroke-width="2.5" opacity=".6"/>`;
  // Land as a raster of dots: two waves make shapes that read as continents.
  const shift = dice.next() * 20;
  let dots = '';
  for (let a = -66; a <= 66; a += 5) {
    for (let b = -84; b <= 84; b += 5) {
      const [lat, long] = [(a * Math.PI) / 180, (b * Math.PI) / 180];
      // Points below the threshold stay sea. Near latitude and longitude 0, a shift of 1 gives
      // about 0.84 + 0.91, far above 0.25, so a dot is drawn; a shift of 0 gives about 0 and no
      // dot.
      if (
        Math.sin(lat * 3.1 + shift) +
          Math.sin(long * 2.6 + lat * 1.7 + shift * 2) +
          Math.sin(long * 5 - lat * 4) * 0.4 <
        0.25
      )
        continue;
      // The globe is seen from straight ahead, so the cosine of the latitude narrows the rows
      // towards the poles. The -3 centres the dash of 6 on its point.
      dots += `M${n(x + r * Math.cos(lat) * Math.sin(long) - 3)} ${n(y - r * Math.sin(lat))}h6`;
    }
  }
  art += `<path d="${dots}" stroke="${lighten(grade.low, 0.45)}" stroke-width="6" stroke-linecap="round" opacity=".9"/>`;
  for (let i = 0; i < 3; i++) {
    art += `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(r * (1.25 + i * 0.16))}" ry="${n(r * (0.3 + i * 0.05))}" transform="rotate(${-18 + i * 9} ${n(x)} ${n(y)})" fill="none" stroke="${i === 1 ? grade.accent : ink}" stroke-width="${5 - i}" stroke-dasharray="${n(r * (1.6 + i))} ${n(r * 0.5)}" opacity=".8"/>`;
  }
  const line = h * 0.84;
  art +=
    rect(0, line, w, h - line, darken(grade.near, 0.2), 'opacity=".72"') +
    rect(0, line, w * 0.32, 8, grade.accent);
  for (let i = 0; i < 7; i++)
    art += rect(
      w * 0.04 + i * w * 0.14,
      line + 48,
      w * 0.1 * dice.between(0.5, 1),
      10,
      grade.light,
      'opacity=".25"',
    );
  return art;
}

/** Talk shows: armchairs, a lamp and a window on the evening. */
export function armchairs(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const floor = h * 0.76;
  const wall = mix(grade.high, grade.near, 0.35);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, darken(wall, 0.25)],
      [1, mix(wall, grade.middle, 0.35)],
    ]),
  );
  const width = Math.min(w * 0.8, 900);
  const x = w / 2;
  art += rect(
    x - width / 2,
    h * 0.12,
    width,
    h * 0.46,
    c.linear([
      [0, grade.high],
      [0.6, grade.middle],
      [1, grade.low],
    ]),
  );
  // Buildings stand on the lower edge of the window, at 0.12h + 0.46h = 0.58h. They are at most
  // about 230 tall, so they stay below its top as long as h is at least 500.
  for (let px = x - width / 2; px < x + width / 2 - 10; px += 46) {
    const height = dice.between(40, 230);
    art += rect(
      px,
      h * 0.58 - height,
      44,
      height,
      mix(grade.far, grade.near, dice.between(0.3, 0.7)),
    );
  }
  for (let i = 0; i <= 4; i++)
    art += rect(x - width / 2 + (i * width) / 4 - 5, h * 0.12, 10, h * 0.46, darken(wall, 0.3));
  art += rect(x - width / 2 - 12, h * 0.58, width + 24, 14, darken(wall, 0.35));
  art += rect(
    0,
    floor,
    w,
    h - floor,
    c.linear([
      [0, mix(wall, grade.accent, 0.25)],
      [1, darken(grade.near, 0.3)],
    ]),
  );
  art += ellipse(x, floor + h * 0.1, w * 0.42, h * 0.075, mix(grade.accent, grade.near, 0.45));
  // Drawn around a point on the floor between the legs, so the translation sets where it stands.
  // flip must be 1 or -1: it mirrors the chair sideways without changing its size. The arm comes
  // last, over back and seat.
  const chair = (cx: number, flip: number, colour: string) =>
    `<g transform="translate(${n(cx)} ${n(floor + h * 0.09)}) scale(${flip * 1.5} 1.5)">${path('M-62 0L-56-26H-46L-50 0ZM50 0L46-26H56L62 0Z', darken(grade.near, 0.3))}${path('M-66-150C-70-176-40-186-6-182 26-180 40-170 36-146L30-60H-56Z', colour)}${path('M-60-74H52C72-74 74-28 54-24H-50C-70-26-74-70-60-74Z', lighten(colour, 0.14))}${path('M-78-92C-78-112-44-112-44-92V-28H-72Z', darken(colour, 0.22))}</g>`;
  const gap = Math.min(w * 0.26, 330);
  art += chair(x - gap, 1, grade.accent) + chair(x + gap, -1, mix(grade.accent, grade.far, 0.65));
  art +=
    ellipse(x, floor + h * 0.03, 82, 17, lighten(grade.low, 0.2)) +
    rect(x - 5, floor + h * 0.03, 10, 74, grade.near) +
    path(
      `M${n(x - 34)} ${n(floor - 14)}h26v26q-13 8-26 0ZM${n(x + 12)} ${n(floor - 10)}h26v26q-13 8-26 0Z`,
      grade.light,
    );
  // The glow is painted over the pole and the shade over both, hiding the pole's top end at floor
  // - 330.
  for (const side of [-1, 1]) {
    const lampX = x + side * Math.min(w * 0.42, 620);
    art +=
      rect(lampX - 4, floor - 330, 8, 350, darken(grade.near, 0.3)) +
      circle(
        lampX,
        floor - 330,
        300,
        c.radial([
          [0, grade.light, 0.6],
          [1, grade.light, 0],
        ]),
      ) +
      polygon(
        [
          [lampX - 34, floor - 390],
          [lampX + 34, floor - 390],
          [lampX + 60, floor - 300],
          [lampX - 60, floor - 300],
        ],
        grade.light,
      );
  }
  return art;
}
