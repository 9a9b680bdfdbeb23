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
