import type { Size } from '@/platform/window/types';

const LARGE_SIDE = 1000;
const LARGEST_PHONE_INCHES = 7;
const CENTIMETRES_PER_INCH = 2.54;
// Older Android versions report the screen without its bars.
const LAST_API_LEVEL_WITHOUT_SCREEN_SIZE = 26;

/** Layout units on a unit of length, by pixel ratio: [large screens, others]. */
const DENSITIES: Record<number, readonly [number, number]> = {
  1: [215, 430],
  1.5: [210, 420],
  2: [205, 410],
  2.75: [192, 385],
  3: [195, 390],
  3.5: [190, 380],
};
const OTHER_DENSITY = [205, 410] as const;

export function isLargeScreen({ width, height }: Size): boolean {
  return Math.max(width, height) > LARGE_SIDE;
}

/** Estimated diagonal, to the nearest hundredth. */
function getScreenDiagonal(screen: Size, pixelRatio: number): number {
  const [large, other] = DENSITIES[pixelRatio] ?? OTHER_DENSITY;
  const density = isLargeScreen(screen) ? large : other;
  const diagonal = Math.hypot(screen.width, screen.height) / (density / CENTIMETRES_PER_INCH);
  return Math.round(diagonal * 100) / 100;
}

interface ScreenFacts {
  isIos: boolean;
  apiLevel: number;
  screen: Size;
  hasSystemBars: boolean;
  pixelRatio: number;
}

export function isPhoneByScreen(facts: ScreenFacts): boolean {
  const { isIos, apiLevel, screen, hasSystemBars, pixelRatio } = facts;
  const isMeasurable = isIos || (apiLevel > LAST_API_LEVEL_WITHOUT_SCREEN_SIZE && hasSystemBars);
  return isMeasurable && getScreenDiagonal(screen, pixelRatio) <= LARGEST_PHONE_INCHES;
}
