import type { Dice } from './random.ts';

/** One decimal is enough at every size we draw, and keeps the documents short. */
export const n = (value: number) => String(Math.round(value * 10) / 10);

export type Stop = [offset: number, colour: string, opacity?: number];

const stopsOf = (stops: Stop[]) =>
  stops
    .map(
      ([offset, colour, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** From top to bottom unless told otherwise, in shares of the filled shape. */
export function linear(id: string, stops: Stop[], [x1, y1, x2, y2] = [0, 0, 0, 1]): string {
  return `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopsOf(stops)}</linearGradient>`;
}

export function radial(id: string, stops: Stop[]): string {
  return `<radialGradient id="${id}">${stopsOf(stops)}</radialGradient>`;
}

export const rect = (x: number, y: number, w: number, h: number, fill: string, more = '') =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}" ${more}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${more}/>`;

export const path = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const polygon = (points: [number, number][], fill: string, more = '') =>
  path(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z`, fill, more);

export type Point = [x: number, y: number];

/** Arms and legs as thick, round strokes; joints in the order in which they hang together. */
export const limb = (points: Point[], width: number, colour: string) =>
  `<path d="M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Moves a piece that is drawn around 0, 0 to its place. */
export const at = (x: number, y: number, size: number, art: string) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${size.toFixed(3)})">${art}</g>`;

export type Profile = (x: number) => number;

/** A skyline of hills or rocks: -1 to 1, made of waves that get finer as they get smaller. */
export function hills(dice: Dice, wavelength: number, roughness = 0.5, octaves = 5): Profile {
  const waves = Array.from({ length: octaves }, (_, i) => ({
    height: roughness ** i,
    speed: ((Math.PI * 2) / wavelength) * 2 ** i * dice.between(0.8, 1.25),
    shift: dice.between(0, 50),
  }));
  const total = waves.reduce((sum, wave) => sum + wave.height, 0);
  return (x) =>
    waves.reduce((sum, wave) => sum + wave.height * Math.sin(x * wave.speed + wave.shift), 0) /
    total;
}

/** Pointed summits: the same waves with their valleys folded up. */
export function peaks(dice: Dice, wavelength: number, roughness = 0.48): Profile {
  const base = hills(dice, wavelength * 2, roughness, 6);
  return (x) => 1 - 2.6 * Math.abs(base(x));
}

/** The ground under a profile, down to the lower edge. */
export function ground(
  width: number,
  bottom: number,
  height: Profile,
  fill: string,
  more = '',
  step = width / 120,
): string {
  let d = `M0 ${n(bottom)}`;
  for (let x = 0; x <= width + step; x += step) d += `L${n(x)} ${n(height(x))}`;
  return path(`${d}L${n(width + step)} ${n(bottom)}Z`, fill, more);
}

export function svgDocument(
  width: number,
  height: number,
  body: string,
  viewBox = [width, height],
) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${viewBox[0]} ${viewBox[1]}" preserveAspectRatio="xMidYMid slice">${body}</svg>`;
}
