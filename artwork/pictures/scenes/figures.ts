import { n } from '../../drawing/svg.ts';

export type Point = [x: number, y: number];

/** Arms and legs as thick, round strokes; joints in the order in which they hang together. */
export const limb = (points: Point[], width: number, colour: string) =>
  `<path d="M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const at = (x: number, y: number, size: number, art: string) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${size.toFixed(3)})">${art}</g>`;
