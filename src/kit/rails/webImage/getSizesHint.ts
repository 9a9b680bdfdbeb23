import { isWebBased } from '../../runtime/buildValues';

const DENSE_SCREEN =
  '(-webkit-min-device-pixel-ratio: 1.5), (min--moz-device-pixel-ratio: 1.5), (-o-min-device-pixel-ratio: 3/2), (min-resolution: 1.5dppx)';

const isDense = isWebBased && (devicePixelRatio > 1 || matchMedia(DENSE_SCREEN).matches);

/** Addresses ask for a number of pixels, and dense screens have twice as many for a point. */
const PIXEL_FACTOR = isDense ? 0.5 : 1;

/**
 * How wide a picture stands in the page, as browsers write it. `side` is the length that its address
 * asks for. What is asked for by its height is a poster, and so no wider than that.
 */
export function getSizesHint(side: string | null): string {
  const width = Number(side) * PIXEL_FACTOR;
  return width ? `(min-width: ${width}px) ${width}px, 100vw` : '100vw';
}
