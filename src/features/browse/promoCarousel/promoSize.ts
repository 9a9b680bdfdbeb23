import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

const MAX_WEB_WIDTH = 1280;
const LANDSCAPE_SHARE = 0.5;
const PORTRAIT_SHARE = 0.3;
const WEB_SHARE = 0.25;

interface Size {
  width: number;
  height: number;
}

function getTabletHeight({ width, height }: Size): number {
  const share = width > height ? height * LANDSCAPE_SHARE : width * PORTRAIT_SHARE;
  return Math.max(Math.round(share), Theme.minPromoCarouselHeight);
}

/** Of the slider and each of its slides, in a window of that size. */
export function getPromoSize(window: Size): Size {
  const margins = 2 * Theme.primaryMargin;
  if (Device.isWeb) {
    return {
      width: Math.min(window.width, MAX_WEB_WIDTH) - margins,
      height: Math.round(window.height * WEB_SHARE),
    };
  }
  const height = Device.isTablet
    ? getTabletHeight(window)
    : Math.round(window.height * PORTRAIT_SHARE);
  return { width: window.width - margins, height };
}

/** A low slide has room for less, and would cut off the first line. */
const LOW_SHARE = 0.7;
const LINE = 1.1;

/** Of a title with that much room above what stands below it. */
export function getTitleLook(room: number, usualSize: number) {
  const low = Math.round(usualSize * LOW_SHARE);
  const looks = [
    { fontSize: usualSize, lines: 2 },
    { fontSize: low, lines: 2 },
  ].map((look) => ({ ...look, lineHeight: Math.round(look.fontSize * LINE) }));
  return (
    looks.find(({ lines, lineHeight }) => lines * lineHeight <= room) ?? {
      fontSize: low,
      lines: 1,
      lineHeight: Math.round(low * LINE),
    }
  );
}
