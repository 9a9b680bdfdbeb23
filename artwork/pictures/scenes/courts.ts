/*
 * Builds indoor sports pictures as strings of SVG markup, from back to front: a later shape covers
 * an earlier one, so the order in which strings are joined is the order of depth. A scene sets the
 * height of the floor's far edge, takes hall and floor from hallWithFloor, and lays its lines
 * through createFloor, which turns floor places into picture places. Equipment goes on top,
 * measured in picture units. Random values come from the one c.dice, so the order of calls decides
 * which draw a shape gets.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { circle, ellipse, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { beam } from './parts.ts';

/** A hall full of people, down to the floor at `line`. */
function hall(c: Canvas, line: number): string {
  const { w, h, dice, grade } = c;
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, darken(grade.high, 0.45)],
      [0.6, mix(grade.high, grade.middle, 0.5)],
      [1, grade.high],
    ]),
  );
  for (const fan of [grade.accent, grade.light, grade.low]) {
    let crowd = '';
    for (let i = 0; i < 260; i++) {
      // Draws from 0 to 1 land between 0.42 and 0.96 of `line`. A dab grows from about 8 to 12
      // long on the way down, so nearer rows look larger.
      const y = line * (0.42 + 0.54 * dice.next());
      crowd += `M${n(dice.next() * w)} ${n(y)}h${n(5 + (y / line) * 7)}`;
    }
    art += `<path d="${crowd}" stroke="${fan}" stroke-width="12" stroke-linecap="round" opacity=".34"/>`;
  }
  for (let i = 0; i < 5; i++) {
    const x = (w * (i + 0.5)) / 5;
    art += circle(
      x,
      24,
      150,
      c.radial([
        [0, '#ffffff', 0.8],
        [0.2, grade.light, 0.35],
        [1, grade.light, 0],
      ]),
    );
    art += beam(c, x, 20, (2 - i) * 7, line * 1.05, 130, grade.light, 0.22);
  }
  // Reaches 4 past `line`. The floor is drawn afterwards and covers that strip, so no gap opens
  // between wall and floor.
  art += rect(0, line - 44, w, 48, darken(grade.near, 0.15));
  for (let i = 0; i < 8; i++)
    art += rect(
      (i * w) / 8 + 8,
      line - 36,
      w / 8 - 16,
      30,
      i % 3 ? mix(grade.high, grade.middle, 0.6) : grade.accent,
    );
  return art;
}

/** The floor runs from its colour at the far wall to the one at the viewer's feet. */
function hallWithFloor(c: Canvas, line: number, far: string, near: string): string {
  const shade = c.linear([
    [0, far],
    [1, near],
  ]);
  return hall(c, line) + rect(0, line, c.w, c.h - line, shade);
}

/** Turns places on a floor, -1 to 1 across and 0 to 1 towards the viewer, into the picture. */
function createFloor(c: Canvas, line: number, farWidth: number, nearWidth: number) {
  // The width at a depth lies on a straight line from farWidth to nearWidth, and x takes half of
  // it to either side. With w 1000 and widths 620 and 1350, (0.8, 0.06) gives a width of 663.8 and
  // lands at 500 + 265.5 = 765.5. Nothing is clamped, so a depth above 1 falls below the picture.
  const at = (x: number, depth: number): [number, number] => [
    c.w / 2 + x * (farWidth + (nearWidth - farWidth) * depth) * 0.5,
    line + depth * (c.h - line),
  ];
  // The path stays open, so a closed outline must repeat its first point. The stroke width is in
  // picture units and does not shrink with distance.
  const mark = (points: [number, number][], width = 8, colour = '#ffffff') =>
    `<path d="M${points.map(([x, depth]) => at(x, depth).map(n).join(' ')).join('L')}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" opacity=".92"/>`;
  return { at, mark };
}

export function tennis(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const line = h * 0.4;
  const clay = mix('#c8643a', grade.accent, 0.12);
  const floor = createFloor(c, line, w * 0.62, w * 1.35);
  let art = hallWithFloor(c, line, lighten(clay, 0.1), darken(clay, 0.2));
  // A depth of 1.1 puts the near baseline at 1.06 of h, so the court runs out of the picture. The
  // net, at 0.34, lies closer to the line at 0.16 than to the one at 0.74, which gives the far
  // half its perspective.
  art +=
    floor.mark([
      [-0.8, 0.06],
      [0.8, 0.06],
      [0.8, 1.1],
      [-0.8, 1.1],
      [-0.8, 0.06],
    ]) +
    floor.mark([
      [-0.6, 0.06],
      [-0.6, 1.1],
    ]) +
    floor.mark([
      [0.6, 0.06],
      [0.6, 1.1],
    ]) +
    floor.mark([
      [-0.6, 0.16],
      [0.6, 0.16],
    ]) +
    floor.mark([
      [-0.6, 0.74],
      [0.6, 0.74],
    ]) +
    floor.mark([
      [0, 0.16],
      [0, 0.74],
    ]);
  // Both ends share a depth and therefore a height, so the second call keeps x alone. At 0.92 the
  // posts stand outside the outer lines at 0.8.
  const [left, netY] = floor.at(-0.92, 0.34);
  const [right] = floor.at(0.92, 0.34);
  let net = '';
  for (let x = left; x < right; x += 13) net += `M${n(x)} ${n(netY - 74)}v74`;
  for (let y = 12; y < 74; y += 12) net += `M${n(left)} ${n(netY - y)}H${n(right)}`;
  art += `<path d="${net}" stroke="#101820" stroke-width="1.6" opacity=".6"/>${rect(left, netY - 80, right - left, 10, '#ffffff')}${rect(left - 8, netY - 84, 10, 92, '#16202a')}${rect(right, netY - 84, 10, 92, '#16202a')}`;
  const [x, y] = [w * dice.between(0.34, 0.66), h * dice.between(0.64, 0.7)];
  const r = Math.min(w, h) * 0.085;
  // The shadow stays at 0.88 of h whatever the ball's height. The ball reaches down to 0.785 of h
  // at most, so a gap remains and it looks airborne.
  art +=
    ellipse(x + 30, h * 0.88, r * 1.1, r * 0.22, '#000000', 'opacity=".3"') +
    circle(
      x,
      y,
      r,
      c.radial([
        [0, '#eef77a'],
        [1, '#bfd234'],
      ]),
    );
  art += `<path d="M${n(x - r * 0.92)} ${n(y - r * 0.35)}Q${n(x)} ${n(y + r * 0.1)} ${n(x - r * 0.2)} ${n(y + r * 0.97)}M${n(x + r * 0.25)} ${n(y - r * 0.96)}Q${n(x + r * 0.2)} ${n(y - r * 0.1)} ${n(x + r * 0.97)} ${n(y + r * 0.2)}" fill="none" stroke="#ffffff" stroke-width="${n(r * 0.09)}"/>`;
  return art;
}

export function basketball(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const line = h * 0.74;
  const floor = createFloor(c, line, w * 0.9, w * 1.6);
  let art = hallWithFloor(c, line, '#d9a066', '#a86b3a');
  // Equal steps across the floor widen towards the viewer: at w 1000 the seams are 75 apart at the
  // wall and 133 at the bottom edge. The white lines follow and lie over them.
  for (let i = -10; i <= 10; i++)
    art += floor.mark(
      [
        [i / 6, 0],
        [i / 6, 1],
      ],
      2,
      '#8a5630',
    );
  art += floor.mark(
    [
      [-0.35, 0],
      [-0.4, 0.7],
      [0.4, 0.7],
      [0.35, 0],
    ],
    10,
  );
  const [x, y] = [w * (w > h ? dice.between(0.36, 0.44) : 0.42), h * 0.42];
  const s = Math.min(w, h) / 900;
  const glass = mix('#ffffff', grade.middle, 0.2);
  let net = '';
  // `along` goes from -1 to 1 in steps of 0.25. Two strands leave the rim together, part by 14 to
  // either side and meet again: for i = 8 they start at 92, pass 66 and 38, and join at 60.
  for (let i = 0; i <= 8; i++) {
    const along = i / 4 - 1;
    net += `M${n(along * 92)} 0L${n(along * 52 + 14)} 84L${n(along * 60)} 132M${n(along * 92)} 0L${n(along * 52 - 14)} 84L${n(along * 60)} 132`;
  }
  // Measured from (x, y) and scaled as one group. The glass hides the top of the post, and the rim
  // comes last to cover the net's upper ends.
  art += `<g transform="translate(${n(x)} ${n(y)}) scale(${(s * 1.25).toFixed(2)})">${rect(-14, 20, 28, 460, darken(grade.near, 0.2))}${rect(-220, -252, 440, 286, glass, 'rx="10" opacity=".9"')}<rect x="-220" y="-252" width="440" height="286" rx="10" fill="none" stroke="${grade.accent}" stroke-width="12"/><rect x="-76" y="-118" width="152" height="112" fill="none" stroke="${grade.accent}" stroke-width="9"/><g transform="translate(0 22)"><path d="${net}" fill="none" stroke="#ffffff" stroke-width="4"/>${ellipse(0, 0, 94, 19, 'none', 'stroke="#ff5a2c" stroke-width="11"')}</g></g>`;
  // The ball is outside the scaled group, so its offsets take s without the 1.25. In a wide
  // picture its left edge is at 330 s, clear of the glass, which ends at 275 s.
  const [bx, by, r] = [x + (w > h ? 430 : 300) * s, y - 130 * s, 100 * s];
  for (let i = 1; i < 6; i++)
    art += circle(
      bx + i * 44 * s,
      by + i * i * 13 * s,
      r * (1 - i * 0.1),
      '#f08a3c',
      `opacity="${(0.2 - i * 0.03).toFixed(2)}"`,
    );
  art += circle(
    bx,
    by,
    r,
    c.radial([
      [0, '#ff9d4d'],
      [1, '#d9621e'],
    ]),
  );
  // The seams are drawn for a ball of radius 100 and scaled by r / 100, so their stroke width
  // follows the ball's size.
  return `${art}<g transform="translate(${n(bx)} ${n(by)}) rotate(24) scale(${(r / 100).toFixed(3)})" fill="none" stroke="#3a1c10" stroke-width="6"><path d="M-100 0H100M0-100V100M-72-70Q-16 0-72 70M72-70Q16 0 72 70"/></g>`;
}

/** A goal with its net: on ice, with stick and puck, or in a hall, with a ball. */
function goal(c: Canvas, isIce: boolean): string {
  const { w, h, dice, grade } = c;
  const line = h * 0.5;
  const floor = createFloor(c, line, w * 0.9, w * 1.7);
  const ground = isIce ? lighten(grade.low, 0.82) : mix('#3c7fb8', grade.middle, 0.3);
  let art = hallWithFloor(
    c,
    line,
    ground,
    isIce ? mix(ground, '#7fa8c8', 0.45) : darken(ground, 0.35),
  );
  art += floor.mark(
    [
      [-2, 0.2],
      [2, 0.2],
    ],
    12,
    isIce ? '#d8402f' : '#ffffff',
  );
  const x = w * (w > h ? dice.between(0.4, 0.6) : 0.5);
  const y = line + (h - line) * 0.22;
  const [half, high] = [Math.min(w * 0.32, 270), Math.min(w * 0.36, 300)];
  art += ellipse(x, y + 30, half * 1.5, 74, isIce ? '#8ec5ea' : '#e6b84a', 'opacity=".75"');
  let net = '';
  for (let i = 0; i <= 22; i++)
    net += `M${n(x - half + (i * half) / 11)} ${n(y - high)}L${n(x - half * 0.8 + (i * half * 0.8) / 11)} ${n(y - 26)}`;
  // Twelve steps of 0.0165 narrow the lines to 0.802 of the width, matching the 0.8 at the foot of
  // the upright strands. Change both together, or the edges of the net come apart.
  for (let i = 0; i <= 12; i++)
    net += `M${n(x - half * (1 - i * 0.0165))} ${n(y - high + (i * (high - 26)) / 12)}H${n(x + half * (1 - i * 0.0165))}`;
  art += `${rect(x - half, y - high, half * 2, high, darken(grade.near, 0.2), 'opacity=".35"')}<path d="${net}" stroke="#ffffff" stroke-width="2.6" opacity=".8"/>`;
  art += `<path d="M${n(x - half)} ${n(y)}V${n(y - high)}H${n(x + half)}V${n(y)}" fill="none" stroke="${isIce ? '#d8402f' : '#ffffff'}" stroke-width="20" stroke-linejoin="round"/>`;
  if (!isIce) {
    // Dashes of 42 with gaps of 42 turn the white frame into stripes. The path must stay the same
    // as the one above to lie exactly on it.
    art += `<path d="M${n(x - half)} ${n(y)}V${n(y - high)}H${n(x + half)}V${n(y)}" fill="none" stroke="#d8402f" stroke-width="20" stroke-dasharray="42 42"/>`;
    const [bx, by] = [x + half * dice.between(-0.5, 0.5), y - high * 0.42];
    for (let i = 1; i < 7; i++)
      art += circle(
        bx + i * 36,
        by + i * 40,
        50 + i * 5,
        '#ffffff',
        `opacity="${(0.16 - i * 0.02).toFixed(2)}"`,
      );
    return `${
      art +
      circle(
        bx,
        by,
        54,
        c.radial([
          [0, '#fff2b8'],
          [1, '#f0b429'],
        ]),
      )
    }<path d="M${n(bx - 50)} ${n(by - 12)}Q${n(bx)} ${n(by + 22)} ${n(bx + 50)} ${n(by - 12)}M${n(bx)} ${n(by - 54)}Q${n(bx - 22)} ${n(by)} ${n(bx + 8)} ${n(by + 54)}" fill="none" stroke="#8c5a12" stroke-width="5"/>`;
  }
  let scratches = '';
  // Scratches start at least 60 below the foot of the goal, so they leave the posts drawn before
  // them untouched.
  for (let i = 0; i < 40; i++)
    scratches += `M${n(dice.next() * w)} ${n(y + 60 + dice.next() * (h - y))}q60 ${n(dice.between(-16, 16))} ${n(dice.between(90, 190))} 0`;
  art += `<path d="${scratches}" fill="none" stroke="#ffffff" stroke-width="3" opacity=".7"/>`;
  const [px, py] = [w * 0.5 + (dice.chance(0.5) ? 60 : -60), h * 0.86];
  art +=
    path(
      `M${n(px + 330)} ${n(py - 520)}L${n(px + 356)} ${n(py - 510)}L${n(px + 130)} ${n(py + 22)}Q${n(px + 118)} ${n(py + 44)} ${n(px + 90)} ${n(py + 44)}H${n(px - 40)}Q${n(px - 62)} ${n(py + 22)} ${n(px - 36)} ${n(py + 6)}L${n(px + 96)} ${n(py)}Z`,
      mix('#c98a4a', grade.near, 0.2),
    ) +
    path(
      `M${n(px - 52)} ${n(py + 36)}Q${n(px - 62)} ${n(py + 22)} ${n(px - 36)} ${n(py + 6)}L${n(px + 60)} ${n(py + 2)}L${n(px + 64)} ${n(py + 44)}H${n(px - 40)}Z`,
      '#1a222c',
    );
  // The puck is a box with an ellipse at either end. The lighter top comes last, or the side would
  // cover its lower half.
  return (
    art +
    polygon(
      [
        [px - 168, py + 20],
        [px - 72, py + 20],
        [px - 72, py + 46],
        [px - 168, py + 46],
      ],
      '#11161d',
    ) +
    ellipse(px - 120, py + 46, 48, 14, '#11161d') +
    ellipse(px - 120, py + 20, 48, 14, '#2b3542')
  );
}

export const iceHockey = (c: Canvas) => goal(c, true);
export const handball = (c: Canvas) => goal(c, false);
