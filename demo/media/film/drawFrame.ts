/*
 * Draws one frame of the loop as SVG text. `drawFrame` mixes the colours of the hour, defines the
 * gradients and stacks the layers from back to front; the layer functions refer to those gradients
 * by id. Dice get fixed seeds, so shapes stay the same from frame to frame and only `turn` moves
 * them. Every `times` given to `swing` must be a whole number, or the loop gets a seam.
 */
import { mix } from '../art/colour.ts';
import { createDice } from '../art/random.ts';
import {
  circle,
  ellipse,
  ground,
  hills,
  linear,
  n,
  path,
  peaks,
  radial,
  rect,
  svgDocument,
} from '../art/svg.ts';

/**
 * One picture of the bay that every demo stream shows. `turn` runs from 0 to 1 over the loop, and
 * whatever moves comes back to its place by then (or leaves the picture), so the loop has no seam.
 */
const WIDTH = 1280;
/**
 * All coordinates below are in this space of 1280 by 720, whatever width is asked for.
 */
const HEIGHT = 720;
const HORIZON = 430;
const SUN_X = 820;
const TAU = Math.PI * 2;

/** -1 to 1 and back, `times` a loop. */
const swing = (turn: number, times: number, shift = 0) => Math.sin(TAU * (turn * times + shift));
/**
 * Keeps the part after the point, for negative values too: -0.2 becomes 0.8, where `%` would leave
 * -0.2.
 */
const wrap = (value: number) => value - Math.floor(value);

const DAY = { high: '#4d86b0', middle: '#a9c7c4', low: '#ffdf9e', sea: '#2f7286', deep: '#123f56' };
const DUSK = {
  high: '#3b3f78',
  middle: '#b9708b',
  low: '#ffb074',
  sea: '#5b5583',
  deep: '#1f2450',
};

/**
 * Two half arcs, because an arc that ends where it starts draws nothing.
 */
const ellipsePath = (x: number, y: number, rx: number, ry: number) =>
  `M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 1 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 1 ${n(-2 * rx)} 0Z`;

function sky(turn: number, dusk: number): string {
  const clouds = Array.from({ length: 9 }, (_, i) => {
    const dice = createDice(i * 17 + 5);
    // Each cloud drifts a little way and fades at both ends, so none has to jump back.
    const life = wrap(turn + i / 9);
    const x = dice.between(-40, WIDTH) + life * 190 - 60;
    // Scatters the heights without dice: 70, 137, 204, 271, 108 and so on.
    const y = 70 + ((i * 67) % 230);
    // Clouds nearer the horizon are smaller: the second factor is 1 at y 70 and about 0.71 at y
    // 271.
    const size = dice.between(0.6, 1.25) * (1.1 - y / 700);
    // One path, so that the puffs melt into one shape however see-through the cloud is.
    const puffs = Array.from({ length: 7 }, (_, k) => {
      const along = (k - 3) / 3;
      // The lift is 0 at both ends of the cloud and greatest in its middle.
      const lift = (1 - along * along) * dice.between(16, 34) * size;
      return ellipsePath(
        x + along * 125 * size,
        y - lift * 0.5,
        60 * size,
        (11 + lift * 0.75) * size,
      );
    }).join('');
    return path(
      puffs,
      'url(#cloud)',
      `opacity="${(Math.sin(Math.PI * life) ** 2 * 0.8).toFixed(3)}"`,
    );
  }).join('');
  // The sun sinks from 318 to 348 at full dusk. With its radius of 38 it stays clear of the
  // horizon at 430.
  const sunY = 318 + dusk * 30;
  return (
    rect(0, 0, WIDTH, HORIZON + 2, 'url(#sky)') +
    circle(SUN_X, sunY, 420, 'url(#glow)') +
    circle(SUN_X, sunY, 38, mix('#fff6dc', '#ffe2b8', dusk)) +
    clouds +
    rect(0, HORIZON - 90, WIDTH, 92, 'url(#haze)')
  );
}

/**
 * Rises from 0 at `from` to 1 at `to`, and `from` may be the larger one: slope(900, 1500, 300) is
 * 0.5 ** 0.8, about 0.57. The limits have to come before the power, which gives NaN for a negative
 * number.
 */
const slope = (x: number, from: number, to: number) =>
  Math.max(0, Math.min(1, (x - from) / (to - from))) ** 0.8;
const near = hills(createDice(8), 520, 0.4);
/**
 * Shared by `land` and `lighthouse`, so that the tower stands on the edge that is drawn. Left of
 * 940 it lies 8 below the horizon, where the water covers it.
 */
const headland = (x: number) => HORIZON + 8 - (82 + near(x) * 16) * slope(x, 940, 1240);

function land(colour: (depth: number) => string): string {
  const far = peaks(createDice(11), 520);
  const middle = hills(createDice(5), 700, 0.45);
  return (
    ground(
      WIDTH,
      HORIZON + 1,
      (x) => HORIZON - 62 - far(x) * 44 * slope(x, 1500, 300),
      colour(0.2),
    ) +
    ground(
      WIDTH,
      HORIZON + 1,
      (x) => HORIZON + 8 - (58 + middle(x) * 26) * slope(x, 560, 60),
      colour(0.42),
    ) +
    ground(WIDTH, HORIZON + 1, headland, colour(0.62))
  );
}

function lighthouse(turn: number, body: string, shade: string): string {
  // Five flashes a loop. The sixth power makes them short: half the swing leaves only 0.016 of the
  // light.
  const flash = Math.max(0, swing(turn, 5)) ** 6;
  return `<g transform="translate(1168 ${n(headland(1168) + 2)})">
    ${path('M-11 4L-7-74H7L11 4Z', body)}${path('M2 4L2-74H7L11 4Z', shade, 'opacity=".5"')}
    ${path('M-9.5-22L-8.4-44H8.4L9.5-22Z', '#b8483f')}${rect(-10, -78, 20, 4, shade)}
    ${rect(-5, -90, 10, 12, '#ffe9b0')}${path('M-8-90L0-99L8-90Z', '#b8483f')}
    ${circle(0, -84, 70, 'url(#lamp)', `opacity="${(0.25 + 0.75 * flash).toFixed(3)}"`)}
    ${path('M0-84L-420-128V-58Z', 'url(#beam)', `opacity="${(flash * 0.5).toFixed(3)}"`)}</g>`;
}

/** Sparkles on the water below the sun, wider and longer towards the viewer. */
function glitter(turn: number): string {
  const dice = createDice(77);
  let marks = '';
  for (let i = 0; i < 120; i++) {
    // The power draws the marks towards the horizon: 0.5 becomes 0.33.
    const depth = dice.next() ** 1.6;
    const y = HORIZON + 4 + depth * 230;
    // The sum of two throws is most often near the middle, so the sparkles are densest right below
    // the sun.
    const x = SUN_X + (dice.next() + dice.next() - 1) * (36 + depth * 230);
    // Rounded down because a sparkle that swings 3.5 times a loop would jump at the seam.
    const shine = Math.max(0, swing(turn, Math.floor(dice.between(3, 8)), dice.next()));
    // Skip only after all throws for this mark. Skipping sooner would shift the throws of the
    // marks after it, and they would jump about as `shine` changes.
    if (shine < 0.08) continue;
    marks += ellipse(
      x,
      y,
      (7 + depth * 30) * (0.5 + shine / 2),
      0.9 + depth * 2.2,
      '#fff0c8',
      `opacity="${(shine * 0.75).toFixed(2)}"`,
    );
  }
  return marks;
}

function wave(turn: number, index: number, fill: string): string {
  const depth = index / 6;
  const y = HORIZON + 10 + depth ** 1.5 * 250;
  const length = WIDTH / (7 - index * 0.5);
  // Fits a whole number of waves into the width.
  const rounded = WIDTH / Math.round(WIDTH / length);
  // Two or three whole wave lengths a loop, so each wave ends where it began. The smaller ripple
  // in the second sine runs the other way and also covers whole lengths.
  const travel = turn * rounded * (index % 2 ? 2 : 3);
  const height = 1.5 + depth * 11;
  return ground(
    WIDTH,
    HEIGHT,
    (x) =>
      y +
      height * Math.sin(((x - travel) / rounded) * TAU) +
      height * 0.45 * Math.sin((((x + travel) * 3) / rounded) * TAU + index) +
      2 * swing(turn, 2, depth),
    fill,
    '',
    10,
  );
}

function boat(
  x: number,
  y: number,
  size: number,
  tilt: number,
  hull: string,
  sail: string,
): string {
  // The first group is the reflection: the sails upside down, flattened to 0.42 and faint. It
  // stands outside the rotated group, so it doesn't tilt with the boat.
  return `<g transform="translate(${n(x)} ${n(y)}) scale(${size})">
    <g opacity=".22" transform="scale(1 -.42) translate(0 -16)">${path('M6-158C44-110 62-62 66-26H6Z', sail)}${path('M-4-140C-34-96-50-56-56-26H-4Z', sail)}</g>
    <g transform="rotate(${tilt.toFixed(2)})">
    ${path('M-1-170H2V0H-1Z', '#5b3a2c')}
    ${path('M6-158C44-110 62-62 66-26H6Z', sail)}${path('M6-158C22-110 28-62 28-26H6Z', '#ffffff', 'opacity=".35"')}
    ${path('M-4-140C-34-96-50-56-56-26H-4Z', mix(sail, '#d8694f', 0.75))}
    ${path('M2-170C14-172 20-164 30-167L28-160C18-158 12-164 2-161Z', '#d8694f')}
    ${path('M-74-16H80C72 4 58 14 40 16H-50C-62 12-70 0-74-16Z', hull)}${path('M-74-16H80L78-10H-73Z', '#f3e3c5')}
    </g></g>`;
}

function gulls(turn: number): string {
  return [0, 1, 2, 3]
    .map((i) => {
      // Flies from x 1340 to -80, so the jump back happens outside the picture.
      const x = WIDTH + 60 - wrap(turn + 0.1 + i * 0.035) * (WIDTH + 140);
      const y = 150 + i * 26 + 18 * swing(turn, 2, i * 0.13) - (i % 2) * 34;
      // Each gull flaps at its own pace, but still a whole number of times a loop.
      const flap = 9 * swing(turn, 22 + i, i * 0.3);
      const size = 0.8 + (i % 3) * 0.2;
      return `<path transform="translate(${n(x)} ${n(y)}) scale(${size})" d="M-22 ${n(-flap)}Q-10 ${n(-7 - flap * 0.4)} 0 0Q10 ${n(-7 - flap * 0.4)} 22 ${n(-flap)}" fill="none" stroke="#fdf6ea" stroke-width="3.2" stroke-linecap="round"/>`;
    })
    .join('');
}

/** Grass on the near shore, bending in the wind. */
function grass(turn: number, fill: string): string {
  const dice = createDice(31);
  let blades = '';
  for (let i = 0; i < 74; i++) {
    const left = i % 3 !== 0;
    const spread = dice.next() ** 1.7;
    const x = left ? spread * 420 : WIDTH - spread * 260;
    // Blades are tallest at the edges of the picture and shrink to 0.3 of their height towards the
    // middle.
    const height = dice.between(60, 175) * (1 - spread * 0.7);
    // Shifting the swing by `x` lets the wind run through the grass instead of bending all blades
    // at once.
    const lean = 16 + 13 * swing(turn, 4, x / 900) + 5 * swing(turn, 9, dice.next());
    const tip = `${n(x + lean * (height / 90))} ${n(HEIGHT - height)}`;
    blades += `M${n(x - 3)} ${HEIGHT + 4}Q${n(x)} ${n(HEIGHT - height * 0.6)} ${tip}Q${n(x + 7)} ${n(HEIGHT - height * 0.5)} ${n(x + 5)} ${HEIGHT + 4}Z`;
  }
  return path(blades, fill);
}

export function drawFrame(turn: number, width: number): string {
  // 0 at the start, 1 halfway and 0 again at the end, with no sudden change of pace at the seam.
  const dusk = (1 - Math.cos(TAU * turn)) / 2;
  const tone = (key: keyof typeof DAY) => mix(DAY[key], DUSK[key], dusk);
  const [low, sea, deep] = [tone('low'), tone('sea'), tone('deep')];
  const shore = mix(deep, '#0a1a2a', 0.55);
  // The ids `w0` to `w6` must match those of the gradients in `waveFills`.
  const layers = Array.from({ length: 7 }, (_, i) => wave(turn, i, `url(#w${i})`));
  const waveFills = layers.map((_, i) => {
    const body = mix(sea, deep, i / 6);
    return linear(`w${i}`, [
      [0, mix(body, low, 0.26 - i * 0.025)],
      [0.25, body],
      [1, mix(body, deep, 0.7)],
    ]);
  });
  // Runs from -130 to 1410, beyond both edges. The shift puts the boat at x 332 when the loop
  // starts and its jump back at turn 0.7, out of sight.
  const boatX = -130 + wrap(turn + 0.3) * (WIDTH + 260);
  const defs = [
    linear('sky', [
      [0, tone('high')],
      [0.6, tone('middle')],
      [1, low],
    ]),
    linear('haze', [
      [0, low, 0],
      [1, low, 0.75],
    ]),
    linear('water', [
      [0, mix(low, sea, 0.35)],
      [0.3, sea],
      [1, deep],
    ]),
    linear('cloud', [
      [0, '#fffaf0', 0.75],
      [1, mix(low, '#d88f8f', dusk * 0.6), 0.12],
    ]),
    radial('glow', [
      [0, '#fff3d0', 0.95],
      [0.18, '#ffe3a6', 0.55],
      [1, low, 0],
    ]),
    radial('lamp', [
      [0, '#fff4cf', 0.95],
      [0.15, '#ffe7a8', 0.45],
      [1, '#ffe7a8', 0],
    ]),
    linear(
      'beam',
      [
        [0, '#fff0c0', 0],
        [1, '#fff0c0', 0.8],
      ],
      [0, 0, 1, 0],
    ),
    ...waveFills,
  ].join('');
  // The order is the depth: the water covers the foot of the land, four waves lie behind the boat
  // and three in front of it, over its hull.
  return svgDocument(
    width,
    Math.round((width * 9) / 16),
    `<defs>${defs}</defs>` +
      sky(turn, dusk) +
      gulls(turn) +
      land((depth) => mix(mix(low, tone('middle'), 0.4), deep, depth + 0.1)) +
      lighthouse(turn, '#f7ecd9', mix(deep, low, 0.3)) +
      rect(0, HORIZON, WIDTH, HEIGHT - HORIZON, 'url(#water)') +
      layers.slice(0, 3).join('') +
      layers[3] +
      boat(
        boatX,
        562 + 5 * swing(turn, 5),
        1.12,
        2.6 * swing(turn, 4, 0.2) + 3,
        '#7d3b32',
        '#fff3dc',
      ) +
      layers.slice(4).join('') +
      glitter(turn) +
      grass(turn, shore),
    [WIDTH, HEIGHT],
  );
}
