import type { TimeRange as Band } from '@/player/core/types';

export const GESTURE_DIRECTIONS = { VERTICAL: 'vertical', HORIZONTAL: 'horizontal' } as const;
type Direction = (typeof GESTURE_DIRECTIONS)[keyof typeof GESTURE_DIRECTIONS];

export interface GestureOption {
  direction: Direction;
  /** Where the gesture may begin, in percent of the area's height and width. */
  verticalBand: Band;
  horizontalBand: Band;
  /** How far the finger goes before it counts, in points. */
  threshold: number;
  /** Vertical: the level, 0 to 1, that the gesture starts from, if it is known. */
  value?: number;
  /** Vertical: the new level, while the finger moves. Horizontal: the way it went, once it lifts. */
  callback: (value: number) => void;
}

export type GestureOptions = Readonly<Record<string, GestureOption>>;

export interface Point {
  x: number;
  y: number;
}

/** The finger crosses this share of the height between silence and full volume. */
const FULL_STROKE = 0.8;
/** Finer steps can't be told apart. */
const LEVEL_STEP = 0.02;

const isIn = (position: number, length: number, { start, end }: Band) =>
  position >= (length * start) / 100 && position <= (length * end) / 100;

/** The gesture that a finger is making, if it is one. The area fills the screen. */
export function findGesture(
  options: GestureOptions,
  area: { width: number; height: number },
  start: Point,
  move: Point,
): GestureOption | undefined {
  const isVertical = Math.abs(move.y) > Math.abs(move.x);
  const direction = isVertical ? GESTURE_DIRECTIONS.VERTICAL : GESTURE_DIRECTIONS.HORIZONTAL;
  const length = Math.abs(isVertical ? move.y : move.x);
  return Object.values(options).find(
    (option) =>
      option.direction === direction &&
      length >= option.threshold &&
      isIn(start.y, area.height, option.verticalBand) &&
      isIn(start.x, area.width, option.horizontalBand),
  );
}

/**
 * Android keeps to itself how bright it has made the screen. In most rooms it lies between these two,
 * so the picture follows the finger from the start.
 */
const UNKNOWN_LEVEL = { rising: 0.3, falling: 0.15 };

/** The level that a stroke begins with; upwards is negative. */
export const getFirstLevel = (known: number | undefined, stroke: number): number =>
  known ?? (stroke < 0 ? UNKNOWN_LEVEL.rising : UNKNOWN_LEVEL.falling);

/** The level after a stroke of so many points; upwards is negative. */
export function moveLevel(level: number, stroke: number, height: number): number {
  const next = level - stroke / (height * FULL_STROKE);
  return Math.max(0, Math.min(1, Math.round(next / LEVEL_STEP) * LEVEL_STEP));
}
