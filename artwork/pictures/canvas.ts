import type { Dice } from '../drawing/random.ts';
import { linear, radial, type Stop } from '../drawing/svg.ts';
import type { Grade } from './grades.ts';

/**
 * What a scene is drawn on. Pictures in both shapes cover about the same area (1600 x 900 and
 * 1000 x 1500), so lengths in a scene are plain units whatever the shape.
 */
export interface Canvas {
  w: number;
  h: number;
  dice: Dice;
  grade: Grade;
  /** Registers a gradient and returns it as a fill. */
  linear(stops: Stop[], direction?: [number, number, number, number]): string;
  radial(stops: Stop[]): string;
  /** Attributes that blur a shape. */
  blur(amount: number): string;
  definitions(): string;
}

export function createCanvas(w: number, h: number, dice: Dice, grade: Grade): Canvas {
  const definitions: string[] = [];
  const register = (make: (id: string) => string) => {
    const id = `d${definitions.length}`;
    definitions.push(make(id));
    return `url(#${id})`;
  };
  return {
    w,
    h,
    dice,
    grade,
    linear: (stops, direction) => register((id) => linear(id, stops, direction)),
    radial: (stops) => register((id) => radial(id, stops)),
    blur: (amount) => {
      const filter = register(
        (id) =>
          `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${amount}"/></filter>`,
      );
      return `filter="${filter}"`;
    },
    definitions: () => `<defs>${definitions.join('')}</defs>`,
  };
}
