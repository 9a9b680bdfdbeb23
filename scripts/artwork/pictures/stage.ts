import { n, path, rect } from '../../../demo/media/art/svg.ts';
import { COLOURS } from '../brand.ts';
import { glow, shaded } from './parts.ts';

export interface Light {
  /** Place and reach as shares of the picture. */
  x: number;
  y: number;
  reach: number;
  colour?: string;
  strength?: number;
}

const GROUND = { top: '#141016', bottom: '#050406' };

/** The dark ground that every large picture of the app stands on. */
export function stage(w: number, h: number, lights: Light[]): string {
  const ground = shaded(
    [
      [0, GROUND.top],
      [1, GROUND.bottom],
    ],
    (fill) => rect(0, 0, w, h, fill),
  );
  const long = Math.max(w, h);
  return (
    ground +
    lights
      .map(({ x, y, reach, colour = COLOURS.accent, strength = 0.3 }) =>
        glow(x * w, y * h, reach * long, colour, strength),
      )
      .join('')
  );
}

const PLANES = 4;

/** The service's sign, far larger than the picture: planes of light that come in from the left. */
export function echoes(y: number, reach: number, strength: number): string {
  let art = '';
  for (let i = 0; i < PLANES; i++) {
    const tip = reach * (1 - i * 0.21);
    const rise = tip * 0.6;
    art += shaded(
      [
        [0, COLOURS.accentLight, strength * 0.5],
        [0.55, COLOURS.accent, strength * 0.16],
        [1, COLOURS.accent, 0],
      ],
      (fill) => path(`M-4 ${n(y - rise)}V${n(y + rise)}L${n(tip)} ${n(y)}Z`, fill),
      [0.2, 0, 0.75, 0.9],
    );
  }
  return art;
}

/** Rest for the words that the app writes over the lower part. */
export const footing = (w: number, h: number, from: number) =>
  shaded(
    [
      [0, '#050406', 0],
      [0.45, '#050406', 0.82],
      [1, '#050406', 1],
    ],
    (fill) => rect(0, h * from, w, h * (1 - from) + 1, fill),
  );
