/*
 * Works out tile sizes for grids and carousels, each in a landscape and a portrait shape. A grid
 * divides the page width among its columns, while a carousel tile takes a share of the window, or
 * a fixed size on the web. The width is settled first and the height follows from the shape's
 * ratio. The last two functions choose the shape by item kind, each by its own rule.
 */
import { Device, getActualHeight, getActualWidth } from '@/base/device';
import { Theme } from '@/base/theme';
import { appWindow } from '@/platform/window';
import { ITEM_TYPES } from '../../items/kinds';

export interface PosterSize {
  width: number;
  height: number;
}

/** What a tile adds below its picture for the title. */
export const packshotTitleHeight = 60;

const WEB_PAGE_WIDTH = 1280;
/**
 * Frozen because each caller receives this same object; a change by one would resize the tiles of
 * the others.
 */
const WEB_HORIZONTAL_CAROUSEL: PosterSize = Object.freeze({ width: 292, height: 168 });
const WEB_VERTICAL_CAROUSEL: PosterSize = Object.freeze({ width: 190, height: 271 });

const HORIZONTAL_COLUMNS = { large: 4, phone: 2 };
const VERTICAL_COLUMNS = { large: 5, phone: 3 };
/** Part of the window's width that a carousel tile takes. */
const HORIZONTAL_SHARE = { large: 0.25, phone: 0.5 };
const VERTICAL_SHARE = { large: 0.166, phone: 0.33 };

interface ByDevice {
  large: number;
  phone: number;
}

const pick = (values: ByDevice): number => (Device.isTabletOrWeb ? values.large : values.phone);

/** A width between two pixels of the screen would blur the tile's edges. */
function roundToPixel(width: number): number {
  // With a pixel ratio of 3, a width of 100.4 covers 301.2 pixels, is rounded to 301 and comes
  // back as about 100.33.
  const pixelRatio = appWindow.getPixelRatio();
  return Math.round(width * pixelRatio) / pixelRatio;
}

/**
 * One gap of `Theme.BU` comes off the page and one off each column, which leaves gaps at both
 * edges too. If the gap were 8, a page of 360 with 2 columns would give (360 - 8) / 2 - 8 = 168,
 * and 2 × 168 + 3 × 8 fills the page again.
 */
function getGridSize(columns: ByDevice, ratio: number): PosterSize {
  const pageWidth = Device.isWeb ? WEB_PAGE_WIDTH : getActualWidth();
  const width = roundToPixel((pageWidth - Theme.BU) / pick(columns) - Theme.BU);
  return { width, height: width / ratio };
}

/**
 * With `fitLandscape` a wide window is measured by its height: at 800 by 400 a share of 0.5 gives
 * 200 instead of 400, so the tile does not outgrow the low window.
 */
function getCarouselSize(share: ByDevice, ratio: number, fitLandscape: boolean): PosterSize {
  const windowWidth = getActualWidth();
  const windowHeight = getActualHeight();
  const base = fitLandscape && windowWidth > windowHeight ? windowHeight : windowWidth;
  const width = roundToPixel(base * pick(share));
  return { width, height: width / ratio };
}

export const getHorizontalPosterDimensions = (): PosterSize =>
  getGridSize(HORIZONTAL_COLUMNS, Theme.sixteenByNineRatio);

export const getVerticalPosterDimensions = (): PosterSize =>
  getGridSize(VERTICAL_COLUMNS, Theme.twentySevenByFortyOneRatio);

export const getHorizontalCarouselPosterDimensions = (fitLandscape = false): PosterSize =>
  Device.isWeb
    ? WEB_HORIZONTAL_CAROUSEL
    : getCarouselSize(HORIZONTAL_SHARE, Theme.sixteenByNineRatio, fitLandscape);

export const getVerticalCarouselPosterDimensions = (fitLandscape = false): PosterSize =>
  Device.isWeb
    ? WEB_VERTICAL_CAROUSEL
    : getCarouselSize(VERTICAL_SHARE, Theme.twentySevenByFortyOneRatio, fitLandscape);

/**
 * Only films and series stand upright in a carousel; other kinds, seasons and episodes among them,
 * lie flat. A missing kind counts as a film.
 */
export const getCarouselPackshotDimensionsByModelType = (
  kind: string = ITEM_TYPES.VOD,
  fitLandscape = false,
): PosterSize =>
  kind === ITEM_TYPES.VOD || kind === ITEM_TYPES.SERIES
    ? getVerticalCarouselPosterDimensions(fitLandscape)
    : getHorizontalCarouselPosterDimensions(fitLandscape);

const HORIZONTAL_KINDS: ReadonlySet<string> = new Set([
  ITEM_TYPES.TV,
  ITEM_TYPES.TV_SERIES,
  ITEM_TYPES.CONTINUE_WATCHING,
  ITEM_TYPES.RECORDING,
  ITEM_TYPES.RECORDING_SERIES,
]);

/**
 * Here the default is the reverse of the carousel's: a kind outside the set stands upright, so a
 * season is portrait in a grid but landscape in a carousel.
 */
export const getPackshotDimensionsByModelType = (kind: string = ITEM_TYPES.VOD): PosterSize =>
  HORIZONTAL_KINDS.has(kind) ? getHorizontalPosterDimensions() : getVerticalPosterDimensions();
