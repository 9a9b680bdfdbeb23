import {
  getCarouselPackshotDimensionsByModelType,
  type PosterSize,
} from '@/models/rules/assetHelpers';
import { getTileHeight } from '../tiles/tileInputs';

export const RAIL_HEADER_HEIGHT = 44;

/** Items of one rail are mostly of one kind; the largest one makes room for all. */
export function getPictureSize(modelTypes: Iterable<string>, fitPortrait: boolean): PosterSize {
  const size = { width: 0, height: 0 };
  for (const modelType of new Set(modelTypes)) {
    const { width, height } = getCarouselPackshotDimensionsByModelType(modelType, fitPortrait);
    size.width = Math.max(size.width, width);
    size.height = Math.max(size.height, height);
  }
  return size;
}

/** Of a rail whose items are of that kind, with its header. */
export const getRailHeight = (modelType: string, fitPortrait: boolean, showMetadata = false) =>
  RAIL_HEADER_HEIGHT + getTileHeight(getPictureSize([modelType], fitPortrait), showMetadata);
