import { isPlatformWeb } from '../../../runtime/flags';

interface Point {
  /** Parts of the box, from its upper left corner. */
  x: number;
  y: number;
}

const MIDDLE: Point = { x: 0.5, y: 0.5 };
const DOWNWARDS: [Point, Point] = [MIDDLE, { x: 0.5, y: 1 }];

const VECTORS: Record<string, [Point, Point]> = isPlatformWeb
  ? {
      0: [MIDDLE, { x: 0.5, y: -1 }],
      90: [MIDDLE, { x: 1, y: 0.5 }],
      270: [MIDDLE, { x: 0, y: 0.5 }],
    }
  : {
      0: [
        { x: 0.5, y: 1 },
        { x: 0.5, y: 0 },
      ],
      90: [
        { x: 0, y: 0.5 },
        { x: 1, y: 0.5 },
      ],
      270: [
        { x: 0.5, y: 0 },
        { x: 0.5, y: 1 },
      ],
    };

/** Where a gradient of the theme runs, read from the angle in its text. */
export function getGradientVectors({ color }: { color: string }) {
  const angle = /\(([^(]*?)deg/.exec(color)?.[1]?.trim() ?? '';
  const [vectorStart, vectorEnd] = VECTORS[angle] ?? DOWNWARDS;
  return { vectorStart, vectorEnd };
}
