import { BRAND } from '../drawing/brand.ts';
import { mix } from '../drawing/colour.ts';
import { createDice, hashText } from '../drawing/random.ts';
import type { Drawing } from '../drawing/render.ts';
import { circle, hills, n, path, rect } from '../drawing/svg.ts';
import { createCanvas } from './canvas.ts';
import { GRADES } from './grades.ts';

const INK = { deep: '#070b16', blue: '#13203c', glow: '#2b4a86', warm: BRAND.accent };

/** Dark and quiet, so that tiles and texts stand out: a glow behind long, thin waves. */
export function drawBackground(name: string, width: number, height: number): Drawing {
  const scale = Math.sqrt((1600 * 900) / (width * height));
  const [w, h] = [width * scale, height * scale];
  const dice = createDice(hashText(name.replace(/\d+x\d+/, '')));
  const c = createCanvas(w, h, dice, GRADES.midnight);
  let body = rect(
    0,
    0,
    w,
    h,
    c.linear(
      [
        [0, INK.blue],
        [0.5, mix(INK.blue, INK.deep, 0.6)],
        [1, INK.deep],
      ],
      [0.2, 0, 0.7, 1],
    ),
  );
  body += circle(
    w * 0.82,
    h * 0.08,
    Math.max(w, h) * 0.55,
    c.radial([
      [0, INK.glow, 0.55],
      [1, INK.glow, 0],
    ]),
  );
  body += circle(
    w * 0.05,
    h * 1.02,
    Math.max(w, h) * 0.42,
    c.radial([
      [0, INK.warm, 0.16],
      [1, INK.warm, 0],
    ]),
  );
  const wave = hills(dice, 1900, 0.4, 3);
  for (let i = 0; i < 16; i++) {
    let line = '';
    for (let x = -20; x <= w + 20; x += 20) {
      line += `${line ? 'L' : 'M'}${x} ${n(h * 0.62 + i * 17 - wave(x + i * 34) * (190 - i * 7))}`;
    }
    body += path(
      line,
      'none',
      `stroke="${mix('#7fa8ff', INK.warm, i / 22)}" stroke-width="1.4" opacity="${(0.17 - i * 0.007).toFixed(3)}"`,
    );
  }
  return { width: w, height: h, body: c.definitions() + body, usualWidth: width };
}

/** Small switches of the guide, drawn as the app's own icons are: white lines on nothing. */
export function drawGuideSwitch(name: string): Drawing {
  const lines = /time/.test(name)
    ? '<circle cx="48" cy="48" r="34"/><path d="M48 28V49L63 58"/>'
    : '<path d="M14 24H82M14 48H82M14 72H82M32 14V82"/>';
  const body = `<g fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`;
  return { width: 96, height: 96, body, usualWidth: 96, isTransparent: true };
}
