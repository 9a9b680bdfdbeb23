import { Device } from '@/base/device';
import {
  getCarouselPackshotDimensionsByModelType,
  getPackshotDimensionsByModelType,
} from '@/models/rules/assetHelpers';

export const GRID_GAP = 16;

interface GridSize {
  columns: number;
  /** Of one picture. */
  width: number;
  height: number;
}

/** A phone on its side has room for more pictures, not for larger ones. */
const getUsualSize = (modelType?: string) =>
  Device.isPhone
    ? getCarouselPackshotDimensionsByModelType(modelType, true)
    : getPackshotDimensionsByModelType(modelType);

/** As many columns as pictures of their usual size fill the row with; they share what is left. */
export function getGridSize(rowWidth: number, modelType?: string): GridSize {
  const usual = getUsualSize(modelType);
  const columns = Math.max(1, Math.round((rowWidth + GRID_GAP) / (usual.width + GRID_GAP)));
  const width = Math.floor((rowWidth + GRID_GAP) / columns - GRID_GAP);
  return { columns, width, height: Math.round((width * usual.height) / usual.width) };
}
